import { type ComponentRef, type RefObject, useEffect, useState } from 'react';
import { type LayoutRectangle, useWindowDimensions, type View } from 'react-native';
import { useScreenInsets } from '@/platform/safeArea/usePageWidth';
import { useUpdateEffect } from '../../utilities/useUpdateEffect';
import type { ButtonDimensions } from './getPosition';

/** Tells each opening and closing, but not the closed state that a picker starts with. */
export function useNotifyOnOpen(isOpen: boolean, onOpen: () => void, onClose: () => void): void {
  useUpdateEffect(() => {
    // What the handlers return is none of the effect's business.
    if (isOpen) onOpen();
    else onClose();
  }, [isOpen]);
}

/** Where the picker stands: anew at each opening, and when it or the window changes its size. */
export function useSetMenuButtonDimensionsOnMount(
  view: RefObject<ComponentRef<typeof View> | null>,
  layout: LayoutRectangle | undefined,
  isOpen: boolean,
): ButtonDimensions | undefined {
  const { width: pageWidth, height } = useWindowDimensions();
  // The system's bars take the presses on what lies beneath them.
  const { top: pageTop, bottom } = useScreenInsets();
  const pageHeight = height - bottom;
  const [dimensions, setDimensions] = useState<ButtonDimensions>();
  useEffect(() => {
    if (!layout || !isOpen) return;
    view.current?.measureInWindow((pageX, pageY) =>
      setDimensions({ ...layout, pageX, pageY, pageWidth, pageTop, pageHeight }),
    );
  }, [view, layout, isOpen, pageWidth, pageTop, pageHeight]);
  return dimensions;
}
