import { createContext, type ReactNode, use, useState } from 'react';
import type { KitTheme } from './kitTheme';
import { LayoutWidthContext, useLayoutWidth } from './layoutWidth';
import { mockTheme } from './mockTheme';
import { type ThemeSource, useDefaultTheme } from './useDefaultTheme';

export interface ThemeContextValue {
  /** Absent until start-up has set one; read colours and icons through `readTheme`. */
  theme: KitTheme | undefined;
  /** Makes the document the current one as a whole; nothing of the earlier one stays. */
  setTheme: (theme: KitTheme) => unknown;
}

export const ThemeContext = createContext<ThemeContextValue>({
  theme: mockTheme(),
  setTheme: mockTheme,
});

export function useTheme(): ThemeContextValue {
  return use(ThemeContext);
}

interface KitThemeProviderProps {
  /** The first document; later changes of this input are ignored. */
  theme?: KitTheme;
  /** Where the documents of the CMS come from, when the app is set up to choose one of several. */
  source?: ThemeSource;
  children?: ReactNode;
}

export function KitThemeProvider({ theme: initialTheme, source, children }: KitThemeProviderProps) {
  const [theme, setTheme] = useState(initialTheme);
  const layoutWidth = useLayoutWidth();
  useDefaultTheme(source, setTheme);

  return (
    <ThemeContext value={{ theme, setTheme }}>
      <LayoutWidthContext value={layoutWidth}>{children}</LayoutWidthContext>
    </ThemeContext>
  );
}
