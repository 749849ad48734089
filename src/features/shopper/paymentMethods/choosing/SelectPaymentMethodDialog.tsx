/*
 * Runs the sheet in which a shopper picks an account, picks cash in a store, or sets out to add a
 * method. It moves between three views: the list, the choice of a kind to add, and the choice of
 * how to link a bank. Nothing is reported at the moment of a press: `close` stores what should
 * follow and hides the sheet, and `onModalHide` then runs it. The host is expected to unmount the
 * dialog from `callback`, since the sheet is never made visible again.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCashPayFeature } from '@/core/flags/featureFlags';
import { selectHasCardFee } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { RadioBox } from '@/components/inputs/RadioBox';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { NavigationService } from '@/navigation/routes/service';
import { BankLinkChoice, type BankLinkMethod } from '../addBank/BankLinkChoice';
import {
  navigateToAddBankByHand,
  navigateToAddCard,
  navigateToPlaidInterstitial,
} from '../model/addPaymentMethodRoutes';
import {
  canBeChosen,
  type ChooserAccounts,
  type ChooserView,
  isMoveToCard,
  listChoices,
  presetOf,
  subtitlesOf,
} from '../model/chooserRules';
import { isPayInStoreOption, PAY_IN_STORE, type PayInStoreOption } from '../model/paymentMethodHelpers';
import { CARD_FEE_KEY, describeFee } from '../model/paymentMethodTexts';
import type { PaymentMethodAccount } from '../model/types';
import { CHOOSER_CONTEXT } from '../model/useFeeDisclosure';
import { AccountChoice } from './AccountChoice';
import { AddMethodButton } from './AddMethodButton';
import { PayInStoreChoice } from './PayInStoreChoice';

/**
 * Holds no account when the shopper left without choosing one.
 */
export type ChooserOutcome = { selectedAccount?: PaymentMethodAccount };

type Props = ChooserAccounts & {
  /** The shopper has no saved method at all. */
  noPayments: boolean;
  /** Once the dialog has closed. Without an account nothing was chosen. */
  callback: (outcome?: ChooserOutcome) => void;
  /** Leaves out the way to add a bank account. */
  shdHideBank: boolean;
  /** Asks for the fees of the account that was tapped. */
  fddrHelper?: (context: string, token: string) => void;
  /**
   * These five concern cash in a store. That choice is offered only if the host sets
   * `isEligibleForCashPay`, the feature is on and the type isn't 'select'.
   */
  isEligibleForCashPay?: boolean;
  defaultAlternatePaymentMethod?: PayInStoreOption | null;
  onAlternatePaymentMethodSelected?: (option: PayInStoreOption) => void;
  onPayWithCashAtStoresMapPressed?: () => void;
  cashPayData?: { preference_fee_amount_in_cents?: number } | null;
};

type MethodKind = 'card' | 'bank';

/** The chooser may have been opened from the page of one method. */
const backToList = () => NavigationService.navigate({ routeName: 'PaymentMethods', params: undefined });

/** Either way ends where the chooser was opened. */
function addBank(method: BankLinkMethod) {
  if (method === 'manual')
    navigateToAddBankByHand({ navigatingFrom: 'default', onSuccess: NavigationService.goBack });
  // The page of the bank link goes back by itself only if it is given `onPlaidSuccess`.
  else navigateToPlaidInterstitial({ onPlaidSuccess: () => undefined });
}

