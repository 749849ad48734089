/*
 * Shows one saved card or bank account, lets it become the default for first or scheduled
 * payments, and offers its removal. The account comes from the route's params and stays as it was
 * passed, while the defaults, the candidates and the pending changes are read from the store, so
 * the rows follow a change there. `useRemoval` steers the removal: when it names a default to
 * replace, a dialog opens to choose another method and hands the choice back to it.
 */
import { useEffect } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { showAlert } from '@/platform/dialogs';
import { selectHasCardFee } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { LoadingDots } from '@/components/containers/LoadingDots';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Alert } from '@/components/messages/Alert';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import {
  getMissedPaymentsRequest,
  getNextPaymentsByDayRange,
} from '@/features/paying/orders/model/orderActions';
import { useRouteParams } from '@/navigation/routes/hooks';
import { isBankAccount } from '../model/accountTypeHelpers';
import { navigateToVerifyBank } from '../model/addPaymentMethodRoutes';
import { PaymentMethodIcon } from '../common/PaymentMethodIcon';
import { SelectPaymentMethodDialog } from '../choosing/SelectPaymentMethodDialog';
import {
  setDefaultFirstPaymentAccountRequest,
  setDefaultSchedPaymentAccountRequest,
} from '../model/paymentMethodActions';
import { MicrodepositState } from '../model/paymentMethodEnums';
import { CardExpirationStatus, checkCardExpirationStatus } from '../model/paymentMethodHelpers';
import * as selectors from '../model/paymentMethodSelectors';
import {
  CARD_FEE_KEY,
  describeFee,
  describeNumber,
  getMicroDepositStatusText,
  titleOf,
} from '../model/paymentMethodTexts';
import type { PaymentMethodAccount } from '../model/types';
import { useFddrHelper } from '../model/useFeeDisclosure';
import { useRemoval } from './useRemoval';

/** The page of one saved method. A browser that was reloaded has lost which one. */
export function SavedAccountContainer() {
  const { account } = useRouteParams<'SavedAccountPage'>();
  // The view is a component of its own so that its hooks and requests run only for an account with
  // a token. The comparisons of tokens in it rely on that.
  return account?.token ? <SavedAccountView account={account} /> : null;
}

