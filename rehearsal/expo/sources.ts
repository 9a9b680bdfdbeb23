// Expo modules are described in their own Kotlin or Swift source.
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { findAll, PACKAGES } from '../native/sources.ts';
import type { System } from '../phone/devices.ts';

interface ModuleSource {
  names: string[];
  props: string[];
  events: string[];
}

const FILES: Record<System, string> = {
  android: 'expo*/android/src/main/**/*.kt',
  ios: 'expo*/ios/**/*.swift',
};

const MODULE = /\bName\("(\w+)"\)|@ExpoModule\("(\w+)"\)/;
const NAMES = [
  /\b(?:Async)?Function(?:WithoutArgs)?(?:<[^>]*>)?\("(\w+)"/g,
  /\b(?:Constants?|Property)(?:<[^>]*>)?\("(\w+)"/g,
  /\bClass(?:<\w+>)?\("(\w+)"|\bClass[<(](\w+)/g,
  // Modules that are described by annotations.
  /@JS(?:\([^)]*\))?\s+(?:@[\w:]+(?:\([^)]*\))?\s+)*(?:suspend )?(?:fun|func|val|var|let) (\w+)/g,
];

const quoted = (text: string) => findAll(text, /"(\w+)"/g);
const findIn = (text: string, pattern: RegExp) => findAll(text, pattern).flatMap(quoted);

/** Name of a module → what it offers, and the view that belongs to it. */
export function readExpoModules(system: System): Map<string, ModuleSource> {
  const found = new Map<string, ModuleSource>();
  for (const file of globSync(FILES[system], { cwd: PACKAGES })) {
    const text = readFileSync(join(PACKAGES, file), 'utf8');
    const name = MODULE.exec(text)?.slice(1).find(Boolean);
    if (!name) continue;
    const matches = NAMES.flatMap((pattern) => [...text.matchAll(pattern)]);
    found.set(name, {
      names: matches.map((match) => match[1] ?? match[2] ?? ''),
      props: [
        ...findAll(text, /Prop(?:<[^>]*>)?\("(\w+)"/g),
        ...findIn(text, /PropGroup\(([^)]*)\)/g),
      ],
      events: findIn(text, /Events\(([^)]*)\)/g),
    });
  }
  return found;
}
