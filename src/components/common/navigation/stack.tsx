import type {
  NavigationAction,
  NavigationState,
  ParamListBase,
  PartialState,
  Router,
  StackNavigationState,
} from '@react-navigation/native';
import { useDeferredValue, type ReactElement, type ReactNode } from 'react';
import { FreshScreen } from './FreshScreen';

type State = NavigationState | PartialState<NavigationState>;

/** Whether the route, or one that it holds, is the one that the user sees. */
function isInFront(state: State | undefined, key: string): boolean {
  const front = state?.routes[state.index ?? state.routes.length - 1];
  if (!front) return false;
  // A stack within the stack may tell of its screens only once another one opens.
  const holdsUnknown =
    !front.state && (/Navigator$/.test(front.name) || Object(front.params).screen !== undefined);
  return holdsUnknown || front.key === key || isInFront(front.state, key);
}

/** A second tap on "Back" comes from a screen that is leaving already: it must not take the next one along. */
const backFromFrontOnly = <Screens extends ParamListBase, Action extends NavigationAction>(
  router: Router<StackNavigationState<Screens>, Action>,
): Pick<typeof router, 'getStateForAction'> => ({
  getStateForAction: (state, action, options) =>
    action.type === 'GO_BACK' && action.source && !isInFront(state, action.source)
      ? state
      : router.getStateForAction(state, action, options),
});

/**
 * Draws the next screen behind the one that is shown, in slices between which touches are heard. A navigator by itself
 * draws it in one piece.
 */
const InSlices = ({ children }: { children: ReactNode }) => useDeferredValue(children);

/** The `layout` of a navigator. */
export const drawnInSlices = ({ children }: { children: ReactNode }) => <InSlices>{children}</InSlices>;

/** What every stack of the app has in common. Each screen draws its own header. */
export const stackProps = {
  screenOptions: { headerShown: false },
  screenLayout: ({ children }: { children: ReactElement }) => <FreshScreen>{children}</FreshScreen>,
  layout: drawnInSlices,
  UNSTABLE_router: backFromFrontOnly,
} as const;
