/*
 * Works out what a device shows from how it is held and which lock is set. Both `setLock` and
 * `turn` end in `update`, which tells listeners only when the shown orientation changes.
 */
import { createListeners } from '../listeners';
import type { OrientationLock, OrientationName, OrientationService } from './types';

/** A device that is held in some way (`turn`) and shows what its lock allows. */
export function createFakeOrientation(held: OrientationName) {
  const orientations = createListeners<OrientationName>();
  const locks = createListeners<OrientationLock>();
  let lock: OrientationLock = null;
  let shown = held;

  function update() {
    const isHeldUpright = held.startsWith('PORTRAIT');
    let next = held;
    if (lock === 'portrait') next = 'PORTRAIT';
    // A device held sideways keeps its side: 'LANDSCAPE-RIGHT' stays, while 'PORTRAIT' becomes
    // 'LANDSCAPE-LEFT'.
    if (lock === 'landscape' && isHeldUpright) next = 'LANDSCAPE-LEFT';
    if (next === shown) return;
    shown = next;
    orientations.emit(shown);
  }

  async function setLock(next: OrientationLock) {
    lock = next;
    // Lock listeners hear of each call, even with the same lock, and before any change of
    // orientation.
    locks.emit(lock);
    update();
  }

  const service: OrientationService = {
    lockToPortrait: () => setLock('portrait'),
    lockToLandscape: () => setLock('landscape'),
    unlockAllOrientations: () => setLock(null),
    getOrientation: async () => shown,
    addOrientationListener: orientations.add,
    removeOrientationListener: orientations.remove,
  };
  return {
    ...service,
    addLockListener: locks.add,
    getLock: () => lock,
    getShown: () => shown,
    turn(to: OrientationName) {
      held = to;
      update();
    },
  };
}
