import { createContext, type ReactNode, use, useState } from 'react';
import type { SectionRouteName } from '@/models/routes';

/** How other pages open the settings at one option, and are returned to from there. */
interface SettingsNavigation {
  /** The option to open; null once it is open. */
  defaultOptionRoute: string | null;
  setDefaultOptionRoute: (route: string | null) => void;
  /** Where tablets and browsers go once the favourites are saved. */
  previousRoute: SectionRouteName | null;
  setPreviousRoute: (route: SectionRouteName | null) => void;
  /** Whether saving the favourites leaves their page. */
  returnToPrevious: boolean;
  setReturnToPrevious: (isWanted: boolean) => void;
}

const ignore = () => {};

export const SettingsNavigationContext = createContext<SettingsNavigation>({
  defaultOptionRoute: null,
  setDefaultOptionRoute: ignore,
  previousRoute: null,
  setPreviousRoute: ignore,
  returnToPrevious: false,
  setReturnToPrevious: ignore,
});

export function SettingsNavigationContextProvider({ children }: { children: ReactNode }) {
  const [defaultOptionRoute, setDefaultOptionRoute] = useState<string | null>(null);
  const [previousRoute, setPreviousRoute] = useState<SectionRouteName | null>(null);
  const [returnToPrevious, setReturnToPrevious] = useState(false);
  return (
    <SettingsNavigationContext
      value={{
        defaultOptionRoute,
        setDefaultOptionRoute,
        previousRoute,
        setPreviousRoute,
        returnToPrevious,
        setReturnToPrevious,
      }}
    >
      {children}
    </SettingsNavigationContext>
  );
}

export const useSettingsNavigation = () => use(SettingsNavigationContext);
