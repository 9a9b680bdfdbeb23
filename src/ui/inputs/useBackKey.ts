import { useEffect, useEffectEvent } from 'react';
import { backKey } from '@/platform/backKey';

/** What the back key does while this is active, before whatever became so earlier. */
export function useBackKey(onBack: () => void, isActive = true): void {
  const handle = useEffectEvent(() => onBack());
  useEffect(() => {
    if (!isActive) return undefined;
    return backKey.addHandler(() => {
      handle();
      return true;
    });
  }, [isActive]);
}
