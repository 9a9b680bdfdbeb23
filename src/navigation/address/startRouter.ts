import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  type Router,
} from '@react-navigation/native';
import { findAddress, navigationRef } from './linking';

type AnyState = NavigationState | PartialState<NavigationState>;

const findApp = (state: AnyState | undefined) =>
  state?.routes.find(({ name }) => name === 'AppStack');

/** Whether a state is of the app as it is now. Its key changes with every start and lost session. */
function isCurrent(state: AnyState): boolean {
  // A router gets of the app only what has changed since it came up.
  const key = findApp(navigationRef.getRootState())?.state?.key;
  return key !== undefined && findApp(state)?.state?.key === key;
}

/**
 * For the stack that holds the start page and the app: nothing of an earlier start comes back, since
 * it may be another viewer's. The browser's history still holds it, so of that only the address counts.
 */
export const startRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const { type, payload } = action as { type: string; payload?: unknown };
    if (type === 'NAVIGATE' && (payload as { name?: string }).name === 'AppEntry') {
      const { name, params } = payload as { name: string; params?: object };
      const start = CommonActions.reset({ index: 0, routes: [{ name, params }] });
      return original.getStateForAction(state, start as unknown as Action, options);
    }
    if (type === 'RESET' && (payload as AnyState | undefined)?.stale === false) {
      // While the app starts there is only the address to change.
      if (!findApp(state)) return state;
      if (!isCurrent(payload as AnyState))
        return findAddress(location.pathname + location.search) as State;
    }
    return original.getStateForAction(state, action, options);
  },
});
