import { NavigationContext } from '@react-navigation/native';
import { type ComponentProps, use, useEffect, useState, useSyncExternalStore } from 'react';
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

/** Browsers change the page below a modal. Pages that lie covered are kept, with all that they show. */
function useCoveredPage(): boolean {
  const page = use(NavigationContext);
  const subscribe = (onChange: () => void) => {
    const ends = (['focus', 'blur'] as const).map((event) => page?.addListener(event, onChange));
    return () => {
      for (const end of ends) end?.();
    };
  };
  return useSyncExternalStore(subscribe, () => isWebBased && page?.isFocused() === false);
}

/**
 * In browsers a closed modal is gone at once. One that slides away still holds the focus: a press
 * beside it scrolls the page to the modal, and the press is lost.
 *
 * It names both orientations: iPads are locked to one, and end an app whose modal allows only the other.
 */
export function Modal(props: ComponentProps<typeof PlatformModal>) {
  const isCalm = useLessMotion();
  const isCovered = useCoveredPage();
  if (isWebBased && (isCovered || props.visible === false)) return null;
  return (
    <>
      {isWebBased ? <OpenerGuard /> : null}
      <PlatformModal
        supportedOrientations={['portrait', 'landscape']}
        {...props}
        animationType={isCalm ? 'none' : props.animationType}
      >
        <OverScreen>{props.children}</OverScreen>
      </PlatformModal>
    </>
  );
}
