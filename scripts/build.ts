import { spawn } from 'node:child_process';

const PLATFORMS = ['web', 'android', 'ios'];
const [platform = 'web', folder = 'dist'] = process.argv.slice(2);
if (!PLATFORMS.includes(platform)) throw new Error(`Build for one of ${PLATFORMS.join(', ')}`);

const child = spawn('expo', ['export', '--platform', platform, '--output-dir', folder], {
  stdio: 'inherit',
  shell: process.platform === 'win32',
  env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
});
child.once('exit', (code) => process.exit(code ?? 1));
