// Reads out of the packages' own source what native code offers, so that a fake can't offer more.
import { globSync, readFileSync } from 'node:fs';
import { join, parse } from 'node:path';

export const PACKAGES = join(import.meta.dirname, '..', '..', 'node_modules');
const REACT_NATIVE = join(PACKAGES, 'react-native');

export const findAll = (text: string, pattern: RegExp): string[] =>
  [...text.matchAll(pattern)].map((match) => match[1] ?? '');

export const readRendererNames = (): string[] =>
  findAll(
    readFileSync(
      join(REACT_NATIVE, 'ReactCommon/react/renderer/uimanager/UIManagerBinding.cpp'),
      'utf8',
    ),
    /methodName == "(\w+)"/g,
  );

/** As they are without a change by the app. */
export function readFeatureFlags(): Record<string, boolean> {
  const file = join(REACT_NATIVE, 'src/private/featureflags/ReactNativeFeatureFlags.js');
  const flags = readFileSync(file, 'utf8').matchAll(/NativeFlagGetter\('(\w+)', (true|false)\)/g);
  return Object.fromEntries([...flags].map(([, name = '', value]) => [name, value === 'true']));
}

const SPECS = [
  'react-native/src/private/**/Native*.js',
  'react-native/Libraries/**/Native*.js',
  'react-native-*/src/**/Native*.ts',
  '@react-native-*/*/src/**/Native*.ts',
];
const REGISTERED = /TurboModuleRegistry\s*\.get(?:Enforcing)?<\w+>\(\s*['"](\w+)['"]/g;
const SPEC = /interface Spec extends TurboModule \{\n([\s\S]*?)\n\}/;
const MEMBER = /^ {2}(?:readonly |\+)?(\w+)\??[:(<]/gm;

// Written without such a description: the native source itself tells, one module in each file.
const BARE = ['android/src/main/**/*.{kt,java}', 'ios/*.m'].map(
  (files) => `react-native-volume-manager/${files}`,
);
const EXPORTED = /@ReactMethod\s+(?:public void|fun) (\w+)|RCT_EX\w+_METHOD\(\s*(\w+)/g;
const EMITTER = ['addListener', 'removeListeners'];

/** Name of a module → names of its functions. */
export function readModuleNames(): Map<string, string[]> {
  const found = new Map<string, string[]>();
  const add = (module: string, names: string[]) =>
    found.set(module, [...(found.get(module) ?? []), ...names]);
  for (const file of globSync(SPECS, { cwd: PACKAGES })) {
    const text = readFileSync(join(PACKAGES, file), 'utf8');
    const members = findAll(SPEC.exec(text)?.[1] ?? '', MEMBER);
    for (const module of findAll(text, REGISTERED)) add(module, members);
  }
  for (const file of globSync(BARE, { cwd: PACKAGES })) {
    const text = readFileSync(join(PACKAGES, file), 'utf8');
    const names = [...text.matchAll(EXPORTED)].map((match) => match[1] ?? match[2] ?? '');
    add(parse(file).name.replace(/Module$/, ''), [...names, ...EMITTER]);
  }
  return found;
}
