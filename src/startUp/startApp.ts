import { Device } from '@/base/device';
import { localeToLanguage } from '@/base/translations/locales';
import { requireNetwork } from '@/models/failures/requireNetwork';
import type { CorvaneAppConfig } from '@/models/records/cms';
import { type AppStackParams, getBackgroundByDevice, getCustomOnboardingItems } from '@/navigation';
import type { AppManager } from '@/state/manager';
import type { AppStore } from '@/state/store';
import { offerCookieConsent } from './cookieConsent';
import { loadFonts } from './fonts';

export type Theming = NonNullable<CorvaneAppConfig['theming']>;

/** Gives the welcome screens in a language. None of them for who has seen them, and on the web. */
async function beginOnboarding(appManager: AppManager) {
  const { language: guess, onboardingCompleted } = await appManager.getDeviceConfigData();
  if (Device.isWeb || onboardingCompleted) return async () => [];
  const load = async (language: string) => {
    const { features } = await appManager.whenConfigured();
    return getCustomOnboardingItems(appManager.getApi(), features, localeToLanguage(language));
  };
  const begun = load(guess);
  return (language: string) => (language === guess ? begun : load(language));
}

/** Brings the app up and fills the store with what the start has found. */
export async function startApp(
  store: AppStore,
  setTheme: (theme: Theming) => void,
): Promise<AppStackParams> {
  const { appManager, deviceStorageDispatch, setUserData, setCategories, setTolvaConfig } =
    store.getState();
  // Without this the viewer would look at the splash until the last attempt of each request.
  await requireNetwork();
  const [{ language, categories }, loadOnboarding] = await Promise.all([
    appManager.initialize(),
    beginOnboarding(appManager),
    loadFonts(),
  ]);

  const settings = await appManager.getDeviceConfigData();
  deviceStorageDispatch({ type: 'initState', payload: { ...settings, language } });

  const { theming } = await appManager.whenConfigured();
  if (theming) {
    setTheme({ ...theming, backgroundImageUri: getBackgroundByDevice(theming.background) });
  }

  const userData = await appManager.getLoggedUserData();
  setUserData(userData);
  offerCookieConsent(userData);
  setCategories(categories);
  setTolvaConfig(await appManager.getTolvaConfigData());
  const customOnboardingItems = await loadOnboarding(language);

  return {
    menus: await appManager.getMenus(),
    userData,
    onboardingCompleted: settings.onboardingCompleted || customOnboardingItems.length === 0,
    showEnforceChangePassword: settings.showEnforceChangePassword,
    customOnboardingItems,
  };
}

const LONGEST_LOAD = 2000;

/** Texts for the error page: those at hand, else what a short wait brings. Never fails. */
export async function loadErrorTexts(appManager: AppManager): Promise<void> {
  const load = async () => {
    const { language } = await appManager.getDeviceConfigData();
    if (await appManager.useStoredTranslations(language)) return;
    await appManager.initializeTranslations(await appManager.getAppPreferredLanguage(), []);
  };
  const loading = load().catch(() => {});
  await Promise.race([loading, new Promise((resolve) => setTimeout(resolve, LONGEST_LOAD))]);
}
