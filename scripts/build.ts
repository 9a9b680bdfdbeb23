import { spawn } from 'node:child_process';
import { checkFirstLoad, prepareFirstLoad } from './firstLoad.ts';

const PLATFORMS = ['web', 'android', 'ios'];
const [platform = 'web', folder = 'dist'] = process.argv.slice(2);
if (!PLATFORMS.includes(platform)) throw new Error(`Build for one of ${PLATFORMS.join(', ')}`);

// Without them the app asks the demo back end, which viewers don't have.
const ADDRESSES = ['TOLVA_URI', 'CORVANE_URI', 'AD_PROVIDER_URI', 'DEVICE_TYPES_URL'];
const missing = ADDRESSES.map((name) => `EXPO_PUBLIC_${name}`).filter((name) => !process.env[name]);
if (process.env.EXPO_PUBLIC_FACES === 'off' && missing.length > 0)
  throw new Error(`A build for viewers needs ${missing.join(', ')} (docs/settings.md)`);

// Leaves out what nothing uses: 30 kB of the first load, for a minute more of building. The bundler
// still calls it unstable, so CI builds that way as well and runs all journeys on the result.
const { CI, EXPO_PUBLIC_FACES } = process.env;
const isForViewers = platform === 'web' && (CI || EXPO_PUBLIC_FACES === 'off');
const treeShaking = { EXPO_UNSTABLE_TREE_SHAKING: '1', EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1' };

const child = spawn('expo', ['export', '--platform', platform, '--output-dir', folder], {
  stdio: 'inherit',
  shell: process.platform === 'win32',
  env: {
    ...process.env,
    ...(isForViewers ? treeShaking : {}),
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
  },
});
child.once('exit', (code) => {
  if (code === 0 && platform === 'web') {
    const size = prepareFirstLoad(folder);
    if (EXPO_PUBLIC_FACES === 'off') checkFirstLoad(size);
  }
  process.exit(code ?? 1);
});
