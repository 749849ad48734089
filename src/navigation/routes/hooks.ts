import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { RouteName, RouteParams } from './types';

type ParamsOf<Name extends RouteName> = undefined extends RouteParams[Name]
  ? Partial<NonNullable<RouteParams[Name]>>
  : RouteParams[Name];

const NONE = {};

/** The parameters of the route that this is drawn on: `useRouteParams<'OrderDetails'>()`. */
export const useRouteParams = <Name extends RouteName>() => (useRoute().params ?? NONE) as ParamsOf<Name>;

/** `useNavigation` for a screen that changes its own parameters or options, or needs `push`, `replace` or `popTo`. */
export const useStackNavigation = <Name extends RouteName = RouteName>() =>
  useNavigation<NativeStackNavigationProp<RouteParams, Name>>();
