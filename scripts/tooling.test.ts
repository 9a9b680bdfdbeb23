/*
 * Checks the project's own scripts, some by calling their functions on small made-up input, others
 * by starting real processes or reading a real document. The tests share no changing state, so
 * each can run alone. The first look uses relative paths, so the run has to start in the project's
 * root.
 */
import assert from 'node:assert/strict';
import { execFileSync, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';
import { findSkipped } from './findSkipped.ts';
import { checkFirstLoad, prepareFirstLoad } from './firstLoad.ts';
import { judgeImport } from './layers.ts';
import { readOutcome, withoutPassed } from './runSteps.ts';
import { makeWebHeaders } from './webHeaders.ts';

test('a runner is judged by its closing lines and its exit code', () => {
  // A later summary replaces an earlier one: the fourth output says 5 passed and then 9 passed,
  // and 9 is expected, not 14. Where no line tells of a failure but the exit code is not 0, one
  // failure is counted, as in the fifth case and the last.
  const cases: [output: string, exitCode: number, passed: number, failed: number][] = [
    ['Test Suites: 2 passed, 2 total\nTests:       1 failed, 12 passed, 13 total\n', 1, 12, 1],
    ['ℹ pass 7\nℹ fail 0\n', 0, 7, 0],
    ['  2 failed\n    [chromium] a.spec.ts\n  3 passed (4.1s)\n', 1, 3, 2],
    ['ok  Units\nTests:  5 passed, 5 total\n\n9 passed, 0 failed\n', 0, 9, 0],
    // A file that does not load fails no test.
    ['Tests:       12 passed, 12 total\n', 1, 12, 1],
    // Steps without tests count as one check.
    ['Checked 10 files\n', 0, 1, 0],
    ['error\n', 2, 0, 1],
  ];
  for (const [output, exitCode, passed, failed] of cases) {
    assert.deepEqual(readOutcome(output, exitCode), { passed, failed }, output);
  }
});

test('a failed run shows its failures', () => {
  const lines = [
    '✔ adds (1.2ms)',
    '  ✓  1 a.spec.ts › opens (2.0s)',
    '✖ takes away (3ms)',
    '  1 !== 2',
  ];
  // The tick signs of both runners mark a passed test; the line under a failed one has no sign and
  // has to stay.
  assert.equal(withoutPassed(lines.join('\n')), lines.slice(2).join('\n'));
});

test('imports go down, and no feature imports another', () => {
  // judgeImport answers undefined for an import that may stand; anything else counts as an
  // objection.
  const isAllowed = (from: string, to: string) => judgeImport(from, to) === undefined;
  assert.ok(isAllowed('src/features/guide/a.ts', 'src/ui/buttons/b.ts'));
  assert.ok(isAllowed('src/state/store/a.ts', 'src/data/api/b.ts'));
  assert.ok(!isAllowed('src/models/rules/a.ts', 'src/state/store/b.ts'));
  assert.ok(!isAllowed('src/kit/theme/a.ts', 'src/ui/buttons/b.ts'));
  assert.ok(!isAllowed('src/features/guide/a.ts', 'src/features/account/b.ts'));
  assert.ok(isAllowed('src/kit/controls/a.ts', 'src/kit/theme/b.ts'));
  // A file inside a folder may not go through that folder's own index, though others may:
  // src/shared reaches src/ui/index.ts below, src/ui/header does not.
  assert.ok(!isAllowed('src/kit/controls/a.ts', 'src/kit/index.ts'));
  assert.ok(!isAllowed('src/player/core/a.ts', 'src/player/ads/b.ts'));
  assert.ok(isAllowed('src/shared/form/a.ts', 'src/ui/index.ts'));
  assert.ok(!isAllowed('src/ui/header/a.ts', 'src/ui/index.ts'));
});

test('of a package, the app takes only the open folders', () => {
  // Theme and rails of the kit are open here, controls and guards are not, yet the gallery samples
  // may take controls. The player's index is closed to a feature but open to the kit page.
  const isAllowed = (from: string, to: string) => judgeImport(from, to) === undefined;
  assert.ok(isAllowed('src/ui/a.ts', 'src/kit/theme/b.ts'));
  assert.ok(!isAllowed('src/ui/a.ts', 'src/kit/controls/b.ts'));
  assert.ok(!isAllowed('src/player/host/a.ts', 'src/kit/guards/b.ts'));
  assert.ok(isAllowed('src/player/fullOverlay/a.ts', 'src/kit/rails/b.ts'));
  assert.ok(!isAllowed('src/features/player/a.ts', 'src/player/index.ts'));
  assert.ok(isAllowed('src/startUp/kitPage/a.ts', 'src/player/index.ts'));
  assert.ok(isAllowed('src/ui/gallerySamples/a.ts', 'src/kit/controls/b.ts'));
});

test('a component that the compiler gives up on is named, unless it is meant to stay as it is', () => {
  const readsRef = `{
    const place = useRef(0);
    return <View top={place.current} />;
  }`;
  // replace touches only the first brace, the one that opens the body, so Meant differs from
  // Skipped by its directive alone.
  const code = `
    export const Sound = ({ top }: { top: number }) => <View top={top} />;
    export function Meant() ${readsRef.replace('{', "{ 'use no memo';")}
    export function Skipped() ${readsRef}`;
  // The 9 counts from the line break that opens the sample: Sound is on 2, Meant takes 3 to 6,
  // Skipped begins on 7 and reads its ref on 9.
  const [fault, ...others] = findSkipped('Sample.tsx', code);
  assert.match(fault ?? '', /^Sample\.tsx:9: .*refs/);
  assert.deepEqual(others, []);
});

/**
 * Without the time limit, a program that lives on would keep the test waiting for good.
 */
const onPosix = { timeout: 60_000, skip: process.platform === 'win32' };

test('a program that npm has started ends with npm, however that ended', onPosix, async () => {
  const watcher = new URL('endWithParent.ts', import.meta.url).href;
  const program = ['--import', watcher, '-e', 'console.log("up"); setInterval(() => {}, 1000)'];
  // As npm does, with a shell between the two that lives on.
  const shell = `"$0" "$@"; true`;
  // The outer sh plays npm, the inner one the shell between. At both levels $0 is the Node.js
  // binary and $@ its arguments; the closing true keeps sh from replacing itself with the program
  // it starts.
  const npm = spawn('sh', ['-c', `sh -c '${shell}' ${shell}`, process.execPath, ...program], {
    env: { ...process.env, npm_lifecycle_event: 'start' },
    stdio: ['ignore', 'pipe', 'ignore'],
  });
  // Killing before the first output could hit a moment when the program does not run yet. SIGKILL
  // cannot be caught, so the outer shell gets no chance to pass anything on.
  await once(npm.stdout, 'data');
  npm.kill('SIGKILL');
  // The program holds the other end of this as long as it runs.
  await once(npm.stdout, 'close');
});

test('the first look at the data reaches its end', () => {
  const look = ['--import', './scripts/sourceHooks.ts', 'scripts/firstLook.ts'];
  // execFileSync throws on an exit code other than 0, so the script must both end well and print
  // an indented line below the film.
  assert.match(execFileSync(process.execPath, look, { encoding: 'utf8' }), /A film\n {2}\S/);
});

test('operators are told the headers that the preview sends', () => {
  const document = readFileSync(new URL('../docs/settings.md', import.meta.url), 'utf8');
  for (const [name, value] of Object.entries(makeWebHeaders())) {
    // The document gives each directive a line of its own, indented by two spaces; the value is
    // broken up the same way and then has to be found word for word.
    const text = value.replaceAll('; ', ';\n  ');
    assert.ok(document.includes(`${name}: ${text}`), `${name}: ${text}`);
  }
});

test('browsers ask for the whole first load at once, and too much of it fails the build', () => {
  const folder = mkdtempSync(join(tmpdir(), 'first-load-'));
  const write = (name: string, text: string) => writeFileSync(join(folder, name), text);
  // The codes run from 33 to 96, which makes 64 equally likely characters that compression can
  // only pack into six bits each.
  const noise = (length: number) =>
    Array.from({ length }, () => String.fromCharCode(33 + Math.random() * 64)).join('');
  try {
    mkdirSync(join(folder, 'js'));
    write('index.html', '<head></head><script src="/js/index-1a.js" defer></script>');
    write('js/index-1a.js', '{"4":["/js/Late-3c.js"],"7":["/js/App-2b.js","/js/__shared-4d.js"]}');
    write('js/App-2b.js', noise(400_000));
    write('js/__shared-4d.js', noise(200_000));
    // 600,000 characters of six bits make 450,000 bytes, to which compression adds a little of its
    // own.
    const size = prepareFirstLoad(folder);
    const html = readFileSync(join(folder, 'index.html'), 'utf8');
    const asked = [...html.matchAll(/preload" as="script" href="([^"]+)"/g)].map(
      ([, file]) => file,
    );
    // Late-3c.js is listed in the index script too, but under another key, and must not be asked
    // for in advance.
    assert.deepEqual(asked, ['/js/App-2b.js', '/js/__shared-4d.js']);
    // Six bits of each byte are left.
    assert.ok(size > 440 && size < 480, String(size));
    assert.throws(() => checkFirstLoad(size), /at most 450/);
  } finally {
    // This also runs after a failed assertion, so the temporary folder does not stay behind.
    rmSync(folder, { recursive: true });
  }
});
