import type { ComponentProps } from 'react';
import { Modal as PlatformModal } from 'react-native';
import { useLessMotion } from '@/platform/motion';
import { OverScreen } from '@/platform/safeArea/usePageWidth';
import { isWebBased } from '../runtime/buildValues';

/**
 * In browsers a closed modal is gone at once. One that slides away still holds the focus: a press
 * beside it scrolls the page to the modal, and the press is lost.
 */
export function Modal(props: ComponentProps<typeof PlatformModal>) {
  const isCalm = useLessMotion();
  if (isWebBased && props.visible === false) return null;
  return (
    <PlatformModal {...props} animationType={isCalm ? 'none' : props.animationType}>
      <OverScreen>{props.children}</OverScreen>
    </PlatformModal>
  );
}
