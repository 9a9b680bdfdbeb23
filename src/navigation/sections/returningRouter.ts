import {
  type NavigationAction,
  type NavigationState,
  type Router,
  StackActions,
} from '@react-navigation/native';

/**
 * `navigate` returns to a page that is open further down, in place of opening a second copy. Pages
 * that want a copy say `push`.
 */
export const returningRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(
      state,
      action.type === 'NAVIGATE'
        ? { ...action, payload: { ...action.payload, pop: true } }
        : action,
      options,
    ),
});

/** As above, and the stack begins with another page on top of its own. */
export const beginWith =
  (page: string, params?: object) =>
  <State extends NavigationState, Action extends NavigationAction>(
    original: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    ...returningRouter(original),
    getInitialState(options) {
      const state = original.getInitialState(options);
      const push = StackActions.push(page, params) as unknown as Action;
      return (original.getStateForAction(state, push, options) as State | null) ?? state;
    },
  });

/** As above, and the stack's own page begins in another way than it usually does. */
const beginOwnPage =
  (change: (route: { params?: object }) => object) =>
  <State extends NavigationState, Action extends NavigationAction>(
    original: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    ...returningRouter(original),
    getInitialState(options) {
      const state = original.getInitialState(options);
      const routes = state.routes.map((route) => ({ ...route, ...change(route) }));
      return { ...state, routes };
    },
  });

/** With one of its tabs. */
export const beginWithTab = (tab: string) =>
  beginOwnPage(() => ({ state: { routes: [{ name: tab }] } }));

/** With a page beside its menu. */
export const beginBesideMenu = (pageBesideMenu: string) =>
  beginOwnPage(({ params }) => ({ params: { ...params, pageBesideMenu } }));
