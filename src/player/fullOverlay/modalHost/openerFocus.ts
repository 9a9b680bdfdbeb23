import type { ComponentRef } from 'react';
import type { View } from 'react-native';
import { isWebBased } from '@/kit/runtime/buildValues';

const CONTROL = 'button, [tabindex="0"]';

/** The button itself goes with the controls and comes back as another one. */
let openerId: string | undefined;

/** To be called by what opens a modal, while it still has the keyboard's focus. */
export function rememberOpener(): void {
  if (isWebBased) openerId = (document.activeElement as HTMLElement | null)?.dataset.testid;
}

/** Who works by keyboard goes on in the modal, and afterwards where they were. */
export function moveFocusInto(modal: ComponentRef<typeof View> | null): () => void {
  const opener = openerId && `[data-testid="${openerId}"]`;
  openerId = undefined;
  // A clicked button has given the focus up.
  if (!opener) return () => {};
  (modal as unknown as HTMLElement | null)?.querySelector<HTMLElement>(CONTROL)?.focus();
  return () => document.querySelector<HTMLElement>(opener)?.focus();
}
