import { findBrowser } from './findBrowser.ts';
import type { Step } from './runSteps.ts';

/** Every test there is. */
export const makeTestSteps = (): Step[] => [
  { name: 'Web build for the journeys', stage: 1, command: 'npm run build' },
  {
    name: 'Demo back end',
    stage: 1,
    command: 'node --test "demo/**/*.test.ts" "artwork/**/*.test.ts" "scripts/**/*.test.ts"',
  },
  { name: 'Rehearsal on phones', stage: 1, command: 'npm run rehearsal' },
  {
    name: 'Units and data access',
    stage: 2,
    command: 'jest --ci --reporters=./scripts/failureReporter.ts',
  },
  {
    name: 'Journeys in a browser',
    stage: 3,
    command: 'playwright test',
    environment: { CHROME_PATH: findBrowser() },
  },
];
