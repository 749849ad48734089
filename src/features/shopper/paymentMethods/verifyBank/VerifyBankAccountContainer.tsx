/*
 * Shows the full-page form on which a shopper types in the two amounts that were paid into a bank
 * account. The container takes the account from the route and sets the page title, while the form
 * leaves the amounts, the busy flag and the request to useMicrodeposits, which reports back
 * through one of two callbacks. Success asks for the payment methods again and leads on to their
 * page. A refusal becomes an alert, and the amounts stay as typed for another try.
 */
import { useEffect } from 'react';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { showError, showSuccess } from '@/core/utils/alertHelper';
import { setFormErrorAlert } from '@/core/utils/errors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useRouteParams } from '@/navigation/routes/hooks';
import { navigateToPaymentMethods } from '../model/addPaymentMethodRoutes';
import { getPaymentMethodsRequest } from '../model/paymentMethodActions';
import { formattedHiddenShortCardNumber } from '../model/paymentMethodHelpers';
import type { PaymentMethodAccount } from '../model/types';
import { DepositField } from './DepositField';
import { readMicrodepositError } from './microdepositErrors';
import { useMicrodeposits } from './useMicrodeposits';

/** The shopper proves that a bank account is theirs: they know what was paid into it. */
export function VerifyBankAccountContainer() {
  const navigation = useNavigation();
  const { account } = useRouteParams<'BankAccountVerify'>();
  const title = i18n.t('verifyBankAccountPageTitle');
  // Changing the header updates the navigator, which must not happen during render, so it waits
  // for an effect. That runs again only when the navigation object or the translated title
  // changes.
  useEffect(() => navigation.setOptions({ title }), [navigation, title]);
  // This return has to stay below the hooks, which must run in the same order whether or not the
  // route brought an account.
  if (!account) return null;
  return (
    <Page>
      <VerifyBankAccountForm account={account} />
    </Page>
  );
}

function VerifyBankAccountForm({ account }: { account: PaymentMethodAccount }) {
  const dispatch = useAppDispatch();
  const whenInFront = useWhenInFront();
  const { amounts, setAmount, isBusy, verify } = useMicrodeposits({
    token: account.token,
    onVerified: () => {
      showSuccess('bankVerifiedSuccess');
      dispatch(getPaymentMethodsRequest());
      whenInFront(() => navigateToPaymentMethods({ addCardSuccess: true }));
      GAEventCatalog.PaymentMethodManagement.VerifyBankAccountSuccess();
    },
    // The error is undefined when the request was answered, but not in the way that counts as
    // verified. There is nothing to read a reason from then, so the general text is shown.
    onRefused: (error) =>
      error
        ? setFormErrorAlert(error, i18n.t(readMicrodepositError(error).text))
        : showError(i18n.t('unknownErrorOccured')),
  });
  return (
    <>
      <VorplaTextV2 dynamicType="Headline">
        {`${i18n.t('accountNumber')} ${formattedHiddenShortCardNumber(account.account_short_id)}`}
      </VorplaTextV2>
      <VorplaTextV2 color="info">{i18n.t('verifyBankAccountSubText')}</VorplaTextV2>
      <DepositField
        label={i18n.t('verifyBankAccountDeposit1')}
        value={amounts.deposit_1}
        onChange={(deposit_1) => setAmount({ deposit_1 })}
        mandatory
        isDisabled={isBusy}
        testID="deposit1"
      />
      <DepositField
        label={i18n.t('verifyBankAccountDeposit2')}
        value={amounts.deposit_2}
        onChange={(deposit_2) => setAmount({ deposit_2 })}
        mandatory
        isDisabled={isBusy}
        testID="deposit2"
      />
      <PageButton
        title={i18n.t('verifyAccount')}
        isLoading={isBusy}
        onPress={verify}
        testID="verifyAccount"
      />
    </>
  );
}
