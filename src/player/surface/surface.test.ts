/*
 * Compares the names of the separate entries with those of `PlayerUIKit`. An ES module leaves a
 * name out of its namespace when two `export *` lines bring it from different bindings.
 */
import '@/platform/testing';
import { PlayerUIKit } from '@/player';
import * as overlay from './PlayerUI';
import * as entries from './playerUIPackageIndex';
import * as shared from './playerUISharedIndex';
import * as utilities from './playerUIUtilsIndex';

test('no entry loses a name on the way to the package: two of one name would cancel each other', () => {
  const names = [entries, shared, utilities, overlay].flatMap((entry) => Object.keys(entry));
  const known = Object.keys(PlayerUIKit);
  const lost = names.filter((name) => !known.includes(name));
  // Without this, entries that came out empty would pass the next check with nothing compared.
  expect(names.length).toBeGreaterThan(100);
  expect(lost).toEqual([]);
});
