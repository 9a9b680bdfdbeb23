import { useEffect, useState } from 'react';
import { SECOND } from '@/base/time/units';
import { usePinProtection } from '@/kit/access/pin/pinProtectionContext';
import type { Asset } from '@/kit/guards/asset';
import { useSession } from '../state/session';

const TIME_UNTIL_BLOCK = 5 * SECOND;

/** Stops what plays for the reason that the settings name, until the viewer has unlocked it. */
export function useTrialBlock(asset: Asset) {
  const { block } = useSession().trial;
  const [blocked, setBlocked] = useState<Asset>();
  const { openPinControl } = usePinProtection();
  useEffect(() => {
    if (!block) return;
    const timer = setTimeout(() => setBlocked(asset), TIME_UNTIL_BLOCK);
    return () => clearTimeout(timer);
  }, [asset, block]);

  async function unlock() {
    try {
      await openPinControl();
      setBlocked(undefined);
    } catch {
      // The viewer has closed the dialog.
    }
  }
  return { blockingReason: blocked === asset ? block : undefined, unlock: () => void unlock() };
}
