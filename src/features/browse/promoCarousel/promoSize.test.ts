/*
 * Checks the slide's size for each kind of device and the title's look for the room it has. The
 * device flags are written into the shared Device object before each size is worked out.
 */
import '@/platform/testing';
import { Device } from '@/base/device';
import { getPromoSize, getTitleLook } from './promoSize';

const PHONE = { isPhone: true, isTablet: false, isTabletOrWeb: false, isWeb: false };
const TABLET = { isPhone: false, isTablet: true, isTabletOrWeb: true, isWeb: false };
const WEB = { isPhone: false, isTablet: false, isTabletOrWeb: true, isWeb: true };

// The theme's margin was worked out for the phone that the fake device is.
const MARGINS = 32;

// Both 350s are the tablet's least height: 600 * 0.5 gives 300 and 800 * 0.3 gives 240. The web
// has no such floor.
test.each([
  ['phone', PHONE, 360, 800, 360 - MARGINS, 240],
  ['tablet', TABLET, 1280, 800, 1280 - MARGINS, 400],
  ['low tablet', TABLET, 960, 600, 960 - MARGINS, 350],
  ['upright tablet', TABLET, 800, 1280, 800 - MARGINS, 350],
  ['web', WEB, 2560, 1300, 1280 - MARGINS, 325],
  ['narrow window', WEB, 700, 900, 700 - MARGINS, 225],
])('%s', (_, device, windowWidth, windowHeight, width, height) => {
  Object.assign(Device, device);
  expect(getPromoSize({ width: windowWidth, height: windowHeight })).toEqual({ width, height });
});

// Two lines of 44 need 88, and two of 31 need 62.
test.each([
  [150, 40, 2],
  [88, 40, 2],
  [87, 28, 2],
  [61, 28, 1],
])('with %p above its subtitle a title of 40 gets %p in %p lines', (room, fontSize, lines) => {
  expect(getTitleLook(room, 40)).toMatchObject({ fontSize, lines });
});
