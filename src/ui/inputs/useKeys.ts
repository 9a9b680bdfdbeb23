import { useEffect, useEffectEvent } from 'react';
import { keyboard } from '@/platform/keyboard';
import type { KeyActions } from '@/platform/keyboard/types';

/** What keys do while the caller is mounted, before whatever was mounted earlier. */
export function useKeys(actions: KeyActions): void {
  const getActions = useEffectEvent(() => actions);
  useEffect(() => keyboard.add(() => getActions()), []);
}
