import { type ComponentType, createContext, type ReactNode, use, useState } from 'react';

interface NavigationHelper {
  /** The screen that announced itself last. */
  currentScreen: string;
  /** The one before it. */
  prevScreen: string;
  setCurrentScreen: (name: string) => void;
}

export const NavigationHelperContext = createContext<NavigationHelper>({
  currentScreen: '',
  prevScreen: '',
  setCurrentScreen: () => {},
});

/** Remembers, for as long as the app runs, which screen is shown and which was before. */
export function NavigationHelperProvider({ children }: { children?: ReactNode }) {
  const [screens, setScreens] = useState({ currentScreen: '', prevScreen: '' });
  const setCurrentScreen = (name: string) =>
    setScreens(({ currentScreen }) => ({ currentScreen: name, prevScreen: currentScreen }));
  return (
    <NavigationHelperContext value={{ ...screens, setCurrentScreen }}>
      {children}
    </NavigationHelperContext>
  );
}

export const withNavigationHelper = <Props extends object>(
  Component: ComponentType<Props & NavigationHelper>,
) =>
  function WithNavigationHelper(props: Props) {
    return <Component {...props} {...use(NavigationHelperContext)} />;
  };
