/*
 * Starts a demo back end, a server for the web build and a browser, and hands the caller a fresh
 * context with the demo's data. Control comes back once the measurement is through, and all three
 * are then shut down, even if it threw.
 */
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { type BrowserContext, chromium } from '@playwright/test';
import { type DemoProcess, startDemo } from '../../demoProcess.ts';
import { findBrowser } from '../../findBrowser.ts';
import { serveWeb } from '../../serveWeb.ts';

/** Serves the web build in `dist` (or the folder named in the call) against a large demo. */
export async function withBuild(
  viewport: { width: number; height: number },
  measure: (context: BrowserContext, demo: DemoProcess) => Promise<void>,
): Promise<void> {
  const demo = await startDemo({ size: 'large' });
  const web = await serveWeb(join(process.cwd(), process.argv[2] ?? 'dist'), 0);
  const browser = await chromium.launch({
    executablePath: findBrowser(),
    args: ['--no-sandbox', '--enable-precise-memory-info'],
  });
  try {
    const context = await browser.newContext({
      viewport,
      baseURL: `http://localhost:${(web.address() as AddressInfo).port}`,
    });
    // An init script runs in each page before the page's own scripts, so the port is set by the
    // time the app starts.
    const port = Number(new URL(demo.url).port);
    await context.addInitScript((value) => Object.assign(globalThis, { __demoPort: value }), port);
    await measure(context, demo);
  } finally {
    await browser.close();
    web.close();
    await demo.stop();
  }
}
