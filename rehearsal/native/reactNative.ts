// Modules of React Native itself, after ReactAndroid/src/main/java/com/facebook/react/modules and
// React/CoreModules.
import type { Device } from '../phone/device.ts';
import type { Journal } from '../phone/journal.ts';
import { readFeatureFlags } from './sources.ts';

/**
 * The modules share one device and one journal, so a change to the device shows in the next answer
 * that reads it.
 */
export interface ModuleTools {
  device: Device;
  journal: Journal;
  emit: (name: string, event?: unknown) => void;
}

type Answer = (value: unknown) => void;

/**
 * Both do nothing, because events go out through emit without a count of listeners. Several
 * modules use this same object, so it must hold no state.
 */
export const emitter = { addListener() {}, removeListeners() {} };
/**
 * Answers at once, before the native call itself returns.
 */
const isOff = (done: Answer) => done(false);

/**
 * The iOS branch of getSize repeats these numbers as a pair, so change both together.
 */
const PICTURE = { width: 320, height: 240 };
const VERSION = { major: 0, minor: 88, patch: 2, prerelease: null };

function createShared({ device, journal }: ModuleTools) {
  return {
    DeviceInfo: {
      // Read again at each call, so a turned device gives its new size. On Android the size is in
      // physical pixels and not rounded: a width of 412 at scale 2.625 gives 1081.5.
      getConstants: () => ({ Dimensions: device.dimensions, isEdgeToEdge: true }),
    },
    AppState: {
      ...emitter,
      getConstants: () => ({ initialAppState: device.appState }),
      // The same state as in the constants, but under another key and through a callback.
      getCurrentAppState: (done: Answer) => done({ app_state: device.appState }),
    },
    SourceCode: { getConstants: () => ({ scriptURL: 'assets://index.bundle' }) },
    I18nManager: {
      // The device's language en-GB becomes en_GB here.
      getConstants: () => ({
        isRTL: false,
        doLeftAndRightSwapInRTL: true,
        localeIdentifier: device.language.replace('-', '_'),
      }),
    },
    Appearance: { ...emitter, getColorScheme: () => 'dark', setColorScheme() {} },
    // The app speaks HTTP through expo/fetch; these only have to be there.
    Networking: { ...emitter },
    WebSocketModule: { ...emitter },
    BlobModule: {
      getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: null }),
      addNetworkingHandler() {},
      createFromParts() {},
      release() {},
    },
    ExceptionsManager: {
      // This lands among the faults, so the next check of the journal throws with this text. The
      // stack is cut to 1500 characters after it is turned into JSON, and the optional call covers
      // a stack that is undefined, for which JSON.stringify gives no string.
      reportException: ({ message, stack }: { message: string; stack: unknown }) =>
        journal.fault(`Exception: ${message} ${JSON.stringify(stack)?.slice(0, 1500)}`),
    },
    NativeMicrotasksCxx: { queueMicrotask: (act: () => void) => queueMicrotask(act) },
    NativePerformanceCxx: { now: () => performance.now() },
    NativeIdleCallbacksCxx: {
      // The callback runs after about 1 ms and is told that 50 ms remain, however long it has
      // worked. The timer returned is the handle that cancelIdleCallback takes.
      requestIdleCallback: (act: (deadline: object) => void) =>
        setTimeout(() => act({ didTimeout: false, timeRemaining: () => 50 }), 1),
      cancelIdleCallback: (timer: NodeJS.Timeout) => clearTimeout(timer),
    },
    NativeReactNativeFeatureFlagsCxx: Object.fromEntries(
      Object.entries(readFeatureFlags()).map(([name, value]) => [name, () => value]),
    ),
    ImageLoader: {
      prefetchImage: async () => true,
      // The shape depends on the system: iOS gives a pair of width and height, Android an object.
      // The size is the same for every picture, and none is loaded.
      getSize: async () => (device.model.system === 'ios' ? [320, 240] : PICTURE),
    },
  };
}

const createLinks = ({ device, journal }: ModuleTools) => ({
  // Gives null if no address started the app.
  getInitialURL: async () => device.link,
  // No other app is installed.
  canOpenURL: async () => false,
  // Only leaves a line in the journal. The promise resolves even though canOpenURL answers false.
  openURL: async (address: string) => journal.note(`opens ${address}`),
});

/**
 * Built only for Android. The links are the same as on iOS, but under the name IntentAndroid
 * instead of LinkingManager.
 */
const createAndroid = (tools: ModuleTools) => ({
  PlatformConstants: {
    getConstants: () => ({
      isTesting: false,
      reactNativeVersion: VERSION,
      Version: 35,
      Release: tools.device.systemVersion,
      Serial: '',
      Fingerprint: '',
      Model: tools.device.model.modelName,
      Brand: tools.device.model.brand,
      Manufacturer: tools.device.model.brand,
      uiMode: 'normal',
    }),
  },
  StatusBarManager: {
    // Follows the way the device is held: the Android phone gives 50 upright and 0 once turned,
    // since its right inset then becomes the top one.
    getConstants: () => ({ HEIGHT: tools.device.insets.top, DEFAULT_BACKGROUND_COLOR: 0 }),
    setStyle() {},
    setHidden: (isHidden: boolean) => tools.journal.note(`status bar hidden: ${isHidden}`),
  },
  IntentAndroid: createLinks(tools),
  DeviceEventManager: {
    invokeDefaultBackPressHandler() {
      // Nothing is shut down here. The flag alone tells that the back key has left the app.
      tools.device.hasLeftApp = true;
    },
  },
  AccessibilityInfo: {
    isReduceMotionEnabled: isOff,
    isTouchExplorationEnabled: isOff,
    isAccessibilityServiceEnabled: isOff,
  },
});

/**
 * The accessibility answers go by other names than on Android, and the status bar also takes
 * listeners here.
 */
const createIos = (tools: ModuleTools) => ({
  PlatformConstants: {
    getConstants: () => ({
      isTesting: false,
      reactNativeVersion: VERSION,
      forceTouchAvailable: false,
      osVersion: tools.device.systemVersion,
      systemName: 'iOS',
      interfaceIdiom: tools.device.model.isTablet ? 'pad' : 'phone',
      isMacCatalyst: false,
    }),
  },
  StatusBarManager: {
    ...emitter,
    getConstants: () => ({ HEIGHT: tools.device.insets.top }),
    // The same number as HEIGHT, but wrapped in an object and handed to the callback at once.
    getHeight: (done: Answer) => done({ height: tools.device.insets.top }),
    setStyle() {},
    setHidden: (isHidden: boolean) => tools.journal.note(`status bar hidden: ${isHidden}`),
  },
  SettingsManager: { getConstants: () => ({ settings: {} }), setValues() {}, deleteValues() {} },
  KeyboardObserver: emitter,
  LinkingManager: { ...emitter, ...createLinks(tools) },
  AccessibilityManager: {
    getCurrentReduceMotionState: isOff,
    getCurrentVoiceOverState: isOff,
    getCurrentBoldTextState: isOff,
    getCurrentPrefersCrossFadeTransitionsState: isOff,
  },
});

/**
 * The system is looked at once, when the modules are built. Its own modules are spread last, so
 * one with the same name as a shared module would replace it.
 */
export const createReactNativeModules = (tools: ModuleTools): Record<string, object | null> => ({
  ...createShared(tools),
  ...(tools.device.model.system === 'ios' ? createIos(tools) : createAndroid(tools)),
});
