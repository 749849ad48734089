import type { ComponentType } from 'react';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { TextKey } from '@/core/i18n/i18n';
import type { RootState } from '@/core/store/rootReducer';

/** Every declared route. Each feature's `routes.ts` adds its own. */
export type RouteName = keyof ReactNavigation.RootParamList;
export type RouteParams = { [Name in RouteName]: ReactNavigation.RootParamList[Name] };

/** The parameters of a stack or a tab: the route to open in it. With `initial: false` its first screen lies below. */
export type Inside =
  | { [Name in RouteName]: { screen: Name; params?: RouteParams[Name]; initial?: boolean } }[RouteName]
  | undefined;

/** A route with the parameters that it takes. */
export type Destination<Names extends RouteName = RouteName> = {
  [Name in Names]: undefined extends RouteParams[Name]
    ? { routeName: Name; params?: RouteParams[Name] }
    : { routeName: Name; params: RouteParams[Name] };
}[Names];

/** The routes that can be opened with nothing but their name. */
export type PlainRouteName = {
  [Name in RouteName]: undefined extends RouteParams[Name] ? Name : never;
}[RouteName];

/** `'withStack'`: the holder imports it and draws it at once (`given` of `RouteStack`). */
type Loader = (() => Promise<ComponentType>) | 'withStack';

type Row = {
  name: RouteName;
  /** The stacks that hold it. The first is its home: its address leads there, and so does its name from elsewhere. */
  in: (RouteName | 'Root')[];
  options?: NativeStackNavigationOptions;
};

export type ScreenRow = Row & {
  load: Loader;
  title?: TextKey;
  /** Its whole address, such as `orders/:orderUUID`. Without one it shows that of the nearest screen below it. */
  path?: string;
  /**
   * Parameters that the address keeps besides those in its path. They come back as strings, and from strangers' links too:
   * none may be a text that the screen shows as its own.
   */
  query?: string[];
  /** One of several steps that hang together: its address is shown, but opens nothing. */
  isStep?: boolean;
  /** Where most shoppers go from here: that code is loaded ahead. */
  next?: RouteName;
  /**
   * Name of the route parameter that tells copies of this screen apart. Navigating with a new value opens
   * another copy on top; with the value of an open copy, it goes back to that one.
   */
  oneFor?: string;
  stack?: undefined;
};

type TabFacts = {
  state: RootState;
  showVorplaCard: boolean;
  showProducts: boolean;
  showEarn: boolean;
  isAccountMoved: boolean;
  /** A guest, or a shopper who has only begun to sign up. */
  isVisitor: boolean;
};

export type Tab = {
  /** The bar goes from the lowest to the highest. */
  place: number;
  label: TextKey;
  icon: string;
  testID: string;
  /** Its screens go when another tab is chosen. */
  opensFresh?: boolean;
  isShown?: (facts: TabFacts) => boolean;
  /** Where a second press leads, if not to its first screen with `scrollUp`. */
  pressedAgain?: (activeRoute: string) => Inside;
  /** A press on it leaves the snack bar where it is. */
  keepsToast?: boolean;
};

export type StackRow = Row & {
  stack: {
    /** Lies below whatever is opened here. */
    first?: RouteName;
    /** Screens of other features that open in this stack too. */
    borrows?: RouteName[];
  };
  /** Only for a stack with hooks or providers of its own: a component around `<RouteStack name="…" />`. */
  load?: Loader;
  /** For a stack in `Protected`. */
  tab?: Tab;
};

export type RouteRow = ScreenRow | StackRow;

/** Asks the local back end as the shopper whom the checks sign in. */
export type ReadBackEnd = <Answer>(path: string) => Promise<Answer>;
export type Sample<Params> = Params | ((read: ReadBackEnd) => Promise<Params>);

/** What the checks open screens with: demanded of each row that can't do without parameters. */
export type RouteSamples<Rows extends RouteRow[]> = {
  [Name in Exclude<Rows[number]['name'], PlainRouteName>]: Sample<RouteParams[Name]>;
} & { [Name in Rows[number]['name']]?: Sample<RouteParams[Name]> };
