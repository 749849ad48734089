/*
 * Fills one sheet with the steps for viewing, choosing, adding or editing the payment method of a
 * plan. The payment object decides which step is on screen: its content is the current step, show
 * moves to another, and close ends the visit. A shopper who came to join without a method can add
 * a card and have the join continue straight away. Cards and methods are read from the store, and
 * a new default is saved there by a request.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Alert } from '@/components/messages/Alert';
import { GUTTER } from '@/components/page/frame';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { Sheet } from '@/components/page/Sheet';
import { RadioBox } from '@/components/inputs/RadioBox';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CardPaymentMethodSliceUpModalContent } from '@/features/shopper/paymentMethods/cardForm/CardPaymentMethodSliceUpModalContent';
import { PaymentMethodIcon } from '@/features/shopper/paymentMethods/common/PaymentMethodIcon';
import { setDefaultFirstPaymentAccountRequest } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { isCardAccount } from '@/features/shopper/paymentMethods/model/paymentMethodHelpers';
import {
  selectAvailableDownPaymentMethods,
  selectPaymentCards,
} from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { describeNumber, titleOf } from '@/features/shopper/paymentMethods/model/paymentMethodTexts';
import { dueToday, trialOf } from '../../model/planHelpers';
import { planDate, priceOf, trialUnitOf } from '../../model/planTexts';
import type { SubscriptionPlan } from '../../model/types';
import { FreeTrialNoPaymentMethodBottomSheetView } from './FreeTrialNoPaymentMethodBottomSheetView';
import { BottomSheetComponent as Content } from './sheetConstants';
import type { PlanPayment } from './usePlanPaymentMethod';

/**
 * Without joining, the sheet only manages the method: the trial explanation is not shown and
 * adding a card joins nothing.
 */
type Props = {
  payment: PlanPayment;
  /** The plan that is being joined, and what joins it once a shopper without a card has added one. */
  joining?: { plan: SubscriptionPlan; onCardAdded: () => void };
};

function Step({ title, children }: { title: TextKey; children: ReactNode }) {
  return (
    <View style={styles.step}>
      <VorplaTextV2 dynamicType="Title3" accessibilityRole="header">
        {i18n.t(title)}
      </VorplaTextV2>
      {children}
    </View>
  );
}

/**
 * Used for both adding and editing. When it continues a join, the heading and the button say so
 * and name the amount due, because saving the card then also leads to the charge.
 */
function CardForm({ payment, joining }: Props) {
  const { navigate } = useNavigation();
  const hasCards = useAppSelector(selectPaymentCards).length > 0;
  // Saving the card makes it the default, before the form has finished.
  const [toJoin] = useState(payment.method ? undefined : joining);
  // Editing passes the current method to the form. For a new card nothing is passed, so the form
  // is not tied to an existing account.
  const isEditing = payment.content === Content.EDIT_PAYMENT_METHOD;
  // For Canadian shoppers a new card is marked as default for both first and scheduled payments;
  // for others neither mark is set.
  const isCanadian = ConfigMap.isUserCA();
  // Runs once the form has succeeded. A default card closes the sheet and, if a join was waiting,
  // continues it. A new card that is not the default leads to the choice of methods instead, and
  // an edited one just closes the sheet.
  const goOn = (isDefault: boolean) => {
    // A new default has brought the list along.
    if (!isDefault) payment.reload();
    // Returns before onCardAdded on purpose of order: the plan is charged to the default method,
    // which this card is not, so the shopper has to choose first.
    if (!isDefault && !isEditing) return payment.show(Content.SUCCESS_CARD);
    payment.close();
    toJoin?.onCardAdded();
  };
  return (
    <CardPaymentMethodSliceUpModalContent
      addCardBottomSheetHeading={toJoin && i18n.t('AddCardBottomSheet.subscriptionHeading')}
      addCardBottomSheetBtnText={
        toJoin &&
        i18n.t('AddCardBottomSheet.joinSubscriptionBtn', {
          productName: toJoin.plan.Name,
          amount: i18n.formatCents(dueToday(toJoin.plan)),
        })
      }
      markDefaultFirstPayment={isCanadian}
      markDefaultScheduledPayment={isCanadian}
      isFirstCardAdded={!hasCards}
      isEditingCard={isEditing}
      selectedPMAccount={isEditing ? payment.method : undefined}
      defaultDownPaymentOnSuccess={(_scheme, _digits, _card, isDefault) => goOn(isDefault)}
      onAddAddressPress={() => {
        // The sheet is closed before navigating, so it does not stay open over the profile.
        payment.close();
        navigate('Profile');
      }}
    />
  );
}

/**
 * A tap on a method changes only the local token. The default stays as it was until the shopper
 * confirms, so closing the sheet drops the choice.
 */
