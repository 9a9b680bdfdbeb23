import { useTranslation } from 'react-i18next';
import type { StyleProp, TextStyle } from 'react-native';
import { millisecondsToSeconds } from '@/base/time/units';
import { Text, type TextProps } from '@/kit/primitives/Text';
import { isFactorTv } from '@/kit/runtime/flags';
import { createThemedStyles } from '@/kit/theme/createThemedStyles';
import { getFont } from '@/kit/theme/getFont';
import { useTheme } from '@/kit/theme/ThemeContext';
import { ITimelineEventPlayed } from '../../core/constants';
import type { PlayerInstance } from '../../core/playerInstance';
import { useAdsData } from '../../hooks/useAdsData';
import { usePlayerTimes } from '../../hooks/usePlayerTimes';
import { classNames, dataTest } from '../../overlayState/webMarks';

/** An advertisement is announced this long before it starts. */
const NOTICE = 5000;

export const getAdCountdownStyles = createThemedStyles(({ color }, theme) => ({
  countdown: {
    ...getFont(theme, isFactorTv ? 'h4' : 'h5'),
    color: color.textPrimary,
    marginLeft: 16,
    // It stands on the bare picture.
    textShadowColor: 'rgba(0, 0, 0, 0.9)',
    textShadowRadius: 6,
  } as TextStyle,
}));

export const Countdown = (props: TextProps) => <Text {...props} />;

interface AdCountdownProps {
  playerInstance: PlayerInstance;
  className?: string;
  style?: StyleProp<TextStyle>;
}

/** Tells how many seconds remain until the next advertisement. */
export function AdCountdown({ playerInstance, className, style }: AdCountdownProps) {
  const { theme } = useTheme();
  const { t } = useTranslation();
  const { elapsedTime } = usePlayerTimes(playerInstance);
  const { currentAd, nextAdvertisement: next } = useAdsData(playerInstance);
  if (currentAd || !next || next.played === ITimelineEventPlayed.PLAYED) return null;
  const remaining = next.start - elapsedTime;
  if (remaining <= 0 || remaining >= NOTICE) return null;
  return (
    <Countdown
      {...dataTest('AdCountdown')}
      style={[getAdCountdownStyles(theme).countdown, style, classNames('AdCountdown', className)]}
    >
      {t('player.advertisement.countdown', { count: Math.ceil(millisecondsToSeconds(remaining)) })}
    </Countdown>
  );
}

Countdown.displayName = 'Countdown';
AdCountdown.displayName = 'AdCountdown';
