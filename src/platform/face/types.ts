/** The device that a browser plays, so that the phone and tablet app can be seen in it. */
export interface Face {
  device: 'phone' | 'tablet';
  os: 'android' | 'ios';
}

/** A key of a remote control. */
export type Arrow = 'left' | 'right' | 'up' | 'down';
