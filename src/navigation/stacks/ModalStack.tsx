import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { i18n } from '@/core/i18n/i18n';
import { openScreenRouter } from '@/core/utils/openScreenRouter';
import { lazyScreen } from '@/components/containers/lazyScreen';
import { useStackOptions } from '@/components/containers/useStackOptions';
import { AddCardStack } from './AddCardStack';
import { ProtectedStack, type ProtectedStackProps } from './ProtectedStack';

const Stack = createNativeStackNavigator();

const NotificationPermission = lazyScreen(() =>
  import('@/features/notifications/NotificationPermissionModal').then(
    (module) => module.NotificationPermissionModal,
  ),
);

const HomeAddressView = lazyScreen(() =>
  import('@/features/login/screens/HomeAddressView').then((module) => module.HomeAddressView),
);

const EnterPINView = lazyScreen(() =>
  import('@/features/auth/enterPin/EnterPINView').then((module) => module.EnterPINView),
);

const RequirePadContainer = lazyScreen(() =>
  import('@/features/paymentMethodManagement/padAgreement/RequirePadContainer').then(
    (module) => module.RequirePadContainer,
  ),
);
const PlaidInterstitialScreen = lazyScreen(() =>
  import('@/features/paymentMethodManagement/bankLink/PlaidInterstitialScreen').then(
    (module) => module.PlaidInterstitialScreen,
  ),
);
const ScanCardView = lazyScreen(() =>
  import('@/features/paymentMethodManagement/scan/ScanCardView').then((module) => module.ScanCardView),
);

/** Everything a signed-in shopper can open: the tabs, and beside them the flows that any tab opens. */
export function ModalStack(props: ProtectedStackProps) {
  const withHeader = { ...useStackOptions(), headerShown: true };
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }} UNSTABLE_router={openScreenRouter}>
      <Stack.Screen name="Protected">{() => <ProtectedStack {...props} />}</Stack.Screen>
      <Stack.Screen
        name="NotificationPermission"
        component={NotificationPermission}
        options={{ presentation: 'fullScreenModal' }}
      />
      <Stack.Screen name="EnterPIN" component={EnterPINView} options={{ presentation: 'fullScreenModal' }} />
      <Stack.Screen name="AddCardStack" component={AddCardStack} />
      {/* Whichever stack a payment method is added in, these lie over it. */}
      <Stack.Screen name="ScanCard" component={ScanCardView} />
      <Stack.Screen name="PlaidInterstitial" component={PlaidInterstitialScreen} />
      <Stack.Screen name="PadAgreement" component={RequirePadContainer} options={withHeader} />
      {/* The sign-in sheet has no view for this step. */}
      <Stack.Screen
        name="HomeAddress"
        component={HomeAddressView}
        options={{ headerShown: true, title: i18n.t('homeAddressViewAuthV5.homeAddressPageTitle') }}
      />
    </Stack.Navigator>
  );
}
