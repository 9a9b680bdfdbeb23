import { useTranslation } from 'react-i18next';
import { millisecondsToSeconds } from '@/base/time/units';
import { TertiaryButton } from '@/kit/controls/tertiaryButton/TertiaryButton';
import type { PlayerInstance } from '../../core/playerInstance';
import { useAdsData } from '../../hooks/useAdsData';
import { usePlayerTimes } from '../../hooks/usePlayerTimes';

/** During an advertisement that may be skipped: how long until then, and the way past it. */
export function SkipAdButton({ playerInstance }: { playerInstance: PlayerInstance }) {
  const { t } = useTranslation();
  const { elapsedTime } = usePlayerTimes(playerInstance);
  const { currentAd, isAdBreakActive, canSkipAd } = useAdsData(playerInstance);
  const skipPoint = currentAd?.skipOffset ?? Number.NaN;
  const hasSkipPoint = Number.isFinite(skipPoint) && skipPoint >= 0;
  if (!isAdBreakActive || !hasSkipPoint || currentAd?.embeddedUi) return null;
  const wait = Math.ceil(millisecondsToSeconds(skipPoint - elapsedTime));
  return (
    <TertiaryButton
      title={
        canSkipAd || wait <= 0
          ? t('player.advertisement.skipAds')
          : t('player.advertisement.skip', { count: wait })
      }
      disabled={!canSkipAd}
      onPress={() => playerInstance.skipAd()}
    />
  );
}

SkipAdButton.displayName = 'SkipAdButton';
