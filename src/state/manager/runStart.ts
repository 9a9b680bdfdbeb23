import { localeToLanguage } from '@/base/translations/locales';
import type { CorvaneAppConfig } from '@/models/records/cms';
import type { AppManager } from './appManager';
import type { InitializeResult } from './types';

/** Goes on by itself; a failure is the matter of whoever waits for the result later on. */
function begin<T>(promise: Promise<T>): Promise<T> {
  promise.catch(() => {});
  return promise;
}

/**
 * Opens the session at the address that the last start was given, and once more where the CMS names
 * another one by now: what the old address answers does not count. Tells whether a login was lost.
 */
async function connect(
  manager: AppManager,
  configuring: Promise<CorvaneAppConfig>,
): Promise<boolean> {
  const known = await manager.getCorvaneConfigData();
  if (known) manager.api.setTolvaOrigin(known);
  const moving = begin(configuring.then((config) => manager.api.setTolvaOrigin(config)));
  const connecting = known && begin(manager.initializeTolvaConnection(moving));
  const hasMoved = await moving;
  return connecting && !hasMoved ? connecting : manager.initializeTolvaConnection();
}

/**
 * From nothing to a usable app. On a slow line every answer takes its time, so each thing is asked
 * for as soon as there is a good guess what to ask, and again where an answer proves it wrong.
 */
export async function runStart(
  manager: AppManager,
  onConfigured: (config: Promise<CorvaneAppConfig>) => void,
): Promise<InitializeResult> {
  const { api } = manager;
  await manager.initializeInDeviceConfig();
  const { language: lastLanguage } = await manager.getDeviceConfigData();
  api.setConnectorLocale(lastLanguage);
  const configuring = begin(manager.initializeCorvaneConfig());
  onConfigured(configuring);
  const documents = begin(api.fetchMenus());
  const userShouldLogin = await connect(manager, configuring);

  const ask = (language: string) => ({
    tolvaConfig: begin(api.fetchTolvaConfig(language)),
    categories: begin(api.getCategories(language)),
    strings: begin(manager.fetchMissingStrings(language)),
    menus: begin(manager.fetchMenus(language === lastLanguage ? documents : undefined)),
  });
  // A user's token tells the language as well.
  const guess = localeToLanguage(api.corvaneConnector.session.locale).toLowerCase();
  const preferring = begin(manager.getAppPreferredLanguage());
  let asked = ask(guess);
  manager.notices.ask();
  const settingUp = begin(manager.setupApi());
  const language = await preferring;
  if (language !== guess) {
    // These answers must not come after the right ones.
    await Promise.allSettled(Object.values(asked));
    // The CMS answers in this language; the texts confirm it once they are there.
    api.setConnectorLocale(language);
    asked = ask(language);
  }

  const tolvaConfig = await manager.initializeTolvaConfig(language, asked.tolvaConfig);
  const { stringModifications = [] } = tolvaConfig;
  const [{ categories }] = await Promise.all([
    asked.categories,
    manager.initializeTranslations(language, stringModifications, asked.strings),
    manager.initializeMenus(asked.menus),
    settingUp,
  ]);
  await manager.initializeLogger(tolvaConfig, userShouldLogin);
  return { userShouldLogin, language, categories };
}
