import { spawn } from 'node:child_process';

export interface Step {
  name: string;
  command: string;
  environment?: Record<string, string>;
  /** Steps with the same number run side by side. */
  stage: number;
  /** Prints the whole output of a step that went well, too. */
  showAll?: boolean;
}

interface Outcome {
  passed: number;
  failed: number;
}

// Built from a string: a control character in a literal is taken for a slip.
const COLOURS = new RegExp(`${String.fromCharCode(27)}\\[[0-9;]*m`, 'g');

const count = (text: string, pattern: RegExp) =>
  [...text.matchAll(pattern)].reduce((sum, match) => sum + Number(match[1]), 0);

/** Of a failed run only the failures are worth reading: what went well takes a line for each test. */
export const withoutPassed = (output: string): string =>
  output.replace(COLOURS, '').replace(/^\s*[✓✔] .*\n/gm, '');

/** The closing lines of the runners; a step without tests counts as one check. */
export function readOutcome(output: string, exitCode: number): Outcome {
  const text = output.replace(COLOURS, '');
  // A step that is itself a row of steps closes with their sum.
  const sum = /^(\d+) passed, (\d+) failed$/m.exec(text);
  if (sum) return { passed: Number(sum[1]), failed: Number(sum[2]) };
  const jest = (/^Tests:.*$/gm.exec(text) ?? [''])[0];
  const passed =
    count(jest, /(\d+) passed/g) +
    count(text, /^(?:ℹ|#) pass (\d+)$/gm) +
    count(text, /^ {2}(\d+) passed \(/gm);
  const failed =
    count(jest, /(\d+) failed/g) +
    count(text, /^(?:ℹ|#) fail (\d+)$/gm) +
    count(text, /^ {2}(\d+) failed$/gm);
  if (passed + failed === 0)
    return { passed: exitCode === 0 ? 1 : 0, failed: exitCode === 0 ? 0 : 1 };
  // A runner can fail without a failed test, such as on a file that does not load.
  return { passed, failed: exitCode === 0 ? failed : Math.max(failed, 1) };
}

function runStep({ name, command, environment, showAll }: Step): Promise<Outcome> {
  const start = Date.now();
  const child = spawn(command, { shell: true, env: { ...process.env, ...environment } });
  const parts: Buffer[] = [];
  child.stdout.on('data', (part: Buffer) => parts.push(part));
  child.stderr.on('data', (part: Buffer) => parts.push(part));
  return new Promise((resolve) => {
    child.once('close', (code) => {
      const output = Buffer.concat(parts).toString();
      const outcome = readOutcome(output, code ?? 1);
      const seconds = ((Date.now() - start) / 1000).toFixed(1);
      const isBad = outcome.failed > 0;
      console.log(`\n${isBad ? 'FAILED' : 'ok'}  ${name}  ${seconds} s`);
      console.log(
        isBad
          ? withoutPassed(output)
          : showAll
            ? output
            : output.trimEnd().split('\n').slice(-6).join('\n'),
      );
      resolve(outcome);
    });
  });
}

/** Runs the stages one after the other and closes with the sum of all runners. */
export async function runSteps(steps: Step[]) {
  const sum: Outcome = { passed: 0, failed: 0 };
  for (const stage of [...new Set(steps.map((step) => step.stage))].sort((a, b) => a - b)) {
    const outcomes = await Promise.all(steps.filter((step) => step.stage === stage).map(runStep));
    for (const { passed, failed } of outcomes) {
      sum.passed += passed;
      sum.failed += failed;
    }
  }
  process.exitCode = sum.failed > 0 ? 1 : 0;
  console.log(`\n${sum.passed} passed, ${sum.failed} failed`);
}
