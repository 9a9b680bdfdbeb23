import type { ViewStyle } from 'react-native';
import { ASSET_TYPE } from '../../../constants/modelEnums';
import { View } from '../../../primitives/View';
import { isPlatformWeb } from '../../../runtime/flags';
import { readTheme } from '../../../theme/readTheme';
import type { BodyProps } from './bodyProps';
import { Marks } from './Marks';
import { Metadata } from './Metadata';
import { PictureArea } from './PictureArea';

export const selectedStyles: ViewStyle = { borderWidth: 2, borderColor: '#fabc0b' };

function getHoverStyle({ styles, isHighlighted }: BodyProps): ViewStyle | undefined {
  if (!isPlatformWeb) return undefined;
  return isHighlighted ? styles.packshotHoverLandscapeHighlighted : styles.packshotHoverLandscape;
}

/** Picture, marks and texts of a tile. */
export function PackshotBody(body: BodyProps) {
  const { title, isObscured, showMetadata = true, isSeeAll, textPlacement } = body;
  const context = {
    index: body.index ?? 0,
    scopeIndex: body.sliderIndex ?? 0,
    colors: readTheme(body.theme).color.gradient2.colors,
  };
  const isOver = textPlacement === 'over';
  // Of all tiles, only those that editors made have texts over their picture.
  const hasTextsOver = isOver && body.type === ASSET_TYPE.CUSTOM;
  const hasTextsBelow = !isOver && !isSeeAll && showMetadata && Boolean(title || isObscured);
  return (
    <>
      <View
        renderToHardwareTextureAndroid
        shouldRasterizeIOS
        style={[body.contentStyles, body.isSelected && selectedStyles, getHoverStyle(body)]}
      >
        <PictureArea body={body} context={context} />
        <Marks body={body} context={context} />
        {hasTextsOver ? <Metadata body={body} context={context} /> : null}
      </View>
      {hasTextsBelow ? <Metadata body={body} context={context} /> : null}
    </>
  );
}
