import { CommonActions, type NavigationAction, type NavigationState } from '@react-navigation/native';
import { placesOf } from './routeTree';

/** The parameters that open the rest of a way inside its first route, each stack with its first screen below. */
export function paramsAlong([name, ...rest]: string[], params: object | undefined): object | undefined {
  if (!rest.length) return params;
  const hasFirst = placesOf(name).some(({ row }) => row.stack?.first);
  return { screen: rest[0], params: paramsAlong(rest, params), initial: !hasFirst };
}

/** Not a hidden tab, nor the signed-in screens while nobody is signed in. */
function isOpen([name, ...rest]: string[], state: NavigationState): boolean {
  if (!state.routeNames.includes(name)) return false;
  const inner = state.routes.find((route) => route.name === name)?.state;
  return !rest.length || inner?.stale !== false || isOpen(rest, inner);
}

function actionAlong(way: string[], state: NavigationState, params?: object): NavigationAction | undefined {
  const [name, ...rest] = way;
  if (!isOpen(way, state)) return undefined;
  const focused = state.routes[state.index];
  if (rest.length && focused.name === name && focused.state?.stale === false) {
    return actionAlong(rest, focused.state, params);
  }
  return { ...CommonActions.navigate(name, paramsAlong(way, params)), target: state.key };
}

/**
 * The navigation kit finds a route by its name only in navigators that are mounted. For a `navigate` that none of them
 * took, this answers the one that leads there through the stacks and tabs around it.
 */
export function openElsewhere(
  action: NavigationAction,
  state: NavigationState | undefined,
): NavigationAction | undefined {
  if (action.type !== 'NAVIGATE' || action.target || !state) return undefined;
  const { name, params } = action.payload as { name: string; params?: object };
  return placesOf(name)
    .map(({ way }) => actionAlong(way, state, params))
    .find(Boolean);
}
