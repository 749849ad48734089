/*
 * Gives a native stack the screens for adding a card or a bank account, each loaded through a
 * dynamic import. It is called as a plain function and returns a fragment, because a navigator
 * accepts screens, groups and fragments as children, but no component wrapped around them.
 */
import type { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/components/containers/lazyScreen';

/**
 * The module exports the component by name, so the promise is mapped to that export.
 */
const AddCardContainer = lazyScreen(() =>
  import('./addCard/AddCardContainer').then((module) => module.AddCardContainer),
);
const AddBankContainer = lazyScreen(() =>
  import('./addBank/AddBankContainer').then((module) => module.AddBankContainer),
);
const AddressFormView = lazyScreen(() =>
  import('@/features/menu/address/form/AddressFormView').then((module) => module.AddressFormView),
);
const AddressSearchView = lazyScreen(() =>
  import('@/features/menu/address/search/AddressSearchView').then((module) => module.AddressSearchView),
);

const ownHeader = { headerShown: false };

/** For every stack in which a card or a bank account can be added, so that the way back stays in that stack. */
export const addMethodScreens = (Stack: Pick<ReturnType<typeof createNativeStackNavigator>, 'Screen'>) => (
  <>
    <Stack.Screen name="AddCard" component={AddCardContainer} options={ownHeader} />
    <Stack.Screen name="AddBank" component={AddBankContainer} />
    <Stack.Screen name="AddressForm" component={AddressFormView} />
    <Stack.Screen name="AddressInputSearch" component={AddressSearchView} options={ownHeader} />
  </>
);
