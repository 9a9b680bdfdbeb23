import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, type ReactElement, useState } from 'react';
import { Device } from '@/base/device';
import { Theme } from '@/base/theme';
import type { OnboardingItem } from '@/base/translations';
import type { ModalRouteName } from '@/models/routes';
import { useLessMotion } from '@/platform/motion';
import { PageBoundary } from '@/shared/pages';
import type { UserData } from '@/state/manager';
import { useStoreApi } from '@/state/store';
import { keepOpeningAddress, setViewer } from '../address/readAddress';
import { modalPages } from '../featurePages';
import type { PreparedMenu } from '../menu/types';
import { SimpleNotificationsProvider } from '../notices/SimpleNotificationsProvider';
import { PageArea } from '../sections/PageArea';
import { PageShownContext } from '../sections/PageOnScreen';
import { beginWith, returningRouter } from '../sections/returningRouter';
import { ErrorPage } from '../startUpPages/ErrorPage';
import { chooseFirstRoute } from './chooseFirstRoute';
import { NavScreen } from './NavScreen';
import { reachSections } from './reachSections';
import { SectionsContext } from './sectionsContext';

const Stack = createNativeStackNavigator<ParamListBase>();

const SCREENS: Record<ModalRouteName, ComponentType> = {
  ...modalPages,
  Main: NavScreen,
  ErrorPage,
  SimpleNotification: SimpleNotificationsProvider,
};

/** They reach to the edges of the screen, and see to what they hold themselves. */
const UP_TO_THE_EDGES = ['Onboarding', 'SimpleNotification', 'VoyoPromoScene'];

function layOutPage(name: string, content: ReactElement): ReactElement {
  // Its sections guard and place their own pages.
  if (name === 'Main') return content;
  const page = <PageBoundary>{content}</PageBoundary>;
  return UP_TO_THE_EDGES.includes(name) ? page : <PageArea hasHeader={false}>{page}</PageArea>;
}

const screenOptions = {
  // Cards: iPhones lay a presented screen above the whole app, its dialogs included.
  presentation: 'card',
  // Some of these pages need an answer.
  gestureEnabled: false,
  headerShown: false,
  contentStyle: { backgroundColor: Theme.primaryBackgroundColor },
} as const;

/** In the next turn: while the navigators are being set up, a page that opens would be lost again. */
function once(run: (() => void) | undefined) {
  let left = run;
  return () => {
    const next = left;
    left = undefined;
    if (next) setTimeout(next, 0);
  };
}

interface AppContainerProps {
  menuItems: PreparedMenu;
  userData?: UserData | null;
  onboardingCompleted?: boolean;
  showEnforceChangePassword?: boolean;
  customOnboardingItems?: readonly OnboardingItem[];
  /** Runs once, when a page is there that it can open others from. */
  onFirstPage?: () => void;
}

/** The sections of the menu, and the full-screen pages that open above them. */
export function AppContainer({ menuItems, onFirstPage, ...start }: AppContainerProps) {
  const store = useStoreApi();
  const isCalm = useLessMotion();
  const [first] = useState(() => chooseFirstRoute(start));
  const [router] = useState(() => {
    setViewer({ items: menuItems.items, isSignedIn: () => Boolean(store.getState().userData) });
    const isSignIn = keepOpeningAddress() && first.name === 'Main' && !start.userData;
    return reachSections(isSignIn ? beginWith('Login') : returningRouter);
  });
  const [onPageShown] = useState(() => once(onFirstPage));
  return (
    <SectionsContext value={menuItems}>
      <PageShownContext value={onPageShown}>
        <Stack.Navigator
          initialRouteName={first.name}
          screenOptions={{
            ...screenOptions,
            animation: Device.isWeb || isCalm ? 'none' : 'slide_from_bottom',
          }}
          screenLayout={({ route, children }) => layOutPage(route.name, children)}
          UNSTABLE_router={router}
        >
          {Object.entries(SCREENS).map(([name, component]) => (
            <Stack.Screen
              key={name}
              name={name}
              component={component}
              initialParams={name === first.name ? first.params : undefined}
            />
          ))}
        </Stack.Navigator>
      </PageShownContext>
    </SectionsContext>
  );
}
