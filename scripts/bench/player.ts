// Measures the player in Chromium on the web build in `dist` (or the folder named in the call):
// the time to the first moving picture against a bare page with the same engine and settings, what
// twenty loads leave behind, and what is redrawn while a stream plays.
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { type CDPSession, chromium, type Page } from '@playwright/test';
import { type DemoProcess, startDemo } from '../demoProcess.ts';
import { findBrowser } from '../findBrowser.ts';
import { serveWeb } from '../serveWeb.ts';
import { type BareEngine, serveBareEngine } from './support/bareEngine.ts';

const ROUNDS = 40;
/** Each opens both pages anew. */
const FIRST_PRESSES = 12;
/** Scripts that have come are still being read for a moment. */
const REST_MS = 3000;
const LOADS = 20;
const PLAYED_MS = 5000;

/** Both pages offer `open(url, start)` and `close()` under this name. */
interface Subject {
  open: (url: string, start: number) => Promise<void>;
  close: () => Promise<void>;
}
declare const subject: Subject;
declare const shaka: { Player: new () => BareEngine };
interface PagePlayer {
  source: { url: string };
  startPosition: number;
  load(): Promise<void>;
  unload(): Promise<void>;
}
declare const developmentPlayer: PagePlayer;

const prepareBarePage = (page: Page) =>
  page.evaluate(async () => {
    const video = document.querySelector('video');
    if (!video) throw new Error('There is no video element');
    const engine = new shaka.Player();
    // As the app has it: the search would fetch three more segments before the first picture.
    engine.configure({ manifest: { hls: { disableClosedCaptionsDetection: true } } });
    await engine.attach(video);
    const own: Subject = {
      open: async (url, start) => {
        await engine.load(url, start || null);
        void video.play();
      },
      close: () => engine.unload(),
    };
    Object.assign(globalThis, { subject: own });
  });

const preparePlayer = (page: Page) =>
  page.evaluate(() => {
    const own: Subject = {
      open: (url, start) => {
        developmentPlayer.source = { url };
        developmentPlayer.startPosition = start * 1000;
        return developmentPlayer.load();
      },
      close: () => developmentPlayer.unload(),
    };
    Object.assign(globalThis, { subject: own });
  });

/** From the call to the second picture, which is the first that moves. */
const measureStart = (page: Page, url: string, start: number) =>
  page.evaluate(
    async ([address, from]) => {
      const video = document.querySelector('video');
      if (!video) throw new Error('There is no video element');
      const begin = performance.now();
      const moved = new Promise<number>((resolve) => {
        let first: number | undefined;
        const look = (now: number, { mediaTime }: VideoFrameCallbackMetadata) => {
          if (first !== undefined && mediaTime > first) return resolve(now - begin);
          first ??= mediaTime;
          video.requestVideoFrameCallback(look);
        };
        video.requestVideoFrameCallback(look);
      });
      await subject.open(address, from);
      const time = await moved;
      await subject.close();
      return time;
    },
    [url, start] as const,
  );

const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1] ?? 0;

type Side = 'bare' | 'own';
type Measure = Record<Side, () => Promise<number>>;

/**
 * Each round measures both sides one right after the other, in random order, and the rounds are
 * compared one by one: so what else the machine does hits both alike.
 */
async function compare(name: string, rounds: number, measure: Measure) {
  const times: Record<Side, number[]> = { bare: [], own: [] };
  for (let round = 0; round < rounds; round++) {
    const order: Side[] = Math.random() < 0.5 ? ['bare', 'own'] : ['own', 'bare'];
    for (const side of order) times[side].push(await measure[side]());
  }
  const ratio = median(times.own.map((time, round) => time / (times.bare[round] ?? time)));
  console.log(
    `${name}: first moving picture after ${median(times.own).toFixed(0)} ms, bare engine ${median(times.bare).toFixed(0)} ms (${((ratio - 1) * 100).toFixed(0)} %, limit +5 %)`,
  );
}

function findStreams(demo: DemoProcess) {
  const mark = `${Date.now().toString(36)}-1-0`;
  const address = (path: string) => `${demo.url}/streams/${path}/${mark}/master.m3u8`;
  return [
    { name: 'Live', url: address('live/1'), start: 0 },
    { name: 'Film', url: address('film/1001'), start: 0 },
    { name: 'Film at 2:00', url: address('film/1001'), start: 120 },
  ];
}

async function compareStarts(pages: Record<Side, Page>, demo: DemoProcess) {
  for (const { name, url, start } of findStreams(demo)) {
    const measureOn = (page: Page) => async () => {
      await page.bringToFront();
      return measureStart(page, url, start);
    };
    const measure = { bare: measureOn(pages.bare), own: measureOn(pages.own) };
    // Warms both up.
    await measure.bare();
    await measure.own();
    await compare(name, ROUNDS, measure);
  }
}

