import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { backKey } from '@/platform/backKey';

/** The back key closes what lies open beside the guide before it leaves the guide itself. */
export function useCloseOnBack(isOpen: boolean, close: () => void): void {
  const isFocused = useIsFocused();
  const onBack = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen || !isFocused) return undefined;
    return backKey.addHandler(() => {
      onBack();
      return true;
    });
  }, [isOpen, isFocused]);
}