function SavedAccountView({ account }: { account: PaymentMethodAccount }) {
  const dispatch = useAppDispatch();
  const { colors } = useAppTheme();
  const isBank = isBankAccount(account);
  const first = useAppSelector(selectors.selectDownDefaultMethod);
  const scheduled = useAppSelector(selectors.selectDefaultMethod);
  const cards = useAppSelector(selectors.selectAvailableDownPaymentMethods);
  // Not only banks, whatever the name says: these are the methods that may pay scheduled
  // instalments, and the fee below allows for a card among them.
  const banks = useAppSelector(selectors.selectAvailableSchedPaymentMethods);
  const canRemove = useAppSelector(selectors.selectCanRemoveSavedPaymentMethods);
  const pending = useAppSelector(selectors.selectPendingDefaults);
  const hasCardFee = useAppSelector(selectHasCardFee);
  const fddrHelper = useFddrHelper();
  const removal = useRemoval(account);

  // Nothing in this component waits for these two answers or reads them; the page is drawn without
  // them.
  useEffect(() => {
    dispatch(getNextPaymentsByDayRange());
    dispatch(getMissedPaymentsRequest(0, 100));
  }, [dispatch]);

  // Compared by token, as the account from the params needn't be the same object as the one in the
  // store.
  const isAmong = (accounts: PaymentMethodAccount[]) => accounts.some(({ token }) => token === account.token);
  // Stays undefined for a card. Both the deposit note and the button to verify depend on it, so
  // neither shows for a card.
  const depositStatus = isBank ? getMicroDepositStatusText(account) : undefined;
  const isExpired = !isBank && checkCardExpirationStatus(account) === CardExpirationStatus.Expired;

  // Asks first and dispatches only on OK. The type is put in lower case because it lands inside a
  // sentence. Without a fee the text would end in a blank, which `trim` removes. `cancelable:
  // false` keeps Android from closing the question by a tap beside it, so one of the two buttons
  // has to be pressed.
  const setDefault = (
    type: string,
    request: typeof setDefaultSchedPaymentAccountRequest | typeof setDefaultFirstPaymentAccountRequest,
    fee = '',
  ) =>
    showAlert(
      i18n.t('setDefAlertTitle', { acct: account.account_short_id }),
      `${i18n.t('setDefAlertText', { type: type.toLowerCase() })} ${fee}`.trim(),
      [
        { text: i18n.t('cancel'), style: 'cancel' },
        { text: 'OK', onPress: () => dispatch(request(account.token)) },
      ],
      { cancelable: false },
    );

  // A row is kept if the account already is that default or could become it. A card found in
  // `cards` but not in `banks`, and default for nothing, gets one row, for the first payment. If
  // it is also the scheduled default it gets the second row too, although it couldn't be chosen
  // anew. With no row left, the whole section is dropped. When no default is set, `first?.token`
  // is undefined and can't equal the account's token, so `isSet` is false.
  const defaults = [
    {
      title: i18n.t('firstPayment'),
      isSet: account.token === first?.token,
      isPending: account.token === pending.first,
      isPossible: isAmong(cards),
      request: setDefaultFirstPaymentAccountRequest,
    },
    {
      title: i18n.t('schedPayment'),
      isSet: account.token === scheduled?.token,
      isPending: account.token === pending.scheduled,
      isPossible: isAmong(banks),
      request: setDefaultSchedPaymentAccountRequest,
      fee: hasCardFee && !isBank ? describeFee(CARD_FEE_KEY, account.preference_fee, 'amount') : undefined,
    },
  ].filter(({ isSet, isPossible }) => isSet || isPossible);

  // A default's row is disabled while it is set or pending, so the same request can't be started
  // from it twice. The deposit note has two wordings, and the button to verify comes only with the
  // one for deposits that may be verified now. The dialog is keyed by the default it replaces: if
  // `toReplace` passes from one default straight to the other, a new dialog is mounted and no
  // choice is carried over. Only the scheduled default gets the fee helper.
  return (
    <>
      <Page
        foot={
          canRemove && (
            <PageButton
              kind="destructive"
              title={i18n.t(isBank ? 'savedAccount.removeBank' : 'savedAccount.removeCard')}
              isLoading={removal.isBusy}
              onPress={removal.start}
            />
          )
        }
      >
        <View fsClass="fs-mask" style={[styles.account, { borderColor: colors.borderLight }]}>
          <PaymentMethodIcon selectedPaymentMethod={account} />
          <View style={styles.texts}>
            <VorplaTextV2 dynamicType="Headline">{titleOf(account)}</VorplaTextV2>
            <VorplaTextV2 dynamicType="Subhead" color="info">
              {describeNumber(account)}
            </VorplaTextV2>
            {isExpired ? (
              <VorplaTextV2 dynamicType="Footnote" color="error">
                {i18n.t('expired')}
              </VorplaTextV2>
            ) : null}
          </View>
        </View>
        {depositStatus ? (
          <Alert
            color="info"
            iconName="access-time"
            title={depositStatus}
            subTitle={i18n.t(
              account.microdeposit_state === MicrodepositState.UserAllowedToVerify
                ? 'microdepositsArrivedNote'
                : 'microdepositsPendingNote',
            )}
          />
        ) : null}
        {depositStatus && account.microdeposit_state === MicrodepositState.UserAllowedToVerify ? (
          <PageButton title={i18n.t('verify')} onPress={() => navigateToVerifyBank(account)} />
        ) : null}
        {defaults.length ? (
          <View>
            <Section title={i18n.t('savedAccount.useFor')} />
            {defaults.map(({ title, isSet, isPending, request, fee }) => (
              <TouchableOpacity
                key={title}
                accessibilityRole="radio"
                aria-checked={isSet}
                disabled={isSet || isPending}
                onPress={() => setDefault(title, request, fee)}
                style={[styles.row, { borderColor: colors.divider }]}
              >
                <VorplaTextV2 dynamicType="Callout" style={styles.texts}>
                  {title}
                </VorplaTextV2>
                {isPending ? (
                  <LoadingDots size={8} />
                ) : isSet ? (
                  <MaterialIcon name="check-circle" size={22} color={colors.successAction} />
                ) : (
                  <VorplaTextV2 dynamicType="Subhead" color="secondary" style={styles.offer}>
                    {i18n.t('savedAccount.setAsDefault')}
                  </VorplaTextV2>
                )}
              </TouchableOpacity>
            ))}
          </View>
        ) : null}
      </Page>
      {removal.toReplace ? (
        <SelectPaymentMethodDialog
          key={removal.toReplace}
          type={removal.toReplace}
          curAcct={account.token}
          noPayments={false}
          shdHideBank
          banks={banks}
          cards={cards}
          fddrHelper={removal.toReplace === 'sched_payment' ? fddrHelper : undefined}
          callback={removal.finishReplacing}
        />
      ) : null}
    </>
  );
}

/**
 * `texts` serves both the account's box and the rows: its `flex: 1` takes the free width and
 * pushes what follows to the far edge. `offer` is held to 45% so that a long translation wraps and
 * leaves room for the title.
 */
const styles = StyleSheet.create({
  account: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SIXTEEN,
    borderWidth: 1,
    borderRadius: 10,
    padding: Spacing.SIXTEEN,
  },
  texts: { flex: 1, gap: Spacing.TWO },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    minHeight: 52,
    borderBottomWidth: 1,
  },
  offer: { maxWidth: '45%', textAlign: 'right' },
});
