import { execFileSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = [
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
  'chrome',
  'microsoft-edge',
  'msedge',
  'chrome.exe',
  'msedge.exe',
];

const programFolders = ['PROGRAMFILES', 'PROGRAMFILES(X86)', 'LOCALAPPDATA']
  .map((name) => process.env[name])
  .filter((folder) => folder !== undefined);

const USUAL_PLACES = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/Applications/Microsoft Edge.app/Contents/MacOS/Microsoft Edge',
  '/snap/bin/chromium',
  ...programFolders.flatMap((folder) => [
    join(folder, 'Google/Chrome/Application/chrome.exe'),
    join(folder, 'Microsoft/Edge/Application/msedge.exe'),
  ]),
];

function isProgram(path: string): boolean {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

function findInstalled(): string | undefined {
  const onPath = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder: string) => NAMES.map((name) => join(folder, name)));
  return [process.env.CHROME_PATH, ...onPath, ...USUAL_PLACES].find(
    (path) => path !== undefined && path !== '' && isProgram(path),
  );
}

const isDebianRoot = () => existsSync('/etc/debian_version') && process.getuid?.() === 0;

const runQuietly = (program: string, programArguments: string[]) =>
  execFileSync(program, programArguments, {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
  });

/** A browser for the journeys: the machine's own, or the Debian package. */
export function findBrowser(): string {
  const installed = findInstalled();
  if (installed) return installed;
  if (isDebianRoot()) {
    console.log('Installing Chromium ...');
    runQuietly('apt-get', ['update']);
    runQuietly('apt-get', ['install', '-y', 'chromium']);
    const added = findInstalled();
    if (added) return added;
  }
  throw new Error(
    'Install Chrome, Chromium or Edge, or name one in CHROME_PATH, to run the tests.',
  );
}
