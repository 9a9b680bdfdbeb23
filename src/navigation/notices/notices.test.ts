import '@/platform/testing';
import { Device } from '@/base/device';
import type { WelcomeScreen } from '@/models/records/cms';
import { fakes } from '@/platform/testing';
import { getCustomOnboardingItems, getImageUrlsFromAssets } from './customOnboarding';
import { getBackgroundByDevice } from './getBackgroundByDevice';

const picture = (width: number, height: number) => ({
  url: `${width}x${height}`,
  size: { width, height },
});
const LARGE = picture(3840, 2160);
const FULL = picture(1920, 1080);
const SMALL = picture(100, 100);

test.each([
  ['tablet', [LARGE, FULL, SMALL], FULL.url],
  ['phone', [LARGE, FULL, SMALL], SMALL.url],
  ['phone', [LARGE, FULL], FULL.url],
  ['tablet', [LARGE], LARGE.url],
  ['phone', [], undefined],
  ['phone', undefined, undefined],
])('background of a %s', (device, list, url) => {
  Object.assign(Device, { isTabletOrWeb: device === 'tablet' });
  expect(getBackgroundByDevice(list)).toBe(url);
});

test('a picture comes in the last rendition that covers the window', () => {
  const phonePortrait = [{ src: [FULL, LARGE] }, { src: [SMALL] }, { src: [LARGE, SMALL] }];
  const size = { width: 1280, height: 720 };
  expect(getImageUrlsFromAssets({ phonePortrait }, 'phonePortrait', size)).toEqual([
    LARGE.url,
    LARGE.url,
  ]);
  expect(() => getImageUrlsFromAssets({}, 'phonePortrait')).toThrow('phonePortrait');
});

describe('welcome screens', () => {
  const screens: Record<string, string> = { a: 'SK', b: 'EN', c: 'CZ' };
  const { width, height } = fakes.window.getSize();
  const fetched: string[] = [];
  const api = {
    async fetchWelcomeScreen(id: string) {
      fetched.push(id);
      const name = screens[id];
      if (!name) throw new Error('not found');
      const slide = { src: [{ url: `${name}-1`, size: { width, height } }] };
      return { name, assets: { phonePortrait: [slide, slide] } } as unknown as WelcomeScreen;
    },
  };
  const load = async (language: string, ids: string[], enabled = true) => {
    fetched.length = 0;
    const list = ids.map((welcomeScreenId) => ({ welcomeScreenId, startsAt: null, endsAt: null }));
    const features = { welcomeScreens: { enabled, screens: list } };
    const items = await getCustomOnboardingItems(api, features, language);
    return items.map((item) => [(item.source as { uri: string }).uri, item.getButtonTitle()]);
  };
  const slides = (name: string) => [
    [`${name}-1`, ''],
    [`${name}-1`, 'COMMON.ONBOARDING_BTN_EXPLORE'],
  ];

  beforeEach(() => Object.assign(Device, { platformString: 'phone' }));

  test.each([
    ['EN', ['a', 'c'], 'CZ', ['c']],
    ['CZ', ['a', 'c'], 'CZ', ['a', 'c']],
    ['CZ', ['a', 'b'], 'EN', ['a', 'b']],
  ])('for %s out of %j', async (language, ids, name, asked) => {
    expect(await load(language, ids)).toEqual(slides(name));
    expect(fetched).toEqual(asked);
  });

  test('that are off, missing or in another language are none', async () => {
    expect(await load('CZ', ['a'])).toEqual([]);
    expect(await load('SK', ['a', 'gone'])).toEqual([]);
    expect(await load('SK', ['a'], false)).toEqual([]);
    expect(await getCustomOnboardingItems(api, undefined, 'SK')).toEqual([]);
  });
});
