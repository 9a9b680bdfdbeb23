// Measures the player as viewers meet it, in Chromium on the web build in `dist`: from a press on a
// live channel, and from a swipe, to the moving picture, against a bare page with the same engine on
// the same stream; what is redrawn while it plays, and what hundreds of channels leave behind.
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from '@playwright/test';
import { storeStart } from '../../e2e/support/storedLogin.ts';
import { type DemoProcess, startDemo } from '../demoProcess.ts';
import { findBrowser } from '../findBrowser.ts';
import { serveWeb } from '../serveWeb.ts';
import { type BareEngine, serveBareEngine } from './support/bareEngine.ts';

const ROUNDS = 15;
const LIMIT = 100;
const ZAPS = 300;
const ZAP_PAUSE = 150;
const PLAYED = 10_000;
const REST = 5000;
/** Several swipes count as one; the wait for the next of them is no part of the change. */
const SWIPE_DELAYS = 700;

declare const shaka: { Player: new () => BareEngine };
/** Set by the page that starts one item of each kind. */
declare const developmentOpen: (name: string) => Promise<void>;
/** Resolves with the moment of the second picture of the newest video, which is the first that moves. */
declare const nextPicture: () => Promise<number>;

const median = (values: number[]) => [...values].sort((a, b) => a - b)[values.length >> 1] ?? 0;

/** Runs in each page before its own code. */
function watchPictures() {
  const find = () => {
    const videos = [...document.querySelectorAll('video')];
    return videos.at(-1);
  };
  const waitForPicture = async (known: HTMLVideoElement | undefined) => {
    let video = find();
    while (!video || video === known) {
      await new Promise(requestAnimationFrame);
      video = find();
    }
    const shown = video;
    return new Promise<number>((resolve) => {
      let first: number | undefined;
      const look = (now: number, { mediaTime }: VideoFrameCallbackMetadata) => {
        if (first !== undefined && mediaTime > first) return resolve(now);
        first ??= mediaTime;
        shown.requestVideoFrameCallback(look);
      };
      shown.requestVideoFrameCallback(look);
    });
  };
  Object.assign(globalThis, { nextPicture: () => waitForPicture(find()) });
}

/** The engine alone, with a player of its own for each stream, as the app has it. */
const measureBare = (page: Page, url: string) =>
  page.evaluate(async (address) => {
    const begin = performance.now();
    const video = document.createElement('video');
    const picture = nextPicture();
    document.body.replaceChildren(video);
    const engine = new shaka.Player();
    engine.configure({ manifest: { hls: { disableClosedCaptionsDetection: true } } });
    await engine.attach(video);
    await engine.load(address);
    void video.play();
    const time = (await picture) - begin;
    await engine.destroy();
    return time;
  }, url);

interface Opened {
  time: number;
  /** Requests to the middleware before the stream's first one, and how long the last took. */
  requests: number;
  asked: number;
}

/** From the next press, or from now on, to the moving picture. */
const startMeasuring = (page: Page, isPress: boolean) =>
  page.evaluate((waitsForPress) => {
    performance.clearResourceTimings();
    const pressed = waitsForPress
      ? new Promise<number>((resolve) => {
          const options = { capture: true, once: true };
          document.addEventListener('click', () => resolve(performance.now()), options);
        })
      : Promise.resolve(performance.now());
    const measured = Promise.all([pressed, nextPicture()]).then(([begin, end]) => {
      const entries = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      const stream = entries.find(({ name }) => name.includes('/streams/'))?.startTime ?? end;
      const before = entries.filter(
        ({ name, startTime, responseEnd }) =>
          name.includes('/middleware/') && startTime >= begin && responseEnd <= stream,
      );
      const url = before.find(({ name }) => name.includes('stream-url'));
      return { time: end - begin, requests: before.length, asked: url?.duration ?? 0 };
    });
    Object.assign(globalThis, { measured });
  }, isPress);

