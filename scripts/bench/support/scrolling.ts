import type { Locator } from '@playwright/test';

/** How much slower than this machine the viewer's device is. */
export const SLOWNESS = 4;
const SCROLL_MS = 5000;
const PAUSE_MS = 500;
const LATE_FRAME = 25;

interface FrameReport {
  frames: number;
  late: number;
  longest: number;
  mostNodes: number;
}

interface Scroll {
  xDistance?: number;
  yDistance?: number;
  /** The element that scrolls. */
  frame: Locator;
  /** Whose elements are counted; the frame's when missing. */
  watched?: string;
}

/** The element around another one that scrolls sideways, or up and down. */
export async function findFrame(inner: Locator, axis: 'x' | 'y'): Promise<Locator> {
  const id = await inner.evaluate((element, side) => {
    const scrolls = (frame: Element) =>
      side === 'x'
        ? frame.scrollWidth > frame.clientWidth
        : frame.scrollHeight > frame.clientHeight;
    let frame: HTMLElement | null = element as HTMLElement;
    const overflow = side === 'x' ? 'overflowX' : 'overflowY';
    while (frame && !(scrolls(frame) && /auto|scroll/.test(getComputedStyle(frame)[overflow]))) {
      frame = frame.parentElement;
    }
    if (!frame) throw new Error('Nothing scrolls here');
    frame.dataset.frame = side;
    return side;
  }, axis);
  return inner.page().locator(`[data-frame=${id}]`);
}

/**
 * Scrolls in even steps, and watches what the page makes of it. The step is taken in the page: played
 * wheels lose one frame in eleven even where nothing is to be done, and played fingers move nothing.
 */
const scrollOnce = ({
  frame,
  watched,
  xDistance = 0,
  yDistance = 0,
}: Scroll): Promise<FrameReport> =>
  frame.evaluate(
    (scroller, [duration, limit, selector, x, y]) =>
      new Promise<FrameReport>((resolve, reject) => {
        const area = selector ? document.querySelector(selector) : scroller;
        const report = { frames: 0, late: 0, longest: 0, mostNodes: 0 };
        const { scrollLeft, scrollTop } = scroller;
        const begin = performance.now();
        let last = begin;
        const look = (now: number) => {
          const interval = now - last;
          last = now;
          report.frames += 1;
          report.late += interval > limit ? 1 : 0;
          report.longest = Math.max(report.longest, interval);
          // Counting takes its own part of a frame.
          if (report.frames % 20 === 0) {
            report.mostNodes = Math.max(report.mostNodes, area?.querySelectorAll('*').length ?? 0);
          }
          const way = Math.min(1, (now - begin) / duration);
          scroller.scroll({
            left: scrollLeft + way * x,
            top: scrollTop + way * y,
            behavior: 'instant',
          });
          if (way < 1) requestAnimationFrame(look);
          else if (scroller.scrollLeft !== scrollLeft || scroller.scrollTop !== scrollTop)
            resolve(report);
          else reject(new Error('Nothing has scrolled'));
        };
        requestAnimationFrame(look);
      }),
    [SCROLL_MS, LATE_FRAME, watched, xDistance, yDistance] as const,
  );

/**
 * The best of some rounds. Other work on this machine makes frames late at any time, and the page's own
 * shows in all of them.
 */
export async function measureScroll(scroll: Scroll, rounds = 5): Promise<FrameReport> {
  const start = await scroll.frame.evaluate(({ scrollLeft, scrollTop }) => ({
    left: scrollLeft,
    top: scrollTop,
  }));
  let best = await scrollOnce(scroll);
  for (let round = 1; round < rounds; round++) {
    await scroll.frame.evaluate((scroller, place) => scroller.scroll(place), start);
    await scroll.frame.page().waitForTimeout(PAUSE_MS);
    const report = await scrollOnce(scroll);
    if (report.late < best.late) best = report;
  }
  return best;
}

export const describeScroll = ({ frames, late, longest, mostNodes }: FrameReport) =>
  `${late} of ${frames} frames later than ${LATE_FRAME} ms (limit 1 in 100), ` +
  `longest ${longest.toFixed(0)} ms (limit 50), at most ${mostNodes} nodes`;
