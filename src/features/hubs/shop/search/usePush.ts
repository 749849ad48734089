import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import type { RouteParams } from '@/navigation/routes/types';

type Stacking = 'StoresSearch' | 'ProductsSearch' | 'ProductMultiStores';

/** Opens one more of a screen that may be open already. A second press, with the first one on top by then, is dropped. */
export function usePush() {
  const navigation = useNavigation();
  return <Name extends Stacking>(name: Name, params: NonNullable<RouteParams[Name]>) => {
    if (!navigation.isFocused()) return;
    const isHeldHere = navigation.getState()?.routeNames.includes(name);
    navigation.dispatch(isHeldHere ? StackActions.push(name, params) : CommonActions.navigate(name, params));
  };
}
