import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type PartialRoute,
  type PartialState,
  type Route,
  type Router,
} from '@react-navigation/native';
import { navigationRef } from '../address/linking';
import { GetAppRouteConfigMap } from '../sections/GetAppRouteConfigMap';

type AnyState = NavigationState | PartialState<NavigationState>;
type AnyRoute = PartialRoute<Route<string>>;
type WrapRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
) => Partial<Router<State, Action>>;

interface Page {
  name: string;
  params?: object;
}

/** The section with the page on top, or back on the page where it is open already. */
function openInSection(section: AnyRoute, page: Page): AnyRoute {
  const open = (section.state?.routes ?? [{ name: section.name }]) as AnyRoute[];
  const index = open.findLastIndex(({ name }) => name === page.name);
  const below = index < 0 ? open : open.slice(0, index);
  return { ...section, state: { routes: [...below, { ...open[index], ...page }] } };
}

/** The sections once they show what is asked for; nothing when it is none of theirs. */
function openInSections(sections: AnyState, page: Page): AnyState | undefined {
  const { routes, index: shown = 0 } = sections;
  const named = routes.findIndex(({ name }) => name === page.name);
  if (named >= 0) return { ...sections, index: named, stale: true } as AnyState;
  if (!Object.hasOwn(GetAppRouteConfigMap(), page.name)) return undefined;
  const opened = (routes as AnyRoute[]).map((route, index) =>
    index === shown ? openInSection(route, page) : route,
  );
  return { ...sections, routes: opened, stale: true } as AnyState;
}

/** What a router gets of the sections is only what has changed since they came up. */
function findSections(
  state: AnyState | undefined = navigationRef.getRootState(),
): AnyState | undefined {
  const nested = state?.routes.flatMap((route) => (route.state ? [route] : [])) ?? [];
  const main = nested.find(({ name }) => name === 'Main');
  return main ? main.state : nested[0] && findSections(nested[0].state);
}

/**
 * Full-screen pages lie above the sections, and requests only travel upwards. With this router the
 * pages open what lies in the sections by name all the same, and give way to it. All of it is one
 * change: the browser's history takes a second one that follows at once for a way back.
 */
export const reachSections =
  (wrap: WrapRouter): WrapRouter =>
  (original) => {
    const router = { ...original, ...wrap(original) };
    return {
      ...router,
      getStateForAction(state, action, options) {
        const page = action.payload as Page | undefined;
        const isOurs = action.type !== 'NAVIGATE' || state.routeNames.includes(page?.name ?? '');
        const sections = isOurs ? undefined : findSections();
        const opened = sections && page && openInSections(sections, page);
        if (!opened) return router.getStateForAction(state, action, options);

        const toMain = CommonActions.navigate('Main') as unknown as typeof action;
        const next = router.getStateForAction(state, toMain, options);
        const routes = next?.routes.map((route) =>
          route.name === 'Main' ? { ...route, state: opened } : route,
        );
        return next && ({ ...next, routes } as typeof next);
      },
    };
  };
