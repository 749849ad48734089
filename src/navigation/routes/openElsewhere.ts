import { CommonActions, type NavigationAction, type NavigationState } from '@react-navigation/native';
import { placesOf, routeTree } from './routeTree';
import { nodeNamed, type RouteNode } from './treeHelpers';

/** The parameters that open the rest of a way inside its first route, each stack with its first screen below. */
function paramsAlong([{ row }, next, ...rest]: RouteNode[], params: object | undefined): object | undefined {
  if (!next) return params;
  return { screen: next.row.name, params: paramsAlong([next, ...rest], params), initial: !row.stack?.first };
}

function actionAlong(
  way: string[],
  nodes: RouteNode[],
  state: NavigationState,
  params?: object,
): NavigationAction | undefined {
  const [name, ...rest] = way;
  const node = nodeNamed(nodes, name);
  // A hidden tab, or the signed-in screens while nobody is signed in.
  if (!node || !state.routeNames.includes(name)) return undefined;
  const focused = state.routes[state.index];
  if (rest.length && focused.name === name && focused.state?.stale === false) {
    return actionAlong(rest, node.children, focused.state, params);
  }
  const steps = rest.reduce((found, inner) => [...found, nodeNamed(found.at(-1)!.children, inner)!], [node]);
  return { ...CommonActions.navigate(name, paramsAlong(steps, params)), target: state.key };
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
    .map(({ way }) => actionAlong(way, routeTree, state, params))
    .find(Boolean);
}
