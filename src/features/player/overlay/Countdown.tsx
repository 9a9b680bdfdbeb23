import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import { formTimeString } from '@/base/time/digits';
import { HOUR, SECOND } from '@/base/time/units';
import { t } from '@/base/translations';
import { useInsets } from '@/platform/safeArea/useInsets';
import type { PlayerInstance } from '@/player/core';
import { adjustPlayer } from '@/player/core/adjustPlayer';
import { useStoreApi } from '@/state/store';
import { afterGracePeriod, DURING_GRACE_PERIOD } from '../rules/adSkipping';

const NOTICE = 20 * SECOND;

interface CountdownProps {
  playerInstance: PlayerInstance;
  gracePeriodInSeconds: number;
  setAlertMessage: (text: string, duration?: number) => void;
  isShown: boolean;
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    // Below the alert, which a wide screen has at its top.
    top: Device.isPhone ? Theme.playerHeaderHeight + 8 : 112,
    right: Theme.primaryMargin,
    flexDirection: 'row',
  },
  text: { fontFamily: Theme.regularFont, fontSize: 15, color: Theme.primaryTextColor },
  time: { fontVariant: ['tabular-nums'] },
});

/** For a moment at the start the viewer may seek as they like; then the rules of the ads begin. */
export function Countdown({
  playerInstance,
  gracePeriodInSeconds,
  setAlertMessage,
  isShown,
}: CountdownProps) {
  const { setIsGracePeriod } = useStoreApi().getState();
  const [remaining, setRemaining] = useState(gracePeriodInSeconds);

  const begin = useEffectEvent(() => {
    adjustPlayer(playerInstance, { seekingRestrictions: DURING_GRACE_PERIOD });
    setIsGracePeriod(true);
    // No longer than what it says is true.
    const duration = Math.min(NOTICE, gracePeriodInSeconds * SECOND);
    setAlertMessage(t('AD_SKIPPING.SEEKING_GRACE_PERIOD_MSG'), duration);
  });
  const end = useEffectEvent(() => {
    const isOnAir = playerInstance.live || playerInstance.growing;
    adjustPlayer(playerInstance, { seekingRestrictions: afterGracePeriod(isOnAir) });
    setIsGracePeriod(false);
  });
  const leave = useEffectEvent(() => setIsGracePeriod(false));

  useEffect(() => {
    begin();
    const endInstant = Date.now() + gracePeriodInSeconds * SECOND;
    const timer = setInterval(() => {
      const seconds = Math.round((endInstant - Date.now()) / SECOND);
      setRemaining(Math.max(0, seconds));
      if (seconds >= 0) return;
      clearInterval(timer);
      end();
    }, SECOND);
    return () => {
      clearInterval(timer);
      leave();
    };
  }, [gracePeriodInSeconds]);

  const { top } = useInsets();
  if (remaining === 0 || !isShown) return null;
  return (
    <View style={[styles.row, { marginTop: top }]} pointerEvents="none">
      <Text style={styles.text}>{t('AD_SKIPPING.SEEKING_GRACE_PERIOD_COUNTER')}</Text>
      <Text style={[styles.text, styles.time]}>
        {formTimeString((remaining * SECOND) % HOUR, false, false)}
      </Text>
    </View>
  );
}
