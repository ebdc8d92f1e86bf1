import { type NavigationAction, type NavigationState, type Router, StackActions } from '@react-navigation/native';
import { Screens } from './screens';

/** What the stack does differently from the library's own router. */
export function rules<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction: (state, action, options) => original.getStateForAction(state, amend(state, action) as Action, options),
  };
}

function amend(state: NavigationState, action: NavigationAction): NavigationAction {
  // A route that is already open is returned to, not opened a second time.
  if (action.type === 'NAVIGATE') return { ...action, payload: { ...action.payload, pop: true } };

  // The requests list belongs to every group, so a change of group can leave it open with nothing beneath.
  const [firstOfGroup] = state.routeNames;
  const strandedList = state.routes.length === 1 && state.routes[0]?.name === Screens.requestsListScreen;
  if (action.type === 'GO_BACK' && strandedList && firstOfGroup) return StackActions.replace(firstOfGroup);

  return action;
}