const readMeasure = (page: Page) =>
  page.evaluate(() => (globalThis as unknown as { measured: Promise<Opened> }).measured);

async function openApp(
  browser: Browser,
  demo: DemoProcess,
  address: string,
  face: 'web' | 'phone',
) {
  const page = await browser.newPage({ baseURL: webUrl });
  const port = Number(new URL(demo.url).port);
  await page.addInitScript((value) => Object.assign(globalThis, { __demoPort: value }), port);
  await page.addInitScript(watchPictures);
  await storeStart(page, demo.url, face, { login: 'viewer' });
  await page.goto(address);
  // The player and its engine are fetched when the app has come to rest.
  await page.waitForTimeout(REST);
  return page;
}

function report(name: string, own: Opened[], bare: number[]) {
  const times = own.map(({ time }, round) => time - (bare[round] ?? 0));
  const [most, asked] = [
    Math.max(...own.map(({ requests }) => requests)),
    median(own.map((one) => one.asked)),
  ];
  console.log(
    `${name}: moving picture after ${median(own.map(({ time }) => time)).toFixed(0)} ms, bare engine ${median(bare).toFixed(0)} ms; ` +
      `${median(times).toFixed(0)} ms more (limit +${LIMIT} and the request, ${asked.toFixed(0)}); requests before it: ${most} (limit 1)`,
  );
}

async function comparePresses(browser: Browser, demo: DemoProcess, bare: Page, stream: string) {
  const page = await openApp(browser, demo, '/watch-tv', 'web');
  const channel = page.getByRole('button', { name: 'First', exact: true }).first();
  const own: Opened[] = [];
  const alone: number[] = [];
  for (let round = 0; round <= ROUNDS; round++) {
    await bare.bringToFront();
    const time = await measureBare(bare, stream);
    await page.bringToFront();
    await startMeasuring(page, true);
    await channel.click();
    const opened = await readMeasure(page);
    await page.goBack();
    await page.waitForTimeout(300);
    // The first round warms both up.
    if (round === 0) continue;
    own.push(opened);
    alone.push(time);
  }
  report('Press on a live channel', own, alone);
  await page.close();
}

async function compareSwipes(browser: Browser, demo: DemoProcess, bare: Page, stream: string) {
  const page = await openApp(browser, demo, '/?play&device=phone', 'phone');
  await page.waitForFunction(() => 'developmentOpen' in globalThis);
  await page.evaluate(() => developmentOpen('Live'));
  await page.waitForTimeout(REST);
  const own: Opened[] = [];
  const alone: number[] = [];
  for (let round = 0; round <= ROUNDS; round++) {
    await bare.bringToFront();
    const time = await measureBare(bare, stream);
    await page.bringToFront();
    const step = round % 2 ? -200 : 200;
    await page.mouse.move(400, 180);
    await page.mouse.down();
    await page.mouse.move(400 + step, 180, { steps: 5 });
    await startMeasuring(page, false);
    await page.mouse.up();
    const opened = await readMeasure(page);
    await page.waitForTimeout(300);
    if (round === 0) continue;
    own.push({ ...opened, time: opened.time - SWIPE_DELAYS });
    alone.push(time);
  }
  report('Change of the channel', own, alone);
  await page.close();
}

