import type { CDPSession, Page } from '@playwright/test';

/** How much slower than this machine the viewer's device is. */
export const SLOWNESS = 4;
const SCROLL_MS = 5000;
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
  /** Where the pointer is; the middle of the window when missing. */
  at?: { x: number; y: number };
  /** Whose elements are counted. */
  watched: string;
}

/**
 * Scrolls as a wheel would, and watches what the page makes of it. The browser's played fingers move
 * nothing here.
 */
export async function measureScroll(
  page: Page,
  session: CDPSession,
  { watched, at, ...distance }: Scroll,
): Promise<FrameReport> {
  const watch = page.evaluate(
    ([duration, limit, selector]) =>
      new Promise<FrameReport>((resolve, reject) => {
        const area = document.querySelector(selector);
        const report = { frames: 0, late: 0, longest: 0, mostNodes: 0 };
        let hasMoved = false;
        document.addEventListener('scroll', () => (hasMoved = true), { capture: true, once: true });
        const begin = performance.now();
        let last = begin;
        const look = (now: number) => {
          const interval = now - last;
          last = now;
          report.frames += 1;
          report.late += interval > limit ? 1 : 0;
          report.longest = Math.max(report.longest, interval);
          report.mostNodes = Math.max(report.mostNodes, area?.querySelectorAll('*').length ?? 0);
          if (now - begin < duration) requestAnimationFrame(look);
          else if (hasMoved) resolve(report);
          else reject(new Error('Nothing has scrolled'));
        };
        requestAnimationFrame(look);
      }),
    [SCROLL_MS, LATE_FRAME, watched] as const,
  );
  const length = Math.abs(distance.xDistance ?? distance.yDistance ?? 0);
  const { width, height } = page.viewportSize() ?? { width: 0, height: 0 };
  await session.send('Input.synthesizeScrollGesture', {
    x: at?.x ?? width / 2,
    y: at?.y ?? height / 2,
    ...distance,
    speed: Math.round((length / SCROLL_MS) * 1000),
    gestureSourceType: 'mouse',
    preventFling: true,
  });
  return watch;
}

export const describeScroll = ({ frames, late, longest, mostNodes }: FrameReport) =>
  `${late} of ${frames} frames later than ${LATE_FRAME} ms (limit 1 in 100), ` +
  `longest ${longest.toFixed(0)} ms (limit 50), at most ${mostNodes} nodes`;
