import { spawnSync } from 'node:child_process';
import { exportBundle } from './bundles.ts';

await Promise.all([exportBundle('android'), exportBundle('ios')]);
const { status } = spawnSync(
  process.execPath,
  ['--test', '--test-force-exit', 'rehearsal/**/*.test.ts'],
  { stdio: 'inherit' },
);
process.exitCode = status ?? 1;
