/*
 * Checks which addresses may receive tokens, first for fixed ones and then for a demo host named
 * in the environment.
 */
import { isSafeAddress } from './addresses';

// What stands before an @ is user information, so in those two cases the host is the part after
// it.
test.each([
  ['https://tv.example/api', true],
  ['http://localhost:8787/middleware', true],
  ['http://10.0.2.2:8787', true],
  ['http://tv.example', false],
  ['http://localhost.evil.example', false],
  ['http://localhost:1@evil.example', false],
  ['https://tv.example@evil.example', false],
  ['ftp://tv.example', false],
  ['', false],
])('%s may receive tokens: %s', (address, safe) => {
  expect(isSafeAddress(address)).toBe(safe);
});

test.each([
  [undefined, true],
  ['off', false],
])('the host of the demo back end may in a build with faces %s: %s', (faces, safe) => {
  jest.replaceProperty(process, 'env', {
    ...process.env,
    EXPO_PUBLIC_DEMO_HOST: 'My-Mac.local',
    EXPO_PUBLIC_FACES: faces,
  });
  // The modules are loaded afresh once the environment is replaced, so that values they read while
  // loading come from this case.
  jest.isolateModules(() => {
    const addresses = jest.requireActual<typeof import('./addresses')>('./addresses');
    const { DEMO_BACK_END } = jest.requireActual('@/platform/demoBackEnd');
    expect(DEMO_BACK_END).toBe(`http://${safe ? 'My-Mac.local' : 'localhost'}:8787`);
    // The host was set as "My-Mac.local": upper and lower case must not matter.
    expect(addresses.isSafeAddress('http://my-mac.local:8787/middleware')).toBe(safe);
    expect(addresses.isSafeAddress('http://other-mac.local:8787')).toBe(false);
  });
  jest.restoreAllMocks();
});
