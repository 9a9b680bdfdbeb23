import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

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
