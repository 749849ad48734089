import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { isCurrentStage, Stage } from '@/core/config/stage';
import { i18n } from '@/core/i18n/i18n';
import { openScreenRouter } from '@/core/utils/openScreenRouter';
import { lazyScreen } from '@/components/containers/lazyScreen';
import { useStackOptions } from '@/components/containers/useStackOptions';
import { AccountViewContainer } from '@/features/menu/account/AccountViewContainer';
import { addMethodScreens } from '@/features/paymentMethodManagement/addMethodScreens';

const Stack = createNativeStackNavigator();

const ProfileViewContainer = lazyScreen(() =>
  import('@/features/menu/profile/ProfileViewContainer').then((module) => module.ProfileViewContainer),
);
const EmailVerificationPage = lazyScreen(() =>
  import('@/features/menu/profile/email/EmailVerificationPage').then(
    (module) => module.EmailVerificationPage,
  ),
);
const AddressManagementView = lazyScreen(() =>
  import('@/features/menu/address/list/AddressManagementView').then((module) => module.AddressManagementView),
);
const PaymentMethodsContainer = lazyScreen(() =>
  import('@/features/paymentMethodManagement/screens/PaymentMethodsContainer').then(
    (module) => module.PaymentMethodsContainer,
  ),
);
const SavedAccountContainer = lazyScreen(() =>
  import('@/features/paymentMethodManagement/savedAccount/SavedAccountContainer').then(
    (module) => module.SavedAccountContainer,
  ),
);
const SelectBankMethodContainer = lazyScreen(() =>
  import('@/features/paymentMethodManagement/addBank/SelectBankMethodContainer').then(
    (module) => module.SelectBankMethodContainer,
  ),
);
const VerifyBankAccountContainer = lazyScreen(() =>
  import('@/features/paymentMethodManagement/verifyBank/VerifyBankAccountContainer').then(
    (module) => module.VerifyBankAccountContainer,
  ),
);
const SecurityViewContainer = lazyScreen(() =>
  import('@/features/auth/security/SecurityViewContainer').then((module) => module.SecurityViewContainer),
);
const TurnOnFaceIDView = lazyScreen(() =>
  import('@/features/auth/security/TurnOnFaceIDView').then((module) => module.TurnOnFaceIDView),
);
const CreatePINView = lazyScreen(() =>
  import('@/features/login/screens/CreatePINView').then((module) => module.CreatePINView),
);
const CatalogueView = lazyScreen(() => import('@/catalogue/MenuView').then((module) => module.MenuView));

const ownHeader = { headerShown: false };

/** The account tab: its menu, and every screen that the menu leads to. */
export function MenuStack() {
  const screenOptions = useStackOptions();
  return (
    <Stack.Navigator initialRouteName="Menu" UNSTABLE_router={openScreenRouter} screenOptions={screenOptions}>
      <Stack.Screen name="Menu" component={AccountViewContainer} options={ownHeader} />
      <Stack.Screen
        name="Profile"
        component={ProfileViewContainer}
        options={{ title: i18n.t('accountPage.personalInfo') }}
      />
      <Stack.Screen
        name="VerifyEmail"
        component={EmailVerificationPage}
        options={{ title: i18n.t('verifyEmailHeader') }}
      />
      <Stack.Screen
        name="Address"
        component={AddressManagementView}
        options={{ title: i18n.t('addressManagementPageTitle') }}
      />
      <Stack.Screen
        name="PaymentMethods"
        component={PaymentMethodsContainer}
        options={{ title: i18n.t('paymentMethodsPageTitle') }}
      />
      <Stack.Screen
        name="SavedAccountPage"
        component={SavedAccountContainer}
        options={{ title: i18n.t('savedAccount.title') }}
      />
      {addMethodScreens(Stack)}
      <Stack.Screen
        name="SelectBankMethod"
        component={SelectBankMethodContainer}
        options={{ title: i18n.t('linkBankAccountTitle') }}
      />
      <Stack.Screen name="BankAccountVerify" component={VerifyBankAccountContainer} />
      <Stack.Screen
        name="Security"
        component={SecurityViewContainer}
        options={{ title: i18n.t('accountPage.security') }}
      />
      <Stack.Screen name="TurnOnFaceID" component={TurnOnFaceIDView} />
      <Stack.Screen name="ResetPIN" component={CreatePINView} options={{ title: i18n.t('createPINTitle') }} />
      {isCurrentStage(Stage.PRODUCTION) ? null : <Stack.Screen name="Storybook" component={CatalogueView} />}
    </Stack.Navigator>
  );
}
