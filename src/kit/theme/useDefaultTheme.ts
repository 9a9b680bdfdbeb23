import { useEffect, useEffectEvent } from 'react';
import type { KitTheme } from './kitTheme';

export interface ThemeSource {
  fetchAllThemes: () => Promise<KitTheme[]>;
  /** `features.themes.defaultThemeId` of the application settings. */
  defaultThemeId?: string;
}

async function fetchDefaultTheme({
  fetchAllThemes,
  defaultThemeId,
}: ThemeSource): Promise<KitTheme | undefined> {
  const themes = await fetchAllThemes();
  const chosen = defaultThemeId ? themes.find(({ id }) => id === defaultThemeId) : undefined;
  return chosen && Object.keys(chosen).length > 0 ? chosen : undefined;
}

/** Looks for the default theme once, after the first draw; the source of that draw is the one asked. */
export function useDefaultTheme(
  source: ThemeSource | undefined,
  setTheme: (theme: KitTheme) => void,
): void {
  const chooseTheme = useEffectEvent(async () => {
    if (!source) {
      return;
    }
    try {
      const theme = await fetchDefaultTheme(source);
      if (theme) {
        setTheme(theme);
      }
    } catch {
      // The theme in force stays: a list that can't be had is no reason to bother the viewer.
    }
  });

  useEffect(() => {
    chooseTheme();
  }, []);
}
