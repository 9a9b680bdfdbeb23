// Generates the two native projects in a folder of their own, so that none is left in this one, and
// checks what they ask the systems for.
import { execFileSync } from 'node:child_process';
import { cpSync, mkdirSync, symlinkSync } from 'node:fs';
import { join } from 'node:path';
import { checkNativeProjects } from './nativeProjects.ts';

const folder = process.argv[2];
if (!folder) throw new Error('Name the folder to generate into');

mkdirSync(folder, { recursive: true });
for (const name of [
  'package.json',
  'app.config.ts',
  'react-native.config.ts',
  'index.ts',
  'tsconfig.json',
]) {
  cpSync(name, join(folder, name));
}
for (const name of ['node_modules', 'platformAssets', 'scripts', 'src']) {
  symlinkSync(join(process.cwd(), name), join(folder, name), 'dir');
}
execFileSync('expo', ['prebuild', '--no-install', '--clean'], {
  cwd: folder,
  stdio: 'inherit',
  shell: process.platform === 'win32',
  env: {
    ...process.env,
    CI: '1',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    EXPO_NO_GIT_STATUS: '1',
  },
});
checkNativeProjects(folder, Boolean(process.env.CAST_RECEIVER_ID));
