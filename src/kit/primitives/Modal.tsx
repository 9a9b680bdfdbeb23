import { type ComponentProps, useEffect, useState } from 'react';
import { Modal as PlatformModal } from 'react-native';
import { useLessMotion } from '@/platform/motion';
import { OverScreen } from '@/platform/safeArea/usePageWidth';
import { isWebBased } from '../runtime/buildValues';

/**
 * A closed modal gives the focus back to the button that opened it, and takes the button out of the
 * order in which keys reach it. This puts it back.
 */
function OpenerGuard() {
  const [opener] = useState(() => document.activeElement);
  const [isReachable] = useState(opener?.hasAttribute('tabindex') === false);
  useEffect(
    () => () => {
      if (isReachable) queueMicrotask(() => opener?.removeAttribute('tabindex'));
    },
    [opener, isReachable],
  );
  return null;
}

/**
 * In browsers a closed modal is gone at once. One that slides away still holds the focus: a press
 * beside it scrolls the page to the modal, and the press is lost.
 */
export function Modal(props: ComponentProps<typeof PlatformModal>) {
  const isCalm = useLessMotion();
  if (isWebBased && props.visible === false) return null;
  return (
    <>
      {isWebBased ? <OpenerGuard /> : null}
      <PlatformModal {...props} animationType={isCalm ? 'none' : props.animationType}>
        <OverScreen>{props.children}</OverScreen>
      </PlatformModal>
    </>
  );
}
