import { type ReactNode, useEffect, useState } from 'react';
import { appManager } from '../manager';
import { createStoreContext, makeWrapper, useSelected, useStoreApi } from '../store';
import { createLanguageSettingsStore, type LanguageSettingsValue } from './languageSettingsStore';

export const LanguageSettingsContext = createStoreContext<LanguageSettingsValue>(
  createLanguageSettingsStore(appManager.getApi),
);

/** Preferred audio and subtitle languages, for all that lies inside the signed-in root. */
export function LanguageSettingsContextProvider({ children }: { children?: ReactNode }) {
  const appStore = useStoreApi();
  const [store] = useState(() =>
    createLanguageSettingsStore(appStore.getState().appManager.getApi),
  );

  useEffect(() => {
    // Mounted at the end of each start, which has just asked for the preferences.
    store.load(appStore.getState().appManager.languagePreferences).catch((error) => {
      console.warn('Could not set preferred language settings', error);
    });
  }, [appStore, store]);

  return <LanguageSettingsContext value={store}>{children}</LanguageSettingsContext>;
}

export function useLanguageSettingsContext(): LanguageSettingsValue;
export function useLanguageSettingsContext<Selection>(
  select: (value: LanguageSettingsValue) => Selection,
): Selection;
export function useLanguageSettingsContext(
  select?: (value: LanguageSettingsValue) => unknown,
): unknown {
  return useSelected(LanguageSettingsContext, select);
}

export const withLanguageSettings = makeWrapper(LanguageSettingsContext);
