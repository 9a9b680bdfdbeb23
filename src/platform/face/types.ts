/** The device that a browser plays, so that the phone and tablet app can be seen in it. */
export interface Face {
  device: 'phone' | 'tablet';
  os: 'android' | 'ios';
}
