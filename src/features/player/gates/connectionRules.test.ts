/*
 * Checks evaluateConnection, which works out the next connection state from the previous one and
 * the present circumstances.
 */
import '@/platform/testing';
import { evaluateConnection } from './connectionRules';

const CONNECTED = { connected: true, showCellularWarning: false };
const LOST = { connected: false, showCellularWarning: false };

// Each row holds a name, the network, the state before and the state expected. Reachability null
// and the type unknown both keep the earlier state, while a network without a type still counts as
// lost.
test.each([
  ['no internet', { type: 'wifi', isInternetReachable: false }, CONNECTED, LOST],
  ['internet again', { type: 'wifi', isInternetReachable: true }, LOST, CONNECTED],
  ['not known yet', { type: 'wifi', isInternetReachable: null }, CONNECTED, CONNECTED],
  ['unknown kind', { type: 'unknown', isInternetReachable: false }, CONNECTED, CONNECTED],
  ['browser offline', { isInternetReachable: false }, CONNECTED, LOST],
])('%s', (_, network, before, after) => {
  const circumstances = { network, warnsOnCellular: true, isRetry: false };
  expect(evaluateConnection(before, circumstances)).toEqual(after);
});

test('mobile data warns, and counts as connected once the viewer tries again', () => {
  const network = { type: 'cellular', isInternetReachable: true };
  const come = (isRetry: boolean, warnsOnCellular = true) =>
    evaluateConnection(LOST, { network, warnsOnCellular, isRetry });
  expect(come(false)).toEqual({ connected: false, showCellularWarning: true });
  // Trying again connects, but the warning flag stays set.
  expect(come(true)).toEqual({ connected: true, showCellularWarning: true });
  // With the warning switched off, the flag stays false.
  expect(come(true, false)).toEqual(CONNECTED);
  const offWifi = { network, warnsOnCellular: true, isRetry: false };
  const wifi = { ...offWifi, network: { type: 'wifi', isInternetReachable: true } };
  // Feeds one result into the next: mobile data first, then wifi, which takes the warning away
  // again.
  expect(evaluateConnection(evaluateConnection(CONNECTED, offWifi), wifi)).toEqual(CONNECTED);
});
