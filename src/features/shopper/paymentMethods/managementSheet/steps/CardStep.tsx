/*
 * Shows the card form as a step of the sheet and decides where a saved card leads. The flow and
 * the component set the form's options, and choiceAfter names the choice that waits for the card,
 * if there is one. After a save, finish asks for a reload, logs, and then either steps on with the
 * card's token noted or ends with a success text.
 */
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { CardPaymentMethodSliceUpModalContent } from '../../cardForm/CardPaymentMethodSliceUpModalContent';
import { getPaymentMethodsRequest } from '../../model/paymentMethodActions';
import { selectPaymentCards } from '../../model/paymentMethodSelectors';
import type { CardPaymentMethodResponse } from '../../model/types';
import type { SheetComponent, SheetFlow } from '../../model/managementSheet/flowIdConstants';
import type { SheetState } from '../../model/managementSheet/sheetMachine';
import { cardSaved } from '../../model/managementSheet/successTexts';
import type { StepProps } from '../../model/managementSheet/useManagementSheet';

/** A card that is added on the way to a choice leads back to it. */
function choiceAfter({ flow, component }: SheetState): SheetComponent | undefined {
  // Tested before the steps, so a card added anywhere in this flow returns to the same choice.
  if (flow === 'set-new-default') return 'set-default';
  if (component === 'dp-add-card-change-default') return 'dp-change-default';
  if (component === 'dp-add-card-remove-default') return 'dp-remove-default';
  if (component === 'dp-add-card-delete-default') return 'dp-set-new-default-delete';
  // From here on only the plain 'add-card' step can lead to a choice. 'edit-card' in
  // 'default-downpayment-flow', for instance, gives undefined and ends with the success text.
  if (component !== 'add-card') return undefined;
  if (flow === 'default-downpayment-flow') return 'replace-downpayment-method';
  return flow === 'default-scheduled-payment-flow' ? 'replace-scheduled-payment-method' : undefined;
}

/**
 * Other flows log nothing here. The caller has already checked that the card became a first
 * default in the late saver design.
 */
function logNewDefault(flow: SheetFlow): void {
  const { DownPaymentMethod, CardPaymentMethod } = GAEventCatalog.LateSaverFee;
  if (flow === 'setup-payment-method') DownPaymentMethod.AddPaymentMethodSuccessful();
  if (flow === 'card_actions') CardPaymentMethod.AddPaymentMethodSuccessful();
}

/** Adds a card, or renews one. */
export function CardStep({ sheet, onScanCardTap }: StepProps & { onScanCardTap: () => void }) {
  const dispatch = useAppDispatch();
  const hasNoCard = useAppSelector(selectPaymentCards).length === 0;
  const { flow, component, account, isLateSaver } = sheet;
  const isEdit = component === 'edit-card' || component === 'edit-card-payment-method';
  const isSecondOfSetup = component === 'add-another-card';
  // Where a choice follows, it also turns off both default options in the form, so the choice
  // decides and not the form.
  const next = choiceAfter(sheet);

  const finish = (card: CardPaymentMethodResponse, isFirstDefault: boolean) => {
    dispatch(getPaymentMethodsRequest());
    if (isFirstDefault && isLateSaver) logNewDefault(flow);
    if (isEdit && flow === 'down_payment_actions')
      GAEventCatalog.LateSaverFee.DownPaymentMethod.EditPaymentMethodSuccessful();
    // In the first design, the first card leads on to the question about the other payments, and
    // that goes before any waiting choice.
    const asksForScheduled = !isLateSaver && component === 'add-first-card';
    const to = asksForScheduled ? 'select-payment-method-to-add-default' : next;
    if (to) {
      // The name of the note is worked out from the flow: a card from 'set-new-default' is noted
      // as downChoice, one from 'default-scheduled-payment-flow' as scheduledChoice. The same send
      // clears the draft, so the card's details don't linger for the next form.
      const choice = flow === 'default-scheduled-payment-flow' ? 'scheduledChoice' : 'downChoice';
      sheet.send({
        type: 'stepped',
        to,
        isFinished: true,
        notes: { cardDraft: undefined, [choice]: card.account_token },
      });
      return;
    }
    // Where the answer has no short id, the one of the card being edited is used, and an empty
    // text if there is neither.
    const shortId = card.short_id || account?.account_short_id || '';
    sheet.succeed(cardSaved({ scheme: card.card_scheme, shortId, isEdit, isFirstDefault }));
  };

  // The address step replaces this form, so the draft is sent along when leaving and comes back
  // through preFilledValues. The second card of the set-up can't be taken for first payments and
  // is marked for scheduled ones instead.
  return (
    <CardPaymentMethodSliceUpModalContent
      // The form reads what it starts with only once, and a scan may come back to it late.
      key={sheet.cardDraft?.pan}
      removePaddingHorizontal
      preventPaymentMethodsRefresh
      preFilledValues={sheet.cardDraft}
      isPrepaid={component === 'add-prepaid-card'}
      isInitialFlow={flow === 'setup-payment-method'}
      isFirstCardAdded={hasNoCard}
      isEditingCard={isEdit}
      selectedPMAccount={account}
      disableAsDownPayment={!!next || isSecondOfSetup || flow === 'down_payment_actions'}
      disableAsScheduledPayment={isLateSaver || !!next}
      markDefaultScheduledPayment={isSecondOfSetup}
      onScanCardTap={onScanCardTap}
      onAddAddressPress={(cardDraft) =>
        sheet.send({ type: 'stepped', to: 'add-new-address', notes: { cardDraft } })
      }
      defaultDownPaymentOnSuccess={(_scheme, _shortId, card, isFirstDefault) => finish(card, isFirstDefault)}
    />
  );
}
