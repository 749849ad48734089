/*
 * Lists approved purchase requests in a horizontal row with their total, and opens one of two
 * sheets for the request that was pressed. Two pieces of state drive the sheets: which request was
 * chosen, and which sheet is shown. Pressing an item sets both, while closing clears only the
 * second. The sheets stand outside the check for an empty list, so they stay mounted when the last
 * request goes away.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { deletePurchaseRequestRequest, resetDeletePurchaseRequest } from '@/features/inStore/inStoreSlice';
import type { PurchaseRequest } from '@/features/inStore/types';
import {
  calculatePurchaseRequestsTotal,
  getEstimatedPaymentPlanValues,
} from '@/features/inStore/virtualCardHelpers';
import { CancelAmountSliceUpModal } from '@/features/onDemand/approvedAmounts/CancelAmountSliceUpModal';
import { EstimatedPaymentPlanBottomSheetModal } from '@/features/onDemand/approvedAmounts/EstimatedPaymentPlanBottomSheetModal';
import { PreApprovedAmountItem } from '@/features/onDemand/approvedAmounts/PreApprovedAmountItem';
import type { OpenedFrom } from '@/features/onDemand/types';
import { Column } from '../components/Column';

type Props = { purchaseRequests: PurchaseRequest[]; openedFrom: OpenedFrom };

/** The amounts that the lasting card can spend: each shows its plan, and can be cancelled. */
export function PreApprovedAmountView({ purchaseRequests, openedFrom }: Props) {
  const dispatch = useAppDispatch();
  const frameWidth = useFrameWidth();
  // The amount stays while its sheet slides away.
  const [chosen, setChosen] = useState<PurchaseRequest>();
  // One value for both sheets, so that the plan and the cancellation can't be visible together.
  const [shown, setShown] = useState<'plan' | 'cancel'>();
  const events = GAEventCatalog.VCOnDemand;
  // Decides the wording and the width. A single amount fills the frame less a gutter on each side;
  // several take 60% each, so in a frame 400 wide each is 240 and the second is cut at the edge,
  // which hints at scrolling.
  const isOne = purchaseRequests.length === 1;
  // 0 until something has been pressed, because both sheets are rendered, though hidden, from the
  // start.
  const cents = chosen?.available_amount_in_cents ?? 0;
  // Leaves `chosen` alone; clearing it here would turn the amount to 0 while the sheet is still on
  // its way out.
  const hide = () => setShown(undefined);
  const note = (text: string) => (
    <VorplaTextV2 dynamicType="Footnote" color="info">
      {text}
    </VorplaTextV2>
  );

  return (
    <>
      {purchaseRequests.length > 0 && (
        <Section
          title={i18n.t('vcPreApprovedAmountView.title', {
            amountText: i18n.t(isOne ? 'vcPreApprovedAmountView.amount' : 'vcPreApprovedAmountView.amounts'),
          })}
          right={note(
            i18n.t('vcPreApprovedAmountView.totalPRs', {
              amount: i18n.formatCents(calculatePurchaseRequestsTotal(purchaseRequests)),
            }),
          )}
        >
          <Column gap={Spacing.EIGTH}>
            <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
              {purchaseRequests.map((request) => (
                <PreApprovedAmountItem
                  key={request.uuid}
                  item={request}
                  containerStyle={{ width: isOne ? frameWidth - 2 * GUTTER : frameWidth * 0.6 }}
                  onItemPress={(item) => {
                    events.VCScreen.OnActiveAmountPress(openedFrom);
                    setChosen(item);
                    setShown('plan');
                  }}
                  onCancelPress={(item) => {
                    // The state of an earlier deletion is reset before the sheet opens, since that
                    // sheet follows the request and would otherwise start from the old outcome.
                    dispatch(resetDeletePurchaseRequest());
                    setChosen(item);
                    setShown('cancel');
                  }}
                />
              ))}
            </ScrollView>
            {note(
              `${i18n.t('vcPreApprovedAmountView.spendUpTo')} ${i18n.t('vcPreApprovedAmountView.reduceSP')}`,
            )}
          </Column>
        </Section>
      )}
      <EstimatedPaymentPlanBottomSheetModal
        isVisible={shown === 'plan'}
        openedFrom={openedFrom}
        items={getEstimatedPaymentPlanValues(cents, chosen?.number_of_payments)}
        onModalClose={hide}
        onContinueClick={() => {
          // Continuing does nothing beyond closing: it records the event and hides the sheet,
          // while `onModalClose` hides it without this event.
          events.EstimatePaymentPlanModal.ModalClosed(openedFrom);
          hide();
        }}
      />
      <CancelAmountSliceUpModal
        followsRequest
        isVisible={shown === 'cancel'}
        openedFrom={openedFrom}
        amountInCents={cents}
        onCancelThisAmountPress={() => {
          events.CancelAmountModal.YesCancelAmountPress(openedFrom);
          // Only starts the deletion. `shown` stays at `cancel`, so the sheet remains open during
          // the request and goes when it calls `onCloseModal`.
          if (chosen) dispatch(deletePurchaseRequestRequest(chosen.uuid));
        }}
        onCloseModal={() => {
          events.CancelAmountModal.ModalClosed(openedFrom);
          hide();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ row: { gap: Spacing.EIGTH } });
