/*
 * Shows the next item at the foot of the picture and starts it when DURATION has passed, or sooner
 * if the viewer presses its picture. A timeout set on mount does the starting; the ring only draws
 * the same span. Hiding the card changes its style and leaves it mounted, so the countdown runs
 * on. Without a next item the panel draws nothing and asks its owner to close it.
 */
import { Image } from 'expo-image';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { APP_CONSTANTS } from '@/base/constants';
import { Device } from '@/base/device';
import { fontStyles, Theme } from '@/base/theme';
import { getTodayAsFirstWord } from '@/base/time/words';
import { t } from '@/base/translations';
import { type ItemModel, ProgramModel } from '@/models/items';
import { formatTime, getAssetImageUrl, getEpisodeNumbers } from '@/models/rules/assetHelpers';
import { LinearGradient } from '@/platform/gradient';
import { FadeView, Hr, Icon, PressArea } from '@/ui';
import type { PlayerModalProps } from '../types';
import { useSideInsets } from '../useSideInsets';
import { CountdownRing } from './CountdownRing';

const { BINGE_WATCHING_LOADING_DURATION: DURATION } = APP_CONSTANTS;
// Dark enough for the first line, also over a bright picture.
const SHADE = {
  colors: ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.65)', 'rgba(0, 0, 0, 0.9)'],
  locations: [0, 0.3, 1],
} as const;
/**
 * CARD_HEIGHT is derived from this height, so a new size here also changes how much of the picture
 * the card is said to cover.
 */
const PICTURE = Device.isPhone ? { width: 168, height: 94 } : { width: 260, height: 148 };
/** What of the picture it covers. */
export const CARD_HEIGHT = PICTURE.height + 2 * Theme.primaryMargin;
/**
 * Has to share DURATION with the timeout in the component, or the ring would be full before or
 * after the next item starts.
 */
const RING = { duration: DURATION, size: 50, strokeWidth: 3 };

const styles = StyleSheet.create({
  holder: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  hidden: { display: 'none' },
  shade: {
    paddingTop: 48,
    paddingBottom: Theme.primaryMargin,
    paddingHorizontal: Theme.primaryMargin,
    pointerEvents: 'box-none',
  },
  heading: { ...fontStyles.secondaryText, fontSize: 15, marginBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Theme.BU, pointerEvents: 'box-none' },
  picture: {
    ...PICTURE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.08)',
  },
  image: { ...StyleSheet.absoluteFill, opacity: 0.5 },
  play: { width: 22, height: 22 },
  info: { flexShrink: 1, maxWidth: 600, gap: 4, pointerEvents: 'none' },
  logo: { width: 50, height: 50 },
  rule: { width: 50 },
});

function getLine(item: ItemModel): string {
  if (item instanceof ProgramModel) {
    // The arrow passes the time alone; handing formatTime straight to map would give it the index
    // as a second argument.
    const times = [item.getStartTime(), item.getEndTime()].map((time) => formatTime(time));
    return `${getTodayAsFirstWord()} | ${times.join(' - ')}`;
  }
  // Items that aren't programmes have no broadcast times to show, so their episode numbers take
  // the line.
  return getEpisodeNumbers(item);
}

/** What comes next, with the time until it starts by itself. */
export function BingeWatchingModal({
  nextBingeItem,
  playNextBingeItem,
  isBingeHidden,
  isLiveVOD,
  onClose,
}: PlayerModalProps) {
  // Lets the timeout call the playNextBingeItem of the latest render, though the effect below runs
  // only once.
  const goOn = useEffectEvent(playNextBingeItem);
  // The empty list keeps a render or a changed item from starting the countdown again. isLiveVOD
  // disables only the press; the timeout runs all the same.
  useEffect(() => {
    const timer = setTimeout(() => goOn(), DURATION);
    // Once the panel is gone, by a press or by closing, the timeout must not start an item any
    // more.
    return () => clearTimeout(timer);
  }, []);
  const leave = useEffectEvent(onClose);
  useEffect(() => {
    // Done in an effect because onClose may change the state of a parent, which isn't allowed
    // during render.
    if (!nextBingeItem) leave();
  }, [nextBingeItem]);
  const { sides, bottom } = useSideInsets();
  // Stays below all hooks, since their number must be the same with and without an item.
  if (!nextBingeItem) return null;

  const logoUrl = nextBingeItem.getMetaData().getChannelLogoUrl();
  return (
    <FadeView duration={150} style={[styles.holder, isBingeHidden && styles.hidden]}>
      <LinearGradient
        {...SHADE}
        style={[styles.shade, sides, { paddingBottom: Theme.primaryMargin + bottom }]}
      >
        {Device.isWeb ? null : (
          <Text style={styles.heading}>{t('COMMON.PROMO_UP_NEXT').toUpperCase()}</Text>
        )}
        <View style={styles.row}>
          <PressArea
            disabled={isLiveVOD}
            onPress={playNextBingeItem}
            accessibilityLabel={nextBingeItem.getTitle()}
            testID="play_next_button"
            style={styles.picture}
          >
            <Image
              source={getAssetImageUrl(nextBingeItem, 'PREVIEW')}
              contentFit="cover"
              style={styles.image}
            />
            <CountdownRing {...RING}>
              <Icon name="play_arrow_player" style={styles.play} />
            </CountdownRing>
          </PressArea>
          <View style={styles.info}>
            {logoUrl ? (
              <>
                <Image source={logoUrl} contentFit="contain" style={styles.logo} />
                <Hr style={styles.rule} />
              </>
            ) : null}
            <Text numberOfLines={1} style={fontStyles.title}>
              {nextBingeItem.getTitle()}
            </Text>
            <Text style={fontStyles.subtitle}>{getLine(nextBingeItem)}</Text>
          </View>
        </View>
      </LinearGradient>
    </FadeView>
  );
}
