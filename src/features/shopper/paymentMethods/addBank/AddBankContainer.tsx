/*
 * Offers the two ways to a new bank account as a full page. The form's description is read from
 * the store, and a page that is loading or failed stands in until it arrives. An account added by
 * its numbers passes through finish, which reports it, refreshes the saved methods and then calls
 * the opener's onSuccess. Signing in hands over to another screen, which gets that same callback.
 */
import { useEffect } from 'react';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showSuccess } from '@/core/utils/alertHelper';
import { Page } from '@/components/page/Page';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { navigateToPlaidInterstitial } from '../model/addPaymentMethodRoutes';
import { useBankLinkData } from '../bankLink/useBankLinkData';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import { useRouteParams } from '@/navigation/routes/hooks';
import { getManualAccountAdditionForm, getPaymentMethodsRequest } from '../model/paymentMethodActions';
import { selectHasManualLoginFormFailed, selectManualLoginForm } from '../model/paymentMethodSelectors';
import { BankSignInButton } from './BankSignInButton';
import { ManualBankAccountForm } from './ManualBankAccountForm';
import { OrDivider } from './OrDivider';

/**
 * The base of two text keys: the Canadian text has the same key with CA at its end.
 */
const PAYMENT_TYPE = 'paymentMethodsList.paymentMethods.paymentType2';

/** A bank account is added by its numbers, or by signing in to the bank. */
export function AddBankContainer() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { onSuccess, vorplaUp } = useRouteParams<'AddBank'>();
  const manualLoginForm = useAppSelector(selectManualLoginForm);
  const hasFailed = useAppSelector(selectHasManualLoginFormFailed);
  // Holds the opener's callback back until this screen is in front.
  const whenInFront = useWhenInFront();
  useBankLinkData();

  // Message and refresh come first, since onSuccess may lead away from this page.
  const finish = () => {
    showSuccess('bankAddedByHand');
    dispatch(getPaymentMethodsRequest());
    if (onSuccess) whenInFront(onSuccess);
  };

  const title = i18n.t('addBankHeader');
  // The title is set in an effect because setOptions updates the navigator, which must not happen
  // during a render.
  useEffect(() => navigation.setOptions({ title }), [navigation, title]);

  // Case does not matter: 'ca' and 'CA' both count. Without a form, or without a country in it,
  // the result is false.
  const isCanadian = manualLoginForm?.country_code?.toUpperCase() === 'CA';
  // Put in lower case because it is inserted into the heading's sentence.
  const accountType = i18n.t(isCanadian ? `${PAYMENT_TYPE}CA` : PAYMENT_TYPE).toLowerCase();
  // All hooks stand above this early return, so their order stays the same once the form arrives.
  if (!manualLoginForm)
    return (
      <Page
        isLoading={!hasFailed}
        hasFailed={hasFailed}
        failedText={i18n.t('addBankForm.notLoaded')}
        onRetry={() => dispatch(getManualAccountAdditionForm())}
      />
    );
  // With an empty list of fields the form and its divider vanish together, leaving just the
  // sign-in button.
  return (
    <Page>
      <VorplaTextV2 dynamicType="Title2" accessibilityRole="header">
        {i18n.t('connectAccountForScheduledPayments', { accountType })}
      </VorplaTextV2>
      {manualLoginForm.fields.length > 0 ? (
        <>
          <VorplaTextV2 dynamicType="Subhead" color="info">
            {i18n.t('AddBankBottomSheetV2.addBankViewDisclaimer1')}
          </VorplaTextV2>
          <ManualBankAccountForm manualLoginForm={manualLoginForm} onSuccess={finish} />
          <OrDivider />
        </>
      ) : null}
      <BankSignInButton
        onPress={() =>
          navigateToPlaidInterstitial({ isVorplaUp: vorplaUp, onPlaidSuccess: () => onSuccess?.() })
        }
      />
    </Page>
  );
}
