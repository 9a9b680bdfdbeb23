import type { Unsubscribe } from '../listeners';

export type OrientationName =
  'PORTRAIT' | 'PORTRAIT-UPSIDEDOWN' | 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT' | 'UNKNOWN';

export type OrientationLock = 'portrait' | 'landscape' | null;
type OrientationListener = (orientation: OrientationName) => void;

export interface OrientationService {
  /** Completes when the platform has taken the lock; a lock that it refuses is only logged. */
  lockToPortrait(): Promise<void>;
  lockToLandscape(): Promise<void>;
  unlockAllOrientations(): Promise<void>;
  getOrientation(): Promise<OrientationName>;
  addOrientationListener(listener: OrientationListener): Unsubscribe;
  removeOrientationListener(listener: OrientationListener): void;
}
