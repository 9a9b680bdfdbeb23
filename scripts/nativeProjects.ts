import assert from 'node:assert/strict';
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { PARTNER_APP_SCHEMES } from '../src/platform/links/allowedSchemes.ts';

/** All that the Android app asks for. Whoever installs it reads this list in the store. */
const PERMISSIONS = [
  'ACCESS_NETWORK_STATE',
  'ACCESS_WIFI_STATE',
  'INTERNET',
  'POST_NOTIFICATIONS',
  'RECEIVE_BOOT_COMPLETED',
  'SCHEDULE_EXACT_ALARM',
  'VIBRATE',
];

const findAll = (text: string, pattern: RegExp): string[] =>
  [...text.matchAll(pattern)].map(([, found = '']) => found);

/** Android adds what the packages ask for, unless the app's own manifest takes it away. */
function readPermissions(appManifest: string, packageManifests: readonly string[]): string[] {
  const elements = findAll(appManifest, /<uses-permission\b([^>]*)>/g);
  const nameOf = (element: string) => /android\.permission\.(\w+)/.exec(element)?.[1] ?? element;
  const isRemoved = (element: string) => element.includes('tools:node="remove"');
  const removed = new Set(elements.filter(isRemoved).map(nameOf));
  const others = packageManifests.flatMap((text) => findAll(text, /<uses-permission\b([^>]*)>/g));
  const asked = new Set([...elements, ...others].map(nameOf));
  return [...asked.difference(removed)].sort();
}

/** Compares the generated projects in a folder with what the app needs of the systems. */
export function checkNativeProjects(folder: string): void {
  const read = (pattern: string) =>
    globSync(pattern, { cwd: folder }).map((path) => readFileSync(join(folder, path), 'utf8'));
  const [manifest = ''] = read('android/app/src/main/AndroidManifest.xml');
  const [infoPlist = ''] = read('ios/*/Info.plist');
  const packages = ['*', '@*/*'].flatMap((name) =>
    read(`node_modules/${name}/android/src/main/AndroidManifest.xml`),
  );

  assert.deepEqual(readPermissions(manifest, packages), PERMISSIONS, 'Android permissions');
  // Each permission of an iPhone stands beside the text that the viewer is asked with.
  assert.deepEqual(findAll(infoPlist, /<key>(\w+UsageDescription)<\/key>/g), [], 'iOS permissions');

  const [iosQueries = ''] = findAll(
    infoPlist,
    /<key>LSApplicationQueriesSchemes<\/key>\s*<array>([\s\S]*?)<\/array>/g,
  );
  const androidQueries = findAll(manifest, /<queries>([\s\S]*?)<\/queries>/g);
  assert.equal(androidQueries.length, 1, 'elements named "queries" in the manifest');
  for (const scheme of PARTNER_APP_SCHEMES) {
    assert.ok(iosQueries.includes(`<string>${scheme}</string>`), `iOS query for ${scheme}`);
    assert.ok(
      androidQueries[0]?.includes(`android:scheme="${scheme}"`),
      `Android query for ${scheme}`,
    );
  }
}
