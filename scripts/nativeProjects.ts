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

/** A list in an iPhone's Info.plist. */
const readList = (infoPlist: string, key: string): string[] => {
  const [, list = ''] = infoPlist.split(new RegExp(`<key>${key}</key>\\s*<array>`));
  return findAll(list.split('</array>')[0] ?? '', /<string>(.*?)<\/string>/g);
};

/** Compares the generated projects in a folder with what the app needs of the systems. */
export function checkNativeProjects(folder: string, hasCast: boolean): void {
  const read = (pattern: string) =>
    globSync(pattern, { cwd: folder }).map((path) => readFileSync(join(folder, path), 'utf8'));
  const [manifest = ''] = read('android/app/src/main/AndroidManifest.xml');
  const [infoPlist = ''] = read('ios/*/Info.plist');
  const packages = ['*', '@*/*'].flatMap((name) =>
    read(`node_modules/${name}/android/src/main/AndroidManifest.xml`),
  );

  assert.deepEqual(readPermissions(manifest, packages), PERMISSIONS, 'Android permissions');
  // Each permission of an iPhone stands beside the text that the viewer is asked with.
  assert.deepEqual(
    findAll(infoPlist, /<key>(\w+UsageDescription)<\/key>/g),
    hasCast ? ['NSLocalNetworkUsageDescription'] : [],
    'iOS permissions',
  );
  assert.deepEqual(readList(infoPlist, 'UIBackgroundModes'), ['audio'], 'iOS background modes');
  // Plain HTTP reaches the local network, where the demo back end may be, and nothing else.
  assert.match(infoPlist, /<key>NSAllowsArbitraryLoads<\/key>\s*<false\/>/, 'HTTP to any host');
  assert.match(infoPlist, /<key>NSAllowsLocalNetworking<\/key>\s*<true\/>/, 'HTTP nearby');

  const iosQueries = readList(infoPlist, 'LSApplicationQueriesSchemes');
  const androidQueries = findAll(manifest, /<queries>([\s\S]*?)<\/queries>/g);
  assert.equal(androidQueries.length, 1, 'elements named "queries" in the manifest');
  for (const scheme of PARTNER_APP_SCHEMES) {
    assert.ok(iosQueries.includes(scheme), `iOS query for ${scheme}`);
    assert.ok(
      androidQueries[0]?.includes(`android:scheme="${scheme}"`),
      `Android query for ${scheme}`,
    );
  }

  // A second function of the same name, by the template or a package, wouldn't compile.
  const [activity = ''] = read('android/app/src/main/java/**/MainActivity.kt');
  for (const name of ['onStart', 'onStop'])
    assert.equal(activity.split(`fun ${name}(`).length, 2, `${name} in MainActivity`);

  const [provider] = findAll(manifest, /OPTIONS_PROVIDER_CLASS_NAME" android:value="(.*?)"/g);
  assert.equal(Boolean(provider), hasCast, 'Google Cast in the manifest');
  const [rules = ''] = read('android/app/proguard-rules.pro');
  if (provider)
    assert.ok(rules.includes(`-keep class ${provider} `), `Release builds drop ${provider}`);
}
