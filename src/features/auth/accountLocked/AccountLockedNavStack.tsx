import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { i18n } from '@/core/i18n/i18n';
import { openScreenRouter } from '@/core/utils/openScreenRouter';
import { useAppTheme } from '@/components/styles/theme';
import { CountryPickerModal } from '../countryPicker/CountryPickerModal';
import { AccountLockedView } from './AccountLockedView';
import { FraudAccountZendeskFormView } from './FraudAccountZendeskFormView';

const Stack = createNativeStackNavigator();

/** The whole app of a shopper whose account is locked. */
export function AccountLockedNavStack() {
  const { colors } = useAppTheme();
  return (
    <Stack.Navigator
      UNSTABLE_router={openScreenRouter}
      screenOptions={{
        headerBackButtonDisplayMode: 'minimal',
        headerShadowVisible: false,
        headerTintColor: colors.action,
        headerTitleAlign: 'center',
        headerTitleStyle: { color: colors.textV2, fontSize: 17 },
        contentStyle: { backgroundColor: colors.card },
      }}
    >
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
