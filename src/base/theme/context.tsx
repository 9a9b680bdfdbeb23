import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useMemo,
  useState,
} from 'react';
import { type AppTheme, Theme } from './theme';

/** After start-up: the theming document of the CMS with the address of its background picture. */
type CmsTheme = { backgroundImageUri?: string } & Record<string, unknown>;

interface AppThemeValue {
  theme: AppTheme | CmsTheme;
  /** Replaces the theme whole. */
  setTheme(theme: AppTheme | CmsTheme): void;
}

export const AppThemeContext = createContext<AppThemeValue | AppTheme>(Theme);

export function ThemeProvider({ children }: { children: ReactNode }) {
  const [theme, setTheme] = useState<AppTheme | CmsTheme>(Theme);
  const value = useMemo(() => ({ theme, setTheme }), [theme]);
  return <AppThemeContext.Provider value={value}>{children}</AppThemeContext.Provider>;
}

export const useAppTheme = () => useContext(AppThemeContext) as AppThemeValue;

export const withAppTheme = <P extends object>(Component: ComponentType<P & AppThemeValue>) =>
  function WithAppTheme(props: P) {
    const { theme, setTheme } = useAppTheme();
    return <Component {...props} theme={theme} setTheme={setTheme} />;
  };
