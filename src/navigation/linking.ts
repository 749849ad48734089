import { getPathFromState, getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { onURL } from '@/platform/linking';
import { startAddress } from '@/platform/startAddress';
import { buildSettings } from '@/core/config/buildSettings';
import { canHandleUniversalLink } from './routes/linkRules';
import { routeNodes, routeTree } from './routes/routeTree';
import { addressOf, firstOf, nodeNamed, type RouteNode } from './routes/treeHelpers';
import { getCurrentState, isTabHidden, type NavigationStateLike } from './routes/service';

const domain = buildSettings.SERVICE_DOMAIN || 'vorpla.example';

type Route = NavigationStateLike['routes'][number];

/** What an address opens has its stack's first screen below it, to go back to. */
function screensOf(nodes: RouteNode[]): object {
  return Object.fromEntries(
    nodes.flatMap((node): [string, object | string][] => {
      const { name, stack } = node.row;
      if (stack) return [[name, { initialRouteName: stack.first, screens: screensOf(node.children) }]];
      const path = addressOf(node);
      return path === undefined ? [] : [[name, path]];
    }),
  );
}

const stepAddresses = routeNodes.flatMap(({ row }) => (!row.stack && row.isStep ? row.path : []));

/** A stack whose code is still loading has no state yet, but it is known what it will show. */
function stateWithin({ state, params }: Route, node: RouteNode): NavigationStateLike {
  if (state) return state;
  const { screen, params: inner } = (params ?? {}) as { screen?: string; params?: object };
  return { routes: [{ name: firstOf(node).row.name }, ...(screen ? [{ name: screen, params: inner }] : [])] };
}

/** Callbacks, records and one-time notes travel as parameters too: an address keeps only those that its row names. */
function addressedScreen({ name, params = {} }: Route, node: RouteNode): Route | undefined {
  const path = addressOf(node);
  if (path === undefined || node.row.stack) return undefined;
  const kept = [...(path.match(/:\w+/g) ?? []).map((part) => part.slice(1)), ...(node.row.query ?? [])];
  const entries = Object.entries(params).filter(([key, value]) => kept.includes(key) && value != null);
  return { name, params: Object.fromEntries(entries) };
}

/**
 * Many screens live on what they were handed, which no address can hold. They show the address of the nearest screen
 * below them that has one, so that reloading the page leads back there.
 */
function nearestWithAddress(
  { routes, index }: NavigationStateLike,
  nodes: RouteNode[],
): NavigationStateLike | undefined {
  for (const route of routes.slice(0, (index ?? routes.length - 1) + 1).reverse()) {
    const node = nodeNamed(nodes, route.name);
    if (!node) continue;
    const state = node.row.stack && nearestWithAddress(stateWithin(route, node), node.children);
    const found = state ? { name: route.name, state } : addressedScreen(route, node);
    if (found) return { routes: [found] };
  }
  return undefined;
}

type State = ReturnType<typeof getStateFromPath>;

/** A stranger's link may name a screen, but not put a heading or a success into it. */
function withAddressedParams(
  { routes, ...state }: NavigationStateLike,
  nodes: RouteNode[],
): NavigationStateLike {
  return {
    ...state,
    routes: routes.map((route) => {
      const node = nodeNamed(nodes, route.name);
      if (!node) return route;
      if (route.state) return { ...route, state: withAddressedParams(route.state, node.children) };
      return { ...route, ...(route.params && addressedScreen(route, node)) };
    }),
  };
}

/** Where the flags take the account's tab away, its screens open over the tabs. */
function followMovedAccount(state: State): State {
  const [main] = state?.routes ?? [];
  const [tabs] = main?.state?.routes ?? [];
  const [tab] = tabs?.state?.routes ?? [];
  if (tab?.name !== 'Account' || !isTabHidden(tab.name)) return state;
  return { routes: [{ ...main, state: { routes: [{ name: tabs.name }, tab] } }] };
}

const isSignedInShown = () => !!getCurrentState()?.routes.some(({ name }) => name === 'ProtectedMainStack');

/** Which addresses show which screens, in the browser and for the links that name a screen by its path. */
export const linking: LinkingOptions<object> = {
  prefixes: ['vrpl://', `https://www.${domain}`, `https://shop.${domain}`],
  config: { screens: screensOf(routeTree) },
  getPathFromState: (state, options) => {
    // The splash has no place of its own: whoever reloads the page meanwhile still gets where they wanted.
    if (startAddress && state.routes[state.index ?? 0].name === 'SplashNav') return startAddress;
    const addressed = nearestWithAddress(state, routeTree);
    return addressed ? getPathFromState(addressed, options) : '/';
  },
  getStateFromPath: (path, options) => {
    const { pathname } = new URL(path, 'https://app');
    if (stepAddresses.includes(pathname.replace(/^\/|\/$/g, ''))) return undefined;
    const state = getStateFromPath(path, options);
    return state && followMovedAccount(withAddressedParams(state, routeTree));
  },
  // A running app gets its links from the attribution partner, which knows what stands behind them. Signed in, they all
  // wait until nothing is locked or being sent. Before that, what carries none of their marks names a screen by its path,
  // as the links of our e-mails do.
  subscribe: (follow) => onURL((url) => !canHandleUniversalLink(url) && !isSignedInShown() && follow(url)),
};
