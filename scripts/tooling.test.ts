import assert from 'node:assert/strict';
import { test } from 'node:test';
import { judgeImport } from './layers.ts';
import { readOutcome } from './runSteps.ts';

test('a runner is judged by its closing lines and its exit code', () => {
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

test('imports go down, and no feature imports another', () => {
  const isAllowed = (from: string, to: string) => judgeImport(from, to) === undefined;
  assert.ok(isAllowed('src/features/guide/a.ts', 'src/ui/buttons/b.ts'));
  assert.ok(isAllowed('src/state/store/a.ts', 'src/data/api/b.ts'));
  assert.ok(!isAllowed('src/models/rules/a.ts', 'src/state/store/b.ts'));
  assert.ok(!isAllowed('src/kit/theme/a.ts', 'src/ui/buttons/b.ts'));
  assert.ok(!isAllowed('src/features/guide/a.ts', 'src/features/account/b.ts'));
});
