import type { Device } from '../phone/device.ts';
import type { Journal } from '../phone/journal.ts';
import type { Engine } from '../video/engine.ts';
import { createPlayerClass } from '../video/player.ts';
import { createFetch, type MakeBytes } from './fetch.ts';
import { Notifications } from './notifications.ts';
import { EventEmitter, NativeModule, SharedObject, SharedRef } from './objects.ts';
import { readExpoModules } from './sources.ts';

/** `BrightnessMode` of expo-brightness. */
const AUTOMATIC = 1;

/** Types of expo-device (DeviceModule.kt). */
const DEVICE_TYPE = { phone: 1, tablet: 2 };

function createDeviceModules(device: Device, journal: Journal): Record<string, object> {
  const { system, isTablet, brand, modelName, designName } = device.model;
  const isIos = system === 'ios';
  const secrets = new Map<string, string>();
  let brightness = 0.5;
  return {
    ExpoApplication: {
      applicationName: 'Tavelo GO',
      applicationId: 'com.example.tavelogo',
      nativeApplicationVersion: '4.0.9',
      nativeBuildVersion: '1',
      ...(isIos
        ? { getIosIdForVendorAsync: async () => '6F1A0C52-1111-4222-8333-944445555666' }
        : { androidId: 'a1b2c3d4e5f60718' }),
    },
    ExpoAsset: { downloadAsync: async (address: string) => address },
    ExpoDevice: {
      isDevice: true,
      brand,
      manufacturer: brand,
      modelName,
      deviceName: 'My device',
      deviceType: isTablet ? DEVICE_TYPE.tablet : DEVICE_TYPE.phone,
      osVersion: device.systemVersion,
      ...(isIos ? { osName: 'iOS' } : { osName: 'Android', designName, platformApiLevel: 35 }),
    },
    ExpoBrightness: {
      getBrightnessAsync: async () => brightness,
      getSystemBrightnessAsync: async () => brightness,
      getSystemBrightnessModeAsync: async () => AUTOMATIC,
      async setBrightnessAsync(next: number) {
        brightness = next;
      },
      ...(!isIos && { restoreSystemBrightnessAsync: async () => {} }),
    },
    ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: async () => {} },
    ExpoLocalization: {
      getLocales: () => [
        {
          languageTag: device.language,
          languageCode: device.language.slice(0, 2),
          regionCode: device.language.slice(3),
          textDirection: 'ltr',
        },
      ],
    },
    ExpoNavigationBar: { setStyle: async () => {}, setHidden: async () => {} },
    ExpoSplashScreen: { setOptions() {}, hide() {}, preventAutoHideAsync: async () => true },
    ExpoSystemUI: { setBackgroundColorAsync: async () => {} },
    ExpoKeepAwake: { activate: async () => true, deactivate: async () => true },
    ExpoScreenOrientation: {
      async lockAsync(lock: number) {
        journal.note(`orientation lock ${lock}`);
        device.setLock(lock);
      },
      getOrientationAsync: async () => device.orientation,
      getOrientationLockAsync: async () => device.lock,
    },
    ExpoSecureStore: {
      setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
    },
  };
}

/** `globalThis.expo` */
export function createExpo(device: Device, journal: Journal, makeBytes: MakeBytes) {
  const { system } = device.model;
  const notifications = new Notifications(system, journal);
  const players: Engine[] = [];
  const VideoPlayer = createPlayerClass({ device, journal, made: players });
  const fakes: Record<string, object> = {
    ...createDeviceModules(device, journal),
    ...notifications.modules,
    ExpoFetchModule: createFetch(device, makeBytes),
    ExpoVideo: { VideoPlayer, VideoThumbnail: class extends SharedRef {} },
    ExpoImage: { Image: class extends SharedRef {}, prefetch: async () => true },
  };

  const sources = readExpoModules(system);
  const modules = Object.fromEntries(
    [...sources].map(([name, { names }]) => {
      const module = Object.assign(new NativeModule(), fakes[name]);
      const inherited = ['listeners', 'ViewPrototypes'];
      return [name, journal.guard(name, module, [...names, ...inherited])];
    }),
  );
  notifications.tell = (name, event) =>
    (modules.ExpoNotificationsEmitter as NativeModule).emit(name, event);

  return {
    notifications,
    players,
    global: {
      EventEmitter,
      SharedObject,
      SharedRef,
      NativeModule,
      modules,
      uuidv4: () => crypto.randomUUID(),
      getViewConfig(name: string) {
        const { props = [], events = [] } = sources.get(name) ?? {};
        return {
          validAttributes: Object.fromEntries([...props, ...events].map((key) => [key, true])),
          directEventTypes: Object.fromEntries(
            events.map((key) => [key.replace(/^on/, 'top'), { registrationName: key }]),
          ),
        };
      },
    },
  };
}