function MethodChoice({ payment }: Props) {
  const dispatch = useAppDispatch();
  const methods = useAppSelector(selectAvailableDownPaymentMethods);
  // Starts from the current method, or from nothing if there is none; the confirm button is then
  // disabled until a method is picked.
  const [token, setToken] = useState(payment.method?.token);
  const [status, setStatus] = useState<'saving' | 'failed'>();
  const save = () => {
    // Confirming the method already in use needs no request and simply closes the sheet.
    if (!token || token === payment.method?.token) return payment.close();
    // Also clears an earlier failure, so the error disappears while a new attempt runs.
    // payment.close is handed to the request as a callback, and the last callback puts the status
    // on 'failed', which ends the loading state and leaves the sheet open for another try.
    setStatus('saving');
    dispatch(
      setDefaultFirstPaymentAccountRequest(token, payment.close, true, false, undefined, () =>
        setStatus('failed'),
      ),
    );
  };
  return (
    <Step title="planPayment.choose">
      {payment.content === Content.SUCCESS_CARD ? (
        <Alert color="success" title={i18n.t('planPayment.cardAdded')} />
      ) : null}
      <VorplaTextV2 dynamicType="Body" color="info">
        {i18n.t(methods.length > 0 ? 'planPayment.chooseNote' : 'planPayment.noneFits')}
      </VorplaTextV2>
      <View fsClass="fs-exclude" style={styles.choices}>
        {methods.map((method) => (
          <RadioBox
            key={method.token}
            title={titleOf(method)}
            subtitle={describeNumber(method)}
            isSelected={method.token === token}
            onPress={() => setToken(method.token)}
          />
        ))}
      </View>
      {status === 'failed' ? <Alert color="error" title={i18n.t('planPayment.changeFailed')} /> : null}
      <PageButton
        title={i18n.t('planPayment.use')}
        disabled={!token}
        isLoading={status === 'saving'}
        onPress={save}
      />
      <PageButton
        kind="quiet"
        title={i18n.t('lumivoAndPremiumModalV2.addCard')}
        onPress={() => payment.show(Content.ADD_CARD)}
      />
    </Step>
  );
}

/**
 * Picks the step for the current content. Two steps also need data, and when that is missing they
 * fall through to the card form, so the sheet is never empty.
 */
function SheetContent(props: Props) {
  const { payment, joining } = props;
  const { content, method, show } = payment;
  const trial = trialOf(joining?.plan);
  // A card that was just added leads to the same list as a wish to replace the method;
  // MethodChoice only puts a success message above it.
  if (content === Content.REPLACE_DOWNPAYMENT_METHOD || content === Content.SUCCESS_CARD)
    return <MethodChoice {...props} />;
  // Without a method there are no details to show, and the shopper gets the card form instead.
  // Editing is offered for cards only, while any method can be replaced.
  if (content === Content.PAYMENT_METHOD_DETAIL && method) {
    return (
      <Step title="paymentMethodSubscription.title">
        <Row
          fsClass="fs-exclude"
          left={<PaymentMethodIcon selectedPaymentMethod={method} />}
          title={titleOf(method)}
          subtitle={describeNumber(method)}
        />
        <PageButton
          title={i18n.t('planPayment.useAnother')}
          onPress={() => show(Content.REPLACE_DOWNPAYMENT_METHOD)}
        />
        {isCardAccount(method) ? (
          <PageButton
            kind="quiet"
            title={i18n.t('planPayment.edit')}
            onPress={() => show(Content.EDIT_PAYMENT_METHOD)}
          />
        ) : null}
      </Step>
    );
  }
  // The explanation quotes the plan's price, trial and renewal date, so it needs both a plan being
  // joined and a trial on it. Its button moves on to the card form within the same sheet.
  if (content === Content.FREE_TRIAL_ADD_CARD && joining && trial) {
    return (
      <FreeTrialNoPaymentMethodBottomSheetView
        onAddCardPress={() => show(Content.ADD_CARD)}
        subscriptionAmount={priceOf(joining.plan)}
        subscriptionProduct={joining.plan.Name}
        trialAmount={trial.Amount}
        trialFrequency={trialUnitOf(trial)}
        trialRenewalDate={planDate(joining.plan.RenewalDate)}
      />
    );
  }
  // Reached for adding and editing, and for the steps above whose data is missing.
  return <CardForm {...props} />;
}

/** Shows, changes, edits or adds the method that a plan is charged to. */
export function PlanPaymentSheet(props: Props) {
  // Whether the sheet is open is decided by payment alone, so closing it by hand and finishing a
  // step go through the same close.
  const { isOpen, close } = props.payment;
  // With 'handled', a tap on a button works while the keyboard is open; otherwise the first tap
  // would only dismiss the keyboard.
  return (
    <Sheet
      isVisible={isOpen}
      title={i18n.t('paymentMethodSubscription.title')}
      isTitleHidden
      isFlush
      onClose={close}
    >
      <ScrollView keyboardShouldPersistTaps="handled">
        <SheetContent {...props} />
      </ScrollView>
    </Sheet>
  );
}

/**
 * Steps bring their own side and bottom padding, since the scroll view around them adds none.
 */
const styles = StyleSheet.create({
  step: { gap: 12, paddingHorizontal: GUTTER, paddingBottom: GUTTER },
  choices: { gap: 8 },
});
