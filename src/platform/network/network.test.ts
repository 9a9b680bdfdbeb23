/*
 * Feeds raw answers through a mocked netinfo library and checks what the network module makes of
 * them, first as asked anew and then as the latest state.
 */
import type { Network } from './types';

const mockNetwork = { state: {} };
jest.mock('@react-native-community/netinfo', () => ({ refresh: async () => mockNetwork.state }));

const { network } = jest.requireActual<{ network: Network }>('.');

// As ConnectivityReceiver.java and RNCNetInfo.mm write them.
test.each([
  ['before Android has looked', 'unknown', false, false, null, null],
  ['a network of a rare kind', 'unknown', false, true, null, true],
  ['no network', 'none', false, false, false, false],
  ['a network without a way out', 'wifi', true, false, true, false],
])('%s', async (_, type, isConnected, isInternetReachable, connected, reachable) => {
  // Set before `getState`, because the mocked `refresh` reads it at the call.
  mockNetwork.state = { type, isConnected, isInternetReachable, details: {} };
  const expected = { type, isConnected: connected, isInternetReachable: reachable };
  expect(await network.getState()).toMatchObject(expected);
  // Checked after `getState`, whose answer must now be the latest.
  expect(network.getLatest()).toMatchObject(expected);
});
