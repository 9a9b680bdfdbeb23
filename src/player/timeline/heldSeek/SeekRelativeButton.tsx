/*
 * Turns presses of one button into relative seeks. Pressing in starts the steps of useHeldSeek and
 * letting go stops them; the sum is kept in the overlay's state, and the hook seeks once no step
 * has come for a while. Two kinds of limit are kept apart: a restriction by advertisements reaches
 * the hook, which then ignores the press, while the edge of the window and `disabled` change
 * nothing but the colour.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { millisecondsToSeconds } from '@/base/time/units';
import { useTheme } from '@/kit/theme/ThemeContext';
import type { PlayerInstance } from '../../core/playerInstance';
import type { PlayerEventName } from '../../core/types';
import { useAdsData } from '../../hooks/useAdsData';
import { usePlayerSnapshot } from '../../hooks/usePlayerSnapshot';
import { IconName, StyledIcon } from '../../icons/Icon';
import { TouchableIcon } from '../../icons/TouchableIcon';
import { getSizeForDevice } from '../../overlayState/sizes';
import { PLAYER_UI_TEST_IDS } from '../../overlayState/testIds';
import { Sign, useHeldSeek } from './useHeldSeek';

export { Sign };

const STEP = 10_000;
/** Closer to the end of the window there is nowhere to go. */
const EDGE_MARGIN = 500;
const ACTIVATE = [{ name: 'activate' }];
const ICON_SIZE = getSizeForDevice(48);

/**
 * isAtEdge reads the position and the seekable range, so the snapshot is tied to the events that
 * tell of changes in either.
 */
const EVENTS: PlayerEventName[] = ['timeupdate', 'seeked', 'durationchange', 'loadedmetadata'];

const boxes = StyleSheet.create({
  button: { flexDirection: 'column', alignItems: 'center', justifyContent: 'center' },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
});

interface SeekRelativeButtonProps {
  playerInstance: PlayerInstance | null | undefined;
  /** Milliseconds of one step. */
  amount?: number;
  sign: Sign;
  color?: string;
  disabledColor?: string;
  customIcon?: (color: string, sign: Sign) => ReactNode;
  styles?: { button?: StyleProp<ViewStyle>; icon?: StyleProp<ViewStyle> };
  /** Changes the colour only. */
  disabled?: boolean;
}

/**
 * Without a seekable range both directions count as at the edge. With a range of 0 to 600000, back
 * is at its edge up to 500 and ahead from 599500. A live stream asks the player instead of
 * comparing with the end.
 */
function isAtEdge(player: PlayerInstance | null | undefined, sign: Sign): boolean {
  if (!player?.seekableRange) return true;
  const { currentTime, live, seekableRange } = player;
  if (sign === Sign.Negative) return currentTime <= seekableRange.start + EDGE_MARGIN;
  return live ? player.isOnLiveEdge() : currentTime >= seekableRange.end - EDGE_MARGIN;
}

/** A tap goes one step back or ahead, holding goes on. */
export function SeekRelativeButton({
  playerInstance,
  amount = STEP,
  sign,
  color,
  disabledColor,
  customIcon,
  styles = {},
  disabled = false,
}: SeekRelativeButtonProps) {
  const { theme } = useTheme();
  const { t } = useTranslation();
  const ads = useAdsData(playerInstance);
  const isForward = sign === Sign.Positive;
  // Handed to useHeldSeek, where startSteps returns before it pauses the player or adds a step.
  const isRestricted = isForward ? ads.isSeekingForwardDisabled : ads.isSeekingBackwardDisabled;
  const edge = usePlayerSnapshot(playerInstance, EVENTS, (player) => ({
    isReached: isAtEdge(player, sign),
  }));
  const { startSteps, stopSteps } = useHeldSeek({
    player: playerInstance,
    amount,
    sign,
    isRestricted,
  });

  // A colour given by props wins over the theme's; the fixed names serve only when neither is
  // there.
  const usual = color ?? theme?.color?.contrast1 ?? 'white';
  const dimmed = disabledColor ?? theme?.color?.contrast4 ?? 'gray';
  const drawIcon = (present: string) =>
    customIcon?.(present, sign) ?? (
      <StyledIcon
        name={isForward ? IconName.forward_10 : IconName.rewind_10}
        color={present}
        style={[boxes.icon, styles.icon]}
        testID={
          isForward
            ? PLAYER_UI_TEST_IDS.SEEK_POSITIVE_BUTTON
            : PLAYER_UI_TEST_IDS.SEEK_NEGATIVE_BUTTON
        }
      />
    );
  return (
    <TouchableIcon
      testID="SeekRelativeButton-Button"
      accessibilityLabel={t(isForward ? 'player.seekForward' : 'player.seekBackward', {
        seconds: millisecondsToSeconds(amount),
      })}
      color={disabled || isRestricted || edge.isReached ? dimmed : usual}
      styles={{ container: [boxes.button, styles.button] }}
      customIcon={drawIcon}
      // Browsers would keep a press to themselves that is shorter than their delay.
      delayPressIn={0}
      onPressIn={startSteps}
      onPressOut={stopSteps}
      // Screen readers of phones press without holding, which `onPressIn` never hears of.
      accessibilityActions={ACTIVATE}
      onAccessibilityAction={() => {
        // startSteps adds its first step at once, and stopSteps clears the interval before its
        // first tick, so the action gives exactly one step.
        startSteps();
        stopSteps();
      }}
    />
  );
}

SeekRelativeButton.displayName = 'SeekRelativeButton';
