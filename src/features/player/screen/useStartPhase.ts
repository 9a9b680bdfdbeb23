import { useEffect, useEffectEvent, useState } from 'react';
import { APP_CONSTANTS } from '@/base/constants';
import { Device, hideBars, lockToLandscape, lockToPortrait, showBars } from '@/base/device';

type StartPhase = 'INIT' | 'WAITING' | 'DONE';

/** Once there is something to show, the device turns; until it has, the screen stays black. */
export function useStartPhase(isReady: boolean, isMini: boolean): StartPhase {
  const [phase, setPhase] = useState<StartPhase>('INIT');
  if (isReady && phase === 'INIT') setPhase('WAITING');

  const staysAsItIs = useEffectEvent(() => isMini);
  useEffect(() => {
    hideBars();
    return () => {
      // Tablets stay in landscape wherever they are.
      if (Device.isPhone) void lockToPortrait();
      showBars();
    };
  }, []);
  useEffect(() => {
    if (phase !== 'WAITING') return;
    if (!staysAsItIs()) void lockToLandscape();
    const timer = setTimeout(() => setPhase('DONE'), APP_CONSTANTS.ROTATION_WAIT_DURATION);
    return () => clearTimeout(timer);
  }, [phase]);

  return phase;
}
