import type { Browser, Locator } from '@playwright/test';

/** How much slower than this machine the viewer's device is. */
const SLOWNESS = 4;
const SCROLL_MS = 5000;
const PAUSE_MS = 1000;
const LATE_FRAME = 25;
/** Longer empty strips than this are counted. */
const LONGEST_GAP = 160;
const GAP_STEP = 20;

interface FrameReport {
  frames: number;
  late: number;
  longest: number;
  /** How often the page looked at itself, and found nothing drawn where it was scrolled to. */
  looks: number;
  gaps: number;
  mostNodes: number;
}

interface Scroll {
  xDistance?: number;
  yDistance?: number;
  /** The element that scrolls. */
  frame: Locator;
  /** Finds what it shows. */
  items: string;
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

/** Looks in every frame of the page whether the edge that things come in at is filled. */
const watchEdge = ({ frame, items, xDistance = 0 }: Scroll) =>
  frame.evaluate(
    (scroller, [selector, isSideways, longest, step]) => {
      const report = { looks: 0, gaps: 0, mostNodes: 0, isOver: false };
      Object.assign(globalThis, { edgeReport: report });
      const { left, top, width, height } = scroller.getBoundingClientRect();
      const right = Math.min(left + width, innerWidth);
      const bottom = Math.min(top + height, innerHeight);
      const isFilled = () => {
        for (let distance = 1; distance <= longest; distance += step) {
          const [x, y] = isSideways
            ? [right - distance, (top + bottom) / 2]
            : [(left + right) / 2, bottom - distance];
          if (document.elementsFromPoint(x, y).some((element) => element.closest(selector)))
            return true;
        }
        return false;
      };
      const look = () => {
        if (report.isOver) return;
        report.looks += 1;
        report.gaps += isFilled() ? 0 : 1;
        // Counting takes its own part of a frame.
        if (report.looks % 20 === 1) {
          report.mostNodes = Math.max(report.mostNodes, scroller.querySelectorAll('*').length);
        }
        requestAnimationFrame(look);
      };
      requestAnimationFrame(look);
    },
    [items, xDistance !== 0, LONGEST_GAP, GAP_STEP] as const,
  );

const readEdge = (frame: Locator) =>
  frame.evaluate(() => {
    const { edgeReport } = globalThis as unknown as {
      edgeReport: Pick<FrameReport, 'looks' | 'gaps' | 'mostNodes'> & { isOver: boolean };
    };
    edgeReport.isOver = true;
    return edgeReport;
  });

interface TraceEvent {
  name: string;
  ph: string;
  /** In microseconds. */
  ts: number;
}

/** Between one picture on the screen and the next, from the first that moved to the last. */
async function readIntervals(browser: Browser): Promise<number[]> {
  const { traceEvents } = JSON.parse(String(await browser.stopTracing())) as {
    traceEvents: TraceEvent[];
  };
  const times = traceEvents
    .filter(({ name, ph }) => name === 'Display::DrawAndSwap' && ph !== 'E')
    .map(({ ts }) => ts / 1000)
    .sort((one, other) => one - other);
  const [, begin = 0] = times;
  const moving = times.filter((time) => time >= begin && time <= begin + SCROLL_MS);
  return moving.slice(1).map((time, index) => time - (moving[index] ?? time));
}

const readPlace = (frame: Locator) =>
  frame.evaluate(({ scrollLeft, scrollTop }) => ({ left: scrollLeft, top: scrollTop }));

/**
 * Turns the wheel over a frame on a slow device and counts the pictures that reach the screen. Browsers
 * scroll beside the page's own scripts, whose frames say little about what a viewer sees.
 */
async function scrollOnce(scroll: Scroll): Promise<FrameReport> {
  const { frame, xDistance = 0, yDistance = 0 } = scroll;
  const page = frame.page();
  const browser = page.context().browser();
  const box = await frame.boundingBox();
  const screen = page.viewportSize();
  if (!browser || !box || !screen) throw new Error('The frame is not on the screen');
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWNESS });
  const before = await readPlace(frame);
  await watchEdge(scroll);
  await browser.startTracing(page, { categories: ['viz'] });
  await session.send('Input.synthesizeScrollGesture', {
    x: (box.x + Math.min(box.x + box.width, screen.width)) / 2,
    y: (box.y + Math.min(box.y + box.height, screen.height)) / 2,
    xDistance: -xDistance,
    yDistance: -yDistance,
    speed: Math.round((1000 * (xDistance + yDistance)) / SCROLL_MS),
    gestureSourceType: 'mouse',
    preventFling: true,
  });
  const intervals = await readIntervals(browser);
  const edge = await readEdge(frame);
  await session.detach();
  const after = await readPlace(frame);
  const moved = after.left - before.left + after.top - before.top;
  if (moved < 0.9 * (xDistance + yDistance)) throw new Error(`It has scrolled by ${moved} only`);
  return {
    ...edge,
    frames: intervals.length,
    late: intervals.filter((interval) => interval > LATE_FRAME).length,
    longest: Math.max(...intervals),
  };
}

/** Some rounds together, each from the place where the first began. */
export async function measureScroll(scroll: Scroll, rounds = 3): Promise<FrameReport> {
  const start = await readPlace(scroll.frame);
  const reports: FrameReport[] = [];
  for (let round = 0; round < rounds; round++) {
    await scroll.frame.evaluate((scroller, place) => scroller.scroll(place), start);
    await scroll.frame.page().waitForTimeout(PAUSE_MS);
    reports.push(await scrollOnce(scroll));
  }
  const add = (name: keyof FrameReport) => reports.reduce((sum, report) => sum + report[name], 0);
  const findMost = (name: keyof FrameReport) => Math.max(...reports.map((report) => report[name]));
  return {
    frames: add('frames'),
    late: add('late'),
    longest: findMost('longest'),
    looks: add('looks'),
    gaps: add('gaps'),
    mostNodes: findMost('mostNodes'),
  };
}

export const describeScroll = (report: FrameReport) =>
  `${report.late} of ${report.frames} frames later than ${LATE_FRAME} ms (limit 1 in 100), ` +
  `longest ${report.longest.toFixed(0)} ms (limit 50), ` +
  `an empty edge ${report.gaps} of ${report.looks} times, at most ${report.mostNodes} nodes`;
