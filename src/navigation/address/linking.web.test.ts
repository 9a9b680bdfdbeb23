import { getPathFromState } from './linking';

test('an address that begins with "//" stays one of this host while the app starts', () => {
  history.replaceState(null, '', `${location.origin}//home?from=letter`);
  const path = getPathFromState({ routes: [{ name: 'AppEntry' }] });
  expect(new URL(path, location.href).href).toBe(`${location.origin}/home?from=letter`);
});
