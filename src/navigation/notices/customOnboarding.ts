import { APP_CONSTANTS } from '@/base/constants';
import { Device, getDeviceSize } from '@/base/device';
import { createOnboardingItem, type OnboardingItem } from '@/base/translations';
import { localeToLanguage } from '@/base/translations/locales';
import type {
  CorvaneAppConfig,
  PictureSize,
  WelcomeScreen,
  WelcomeSlide,
} from '@/models/records/cms';

export const screenTypes = Object.freeze([
  'phonePortrait',
  'phoneLandscape',
  'tabletPortrait',
  'tabletLandscape',
] as const);

type ScreenType = (typeof screenTypes)[number];
type Assets = Partial<Record<ScreenType, readonly WelcomeSlide[]>>;

const DEFAULT_SIZE: PictureSize = { width: 1080, height: 1920 };
const SECOND = 1;

export const getScreenTypeByDeviceType = (): ScreenType =>
  Device.platformString === 'phone' ? 'phonePortrait' : 'tabletLandscape';

/** For each picture the last rendition that covers the size; pictures without one are left out. */
export function getImageUrlsFromAssets(
  assets: Assets,
  screenType: ScreenType,
  { width, height }: PictureSize = DEFAULT_SIZE,
): string[] {
  const slides = assets[screenType];
  if (!slides) {
    throw new Error(`Screen type ${screenType} is not present or supported in assets`);
  }
  return slides.flatMap(({ src }) => {
    const fitting = src.findLast(({ size }) => size.width >= width && size.height >= height);
    return fitting ? [fitting.url] : [];
  });
}

interface WelcomeApi {
  fetchWelcomeScreen(id: string): Promise<WelcomeScreen>;
}

async function chooseScreen(api: WelcomeApi, ids: readonly string[], language: string) {
  const second = ids[SECOND];
  if (language === 'EN' && second !== undefined) return api.fetchWelcomeScreen(second);
  const screens = await Promise.all(ids.map((id) => api.fetchWelcomeScreen(id)));
  const fallback = localeToLanguage(APP_CONSTANTS.DEFAULT_LANGUAGE);
  return (
    screens.find(({ name }) => name === language) ?? screens.find(({ name }) => name === fallback)
  );
}

const toItem = (uri: string, index: number, all: readonly string[]): OnboardingItem =>
  createOnboardingItem(
    { uri },
    `COMMON.ONBOARDING_TEXT${index + 1}`,
    index === all.length - 1 ? 'COMMON.ONBOARDING_BTN_EXPLORE' : '',
  );

/** The welcome screens of the CMS; none when they are off or can't be had. */
export async function getCustomOnboardingItems(
  api: WelcomeApi,
  features: CorvaneAppConfig['features'],
  language: string,
): Promise<OnboardingItem[]> {
  if (!api) throw new Error('api must be provided');
  const { enabled, screens = [] } = features?.welcomeScreens ?? {};
  if (!enabled || screens.length === 0) return [];
  try {
    const ids = screens.map(({ welcomeScreenId }) => welcomeScreenId);
    const chosen = await chooseScreen(api, ids, language);
    if (!chosen) return [];
    const size = getDeviceSize();
    return getImageUrlsFromAssets(chosen.assets, getScreenTypeByDeviceType(), size).map(toItem);
  } catch (error) {
    console.warn('The welcome screens could not be loaded', error);
    return [];
  }
}
