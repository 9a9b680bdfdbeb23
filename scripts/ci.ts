/*
 * Runs the project's checks, tests and builds as one list of steps, each with its stage. What the
 * builds generate goes into a temporary folder, which is removed once the steps are through, so
 * `dist` stays as it was.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { runSteps } from './runSteps.ts';

const builds = mkdtempSync(join(tmpdir(), 'app-builds-'));
const checkPrebuild =
  'node --disable-warning=MODULE_TYPELESS_PACKAGE_JSON scripts/checkPrebuild.ts';

// Switching the faces off makes `build.ts` demand all four addresses and check the first load's
// size. The native projects are generated twice, with and without a Cast receiver, each into its
// own folder.
await runSteps([
  { name: 'Lint and format', stage: 1, command: 'npx biome check' },
  { name: 'Layers', stage: 1, command: 'node scripts/checkLayers.ts' },
  { name: 'React Compiler', stage: 1, command: 'node scripts/checkCompiled.ts' },
  { name: 'Types on phones', stage: 1, command: 'npx tsc -p tsconfig.json' },
  { name: 'Types in browsers', stage: 1, command: 'npx tsc -p tsconfig.web.json' },
  { name: 'Tests', stage: 2, command: 'npm test', showAll: true },
  {
    name: "Viewers' web build, and the size of its first load",
    stage: 3,
    command: `node scripts/build.ts web ${builds}/web`,
    environment: {
      EXPO_PUBLIC_FACES: 'off',
      EXPO_PUBLIC_TOLVA_URI: 'https://middleware.example',
      EXPO_PUBLIC_CORVANE_URI: 'https://cms.example',
      EXPO_PUBLIC_AD_PROVIDER_URI: 'https://ads.example/',
      EXPO_PUBLIC_DEVICE_TYPES_URL: 'https://devices.example/types.json',
    },
  },
  { name: 'Android bundle', stage: 3, command: `node scripts/build.ts android ${builds}/android` },
  { name: 'iOS bundle', stage: 3, command: `node scripts/build.ts ios ${builds}/ios` },
  { name: 'Native projects', stage: 3, command: `${checkPrebuild} ${builds}/native` },
  {
    name: 'Native projects with Google Cast',
    stage: 3,
    command: `${checkPrebuild} ${builds}/nativeCast`,
    environment: { CAST_RECEIVER_ID: 'CC1AD845' },
  },
]);

// The native folders hold links to `node_modules` and `src`. Removing them takes away the links,
// not what they point to.
rmSync(builds, { recursive: true, force: true });
