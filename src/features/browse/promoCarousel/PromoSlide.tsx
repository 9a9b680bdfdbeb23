/*
 * Draws one slide of the carousel, with picture, shading, title and subtitle, and handles its
 * press. Two parental checks shape it: a locked adult item loses its picture, title and subtitle,
 * while an item blocked by its rating keeps them and gains a lock. Either one sends the press
 * through a confirmation before the item is opened. The title's size follows from the height that
 * the slide has in the current window.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { Device, getScaledValueByDevice } from '@/base/device';
import { Theme } from '@/base/theme';
import { getDurationString } from '@/base/time/words';
import { t } from '@/base/translations';
import type { ItemModel, ProgramModel, VODModel } from '@/models/items';
import {
  getAssetImageUrl,
  getAssetTitle,
  getItemStartDay,
  getItemStartTime,
  isLiveTv,
  isVod,
} from '@/models/rules/assetHelpers';
import {
  getParentalRatingByModel,
  isContentBlocked,
  isContentLocked,
} from '@/models/rules/parentalControlRules';
import { LinearGradient } from '@/platform/gradient';
import { TilePicture } from '@/shared/browse';
import { useStore } from '@/state/store';
import { hoverStyles, Icon, Picture, PressArea, useConfirmationModal } from '@/ui';

import { getPromoSize, getTitleLook } from './promoSize';

interface PromoSlideProps {
  item: ItemModel;
  /** Draws nothing, and can be pressed all the same. */
  hideImage: boolean;
  /** Its neighbours are no stops of the keyboard. */
  isCurrent: boolean;
  /**
   * Called at once for a free item, otherwise only from the callback given to the confirmation.
   */
  onPress: (item: ItemModel) => void;
}

/**
 * Lies over the whole slide, below the darker ground of the texts. At the bottom edge the two add
 * up: 0.5 * 0.3 leaves 15 percent of the picture's light.
 */
const SHADE = ['rgba(16,16,16,0)', 'rgba(16,16,16,0.5)'] as const;
/**
 * One stop for each colour of the shade. Above the first stop the picture stays clear.
 */
const SHADE_STOPS = [Device.isTabletOrWeb ? 0.35 : 0.05, 1] as const;
/** Behind the texts, which a light picture would swallow. */
const GROUND = ['rgba(16,16,16,0)', 'rgba(16,16,16,0.55)', 'rgba(16,16,16,0.7)'] as const;
/**
 * Has to keep as many entries as the ground has colours.
 */
const GROUND_STOPS = [0, 0.4, 1] as const;
const PRESSED_OPACITY = 0.8;
const LOCKED_COLOR = '#333333';

/**
 * The usual size. On a low slide the title falls to 70 percent of it, on the web from 40 to 28.
 */
const TITLE_SIZE = Device.isWeb ? 40 : getScaledValueByDevice(27);
/**
 * Also counts in the room kept below the title, so a larger subtitle can make the title smaller.
 */
const SUBTITLE_SIZE = Device.isWeb ? 20 : getScaledValueByDevice(17);

/** The last line is left to them. */
const DOTS = 28;
const SUBTITLE_GAP = 4;
/** Below the title, and the least above it. */
const AROUND_TITLE = DOTS + SUBTITLE_GAP + Math.round(1.3 * SUBTITLE_SIZE) + 8;

/**
 * The texts sit at the bottom and the slide cuts off what sticks out, so a title that is too tall
 * would lose its first line.
 */
const styles = StyleSheet.create({
  slide: {
    flex: 1,
    overflow: 'hidden',
    justifyContent: 'flex-end',
    borderRadius: Theme.BU / 2,
    backgroundColor: '#000000',
  },
  picture: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    width: Device.isTabletOrWeb ? '65%' : '100%',
    backgroundColor: '#1D1B22',
  },
  locked: { backgroundColor: LOCKED_COLOR },
  shade: StyleSheet.absoluteFill,
  texts: { paddingTop: 40, paddingHorizontal: Device.isPhone ? 16 : 32, paddingBottom: DOTS },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: {
    flexShrink: 1,
    maxWidth: '90%',
    // The accents of its first line reach above that line.
    paddingTop: 3,
    marginTop: -3,
    fontFamily: Theme.ultraFont,
    color: Theme.primaryTextColor,
  },
  lock: { width: 25, height: 25, marginLeft: 8 },
  subtitle: {
    marginTop: SUBTITLE_GAP,
    fontFamily: Theme.regularFont,
    fontSize: SUBTITLE_SIZE,
    color: Theme.primaryTextColor,
  },
});

