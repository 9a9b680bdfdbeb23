import { Dimensions, Keyboard, Platform } from 'react-native';

const SCREEN = { width: 390, height: 844, scale: 3, fontScale: 1 };

/** The service as that system would load it, and a way to report what its keyboard does. */
function open(os: 'android' | 'ios') {
  const listeners = new Map<string, (event: object) => void>();
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(Dimensions, 'get').mockReturnValue(SCREEN);
  jest.spyOn(Keyboard, 'scheduleLayoutAnimation').mockImplementation(() => {});
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    listeners.set(name, listener as (event: object) => void);
    return { remove: () => {} } as ReturnType<typeof Keyboard.addListener>;
  });
  // Held here: modules are looked up anew below.
  const platform = { Dimensions, Keyboard, Platform };
  let service = {} as typeof import('.');
  jest.isolateModules(() => {
    jest.doMock('react-native', () => platform);
    service = require('.');
  });
  const tell = (name: string, screenY = 0, height = 0) =>
    listeners.get(name)?.({ endCoordinates: { screenY, height } });
  return { ...service.screenKeyboard, tell };
}

afterEach(() => jest.restoreAllMocks());

// 300 points of keyboard on 48 points of buttons.
test.each([
  ['android', 'keyboardDidShow', 496, 300, 496],
  [
    'android, where the visible part of the window leaves out the buttons alone',
    'keyboardDidShow',
    796,
    300,
    496,
  ],
  ['ios', 'keyboardWillShow', 508, 336, 508],
  ['ios, where a fading keyboard goes', 'keyboardWillShow', 0, 0, Number.POSITIVE_INFINITY],
])('%s: the keyboard begins where it covers the app', (system, event, screenY, height, top) => {
  const keyboard = open(system.startsWith('ios') ? 'ios' : 'android');
  const onChange = jest.fn();
  keyboard.subscribe(onChange);
  keyboard.tell(event, screenY, height);
  expect(keyboard.getTop()).toBe(top);
  keyboard.tell(event.replace('Show', 'Hide'));
  expect(keyboard.getTop()).toBe(Number.POSITIVE_INFINITY);
  expect(onChange).toHaveBeenCalledTimes(Number.isFinite(top) ? 2 : 0);
});
