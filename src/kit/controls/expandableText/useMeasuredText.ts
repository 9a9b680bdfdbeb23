import {
  Children,
  type ComponentRef,
  isValidElement,
  type ReactNode,
  type RefObject,
  useEffect,
  useRef,
  useState,
} from 'react';
import { type LayoutChangeEvent, type Text, useWindowDimensions } from 'react-native';

export type TextView = ComponentRef<typeof Text>;

interface Heights {
  subject: string;
  full?: number;
  limited?: number;
}

/** How many lines to draw with; 0 stands for all. */
export function getNumberOfLines(
  numberOfLines: number,
  isLimitApplied: boolean,
  isExpanded: boolean,
  isToggleNeeded: boolean,
): number {
  if (!isLimitApplied) return 0;
  return isToggleNeeded && isExpanded ? 0 : numberOfLines;
}

/** What a text says: nested parts are new elements each time their caller draws. */
function readText(children: ReactNode): string {
  return Children.toArray(children)
    .map((child) =>
      isValidElement<{ children?: ReactNode }>(child)
        ? readText(child.props.children)
        : String(child),
    )
    .join('');
}

/** Waits until what was just drawn is laid out. Answers how to stop that. */
function measureAfterRepaint(view: TextView | null, tell: (height: number) => void): () => void {
  let isWanted = true;
  const frame = requestAnimationFrame(() =>
    view?.measure((_x, _y, _width, height) => {
      if (isWanted) tell(height);
    }),
  );
  return () => {
    isWanted = false;
    cancelAnimationFrame(frame);
  };
}

interface MeasuredText {
  isLimitApplied: boolean;
  isToggleNeeded: boolean;
  /** For the text: one on a covered page has no height, and is measured once it is seen again. */
  onLayout: (event: LayoutChangeEvent) => void;
}

/**
 * Learns whether a limit of lines hides anything: the text is drawn whole, then cut, and measured
 * each time. It begins anew with another text, limit or width of the window.
 */
export function useMeasuredText(
  view: RefObject<TextView | null>,
  numberOfLines: number,
  children: ReactNode,
): MeasuredText {
  const { width } = useWindowDimensions();
  const subject = `${width} ${numberOfLines} ${readText(children)}`;
  const [heights, setHeights] = useState<Heights>({ subject });
  const { full, limited } = heights.subject === subject ? heights : ({} as Partial<Heights>);

  const isHidden = useRef(false);
  const [appearances, setAppearances] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: an appearance is another chance to measure
  useEffect(() => {
    if (numberOfLines === 0 || limited !== undefined) return undefined;
    return measureAfterRepaint(view.current, (height) => {
      isHidden.current = !height;
      if (!height) return;
      setHeights(
        full === undefined ? { subject, full: height } : { subject, full, limited: height },
      );
    });
  }, [view, numberOfLines, subject, full, limited, appearances]);

  return {
    isLimitApplied: full !== undefined,
    isToggleNeeded: full !== undefined && limited !== undefined && full > limited,
    onLayout({ nativeEvent }) {
      if (!isHidden.current || !nativeEvent.layout.height) return;
      isHidden.current = false;
      setAppearances((count) => count + 1);
    },
  };
}
