/*
 * Provides the store of preferred audio and subtitle languages to the components below it. The
 * function given to `useViewerStore` starts the load, with the preferences that the app manager
 * already holds; if it holds none, `load` asks for them itself.
 */
import type { ReactNode } from 'react';
import { appManager } from '../manager';
import { createStoreContext, makeWrapper, useSelected, useStoreApi } from '../store';
import { createLanguageSettingsStore, type LanguageSettingsValue } from './languageSettingsStore';
import { useViewerStore } from './viewerLoads';

/**
 * `getApi` is handed over detached from its manager, here and in the provider, so it has to work
 * without `this`.
 */
export const LanguageSettingsContext = createStoreContext<LanguageSettingsValue>(
  createLanguageSettingsStore(appManager.getApi),
);

/** Preferred audio and subtitle languages, for all that lies inside the signed-in root. */
export function LanguageSettingsContextProvider({ children }: { children?: ReactNode }) {
  const appStore = useStoreApi();
  const getManager = () => appStore.getState().appManager;
  const store = useViewerStore(
    () => createLanguageSettingsStore(getManager().getApi),
    // The start, and the one after a lost session, has just asked for the preferences.
    ({ load }) => {
      // Nothing waits for this load, so a failed request has to be caught here. The earlier
      // choices are already forgotten by then, and no track is preferred.
      load(getManager().languagePreferences).catch((error) => {
        console.warn('Could not set preferred language settings', error);
      });
    },
  );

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
