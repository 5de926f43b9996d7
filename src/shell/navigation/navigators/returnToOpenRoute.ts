import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';

/**
 * `navigate` leads back to a route that lies open further down, and closes what lies above it. The library alone
 * would put a second copy on top.
 */
export const returnToOpenRoute = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    if (action.type !== 'NAVIGATE') return router.getStateForAction(state, action, options);
    // `pop` is present as undefined when the caller doesn't name it.
    const { pop = true } = action.payload as { pop?: boolean };
    return router.getStateForAction(state, { ...action, payload: { ...action.payload, pop } }, options);
  },
});
