/*
 * Builds the list of test steps and waits for runSteps to work through it.
 */
import { runSteps } from './runSteps.ts';
import { makeTestSteps } from './testSteps.ts';

await runSteps(makeTestSteps());