/** Lets the shopper choose what pays. Mounted only while it is open; its host acts on the choice. */
export function SelectPaymentMethodDialog(props: Props) {
  const { type, noPayments, shdHideBank, cashPayData, callback } = props;
  const { colors } = useAppTheme();
  const hasCashPay = useCashPayFeature();
  const hasCardFee = useAppSelector(selectHasCardFee);
  const profileFee = useAppSelector((state) => selectProfile(state)?.preference_fee);

  const [isVisible, setIsVisible] = useState(true);
  const [view, setView] = useState<ChooserView>('initial');
  const [linkMethod, setLinkMethod] = useState<BankLinkMethod>('signIn');
  // Undefined until a kind is pressed, which keeps the continue button disabled. It outlives a
  // step back to the list.
  const [kindToAdd, setKindToAdd] = useState<MethodKind>();
  const [alternate, setAlternate] = useState(props.defaultAlternatePaymentMethod ?? undefined);
  const [tapped, setTapped] = useState<PaymentMethodAccount>();
  // A ref, because the sheet's hide handler must find the latest function without another render.
  // It starts as `callback`, so a sheet that hides without passing through `close` still reports,
  // with no outcome.
  const afterwards = useRef<() => void>(callback);

  const choices = listChoices(props);
  // Cash in a store beats any account; otherwise the tapped account beats the preset. Until the
  // first tap the preset is selected, so it can be confirmed as it is.
  const selected = alternate ? undefined : (tapped ?? presetOf(props));
  const hasPayInStore = hasCashPay && !!props.isEligibleForCashPay && type !== 'select';
  const isInStore = hasPayInStore && isPayInStoreOption(alternate);

  /** The host hears of it when the sheet is gone: it may open another one. */
  const close = (then: () => void = callback) => {
    // The first close wins: a second press while the sheet slides away can't replace what was
    // stored to run afterwards.
    if (!isVisible) return;
    afterwards.current = then;
    setIsVisible(false);
  };

  // Tells the host first, with no account, so that it drops the dialog before the next page opens.
  const leaveFor = (open: () => void) =>
    close(() => {
      callback();
      open();
    });

  const tap = (account: PaymentMethodAccount) => {
    // The row is disabled for such an account as well; this check keeps the rule even if a press
    // gets through.
    if (!canBeChosen(account)) return;
    props.fddrHelper?.(CHOOSER_CONTEXT, account.token);
    // Without this the account would be remembered but not selected, as an alternate takes
    // precedence.
    setAlternate(undefined);
    setTapped(account);
  };

  // The same button serves all three views. From 'addPayment' a card leaves the dialog, while a
  // bank account only moves on to 'bank', where the next press leaves. In the list it ends the
  // dialog with the choice.
  const confirm = () => {
    if (view === 'bank') return leaveFor(() => addBank(linkMethod));
    if (view === 'addPayment') return kindToAdd === 'card' ? leaveFor(navigateToAddCard) : setView('bank');
    const { onAlternatePaymentMethodSelected: onAlternate } = props;
    if (isInStore && onAlternate) return close(() => onAlternate(PAY_IN_STORE));
    // Gives the preset too if nothing was tapped, so the host has to compare it with the present
    // default itself.
    close(() => callback(selected && { selectedAccount: selected }));
  };

  // First payments take cards only, so their type skips the question of kind and opens the card
  // page. The new card becomes the first default, and the scheduled one as well if there were no
  // cards: with an empty list both flags are true, with two cards only the first is.
  const addMethod = () => {
    if (type !== 'first_payment') return setView('addPayment');
    leaveFor(() =>
      navigateToAddCard({
        isVorplaUp: false,
        markDefaultFirstPayment: true,
        markDefaultScheduledPayment: !props.cards.length,
        onSuccess: backToList,
      }),
    );
  };

  const cardFeeKey = hasCashPay
    ? 'paymentMethodsList.paymentMethods.selectPaymentMethodsModal.scheduledPaymentNewAdditionalSubtitleCard'
    : CARD_FEE_KEY;
  // Picks at most one fee to show, and the order matters. A cash fee comes first, as no account is
  // selected then; a fee of 0 counts as none. When a card is being added, the fee comes from the
  // profile, because the card has none yet. In the list, a fee appears only if the choice would be
  // a move to a card.
  const feeLine = (() => {
    const cashFee = cashPayData?.preference_fee_amount_in_cents;
    if (isInStore && cashFee) {
      const fee = { amount_in_cents: cashFee, front_end_description: i18n.t('convenienceFee') };
      return describeFee(
        'paymentMethodsList.paymentMethods.selectPaymentMethodsModal.scheduledPaymentNewAdditionalSubtitleCashPay',
        fee,
        'amount',
      );
    }
    if (view === 'bank') return undefined;
    if (view === 'addPayment')
      return kindToAdd === 'card' ? describeFee(cardFeeKey, profileFee, 'amount') : undefined;
    if (!hasCardFee || !selected || !isMoveToCard(props, selected)) return undefined;
    return describeFee(cardFeeKey, selected.preference_fee, 'amount');
  })();

  const isAdding = view !== 'initial';
  // `curAcct` is only given when that account is being removed and needs a replacement.
  const listTitle = props.curAcct ? 'removePaymentHeader' : 'selectPaymentMethodModal.title';
  const canAddBank = !shdHideBank;
  const box = [styles.box, { borderColor: colors.divider }];
  // The type 'select' starts with buttons that act at once instead of radio rows, so there is
  // nothing to confirm and the foot is left out.
  const hasNothingToChoose = type === 'select' && !isAdding;
  // Back retraces the way in. Usually that is 'bank' to 'addPayment' to 'initial'; with 'select'
  // the bank view was opened straight from the start, so it returns there. In the first view there
  // is no way back, only closing.
  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t(noPayments || isAdding ? 'addPM' : listTitle)}
      onBack={
        isAdding ? () => setView(view === 'bank' && type !== 'select' ? 'addPayment' : 'initial') : undefined
      }
      onClose={() => close()}
      onModalHide={() => afterwards.current()}
      foot={
        hasNothingToChoose ? null : (
          <PageButton
            title={i18n.t(isAdding ? 'continue' : 'confirm')}
            disabled={isAdding ? view === 'addPayment' && !kindToAdd : !selected && !isInStore}
            onPress={confirm}
          />
        )
      }
    >
      {subtitlesOf(type, view).map((line) => (
        <VorplaTextV2 key={line} dynamicType="Subhead" color="info">
          {line}
        </VorplaTextV2>
      ))}
      {feeLine ? <VorplaTextV2 dynamicType="Subhead">{feeLine}</VorplaTextV2> : null}
      {view === 'bank' ? (
        <View style={box}>
          <BankLinkChoice method={linkMethod} onChoose={setLinkMethod} />
        </View>
      ) : view === 'addPayment' ? (
        <View style={box}>
          <RadioBox
            title={i18n.t('paymentMethodsList.paymentMethods.selectPaymentMethodsModal.card')}
            isSelected={kindToAdd === 'card'}
            onPress={() => setKindToAdd('card')}
          />
          {canAddBank ? (
            <RadioBox
              title={i18n.t('bankAccount')}
              isSelected={kindToAdd === 'bank'}
              onPress={() => setKindToAdd('bank')}
            />
          ) : null}
        </View>
      ) : hasNothingToChoose ? (
        <View style={box}>
          <AddMethodButton title={i18n.t('plusCard')} onPress={() => leaveFor(navigateToAddCard)} />
          {canAddBank ? <AddMethodButton title={i18n.t('plusBank')} onPress={() => setView('bank')} /> : null}
        </View>
      ) : (
        <View style={box}>
          {choices.length || hasPayInStore ? null : (
            <VorplaTextV2 dynamicType="Callout" style={styles.nothing}>
              {i18n.t('selectPaymentMethodModal.noChoice')}
            </VorplaTextV2>
          )}
          {choices.map((account) => (
            <AccountChoice
              key={JSON.stringify(account)}
              account={account}
              isSelected={account.token === selected?.token}
              onPress={() => tap(account)}
            />
          ))}
          {hasPayInStore ? (
            <PayInStoreChoice
              isSelected={isInStore}
              onPress={() => {
                // Deselects the accounts without forgetting `tapped`, since `selected` is
                // undefined as long as an alternate is set.
                setAlternate(PAY_IN_STORE);
                GAEventCatalog.InStore.PayWithCash.PayWithCashPaymentMethodSelected();
              }}
              onStoresPress={() => {
                // Neither selects cash nor closes the sheet; what happens next is up to the host.
                props.onPayWithCashAtStoresMapPressed?.();
                GAEventCatalog.InStore.PayWithCash.PaymentMethodSelectStoresClicked();
              }}
            />
          ) : null}
          {hasCardFee ? (
            <AddMethodButton
              title={i18n.t('paymentMethodsList.paymentMethods.selectPaymentMethodsModal.addPaymentMethod')}
              onPress={addMethod}
            />
          ) : null}
        </View>
      )}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: 10, paddingHorizontal: Spacing.SIXTEEN },
  nothing: { marginVertical: Spacing.SIXTEEN },
});