/** Elements that change while a channel plays, by the part of the player that they belong to. */
async function watchRedraws(page: Page) {
  await page.waitForFunction(() => 'developmentOpen' in globalThis);
  await page.evaluate(() => developmentOpen('Live'));
  await page.waitForTimeout(REST);
  const changes = await page.evaluate(async (duration) => {
    const counts: Record<string, number> = { 'seek bar': 0, labels: 0, elsewhere: 0 };
    const observer = new MutationObserver((records) => {
      for (const { target } of records) {
        const element = target instanceof Element ? target : target.parentElement;
        const isLabel = element?.closest('[data-testid="current_time"], [data-testid="duration"]');
        const place = element?.closest('.Timeline') ? 'seek bar' : isLabel ? 'labels' : 'elsewhere';
        counts[place] = (counts[place] ?? 0) + 1;
      }
    });
    const player = document.querySelector('[data-testid="player"]');
    const everything = { subtree: true, childList: true, attributes: true, characterData: true };
    if (player) observer.observe(player, everything);
    await new Promise((resolve) => setTimeout(resolve, duration));
    observer.disconnect();
    return counts;
  }, PLAYED);
  const text = Object.entries(changes).map(([place, count]) => `${place} ${count}`);
  console.log(`Redraws in ${PLAYED / 1000} s of play: ${text.join(', ')} (limit elsewhere 0)`);
}

async function countLeftovers(page: Page) {
  await page.waitForFunction(() => 'developmentOpen' in globalThis);
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable');
  const zap = (count: number) =>
    page.evaluate(
      async ([times, pause]) => {
        const names = ['Live', 'Without archive', 'On-demand channel'];
        for (let index = 0; index < times; index++) {
          await developmentOpen(names[index % names.length] ?? 'Live');
          await new Promise((resolve) => setTimeout(resolve, pause));
        }
        await developmentOpen('Live');
      },
      [count, ZAP_PAUSE] as const,
    );
  const read = async () => {
    await page.waitForTimeout(REST);
    // Asked for first, since the test tool leaves half a megabyte of its own in the page.
    const engines = await page.locator('video').count();
    await session.send('HeapProfiler.collectGarbage');
    await session.send('HeapProfiler.collectGarbage');
    const { metrics } = await session.send('Performance.getMetrics');
    const get = (name: string) => metrics.find((metric) => metric.name === name)?.value ?? 0;
    const [listeners, nodes] = [get('JSEventListeners'), get('Nodes')];
    return { heap: get('JSHeapUsedSize') / 1e6, listeners, nodes, engines };
  };
  // Caches fill up to their limits first; what they hold is no leftover.
  await zap(ZAPS);
  const before = await read();
  await zap(ZAPS);
  const after = await read();
  console.log(
    `${ZAPS} channels in a row: heap ${before.heap.toFixed(1)} to ${after.heap.toFixed(1)} MB (limit +5 %), ` +
      `listeners ${before.listeners} to ${after.listeners}, nodes ${before.nodes} to ${after.nodes}, engines ${after.engines} (limit 1)`,
  );
}

const demo = await startDemo({ size: 'default' });
const web = await serveWeb(join(process.cwd(), 'dist'), 0);
const webUrl = `http://localhost:${(web.address() as AddressInfo).port}`;
const bareServer = await serveBareEngine('width: 100vw; height: 100vh');
const launch = (...flags: string[]) =>
  chromium.launch({
    executablePath: findBrowser(),
    args: [
      '--no-sandbox',
      '--autoplay-policy=no-user-gesture-required',
      '--enable-precise-memory-info',
      ...flags,
    ],
  });
const browser = await launch();
/** The heap also counts machine code, which grows for as long as anything runs. */
const uncompiled = await launch('--js-flags=--no-opt --no-maglev --no-sparkplug');
try {
  const bare = await browser.newPage();
  await bare.addInitScript(watchPictures);
  await bare.goto(bareServer.url);
  const stream = `${demo.url}/streams/live/1/${Date.now().toString(36)}-1-0/master.m3u8`;
  await comparePresses(browser, demo, bare, stream);
  await compareSwipes(browser, demo, bare, stream);
  const page = await openApp(browser, demo, '/?play', 'web');
  await watchRedraws(page);
  await page.close();
  await countLeftovers(await openApp(uncompiled, demo, '/?play', 'web'));
} finally {
  await uncompiled.close();
  await browser.close();
  bareServer.server.close();
  web.close();
  await demo.stop();
}
