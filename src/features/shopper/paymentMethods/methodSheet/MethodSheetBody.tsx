import { useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { selectHasCardFee } from '@/core/flags/questions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { PageButton } from '@/components/page/PageButton';
import { SheetFrame } from '@/components/page/Sheet';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { navigateToAccountScreen } from '@/navigation/routes/menuNavigation';
import { AddBankBottomSheetView } from '../addBank/AddBankBottomSheetView';
import type { BankDraft } from '../model/useManualBankForm';
import type { CardPrefill } from '../cardForm/CardPaymentMethodForm';
import { CardPaymentMethodSliceUpModalContent } from '../cardForm/CardPaymentMethodSliceUpModalContent';
import { RemovePaymentMethodSliceUpView } from '../common/RemovePaymentMethodSliceUpView';
import {
  getPaymentMethodsRequest,
  setDefaultSchedPaymentAccountRequest,
} from '../model/paymentMethodActions';
import type { ScannedCardData } from '../model/paymentMethodHooks';
import type { PaymentMethodAccount, PayNowIntent, VorplaBalanceAccount } from '../model/types';
import { VerifyBankAccountSliceUpView } from '../verifyBank/VerifyBankAccountSliceUpView';
import { AddressStep } from '../cardForm/AddressStep';
import { SelectPaymentMethodBottomSheetContent } from './SelectPaymentMethodBottomSheetContent';
import { firstStep, stepBefore, type SheetStep } from './sheetSteps';
import { useMethodChoice } from './useMethodChoice';

export type MethodSheetProps = {
  availableScheduledPaymentAccounts: PaymentMethodAccount[];
  /** Marked when the sheet opens. */
  defaultScheduledPaymentAccount?: PaymentMethodAccount;
  vorplaBalanceEnabled?: boolean;
  /** The method is to load the stored balance: no credit card does, and it becomes no default. */
  addVorplaBalance?: boolean;
  isVorplaBalanceApplied?: boolean;
  payNowIntentData?: PayNowIntent | null;
  /** An order whose method is changed can do without one. */
  isRemovalOffered?: boolean;
  /** From the card scanner: the sheet opens with the card form. */
  cardData?: ScannedCardData;
  onScanCardTap?: () => void;
  /** An account was linked at the bank's own sign-in; the sheet had to close for it. */
  onBankLinked?: (token: string) => void;
  /** The account alone pays; nothing: the order is to have no method of its own. */
  changePaymentMethod: (account?: PaymentMethodAccount) => void;
  /** The stored balance pays; the account, if there is one, pays the rest. */
  onApplyVorplaBalanceWithPaymentMethod?: (
    account: PaymentMethodAccount | undefined,
    balance: VorplaBalanceAccount,
  ) => void;
  isPayingInStore?: boolean;
  /** With it cash is offered. */
  onPayInStoreSelected?: () => void;
  onPayWithCashAtStoresMapPressed?: () => void;
  /** From before the debit agreement: the sheet opens with the bank form. */
  bankDraft?: BankDraft;
  onBankDraft: (draft: BankDraft | undefined) => void;
  /** `then` runs when the sheet has gone. */
  close: (then?: () => void) => void;
};

/** A payment now brings its own figure, and adding money names a fee before it is confirmed. */
function useCardFee({ payNowIntentData: intent, addVorplaBalance }: MethodSheetProps): number {
  const profileFee = useAppSelector((state) =>
    selectHasCardFee(state) ? selectProfile(state)?.preference_fee?.amount_in_cents : 0,
  );
  const isForLater = intent === undefined && !addVorplaBalance;
  return (isForLater ? profileFee : intent?.summary?.preference_fee_amount_in_cents) ?? 0;
}

export function MethodSheetBody(props: MethodSheetProps) {
  const dispatch = useAppDispatch();
  const { close, cardData, payNowIntentData: intent, onPayInStoreSelected } = props;
  const start: SheetStep = props.bankDraft ? { flow: 'ADD_NEW_BANK_ACCOUNT' } : firstStep;
  const [step, setStep] = useState<SheetStep>(cardData ? { flow: 'ADD_NEW_CARD' } : start);
  const [typedCard, setTypedCard] = useState<CardPrefill>({
    pan: cardData?.creditCardNumber,
    expiry: cardData?.validThruDate,
  });
  const cardFeeInCents = useCardFee(props);
  const list = useRef<ScrollView>(null);
  /** The token of a card that was just added, until its row has been shown. */
  const newCard = useRef<string>(undefined);
  const choice = useMethodChoice({
    accounts: props.availableScheduledPaymentAccounts,
    current: props.defaultScheduledPaymentAccount,
    intent,
    isBalanceApplied: !!props.isVorplaBalanceApplied,
    isInStore: !!props.isPayingInStore,
    isRemovalOffered: !!props.isRemovalOffered,
  });

  const finish = () => {
    const { account, balance, isBalanceApplied, isDefaultWanted } = choice;
    close(() => {
      if (choice.isInStore) return onPayInStoreSelected?.();
      if (account && isDefaultWanted) dispatch(setDefaultSchedPaymentAccountRequest(account.token));
      if (isBalanceApplied && balance) props.onApplyVorplaBalanceWithPaymentMethod?.(account, balance);
      else props.changePaymentMethod(account);
    });
  };

  const reload = () => {
    dispatch(getPaymentMethodsRequest());
    setStep(firstStep);
  };

  /** Cards come last, and mostly below the edge. */
  const showNewCard = () => {
    if (!newCard.current) return;
    if (choice.account?.token !== newCard.current && !choice.isAddedUnfit) return;
    newCard.current = undefined;
    list.current?.scrollToEnd();
  };

  const contentOf = () => {
    switch (step.flow) {
      case 'ADD_NEW_BANK_ACCOUNT':
        return (
          <AddBankBottomSheetView
            isPayNowFlow
            removeContainerHorizontalPadding
            draft={props.bankDraft}
            onDraft={props.onBankDraft}
            onBankSuccess={() => props.onBankDraft(undefined)}
            preventPaymentMethodsRefresh
            // This sheet's list of methods has a checkbox for the default.
            setNoDefaultScheduledPaymentAccount
            onPlaidSuccess={(account) => props.onBankLinked?.(account.token)}
            // Called when the bank's sign-in opens. The choice isn't cancelled then: the empty callback takes the place of
            // `onDismissed`.
            onCloseSliceUpModal={() => close(() => undefined)}
            onPendingVerificationClose={reload}
          />
        );
      case 'MICRODEPOSIT_VERIFICATION':
        return (
          <VerifyBankAccountSliceUpView
            removeMarginHorizontal
            account={step.account}
            onBankVerificationSuccess={() => {
              choice.pick(step.account.token);
              reload();
            }}
            onRemoveAccountPress={(account) => setStep({ flow: 'REMOVE_BANK_ACCOUNT', account })}
          />
        );
      case 'REMOVE_BANK_ACCOUNT':
        return (
          <RemovePaymentMethodSliceUpView
            removePadding
            account={step.account}
            onCancelPress={() => setStep(firstStep)}
            onAccountRemoveSuccess={() => setStep(firstStep)}
          />
        );
      case 'ADD_NEW_CARD':
        return (
          <CardPaymentMethodSliceUpModalContent
            removePaddingHorizontal
            preventPaymentMethodsRefresh
            addCardBottomSheetHeading={props.addVorplaBalance ? i18n.t('addDebitCardHeader') : undefined}
            preFilledValues={typedCard}
            onScanCardTap={props.onScanCardTap && (() => close(props.onScanCardTap))}
            onAddAddressPress={(typed) => {
              setTypedCard(typed);
              setStep({ flow: 'ADD_NEW_ADDRESS' });
            }}
            onSuccess={(_scheme, _shortId, card) => {
              setTypedCard({});
              newCard.current = card.account_token;
              choice.pickAdded(card.account_token);
              reload();
            }}
          />
        );
      case 'ADD_NEW_ADDRESS':
        return (
          <AddressStep
            disableAsDefaultBillingAddress
            onDone={(address) => {
              if (address) setTypedCard({ ...typedCard, address });
              setStep({ flow: 'ADD_NEW_CARD' });
            }}
          />
        );
      default:
        return (
          <SelectPaymentMethodBottomSheetContent
            choice={choice}
            availableScheduledPaymentAccounts={props.availableScheduledPaymentAccounts}
            vorplaBalanceEnabled={!!props.vorplaBalanceEnabled}
            addVorplaBalance={!!props.addVorplaBalance}
            onLoadNow={() => close(() => navigateToAccountScreen({ screen: 'VorplaBalance' }))}
            cardFeeInCents={cardFeeInCents}
            onAddBankAccount={() => setStep({ flow: 'ADD_NEW_BANK_ACCOUNT' })}
            onAddCard={() => setStep({ flow: 'ADD_NEW_CARD' })}
            onVerifyMicroDeposits={(account) => setStep({ flow: 'MICRODEPOSIT_VERIFICATION', account })}
            onPayWithCashAtStoresMapPressed={
              onPayInStoreSelected && (() => close(props.onPayWithCashAtStoresMapPressed))
            }
          />
        );
    }
  };

  const before = stepBefore(step);
  return (
    <SheetFrame
      // Another step starts at its top.
      key={step.flow}
      title={i18n.t('selectPaymentMethodBottomSheet.title')}
      isTitleHidden={!!before}
      onBack={before && (() => setStep(before))}
      onClose={() => close()}
      scroll={{ ref: list, onContentSizeChange: showNewCard }}
      foot={
        before ? null : (
          <PageButton
            title={i18n.t('continue')}
            disabled={!choice.isComplete}
            onPress={finish}
            testID="continue-with-method"
          />
        )
      }
    >
      {contentOf()}
    </SheetFrame>
  );
}
