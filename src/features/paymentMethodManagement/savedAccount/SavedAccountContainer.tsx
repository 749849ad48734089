/*
 * Shows one saved payment method and lets the shopper make it a default, verify it if it is a bank
 * account, or remove it. The account itself comes from the route parameters, while the current
 * defaults, the methods offered for each kind of payment and the changes under way are read from
 * the store and matched to it by token. A choice of default passes through a confirmation before a
 * request is dispatched, and the row then follows the store, not local state. Removal is run by
 * `useRemoval`, which can ask for a replacement; the dialog for that is mounted only while
 * `toReplace` is set.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { showAlert } from '@/platform/dialogs';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { LoadingDots } from '@/components/containers/LoadingDots';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Alert } from '@/components/messages/Alert';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import {
  getMissedPaymentsRequest,
  getNextPaymentsByDayRange,
} from '@/features/orderManagementV2/orderActions';
import { useRouteParams } from '@/navigation/routes/hooks';
import { isBankAccount } from '../accountTypeHelpers';
import { navigateToVerifyBank } from '../addPaymentMethodRoutes';
import { PaymentMethodIcon } from '../components/PaymentMethodIcon';
import { SelectPaymentMethodDialog } from '../components/SelectPaymentMethodDialog';
import {
  setDefaultFirstPaymentAccountRequest,
  setDefaultSchedPaymentAccountRequest,
} from '../paymentMethodActions';
import { MicrodepositState } from '../paymentMethodEnums';
import { CardExpirationStatus, checkCardExpirationStatus } from '../paymentMethodHelpers';
import * as selectors from '../paymentMethodSelectors';
import {
  CARD_FEE_KEY,
  describeFee,
  describeNumber,
  getMicroDepositStatusText,
  titleOf,
} from '../paymentMethodTexts';
import type { PaymentMethodAccount } from '../types';
import { useFddrHelper } from '../useFeeDisclosure';
import { useRemoval } from './useRemoval';

/** The page of one saved method. A browser that was reloaded has lost which one. */
export function SavedAccountContainer() {
  // The check sits in a component of its own so that the hooks of the view run only with an
  // account. It tests the token and not just the object, because the view's comparisons with the
  // store rest on it.
  const { account } = useRouteParams<'SavedAccountPage'>();
  return account?.token ? <SavedAccountView account={account} /> : null;
}

/**
 * `account` is what the navigation passed on, so its own fields, such as `microdeposit_state`,
 * don't follow the store when the methods are loaded again. What has to stay current is therefore
 * selected from the store.
 */
function SavedAccountView({ account }: { account: PaymentMethodAccount }) {
  const dispatch = useAppDispatch();
  const { colors } = useAppTheme();
  const isBank = isBankAccount(account);
  const first = useAppSelector(selectors.selectDownDefaultMethod);
  const scheduled = useAppSelector(selectors.selectDefaultMethod);
  // `cards` are the methods offered for the first payment and `banks` those offered for the
  // scheduled ones. The second name is narrower than its use: the fee below is worked out for a
  // scheduled row whose account is not a bank, so a card is expected there too.
  const cards = useAppSelector(selectors.selectAvailableDownPaymentMethods);
  const banks = useAppSelector(selectors.selectAvailableSchedPaymentMethods);
  const canRemove = useAppSelector(selectors.selectCanRemoveSavedPaymentMethods);
  // Tokens of the changes under way, one for each kind of default. Only the page of the account
  // that is being set shows the dots.
  const pending = useAppSelector(selectors.selectPendingDefaults);
  const hasCardFee = useAppSelector((state) => !!state.storeDirectory.remoteConfig?.mobile_691_card_fee);
  const fddrHelper = useFddrHelper();
  const removal = useRemoval(account);

  // Asked for when the page opens. Nothing in this component reads the answers itself.
  useEffect(() => {
    dispatch(getNextPaymentsByDayRange());
    dispatch(getMissedPaymentsRequest(0, 100));
  }, [dispatch]);

  // Compares tokens, since the route's account need not be the same object as the one in the
  // store.
  const isAmong = (accounts: PaymentMethodAccount[]) => accounts.some(({ token }) => token === account.token);
  // Stays undefined for a card, which hides both the deposit notice and the verify button.
  const depositStatus = isBank ? getMicroDepositStatusText(account) : undefined;
  const isExpired = !isBank && checkCardExpirationStatus(account) === CardExpirationStatus.Expired;

  // Asks first; only OK dispatches. The title is put in lower case because it lands inside a
  // sentence, and `trim` removes the space that is left when there is no fee. The request gets the
  // token alone, so no callback runs and the alert of a success is not suppressed.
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

  // A row stays when the method is already that default, even if it is no longer offered for it;
  // otherwise it must be on offer. A bank account that is only among the scheduled methods thus
  // gets one row, and with no row left the whole section disappears. The container lets only a
  // non-empty token through, so a missing default or no pending change can't match by accident.
  // The first-payment row has no `fee`, which makes `setDefault` fall back to its empty text.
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

  // The deposit notice shows for any status text, but the verify button also needs the state
  // `UserAllowedToVerify`. The rows are announced as radios, yet they are independent: one method
  // can be checked for both payments. A row is disabled while set or pending, so the same change
  // isn't requested twice from here, and the dots take precedence over the check mark. The remove
  // button lies outside the scroll view and stays in place while the content scrolls. The `key` on
  // the dialog mounts a fresh one when the kind to replace changes, so no selection carries over.
  return (
    <StyledSafeArea edges={['left', 'right', 'bottom']}>
      <ScrollView contentContainerStyle={styles.content}>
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
          <VorplaButtonsV2
            buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
            title={i18n.t('verify')}
            onPress={() => navigateToVerifyBank(account)}
            containerStyle={styles.wide}
          />
        ) : null}
        {defaults.length ? (
          <View>
            <VorplaTextV2 dynamicType="Headline" accessibilityRole="header" style={styles.heading}>
              {i18n.t('savedAccount.useFor')}
            </VorplaTextV2>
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
      </ScrollView>
      {canRemove ? (
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.OUTLINED_RED}
          title={i18n.t(isBank ? 'savedAccount.removeBank' : 'savedAccount.removeCard')}
          isLoading={removal.isBusy}
          onPress={removal.start}
          containerStyle={styles.remove}
        />
      ) : null}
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
    </StyledSafeArea>
  );
}

/**
 * `texts` serves both the account block and the row titles: its `flex: 1` takes the width that the
 * icon or the offer leaves. `offer` is capped at 45% so that a long translation can't squeeze out
 * the title, and `minHeight` lets a row grow when its text wraps.
 */
const styles = StyleSheet.create({
  content: { gap: Spacing.TWENTYFOUR, padding: Spacing.SIXTEEN },
  account: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 10,
    padding: Spacing.SIXTEEN,
  },
  texts: { flex: 1, gap: Spacing.TWO },
  heading: { marginBottom: Spacing.EIGTH },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    minHeight: 52,
    borderBottomWidth: 1,
  },
  offer: { maxWidth: '45%', textAlign: 'right' },
  wide: { alignSelf: 'stretch' },
  remove: { alignSelf: 'stretch', marginHorizontal: Spacing.SIXTEEN, marginVertical: Spacing.SIXTEEN },
});