const getProgramSubtitle = ({ data }: ProgramModel) =>
  `${data.channelname} | ${getItemStartDay(data)} | ${getItemStartTime(data)}`;

/**
 * An empty string means no subtitle, and its line is then left out. That goes for items that are
 * neither live nor on demand, and for a duration that has no words.
 */
function getSubtitle(item: ItemModel): string {
  if (isLiveTv(item)) return getProgramSubtitle(item as ProgramModel);
  if (isVod(item)) return getDurationString((item as VODModel).getDuration(), true) ?? '';
  return '';
}

/**
 * True for an item with no data field, with null in it, or with an object that has no keys.
 */
const isEmpty = (item: ItemModel) =>
  !('data' in item && item.data && Object.keys(item.data).length > 0);

/** One promoted item: a large picture that runs out into the dark behind its title. */
export function PromoSlide({ item, hideImage, isCurrent, onPress }: PromoSlideProps) {
  const parentalLockConfig = useStore((store) => store.parentalLockConfig);
  const { setProtectedContent } = useConfirmationModal();
  const { height } = getPromoSize(useWindowDimensions());
  // Stands after the hooks, which have to run in the same order even when an empty item is later
  // replaced by a full one.
  if (isEmpty(item)) return null;

  // Decided by the adult flag, whereas blocking goes by the rating; an item can be both.
  const isLocked = isContentLocked(item.isAdult(), parentalLockConfig);
  const isBlocked = isContentBlocked(getParentalRatingByModel(item), parentalLockConfig);
  // The general words also go into the accessibility label, so a screen reader does not give away
  // the real title.
  const title = isLocked ? t('COMMON.LOCKED_ADULT_CONTENT') : getAssetTitle(item);
  const subtitle = isLocked ? '' : getSubtitle(item);
  // On the web the subtitle, the dots and the gaps take 28 + 4 + 26 + 8 = 66. A slide 150 high
  // leaves 84: too little for two lines of 44, enough for two of 31, so the title gets size 28.
  const { lines, ...titleSize } = getTitleLook(height - AROUND_TITLE, TITLE_SIZE);
  const press = () => {
    if (isLocked || isBlocked) setProtectedContent(item, () => onPress(item));
    else onPress(item);
  };
  // Only the current slide has tab index 0, and the track looks for that value when it moves the
  // focus along.
  return (
    <PressArea
      onPress={press}
      tabIndex={isCurrent ? 0 : -1}
      accessibilityLabel={
        isBlocked && !isLocked ? `${title}, ${t('COMMON.LOCKED_CONTENT')}` : title
      }
      activeOpacity={PRESSED_OPACITY}
      style={hideImage ? undefined : styles.slide}
      hoverStyle={hoverStyles.picture}
    >
      {hideImage ? null : (
        <>
          <View style={[styles.picture, isLocked && styles.locked]}>
            {isLocked ? null : (
              <TilePicture
                uri={getAssetImageUrl(item, 'PREVIEW')}
                placeholder={APP_CONSTANTS.TV_PLACEHOLDER}
              />
            )}
          </View>
          {Device.isTabletOrWeb ? (
            <Picture source={APP_CONSTANTS.PROMO_CAROUSEL_MASK} fit="fill" />
          ) : null}
          <LinearGradient colors={SHADE} locations={SHADE_STOPS} style={styles.shade} />
          <LinearGradient colors={GROUND} locations={GROUND_STOPS} style={styles.texts}>
            <View style={styles.titleRow}>
              <Text numberOfLines={lines} style={[styles.title, titleSize]}>
                {title.toUpperCase()}
              </Text>
              {isLocked || isBlocked ? <Icon name="lock" style={styles.lock} /> : null}
            </View>
            {subtitle ? (
              <Text numberOfLines={1} style={styles.subtitle}>
                {subtitle}
              </Text>
            ) : null}
          </LinearGradient>
        </>
      )}
    </PressArea>
  );
}
