/*
 * Builds one set of fake platform services from a device and its system, and a new set on each
 * call. The device sets the starting orientation and the window, and the system goes to the device
 * info and the system bars. The services stand apart from each other, except that the
 * notifications ask the app state of the same set whether the app is active.
 */
import { createFakeAppState } from '../appState/fake';
import { createFakeBackKey } from '../backKey/fake';
import { createFakeBrightness } from '../brightness/fake';
import { createFakeDeviceInfo } from '../deviceInfo/fake';
import { createFakeKeepAwake } from '../keepAwake/fake';
import { createFakeLinks } from '../links/fake';
import { createFakeNetwork } from '../network/fake';
import { createFakeNotifications, type NotificationMemory } from '../notifications/fake';
import { createFakeOrientation } from '../orientation/fake';
import { createFakeScreenKeyboard } from '../screenKeyboard/fake';
import { createFakeSystemBars } from '../systemBars/fake';
import { createFakeVolume } from '../volume/fake';
import { createFakeWindow } from '../window/fake';
import type { Face } from './types';

/**
 * Taken from the function, so a service added there is in the type too.
 */
export type StandIns = ReturnType<typeof createStandIns>;

/** One device made of plain objects, for tests and for the phone in the browser. */
export function createStandIns({ device, os }: Face, memory?: NotificationMemory) {
  // Made ahead of the rest, since the notifications read its state whenever they ask, not once at
  // the start.
  const appState = createFakeAppState();
  return {
    appState,
    backKey: createFakeBackKey(),
    brightness: createFakeBrightness(),
    deviceInfo: createFakeDeviceInfo(device, os),
    keepAwake: createFakeKeepAwake(),
    links: createFakeLinks(),
    network: createFakeNetwork(),
    notifications: createFakeNotifications(() => appState.getCurrent() === 'active', memory),
    orientation: createFakeOrientation(device === 'phone' ? 'PORTRAIT' : 'LANDSCAPE-LEFT'),
    screenKeyboard: createFakeScreenKeyboard(),
    systemBars: createFakeSystemBars(os),
    volume: createFakeVolume(),
    window: createFakeWindow(device),
  };
}
