import { spawn } from 'node:child_process';
import { globSync } from 'node:fs';
import { join } from 'node:path';
import type { System } from './phone/devices.ts';

const FOLDER = join(import.meta.dirname, '..', '.cache', 'rehearsal');

/** The release bundle as a script: Node.js can't read what phones are given, Hermes' bytecode. */
export function exportBundle(system: System): Promise<void> {
  const folder = join(FOLDER, system);
  const options = ['--platform', system, '--output-dir', folder, '--no-bytecode', '--no-minify'];
  const child = spawn('expo', ['export', ...options], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  return new Promise((resolve, reject) => {
    child.once('error', reject);
    child.once('exit', (code) =>
      code === 0 ? resolve() : reject(new Error(`The ${system} bundle could not be exported`)),
    );
  });
}

export function findBundle(system: System): string {
  const [bundle] = globSync(join(FOLDER, system, '_expo/static/js', system, '*.js'));
  if (!bundle) throw new Error('Run "npm run rehearsal" once, which exports the bundles');
  return bundle;
}
