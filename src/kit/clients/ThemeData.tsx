/*
 * Hands a theme client down through context and gives its `fetchTheme` a fallback. When fetching
 * fails, `defaultTheme` is the answer if there is one; otherwise the error reaches the caller.
 */
import { createContext, type ReactNode, use } from 'react';
import { getDummyClient } from '../guards/dummyClient';
import type { KitTheme } from '../theme/kitTheme';
import { overrideClient } from '../utilities/overrideClient';

export interface ThemeDataClient {
  fetchTheme: () => Promise<KitTheme>;
  fetchAllThemes: () => Promise<KitTheme[]>;
}

const ThemeDataContext = createContext<ThemeDataClient>(getDummyClient());

export const useThemeData = () => use(ThemeDataContext);

async function fetchThemeOr(client: ThemeDataClient, defaultTheme?: KitTheme): Promise<KitTheme> {
  try {
    // `await` matters here: a promise returned without it would reject outside this `try`, and the
    // fallback would never be used.
    return await client.fetchTheme();
  } catch (error) {
    if (defaultTheme) return defaultTheme;
    throw error;
  }
}

interface ThemeDataProviderProps {
  client?: ThemeDataClient;
  /** Stands in for a theme that can't be had. */
  defaultTheme?: KitTheme;
  children?: ReactNode;
}

export function ThemeDataProvider({ client, defaultTheme, children }: ThemeDataProviderProps) {
  const source = client ?? getDummyClient<ThemeDataClient>();
  // Calls `source`, not the guarded client, which would call itself.
  const guarded = overrideClient(source, { fetchTheme: () => fetchThemeOr(source, defaultTheme) });
  return <ThemeDataContext value={guarded}>{children}</ThemeDataContext>;
}
