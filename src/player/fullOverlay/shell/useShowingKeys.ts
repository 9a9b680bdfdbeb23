import { useEffect, useEffectEvent } from 'react';
import { keyboard } from '@/platform/keyboard';

const KEYS = ['Tab', 'Enter', ' ', 'ArrowUp', 'ArrowDown', 'ArrowLeft', 'ArrowRight'];

/** Hidden controls can't be reached by keyboard, so the keys that lead to controls show them first. */
export function useShowingKeys(isShown: boolean, show: () => void): void {
  const getActions = useEffectEvent(() =>
    isShown ? {} : Object.fromEntries(KEYS.map((key) => [key, show])),
  );
  useEffect(() => keyboard.add(() => getActions()), []);
}
