import { fakes } from '@/platform/testing';
import { Device, getTolvaDeviceType, initializeState } from '.';

type Answer = unknown | Error;

const ANDROID_34 = { os: 'android', apiLevel: 34 } as const;
const UNKNOWN = { ...ANDROID_34, brand: 'nobody', boardCode: 'unheard' };
const IOS = { os: 'ios', apiLevel: 0, brand: 'Apple', boardCode: '' } as const;

let answer: Answer;
const request = jest.fn(async (_url: string, _options: RequestInit) => {
  if (answer instanceof Error) throw answer;
  return { json: async () => answer };
});

beforeEach(() => {
  answer = new TypeError('Network request failed');
  request.mockClear();
  fakes.keyValueStore.records.clear();
  global.fetch = request as unknown as typeof fetch;
});

interface Screen {
  size: { width: number; height: number };
  ratio: number;
  hasBars: boolean;
}

function setDevice(info: Partial<typeof fakes.deviceInfo>, screen: Screen) {
  Object.assign(fakes.deviceInfo, info);
  fakes.window.screenSize = screen.size;
  fakes.window.size = screen.size;
  fakes.window.hasBars = screen.hasBars;
  fakes.window.pixelRatio = screen.ratio;
}

const PHONE = {
  size: { width: 411, height: 891 },
  ratio: 2.625,
  hasBars: true,
} satisfies Screen;
const PHONE_WITHOUT_BARS = { ...PHONE, hasBars: false };
const TABLET = {
  size: { width: 800, height: 1280 },
  ratio: 2,
  hasBars: true,
} satisfies Screen;
const pixel = { ...ANDROID_34, brand: 'Google', boardCode: 'Panther' };

test.each([
  ['a listed phone', pixel, PHONE_WITHOUT_BARS, { google: { panther: 'phone' } }, 'phone'],
  ['a listed laptop', pixel, PHONE, { google: { panther: 'chromebook' } }, 'tablet'],
  ['a brand without the device', pixel, PHONE, { google: { other: 'tv' } }, 'phone'],
  ['an empty list', pixel, PHONE_WITHOUT_BARS, null, 'tablet'],
  ['no list, known phone', pixel, PHONE_WITHOUT_BARS, new Error(), 'phone'],
  [
    'no list, sister brand',
    { ...ANDROID_34, brand: 'POCO', boardCode: 'vayu' },
    PHONE_WITHOUT_BARS,
    new Error(),
    'phone',
  ],
  [
    'no list, known television box',
    { ...ANDROID_34, brand: 'ADT-3', boardCode: 'adt3' },
    PHONE,
    new Error(),
    'tablet',
  ],
  ['a code like a built-in member', { ...pixel, boardCode: 'constructor' }, PHONE, {}, 'phone'],
  ['no system bars', UNKNOWN, PHONE_WITHOUT_BARS, {}, 'tablet'],
  ['an old Android', { ...UNKNOWN, apiLevel: 26 }, PHONE, {}, 'tablet'],
  [
    'a small tablet',
    UNKNOWN,
    { size: { width: 600, height: 960 }, ratio: 2, hasBars: true },
    {},
    'tablet',
  ],
  ['a large tablet', UNKNOWN, TABLET, {}, 'tablet'],
  ['an iPhone', IOS, { size: { width: 375, height: 812 }, ratio: 3, hasBars: true }, {}, 'phone'],
  ['an iPad', IOS, { size: { width: 768, height: 1024 }, ratio: 2, hasBars: true }, {}, 'tablet'],
] as const)('%s', async (_, info, screen, list, expected) => {
  answer = list;
  setDevice(info, screen as Screen);
  await initializeState();

  const isPhone = expected === 'phone';
  const isIos = info.os === 'ios';
  expect(Device).toMatchObject({
    platformString: expected,
    isPhone,
    isTablet: !isPhone,
    isTabletOrWeb: !isPhone,
    isWeb: false,
    isIos,
    isAndroid: !isIos,
    orientation: isPhone ? 'PORTRAIT' : 'LANDSCAPE',
  });
  expect(fakes.orientation.getLock()).toBe(isPhone ? 'portrait' : 'landscape');
  const iosType = isPhone ? 'OTT_IPHONE' : 'OTT_IPAD';
  expect(getTolvaDeviceType()).toBe(isIos ? iosType : 'OTT_ANDROID');
});

test('sends the device facts and waits two seconds for the list', async () => {
  jest.useFakeTimers();
  setDevice({ ...pixel }, PHONE_WITHOUT_BARS);
  request.mockImplementationOnce(
    (_url, { signal }) =>
      new Promise((_resolve, reject) => {
        signal?.addEventListener('abort', () => reject(new Error('aborted')));
      }),
  );
  let isDone = false;
  const start = initializeState().then(() => {
    isDone = true;
  });
  await jest.advanceTimersByTimeAsync(1999);
  expect(isDone).toBe(false);
  await jest.advanceTimersByTimeAsync(1);
  jest.useRealTimers();
  await start;

  expect(Device.isPhone).toBe(true);
  const options = request.mock.calls[0]?.[1];
  expect(options?.method).toBe('POST');
  expect(JSON.parse(String(options?.body))).toEqual({
    brand: 'google',
    device: 'panther',
    width: 411,
    height: 891,
    biggerSide: 891,
    isTabletFormat: false,
  });
});

test('later starts do not wait for the list, which counts from the next one', async () => {
  setDevice({ ...pixel }, PHONE_WITHOUT_BARS);
  answer = { google: { panther: 'phone' } };
  await initializeState();

  let give = (_list: unknown) => {};
  const late = new Promise((resolve) => {
    give = resolve;
  });
  request.mockImplementationOnce(async () => ({ json: () => late }));
  await initializeState();
  expect(Device.isPhone).toBe(true);
  give({ google: { panther: 'chromebook' } });
  await new Promise(setImmediate);

  answer = new TypeError('Network request failed');
  await initializeState();
  expect(Device.isPhone).toBe(false);

  fakes.deviceInfo.boardCode = 'another';
  await initializeState();
  expect(request).toHaveBeenCalledTimes(4);
});
