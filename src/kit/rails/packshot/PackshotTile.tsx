import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import { useImage } from '../../clients/imageService';
import { Interactable } from '../../primitives/Interactable';
import { overridable } from '../../runtime/overridable';
import { useTheme } from '../../theme/ThemeContext';
import { PackshotContent } from './body/PackshotContent';
import type { PackshotProps } from './packshotProps';
import { getPackshotStyles } from './packshotStyles';
import { getPackshotTestID, PACKSHOT_TEST_IDS } from './parts/testIds';

/** Pictures are asked for somewhat larger than they are drawn. */
const PICTURE_SCALE = 1.5;
const PICTURE_RIM = 4;

function useTileName({ isObscured, title, subtitle, time }: PackshotProps): string {
  const { t } = useTranslation();
  const lines = isObscured ? [t('asset.blocked.title')] : [title, subtitle, time];
  return lines.filter(Boolean).join(', ');
}

function PackshotTile(props: PackshotProps) {
  const {
    image = '',
    active,
    isOnPackshotPressDisabled,
    testID,
    styles = getPackshotStyles,
    ...content
  } = props;
  const { item, isGenre = false, isGrid = false, index = 0, sliderIndex = 0 } = content;
  const { packshotWidth = 0, packshotHeight = 0 } = content;
  const { theme } = useTheme();
  const { getImageUrl, getObscuredImage } = useImage();
  const name = useTileName(props);
  const sheet = styles(theme, isGenre);

  const isPortrait = packshotHeight > packshotWidth;
  const size = isPortrait
    ? { height: PICTURE_SCALE * packshotHeight }
    : { width: PICTURE_SCALE * packshotWidth };
  return (
    <Interactable
      testID={
        testID ||
        getPackshotTestID(PACKSHOT_TEST_IDS.CONTAINER_BUTTON, { scopeIndex: sliderIndex, index })
      }
      accessibilityLabel={name || undefined}
      activeOpacity={1}
      disabled={isOnPackshotPressDisabled}
      onPress={content.onPress}
      style={[
        !isGrid && sheet.item,
        packshotWidth !== 0 && { width: packshotWidth },
        isGenre && sheet.genreContainer,
        isGrid && sheet.gridContainer,
      ]}
    >
      <PackshotContent
        {...content}
        image={getImageUrl({ imagePath: image, ...size }, item.images)}
        obscuredImage={getObscuredImage(item)}
        orientation={isPortrait ? 'portrait' : 'landscape'}
        imageStyles={[
          sheet.itemImage,
          packshotHeight !== 0 && { height: packshotHeight },
          { width: packshotWidth ? packshotWidth - PICTURE_RIM : '100%' },
          active && sheet.itemImageActive,
          isGrid && sheet.gridImage,
        ]}
        contentStyles={sheet.imageContainer}
        styles={sheet}
        theme={theme}
      />
    </Interactable>
  );
}

// Where it stands in a list, that may draw all its tiles anew whenever one comes into view.
const MemoTile = memo(PackshotTile);
MemoTile.displayName = 'Packshot_Tarsil_Mobile';

export const Packshot_Tarsil_Mobile = overridable(MemoTile, 'Packshot');
