import { type ComponentProps, type ComponentType, type ReactElement, useEffect } from 'react';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { i18n } from '@/core/i18n/i18n';
import { openScreenRouter } from '@/core/utils/openScreenRouter';
import { lazyScreen } from '@/components/containers/lazyScreen';
import { useStackOptions } from '@/components/containers/useStackOptions';
import { ownHeader } from './routeConstants';
import { placesOf, stackNamed } from './routeTree';
import { firstOf } from './treeHelpers';
import type { RouteName, RouteRow } from './types';
import { UntilLoaded } from './UntilLoaded';

const Stack = createNativeStackNavigator();

/** By then an opened screen stands, and loading what comes after it holds up nothing. */
const DRAWN_MS = 500;

type Props = {
  name: RouteName;
  /** Opens with this screen in place of its first. */
  initialRouteName?: RouteName;
  /** The screens whose rows say `load: 'withStack'`. */
  given?: Partial<Record<RouteName, ReactElement>>;
  /** A route that it holds at other times, but not now. */
  without?: RouteName;
  /** Options that depend on the state, over those of the rows. */
  options?: Partial<Record<RouteName, NativeStackNavigationOptions>>;
  screenOptions?: NativeStackNavigationOptions;
  router?: ComponentProps<typeof Stack.Navigator>['UNSTABLE_router'];
};

/** The stack of that name, with every screen that the features' rows put into it. */
export function RouteStack({
  name,
  initialRouteName,
  given,
  without,
  options,
  screenOptions,
  router,
}: Props) {
  const look = useStackOptions();
  const stack = stackNamed(name);
  return (
    <Stack.Navigator
      initialRouteName={initialRouteName ?? firstOf(stack).row.name}
      UNSTABLE_router={router ?? openScreenRouter}
      screenOptions={{ ...look, ...screenOptions }}
    >
      {stack.children.map(({ row }) => {
        if (row.name === without) return null;
        const shared = {
          name: row.name,
          options: { ...optionsOf(row), ...options?.[row.name] },
          getId: idOf(row),
          layout: ({ children }: { children: ReactElement }) => (
            <WithNextAhead row={row}>{children}</WithNextAhead>
          ),
        };
        const element = given?.[row.name];
        return element ? (
          <Stack.Screen key={row.name} {...shared}>
            {() => element}
          </Stack.Screen>
        ) : (
          <Stack.Screen key={row.name} {...shared} getComponent={() => screenOf(row)} />
        );
      })}
    </Stack.Navigator>
  );
}

function optionsOf(row: RouteRow): NativeStackNavigationOptions {
  if (row.stack) return { ...ownHeader, ...row.options };
  return { ...(row.title && { title: i18n.t(row.title) }), ...row.options };
}

function idOf(row: RouteRow) {
  const oneFor = row.stack ? undefined : row.oneFor;
  if (!oneFor) return undefined;
  return ({ params }: { params?: object }) => (params as Record<string, string> | undefined)?.[oneFor];
}

/** Loads what comes after a screen once it stands. By an effect: a stack's first screen gets no "focus" event. */
function WithNextAhead({ row, children }: { row: RouteRow; children: ReactElement }) {
  const next = row.stack ? undefined : row.next;
  useEffect(() => {
    if (!next) return undefined;
    // Should it fail, opening it asks again.
    const timer = setTimeout(() => preloadRoute(next).catch(() => undefined), DRAWN_MS);
    return () => clearTimeout(timer);
  }, [next]);
  return children;
}

const screens = new Map<RouteRow, ReturnType<typeof lazyScreen<object>>>();

/** The component of a row: its code is loaded when it is first opened. */
export function screenOf(row: RouteRow) {
  const hasOwnBar = optionsOf(row).headerShown === false;
  const screen = screens.get(row) ?? lazyScreen(() => load(row), hasOwnBar ? UntilLoaded : undefined);
  screens.set(row, screen);
  return screen;
}

async function load(row: RouteRow): Promise<ComponentType> {
  const { name } = row;
  if (row.load === 'withStack') throw new Error(`The stack that holds ${name} wasn't given it`);
  // A stack comes together with its first screen, so that the shopper waits once.
  const [own] = await Promise.all([row.load?.(), row.stack?.first && preloadRoute(row.stack.first)]);
  return own ?? (() => <RouteStack name={name} />);
}

/** Loads a route's code ahead, so that it opens without a wait. */
export async function preloadRoute(name: RouteName): Promise<void> {
  const [place] = placesOf(name);
  if (place && place.row.load !== 'withStack') await screenOf(place.row).preload();
}
