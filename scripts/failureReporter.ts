import type { AggregatedResult, Reporter, Test, TestResult } from '@jest/reporters';

/** Says nothing about what goes well: of a failed run the failure is left to read. */
export default class FailureReporter implements Partial<Reporter> {
  onTestResult(_test: Test, result: TestResult) {
    if (!result.failureMessage) return;
    const messages = (result.console ?? []).map(({ type, message }) => `${type}: ${message}`);
    console.log([`\n${result.testFilePath}`, result.failureMessage, ...messages].join('\n'));
  }

  onRunComplete(_contexts: unknown, { numFailedTests, numPassedTests }: AggregatedResult) {
    console.log(`Tests: ${numFailedTests} failed, ${numPassedTests} passed`);
  }
}