/** The first stream since the page was opened. The app has come to rest by then. */
async function compareFirstPresses(open: Record<Side, () => Promise<Page>>, demo: DemoProcess) {
  const [, film] = findStreams(demo);
  const measureWith = (openPage: () => Promise<Page>) => async () => {
    const page = await openPage();
    await page.waitForLoadState('networkidle');
    await page.waitForTimeout(REST_MS);
    const time = await measureStart(page, film?.url ?? '', 0);
    await page.close();
    return time;
  };
  const measure = { bare: measureWith(open.bare), own: measureWith(open.own) };
  await compare('First press', FIRST_PRESSES, measure);
}

async function readMemory(session: CDPSession) {
  // The engine lets go of some things only after a moment.
  await new Promise((resolve) => setTimeout(resolve, 1000));
  await session.send('HeapProfiler.collectGarbage');
  await session.send('HeapProfiler.collectGarbage');
  const { metrics } = await session.send('Performance.getMetrics');
  const read = (name: string) => metrics.find((metric) => metric.name === name)?.value ?? 0;
  return {
    heap: read('JSHeapUsedSize'),
    listeners: read('JSEventListeners'),
    nodes: read('Nodes'),
  };
}

async function countLeftovers(page: Page, demo: DemoProcess) {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  const [, film] = findStreams(demo);
  const before = await readMemory(session);
  for (let load = 0; load < LOADS; load++) await measureStart(page, film?.url ?? '', 0);
  const after = await readMemory(session);
  const growth = ((after.heap / before.heap - 1) * 100).toFixed(1);
  console.log(
    `${LOADS} loads: heap ${(before.heap / 1e6).toFixed(1)} to ${(after.heap / 1e6).toFixed(1)} MB (${growth} %, limit 5 %), ` +
      `listeners ${before.listeners} to ${after.listeners}, nodes ${before.nodes} to ${after.nodes}`,
  );
}

/** Elements that change while a film plays, by the part of the page that they belong to. */
async function watchRedraws(page: Page, demo: DemoProcess) {
  const [, film] = findStreams(demo);
  const counts = await page.evaluate(
    async ([url, duration]) => {
      await subject.open(url, 0);
      await new Promise((resolve) => setTimeout(resolve, 2000));
      const changes: Record<string, number> = { 'seek bar': 0, 'time label': 0, elsewhere: 0 };
      const observer = new MutationObserver((records) => {
        for (const { target } of records) {
          const element = target instanceof Element ? target : target.parentElement;
          const isIn = (selector: string) => Boolean(element?.closest(selector));
          const place = isIn('.Timeline')
            ? 'seek bar'
            : isIn('[data-testid="player-times"]')
              ? 'time label'
              : 'elsewhere';
          changes[place] = (changes[place] ?? 0) + 1;
        }
      });
      observer.observe(document.body, {
        subtree: true,
        childList: true,
        attributes: true,
        characterData: true,
      });
      await new Promise((resolve) => setTimeout(resolve, duration));
      observer.disconnect();
      await subject.close();
      return changes;
    },
    [film?.url ?? '', PLAYED_MS] as const,
  );
  const text = Object.entries(counts).map(([place, count]) => `${place} ${count}`);
  console.log(`Changes on the page in ${PLAYED_MS / 1000} s of playing: ${text.join(', ')}`);
}

const demo = await startDemo();
const web = await serveWeb(join(process.cwd(), process.argv[2] ?? 'dist'), 0);
const bareServer = await serveBareEngine('width: 960px');
const browser = await chromium.launch({
  executablePath: findBrowser(),
  args: [
    '--no-sandbox',
    '--autoplay-policy=no-user-gesture-required',
    '--enable-precise-memory-info',
  ],
});
async function openBarePage() {
  const page = await browser.newPage();
  await page.goto(bareServer.url);
  await prepareBarePage(page);
  return page;
}
async function openPlayer() {
  const page = await browser.newPage();
  await page.goto(`http://localhost:${(web.address() as AddressInfo).port}/?player`);
  await page.getByRole('button', { name: 'Player only' }).click();
  await preparePlayer(page);
  return page;
}
try {
  await compareFirstPresses({ bare: openBarePage, own: openPlayer }, demo);
  const own = await openPlayer();
  await compareStarts({ bare: await openBarePage(), own }, demo);
  await countLeftovers(own, demo);
  await own.getByRole('button', { name: 'Everything' }).click();
  await watchRedraws(own, demo);
} finally {
  await browser.close();
  web.close();
  bareServer.server.close();
  await demo.stop();
}
