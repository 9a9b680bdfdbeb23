// The device storage needs its native half, which tests don't have.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// Icon fonts count as loaded: otherwise each icon is drawn again after its test has ended.
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));

// In browsers the framework listens to the development server, which tests don't have.
Object.assign(globalThis, { WebSocket: class {} });

// The app greets the console with a banner, which here would come once for each file.
const { log } = console;
console.log = (...parts: unknown[]) => {
  if (!String(parts[0]).includes('░░░')) log(...parts);
};

// A limit for what hangs. A busy machine takes several times as long as an idle one.
jest.setTimeout(60_000);

// What a test waits for comes late on a busy machine. The usual limit is one second.
jest.mock('@testing-library/react-native', () => {
  const library = jest.requireActual('@testing-library/react-native');
  library.configure({ asyncUtilTimeout: 20_000 });
  return library;
});
