/*
 * Plays the native side of several libraries in memory, as one record from module name to object.
 * Stored keys, the volume and whether the network has been looked at live in closures, so each
 * call of createLibraryModules starts afresh. Facts about the device are read from the shared
 * tools when a method is called.
 */
import { emitter, type ModuleTools } from './reactNative.ts';

type Done = (error: unknown, result?: unknown) => void;

/** AsyncStorageModule.java, RNCAsyncStorage.mm */
function createStorage() {
  const stored = new Map<string, string>();
  // The callback gets null as its error and runs on a later turn, after the method has returned.
  // The store itself has changed by then.
  const answer = (done: Done, result?: unknown) => void setTimeout(done, 0, null, result);
  return {
    // Values are read at the call, so a write made before the callback runs doesn't show. A key
    // that isn't stored yields null, in the order asked.
    multiGet: (keys: string[], done: Done) =>
      answer(
        done,
        keys.map((key) => [key, stored.get(key) ?? null]),
      ),
    multiSet(pairs: [string, string][], done: Done) {
      for (const [key, value] of pairs) stored.set(key, value);
      answer(done);
    },
    multiRemove(keys: string[], done: Done) {
      for (const key of keys) stored.delete(key);
      answer(done);
    },
    getAllKeys: (done: Done) => answer(done, [...stored.keys()]),
  };
}

/** Android knows of no network until it has looked for the first time (ConnectivityReceiver.java). */
function createNetworkInfo({ device }: ModuleTools) {
  // On iOS the first answer already tells the real state.
  let hasLooked = device.model.system === 'ios';
  return {
    ...emitter,
    configure() {},
    async getCurrentState() {
      if (hasLooked) return device.network;
      hasLooked = true;
      // The overrides must follow the spread to win. The details still come from the device.
      return { ...device.network, type: 'unknown', isConnected: false, isInternetReachable: false };
    },
  };
}

/** VolumeManagerModule.java, VolumeManager.m */
function createVolume({ journal }: ModuleTools) {
  let level = 0.5;
  return {
    ...emitter,
    getVolume: async () => ({ volume: level }),
    async setVolume(next: number) {
      level = next;
      journal.note(`volume ${next}`);
    },
  };
}

/** RNGestureHandlerModule.kt. Presses don't need it, and nothing here swipes. */
const createGestures = () => ({
  createGestureHandler() {},
  attachGestureHandler() {},
  setGestureHandlerConfig() {},
  updateGestureHandlerConfig() {},
  configureRelations() {},
  dropGestureHandler() {},
  flushOperations() {},
  installUIRuntimeBindings: () => true,
});

/** They are there as soon as a page may open them (src/specs of the package); no walk does. */
const DATE_PICKERS = {
  RNCDatePicker: {},
  RNCTimePicker: {},
  RNCMaterialDatePicker: {},
  RNCMaterialTimePicker: {},
};

export const createLibraryModules = (tools: ModuleTools): Record<string, object> => {
  const { device } = tools;
  // Worked out anew for each getConstants call, so a turned device gives its present insets and
  // frame.
  const metrics = () => {
    const { insets, frame } = device.safeArea;
    return {
      insets,
      frame,
      verticalCornerAdaptedInsets: insets,
      horizontalCornerAdaptedInsets: insets,
    };
  };
  // On iOS the last spread gets false, which adds no keys, so the date pickers are absent there.
  return {
    RNCAsyncStorage: createStorage(),
    RNCNetInfo: createNetworkInfo(tools),
    RNCSafeAreaContext: { getConstants: () => ({ initialWindowMetrics: metrics() }) },
    RNGestureHandlerModule: createGestures(),
    VolumeManager: createVolume(tools),
    VolumeManagerSilentListener: emitter,
    ...(device.model.system === 'android' && DATE_PICKERS),
  };
};
