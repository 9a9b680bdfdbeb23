import { type ComponentRef, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { isWebBased } from '@/kit/runtime/buildValues';
import { useBackKey, useKeys } from '@/ui';

const CONTROL = 'button, input, a[href], [tabindex="0"]';

/** Who works by keyboard goes on in the panel, and afterwards where they were. */
function moveFocusInto(panel: ComponentRef<typeof View> | null) {
  if (!isWebBased) return undefined;
  const opener = document.activeElement;
  // A clicked control has given the focus up.
  if (!(opener instanceof HTMLElement) || opener === document.body) return undefined;
  const control = (panel as unknown as HTMLElement | null)?.querySelector<HTMLElement>(CONTROL);
  // What stands above the first control is to be read first.
  control?.focus({ preventScroll: true });
  return () => opener.focus();
}

/** Escape and the back key leave the panel first, and the player only without one. */
export function usePanelExit(onClose: () => void) {
  const panel = useRef<ComponentRef<typeof View>>(null);
  useKeys({ Escape: onClose });
  useBackKey(onClose);
  useEffect(() => moveFocusInto(panel.current), []);
  return panel;
}
