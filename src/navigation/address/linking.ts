import {
  createNavigationContainerRef,
  type LinkingOptions,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  type Route,
} from '@react-navigation/native';
import { isWebBased } from '@/kit/runtime/buildValues';
import type { MenuPageParams } from '@/models/cms/menuEntry';
import type { SectionRoutes } from '@/models/routes';
import { type Address, readAddress, SEARCH_PARAMETERS } from './readAddress';

type SearchParams = NonNullable<SectionRoutes['Search']>;
type AnyState = NavigationState | PartialState<NavigationState>;

export const navigationRef = createNavigationContainerRef<ParamListBase>();

/** Levels that a viewer knows nothing of. */
const HIDDEN = ['AppStack', 'Main'];

const focusedRoute = ({ routes, index = routes.length - 1 }: AnyState) => routes[index];

function listNames(state: AnyState): string[] {
  const route = focusedRoute(state);
  if (!route) return [];
  if (route.state) return [route.name, ...listNames(route.state)];
  const { pageBesideMenu } = (route.params ?? {}) as Partial<MenuPageParams>;
  return pageBesideMenu ? [route.name, pageBesideMenu] : [route.name];
}

/** With what the viewer searches for, which is there again when the browser loads the page anew. */
function addSearch(search: string, state: AnyState): string {
  let route = focusedRoute(state);
  while (route?.state) route = focusedRoute(route.state);
  const wanted: SearchParams = (route?.name === 'Search' && route.params) || {};
  const parameters = new URLSearchParams(search);
  const changed = SEARCH_PARAMETERS.filter(
    (name) => (wanted[name] ?? '') !== (parameters.get(name) ?? ''),
  );
  // Others stay as they were written.
  if (changed.length === 0) return search;
  for (const name of changed) {
    if (wanted[name]) parameters.set(name, wanted[name]);
    else parameters.delete(name);
  }
  return parameters.size > 0 ? `?${parameters}` : '';
}

/** The address of what is on the screen. Parameters that were in the address stay in it. */
export function getPathFromState(state: AnyState): string {
  const names = listNames(state).filter(
    (name, index, all) => !HIDDEN.includes(name) && name !== all[index - 1],
  );
  const { search } = location;
  // Browsers take a path that begins with "//" for the name of another host.
  const pathname = location.pathname.replace(/^\/+/, '/');
  // The start page and an app that is not there yet leave the address alone: it says what to open.
  if (names.length === 0 || names[0] === 'AppEntry') return pathname + search;
  return `/${names.map(encodeURIComponent).join('/')}${addSearch(search, state)}`;
}

/** The present state with another section on screen, and no full-screen page above it. */
function showAddress(state: AnyState, address: Address): AnyState | undefined {
  const { section, tab, page, params, pageBesideMenu } = address;
  for (const [index, route] of state.routes.entries()) {
    const known: Partial<Route<string>> = route.state?.routes[0] ?? { name: section };
    const own = {
      ...known,
      ...(tab && { state: { routes: [{ name: tab }] } }),
      ...(pageBesideMenu && { params: { ...known.params, pageBesideMenu } }),
    };
    const nested =
      route.name === section
        ? { routes: page ? [own, { name: page, params }] : [own] }
        : route.state && showAddress(route.state, address);
    if (nested) {
      const routes = state.routes.with(index, { ...route, state: nested } as never);
      const isStack = state.type === 'stack';
      return { routes: isStack ? routes.slice(0, index + 1) : routes, index } as AnyState;
    }
  }
  return undefined;
}

/** What the app shows at an address; while it starts, the page that starts it. */
export function findAddress(path: string): AnyState | undefined {
  // A router gets of the sections only what has changed since they came up.
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return state && (showAddress(state, readAddress(path)) ?? state);
}

/**
 * Ties the browser's address and its back button to the pages. The start page comes first whatever
 * the address says; the app then opens what it names.
 */
export const linking: LinkingOptions<ParamListBase> = {
  enabled: isWebBased,
  prefixes: [],
  getPathFromState,
  // For entries of the browser's history from before the page was loaded again.
  getStateFromPath: (path) => findAddress(path) as PartialState<NavigationState> | undefined,
  getActionFromState: () => undefined,
};
