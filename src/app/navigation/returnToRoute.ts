import type {
  NavigationAction,
  ParamListBase,
  Router,
  StackNavigationState,
} from '@react-navigation/native';

type StackRouter<Action extends NavigationAction> = Router<
  StackNavigationState<ParamListBase>,
  Action
>;

/**
 * Navigating to a route that the stack holds already returns to it: the routes above it go, and it gets
 * fresh parameters. By itself the library would open it a second time.
 */
export const returnToRoute = <Action extends NavigationAction>(
  router: StackRouter<Action>,
): Partial<StackRouter<Action>> => ({
  getStateForAction: (state, action, options) =>
    router.getStateForAction(state, returning(action), options),
});

const returning = <Action extends NavigationAction>(action: Action): Action =>
  action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action;
