import { globSync, readFileSync } from 'node:fs';
import { stripTypeScriptTypes } from 'node:module';
import { join } from 'node:path';
import type { Page } from '@playwright/test';
import type { Box, Engine, MeasureRequest } from './engine/engine.ts';
import type { Difference } from './page/compare.ts';
import type { NestedScroll } from './page/nestedScrolling.ts';

type InPage = typeof import('./page/index.ts');

const ROOT = join(import.meta.dirname, '../..');
const FILES = '/phoneLayout/';

const KNOWN = [
  // Its tabs share the width, which browsers don't do (topBarOptions.tsx).
  'TabBar',
  // Both grow while they are looked at.
  'Buffered',
  'LineIndicator',
];

const DECLARATION = /^export (?:default )?(?:function|const|class) ([A-Z]\w*)/gm;
// They are around everything, so they tell nothing.
const GENERAL = /^src\/(kit|ui\/(pressArea|background|safeArea))\/|\.test\./;

/** Where the app's components are declared. */
const sources = new Map(
  globSync('src/**/*.tsx', { cwd: ROOT })
    .map((file) => file.replaceAll('\\', '/'))
    .filter((file) => !GENERAL.test(file))
    .flatMap((file) =>
      [...readFileSync(join(ROOT, file), 'utf8').matchAll(DECLARATION)].map(
        ([, name = '']) => [name, file] as const,
      ),
    ),
);

/** Keeps the modules of the build, whose exports tell the components' names. */
function keepModules(): void {
  type Define = (factory: (...inputs: unknown[]) => void, ...others: unknown[]) => void;
  const modules: unknown[] = [];
  let define: Define | undefined;
  Object.defineProperty(globalThis, '__phoneLayoutModules', { value: modules });
  Object.defineProperty(globalThis, '__d', {
    get: () => define,
    set: (original: Define) => {
      define = (factory, ...others) =>
        original(
          (...inputs) => {
            factory(...inputs);
            modules.push(inputs[4]);
          },
          ...others,
        );
    },
  });
}

/** Call it before the app is opened. */
export async function prepareComparison(page: Page): Promise<void> {
  await page.addInitScript(keepModules);
  await page.route(`**${FILES}**`, (route) => {
    const path = new URL(route.request().url()).pathname.slice(FILES.length);
    const source = readFileSync(join(import.meta.dirname, path), 'utf8');
    return route.fulfill({
      contentType: 'text/javascript',
      body: stripTypeScriptTypes(source),
    });
  });
}

const round = (value: number) => Math.round(value * 10) / 10;
const writePair = ([x, y]: [number, number]) => `${round(x)} x ${round(y)}`;

function writePlace(components: string[], text: string, testId = ''): string {
  const files = components.flatMap((component) => sources.get(component) ?? []);
  const place = [...new Set(files)].slice(0, 2).join(' in ') || components[0] || 'A view';
  return `${place} ${testId && `#${testId} `}"${text}"`;
}

function writeDifference(one: Difference): string {
  const { components, text, testId, browser, phone, isResized, moved, others } = one;
  const sizes = isResized
    ? `${writePair(browser)} in the browser, ${writePair(phone)} there; `
    : '';
  return `${writePlace(components, text, testId)}: ${sizes}moved by ${writePair(moved)}, with ${others} more`;
}

const writeNested = ({ components, text, direction }: NestedScroll): string =>
  `${writePlace(components, text)}: scrolls ${direction} inside another, which takes nestedScrollEnabled`;

/**
 * Lays the page on the screen out once more as a phone would, and tells what a viewer would see
 * elsewhere or in another size, and what Android wouldn't scroll.
 */
export async function comparePage(page: Page, engine: Engine): Promise<string[]> {
  // A name that only the page can resolve.
  const inPage = await page.evaluateHandle<InPage>(`import("${FILES}page/index.ts")`);
  const trees = await inPage.evaluate((module) => module.read());
  const boxes: Box[][] = [];
  for (const [tree, commands] of trees.entries()) {
    const measure = (request: MeasureRequest) =>
      inPage.evaluate((module, [of, asked]) => module.measure(of, asked), [tree, request] as const);
    boxes.push(await engine.layOut(commands, measure));
  }
  const differences = await inPage.evaluate((module, all) => module.findDifferences(all), boxes);
  const nested = await inPage.evaluate((module) => module.findNestedScrolling());
  const unknown = differences.filter(
    ({ components }) => !components.some((component) => KNOWN.includes(component)),
  );
  return [...unknown.map(writeDifference), ...nested.map(writeNested)];
}
