/*
 * Shows what a prepared load will cost, sends its confirmation and then gives way to the receipt.
 * The load status in the store decides what is seen: a skeleton until a matching intent is there,
 * a retry when none could be made, an alert when the load was refused or couldn't be confirmed,
 * and the success sheet once it is loaded. The two sheets exclude each other through isLoaded.
 * Both also depend on a flag in the store, which close lowers.
 */
import { useIsFocused } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { Alert } from '@/components/messages/Alert';
import { RetryNote } from '@/components/messages/RetryNote';
import { AmountRow } from '@/components/page/AmountRow';
import { LeadingFact } from '@/components/page/LeadingFact';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Skeleton } from '@/components/page/Skeleton';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectIsBalanceLoadAsked } from '@/features/shopper/profile/model/menuSelectors';
import { setSbConfirmationBottomSheetVisible } from '@/features/shopper/profile/model/menuSlice';
import { isBankAccount } from '../model/accountTypeHelpers';
import { MethodBox } from '../common/MethodBox';
import { PaymentMethodButton } from '../common/PaymentMethodButton';
import {
  confirmVorplaBalanceLoadIntentRequest,
  createVorplaBalanceLoadIntentRequest,
} from '../model/paymentMethodActions';
import type { PaymentMethodAccount } from '../model/types';
import { TransactionSuccessBottomSheet } from './TransactionSuccessBottomSheet';

/**
 * The cents are the amount the page holds now, which may differ from that of the intent in the
 * store. Without a method the costs and the button stay hidden.
 */
type Props = { cents: number; method?: PaymentMethodAccount; onDone: () => void };

/** What a load will charge, the button that does it, and the receipt. */
export function LoadConfirmationSheet({ cents, method, onDone }: Props) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const advice = useFailureAdvice();
  const isAsked = useAppSelector(selectIsBalanceLoadAsked);
  const {
    vorplaBalanceLoadIntentData: held,
    vorplaBalanceLoadStatus: status,
    vorplaBalanceLoadError: message,
  } = useAppSelector((state) => state.paymentMethodManagement);
  // An intent for another amount counts as none. If the store still holds one of 5000 while the
  // page says 2500, the costs and the button are hidden and send does nothing, so the shopper
  // can't confirm a sum they didn't enter.
  const intent = held?.amount_in_cents === cents ? held : undefined;
  const isSending = status === 'sending';
  // The button keeps its loading state at 'loaded' too, while this sheet gives way to the receipt.
  const isLoaded = status === 'loaded';
  // Amount and fee together, for example 2500 + 100 = 2600. This is the figure on the button and
  // in the terms; the fee is listed separately only if it is above zero.
  const total = intent && intent.amount_in_cents + intent.fee_amount_in_cents;

  const close = () => dispatch(setSbConfirmationBottomSheetVisible(false));
  // Confirms by the uuid of the matching intent and passes along the fee that the shopper was
  // shown. The check repeats the button's own condition and narrows both values for the compiler.
  const send = () => {
    if (!intent || !method) return;
    dispatch(
      confirmVorplaBalanceLoadIntentRequest({
        balance_load_intent_uuid: intent.uuid,
        payment_method_token: method.token,
        fee_amount_in_cents: intent.fee_amount_in_cents,
      }),
    );
  };
  // The flag can stay up while another page lies on top of this one. The focus check hides the
  // sheets then, and they come back when the shopper returns with the flag still up.
  const isShown = isAsked && isFocused;

  return (
    <>
      <Sheet
        title={i18n.t('vorplaBalanceView.confirmTitle')}
        isVisible={isShown && !isLoaded}
        onClose={close}
        foot={
          total && method ? (
            <PageButton
              title={i18n.t('vorplaBalanceView.confirm', { amount: i18n.formatCents(total) })}
              isLoading={isSending || isLoaded}
              onPress={send}
              testID="confirm-load"
            />
          ) : undefined
        }
      >
        {status === 'notStarted' ? (
          <RetryNote
            text={`${i18n.t('vorplaBalanceView.notStarted')} ${advice}`}
            onRetry={() => dispatch(createVorplaBalanceLoadIntentRequest(cents))}
          />
        ) : null}
        {!intent && status !== 'notStarted' ? <Skeleton rows={2} /> : null}
        {intent && total && method ? (
          <>
            <LeadingFact
              label={i18n.t('vorplaBalanceView.amount')}
              value={i18n.formatCents(intent.amount_in_cents)}
            />
            {intent.fee_amount_in_cents > 0 ? (
              <MethodBox>
                <AmountRow label={i18n.t('vorplaBalanceView.fee')} cents={intent.fee_amount_in_cents} />
                <AmountRow label={i18n.t('vorplaBalanceView.total')} cents={total} isTotal />
              </MethodBox>
            ) : null}
            <PaymentMethodButton paymentAccount={method} />
            <VorplaTextV2 dynamicType="Footnote" color="info">
              {i18n.t(isBankAccount(method) ? 'vorplaBalanceView.bankTerms' : 'vorplaBalanceView.cardTerms', {
                amount: i18n.formatCents(total),
              })}
            </VorplaTextV2>
          </>
        ) : null}
        {status === 'refused' ? (
          <Alert color="error" title={message ?? undefined} subTitle={i18n.t('vorplaBalanceView.refused')} />
        ) : null}
        {status === 'unconfirmed' ? (
          <Alert color="warning" subTitle={i18n.t('vorplaBalanceView.unconfirmed')} />
        ) : null}
      </Sheet>
      <TransactionSuccessBottomSheet
        isVisible={isShown && isLoaded}
        onClose={() => {
          // A further call after the flag is down does nothing. Otherwise onDone, which navigates
          // back, could run twice and leave one page too many.
          if (!isAsked) return;
          // The flag goes down before onDone leaves the page; left up, it would still ask for a
          // confirmation on the next visit.
          close();
          onDone();
        }}
      />
    </>
  );
}
