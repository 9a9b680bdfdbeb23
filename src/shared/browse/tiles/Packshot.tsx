/*
 * Draws a tile: picture, title, subtitle and optional metadata inside one pressable box.
 * `Packshot` reads the parental control settings and decides between two kinds of lock, which
 * change what is drawn, what is read aloud and what a press does. `PictureArea` stacks the layers
 * of the picture, with `Labels` among them, while `Metadata` adds the lines at the bottom. The
 * outer box has a computed height, so rails and grids can reserve room before anything is drawn.
 */
import { Fragment } from 'react';
import {
  type GestureResponderEvent,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { Theme } from '@/base/theme';
import { t } from '@/base/translations';
import { ITEM_TYPES, type ItemModel } from '@/models/items';
import { getAssetGenre, getAssetSubtitle, isTvLikeType, isVod } from '@/models/rules/assetHelpers';
import { isContentBlocked, isContentLocked } from '@/models/rules/parentalControlRules';
import { LinearGradient } from '@/platform/gradient';
import { useStore } from '@/state/store';
import { hoverStyles, LineIndicator, Picture, PressArea, useConfirmationModal } from '@/ui';
import { ItemDivider, LabelItem } from './LabelItem';
import { LockedContent } from './LockedContent';
import { TilePicture } from './TilePicture';
import { getTileHeight, getTitleSize, type TileDimensions } from './tileInputs';

export interface PackshotProps {
  item: ItemModel;
  /**
   * May be empty; `TilePicture` then falls back to `placeholderImage`, or draws nothing without
   * one.
   */
  imageUri: string;
  /** Of the picture; the texts lie below it. */
  imageDimensions: TileDimensions;
  title?: string;
  subTitle?: string;
  /** Logo of the channel. */
  iconUri?: string;
  packageImageUrl?: string;
  placeholderImage?: number;
  /**
   * Handed unread to `isContentBlocked`, which decides whether the item is blocked.
   */
  parentalRating?: unknown;
  /** In percent; 0 draws no line. */
  progress?: number;
  /**
   * Also drops the shade, the labels and the channel logo. The progress line and the package icon
   * stay.
   */
  hideImage?: boolean;
  forceHideGradient?: boolean;
  /** Adds lines about the item and its genre. */
  showMetadata?: boolean;
  style?: StyleProp<ViewStyle>;
  /** After the PIN where the item is locked. */
  onPress?: (press: { data: object; event: GestureResponderEvent }) => void;
  testID?: string;
}

const PRESSED_OPACITY = 0.7;

const SHADE = ['rgba(16,16,16,0.8)', 'rgba(16,16,16,0.47)', 'rgba(16,16,16,0)'] as const;
/**
 * Pairs with `SHADE` entry by entry, so both need the same length. The shade is strongest at the
 * start, weaker at a quarter and gone from the middle on.
 */
const SHADE_STOPS = [0, 0.25, 0.5] as const;

/**
 * Shares of the picture, so the logo grows with it: on a picture 220 wide its box is 48.4 wide.
 * The package icon below has a fixed size and only its position is relative.
 */
const LOGO = {
  position: 'absolute',
  top: '5%',
  left: '2%',
  width: '22%',
  height: '22%',
} as const;
const PACKAGE_ICON = {
  position: 'absolute',
  bottom: '4%',
  left: '6%',
  width: 1.3 * Theme.BU,
  height: 1.3 * Theme.BU,
} as const;

/**
 * The line heights keep the texts within a similar space: a title on two lines takes 6 + 44 = 50,
 * a title on one line with a subtitle 6 + 22 + 19 = 47. Change them together with the height that
 * `getTileHeight` reserves.
 */
const styles = StyleSheet.create({
  // As the place of a rail looks before its items are known.
  picture: {
    overflow: 'hidden',
    borderRadius: Theme.BU / 4,
    backgroundColor: 'rgba(255, 255, 255, 0.06)',
  },
  labels: { position: 'absolute', top: 4, right: 4 },
  progress: { position: 'absolute', bottom: 0, height: '3%', borderRadius: 1 },
  title: {
    marginTop: 6,
    fontFamily: Theme.regularFont,
    lineHeight: 22,
    color: Theme.primaryTextColor,
  },
  subTitle: {
    fontFamily: Theme.regularFont,
    fontSize: 15,
    lineHeight: 19,
    color: Theme.secondaryTextColor,
  },
  metadata: {
    fontFamily: Theme.regularFont,
    fontSize: 13,
    lineHeight: 17,
    color: Theme.secondaryTextColor,
  },
  blocked: { backgroundColor: 'rgba(46, 47, 49, 0.56)' },
});

function Metadata({ item }: { item: ItemModel }) {
  const hasSubtitle = isTvLikeType(item) || item.modelType === ITEM_TYPES.TV_SERIES;
  const genre = getAssetGenre(item, item.locale);
  return (
    <>
      {hasSubtitle ? (
        <Text numberOfLines={2} style={styles.metadata}>
          {getAssetSubtitle(item)}
        </Text>
      ) : null}
      {genre ? (
        <Text numberOfLines={1} style={styles.metadata}>
          {genre}
        </Text>
      ) : null}
    </>
  );
}

/**
 * Labels serve as React keys, so those of one item must differ. The divider comes before each
 * label but the first.
 */
function Labels({ item }: { item: ItemModel }) {
  const labels = isVod(item) && 'getLabels' in item ? item.getLabels() : undefined;
  if (!labels?.length) return null;
  return (
    <View style={styles.labels}>
      {labels.map((label, index) => (
        <Fragment key={label}>
          {index > 0 ? <ItemDivider /> : null}
          <LabelItem label={label} />
        </Fragment>
      ))}
    </View>
  );
}

type PictureProps = Pick<
  PackshotProps,
  | 'forceHideGradient'
  | 'hideImage'
  | 'iconUri'
  | 'imageDimensions'
  | 'imageUri'
  | 'item'
  | 'packageImageUrl'
  | 'placeholderImage'
  | 'progress'
>;

function PictureArea({
  item,
  imageUri,
  imageDimensions,
  iconUri,
  packageImageUrl,
  placeholderImage,
  progress = 0,
  hideImage,
  forceHideGradient,
}: PictureProps) {
  // `forceHideGradient` wins over the kind of the item. The shade is drawn after the picture but
  // before labels and logo, so it darkens only the picture.
  const hasGradient =
    !forceHideGradient &&
    (item.modelType === ITEM_TYPES.TV || item.modelType === ITEM_TYPES.TV_SERIES);
  return (
    <View style={[styles.picture, imageDimensions]}>
      {hideImage ? null : (
        <>
          <TilePicture uri={imageUri} placeholder={placeholderImage} />
          {hasGradient ? (
            <LinearGradient
              colors={SHADE}
              locations={SHADE_STOPS}
              style={StyleSheet.absoluteFill}
            />
          ) : null}
          <Labels item={item} />
          {iconUri ? <Picture source={iconUri} box={LOGO} /> : null}
        </>
      )}
      {progress > 0 ? <LineIndicator progress={progress} style={styles.progress} /> : null}
      {packageImageUrl ? <Picture source={packageImageUrl} box={PACKAGE_ICON} /> : null}
    </View>
  );
}

/** One item as a picture with its title, under the lock of parental control. */
export function Packshot({
  item,
  title,
  subTitle,
  parentalRating,
  showMetadata = false,
  style,
  onPress,
  testID,
  ...picture
}: PackshotProps) {
  const parentalLockConfig = useStore((store) => store.parentalLockConfig);
  const { setProtectedContent } = useConfirmationModal();
  // Two separate checks: locked depends on the item being adult, blocked on its rating. Both can
  // hold at once, and then locked wins in the drawing and in the label.
  const isLocked = isContentLocked(item.isAdult(), parentalLockConfig);
  const isBlocked = isContentBlocked(parentalRating, parentalLockConfig);
  const { imageDimensions } = picture;

  const press = (event: GestureResponderEvent) => {
    // Wrapped in a function so that it can run later. For a protected item it is handed to
    // `setProtectedContent` and not called here, so opening it any other way would skip the PIN.
    const open = () => onPress?.({ data: {}, event });
    if (isLocked || isBlocked) setProtectedContent(item, open);
    else open();
  };

  // A locked item must not give away its title, so the label names only the lock. A blocked item
  // still shows its title below the picture, so its label has both.
  let label = isLocked ? t('COMMON.LOCKED_ADULT_CONTENT') : title;
  if (isBlocked && !isLocked) label = `${title}, ${t('COMMON.LOCKED_CONTENT')}`;

  // Includes the room for texts even when a lock hides them, so a locked tile takes the same place
  // as its neighbours.
  const box = {
    width: imageDimensions.width,
    height: getTileHeight(imageDimensions, showMetadata),
  };
  // `style` follows `box`, which lets a rail position the tile. A title may use two lines only if
  // neither a subtitle nor metadata needs the room below it. The blocked overlay is drawn last to
  // lie on top of the picture.
  return (
    <PressArea
      testID={testID}
      onPress={press}
      activeOpacity={PRESSED_OPACITY}
      accessibilityLabel={label}
      style={[box, style]}
      hoverStyle={hoverStyles.picture}
    >
      {isLocked ? (
        <LockedContent adult dimension={imageDimensions} />
      ) : (
        <>
          <PictureArea item={item} {...picture} />
          {title ? (
            <Text
              numberOfLines={subTitle || showMetadata ? 1 : 2}
              style={[styles.title, { fontSize: getTitleSize(title, imageDimensions.width) }]}
            >
              {title}
            </Text>
          ) : null}
          {subTitle ? (
            <Text numberOfLines={1} style={styles.subTitle}>
              {subTitle}
            </Text>
          ) : null}
          {showMetadata ? <Metadata item={item} /> : null}
          {isBlocked ? <LockedContent dimension={imageDimensions} style={styles.blocked} /> : null}
        </>
      )}
    </PressArea>
  );
}
