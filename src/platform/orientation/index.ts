/*
 * Translates between expo-screen-orientation and the app's own names for orientations. One
 * listener, added on loading, passes changes on to all subscribers. Failed locks and questions are
 * logged here, so callers needn't catch them.
 */
import * as ScreenOrientation from 'expo-screen-orientation';
import { createListeners } from '../listeners';
import type { OrientationName, OrientationService } from './types';

/**
 * The record type demands a name for each orientation of the library, so a missing one fails the
 * type check.
 */
const NAMES: Record<ScreenOrientation.Orientation, OrientationName> = {
  [ScreenOrientation.Orientation.UNKNOWN]: 'UNKNOWN',
  [ScreenOrientation.Orientation.PORTRAIT_UP]: 'PORTRAIT',
  [ScreenOrientation.Orientation.PORTRAIT_DOWN]: 'PORTRAIT-UPSIDEDOWN',
  [ScreenOrientation.Orientation.LANDSCAPE_LEFT]: 'LANDSCAPE-LEFT',
  [ScreenOrientation.Orientation.LANDSCAPE_RIGHT]: 'LANDSCAPE-RIGHT',
};

const orientations = createListeners<OrientationName>();

ScreenOrientation.addOrientationChangeListener(({ orientationInfo }) => {
  orientations.emit(NAMES[orientationInfo.orientation]);
});

/**
 * Takes a function, not a promise, so that an error thrown at the call itself is caught as well.
 */
async function setLock(apply: () => Promise<void>): Promise<void> {
  try {
    await apply();
  } catch (error) {
    // An iPad that shares its screen between apps refuses every lock.
    console.warn('The orientation could not be locked', error);
  }
}

async function getOrientation(): Promise<OrientationName> {
  try {
    // The await must stay inside the `try`, or a rejection would pass the catch by.
    return NAMES[await ScreenOrientation.getOrientationAsync()];
  } catch (error) {
    // Android has no answer while it exchanges the activity.
    console.warn('The orientation is not known', error);
    return 'UNKNOWN';
  }
}

export const orientation: OrientationService = {
  lockToPortrait: () =>
    setLock(() => ScreenOrientation.lockAsync(ScreenOrientation.OrientationLock.PORTRAIT_UP)),
  // Allows both landscape sides, whereas the portrait lock allows only the upright one.
  lockToLandscape: () =>
    setLock(() => ScreenOrientation.lockAsync(ScreenOrientation.OrientationLock.LANDSCAPE)),
  unlockAllOrientations: () => setLock(() => ScreenOrientation.unlockAsync()),
  getOrientation,
  addOrientationListener: orientations.add,
  removeOrientationListener: orientations.remove,
};
