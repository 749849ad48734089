/*
 * Gives a locked-out shopper a small stack of their own: the notice, the support form and the
 * country picker. No initial route is named, so the stack starts at the screen declared first,
 * which makes the order matter. `openScreenRouter` takes the shopper back to a screen that is
 * already open instead of stacking a second copy.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { i18n } from '@/core/i18n/i18n';
import { openScreenRouter } from '@/core/utils/openScreenRouter';
import { useStackOptions } from '@/components/containers/useStackOptions';
import { CountryPickerModal } from '../countryPicker/CountryPickerModal';
import { AccountLockedView } from './AccountLockedView';
import { FraudAccountZendeskFormView } from './FraudAccountZendeskFormView';

const Stack = createNativeStackNavigator();

/** The whole app of a shopper whose account is locked. */
export function AccountLockedNavStack() {
  const screenOptions = useStackOptions();
  return (
    <Stack.Navigator UNSTABLE_router={openScreenRouter} screenOptions={screenOptions}>
      <Stack.Screen
        name="AccountLockedView"
        component={AccountLockedView}
        options={{ headerShown: false, presentation: 'modal' }}
      />
      <Stack.Screen
        name="FraudAccountZendeskFormView"
        component={FraudAccountZendeskFormView}
        options={{ title: i18n.t('fraudAccountLockedView.contactShopperSupportFormPageTitle') }}
      />
      <Stack.Screen name="CountryPicker" component={CountryPickerModal} options={{ headerShown: false }} />
    </Stack.Navigator>
  );
}
