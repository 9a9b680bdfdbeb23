// Runs the benchmarks one after the other, since they would slow each other down, and prints their
// figures: all of them, or those named in the call ("npm run bench -- data models").
import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync } from 'node:fs';

const FOLDER = 'scripts/bench';
/** These run in the test runner, which brings the app's own compiler and stand-ins. */
const MEASURED_CODE = /\.bench\.tsx?$/;

function run(program: string, ...programArguments: string[]): boolean {
  const { status, stderr } = spawnSync(program, programArguments, {
    stdio: ['ignore', 'inherit', 'pipe'],
    shell: process.platform === 'win32',
  });
  if (status !== 0) process.stderr.write(stderr);
  return status === 0;
}

function measure(file: string): boolean {
  const path = `${FOLDER}/${file}`;
  if (MEASURED_CODE.test(file))
    return run('jest', '-c', `${FOLDER}/jest.config.cjs`, '--silent', '--runInBand', path);
  return run('node', path);
}

const names = process.argv.slice(2);
const files = readdirSync(FOLDER)
  .filter((file) => /\.tsx?$/.test(file))
  .filter((file) => !names.length || names.includes(file.replace(/\..*/, '')));

// These are measured in the production build.
const needsBuild = ['browse.ts', 'guide.ts', 'player.ts', 'rails.ts', 'recordings.ts'].some(
  (file) => files.includes(file),
);
if (needsBuild && !existsSync('dist') && !run('npm', 'run', 'build')) process.exit(1);

for (const file of files) {
  console.log(`\n${file.replace(/\..*/, '')}`);
  if (!measure(file)) process.exitCode = 1;
}
