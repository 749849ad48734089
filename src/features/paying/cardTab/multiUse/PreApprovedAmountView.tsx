/*
 * Lists the approved amounts in a row that scrolls sideways and opens one of three sheets for
 * them. A press on an amount goes through `open`, which leads to the payment plan or to the
 * amount's own card; its cancel button leads to the third sheet, which dispatches the deletion.
 * The sheets stand outside the check for an empty list, so cancelling the last amount removes the
 * section but leaves its sheet mounted.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useOnDemandFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { Column } from '@/components/layout/Column';
import { selectSingleUseCards } from '@/features/paying/virtualCards/model/inStoreSelectors';
import {
  deletePurchaseRequestRequest,
  resetDeletePurchaseRequest,
} from '@/features/paying/virtualCards/model/inStoreSlice';
import type { PurchaseRequest, VirtualCardPurchaseRequest } from '@/features/paying/virtualCards/model/types';
import {
  calculatePurchaseRequestsTotal,
  getEstimatedPaymentPlanValues,
  prIsOnDemandPR,
} from '@/features/paying/virtualCards/model/virtualCardHelpers';
import { CancelAmountSliceUpModal } from '@/features/paying/amounts/approvedAmounts/CancelAmountSliceUpModal';
import { EstimatedPaymentPlanBottomSheetModal } from '@/features/paying/amounts/approvedAmounts/EstimatedPaymentPlanBottomSheetModal';
import { PreApprovedAmountItem } from '@/features/paying/amounts/approvedAmounts/PreApprovedAmountItem';
import type { OpenedFrom } from '@/features/paying/amounts/model/types';
import { useCardPlacement } from '@/features/paying/virtualCards/model/useCardPlacement';
import { SingleUseCardSheet } from '@/features/paying/virtualCards/singleUse/SingleUseCardSheet';

type Props = {
  purchaseRequests: PurchaseRequest[];
  openedFrom: OpenedFrom;
  /** Gets the store that a single-use card is tied to. */
  onShopPress?: (merchantUUID?: string) => void;
};

/** The shopper's approved amounts. Each shows its plan, or its own card if it has one, and can be cancelled. */
export function PreApprovedAmountView({ purchaseRequests, openedFrom, onShopPress }: Props) {
  const dispatch = useAppDispatch();
  const frameWidth = useFrameWidth();
  // The amount stays while its sheet slides away.
  const [chosen, setChosen] = useState<PurchaseRequest>();
  // One value for all three sheets, so two of them can't be open together. Undefined means that
  // all are closed.
  const [shown, setShown] = useState<'plan' | 'cancel' | 'card'>();
  const isOnDemand = useOnDemandFeature();
  const cards = useAppSelector(selectSingleUseCards);
  // Kept after closing as well: the sheet is rendered only while there is a card, so clearing it
  // would cut the closing short.
  const [card, setCard] = useState<VirtualCardPurchaseRequest>();
  const place = useCardPlacement('od_spending_power');
  const events = GAEventCatalog.VCOnDemand;
  // A single amount fills the frame between the gutters. Several take 60% each: in a frame 400
  // wide that is 240, so the second is cut off at the edge and shows that the row scrolls.
  const isOne = purchaseRequests.length === 1;
  // Two sheets are mounted before anything has been pressed, and they get 0 until then.
  const cents = chosen?.available_amount_in_cents ?? 0;
  // Changes only which sheet is visible. What the sheets are about stays in `chosen` and `card`.
  const hide = () => setShown(undefined);
  const open = (item: PurchaseRequest) => {
    events.VCScreen.OnActiveAmountPress(openedFrom);
    // Only an on-demand amount can have a card of its own, so the others go straight to their
    // plan.
    if (!prIsOnDemandPR(item, isOnDemand)) {
      setChosen(item);
      setShown('plan');
      return;
    }
    // The amounts come from the props and the cards from the store, so the uuid of the purchase
    // request is what ties them together. An amount whose card isn't in the store has been logged
    // as pressed, but opens nothing.
    const own = cards.find(({ purchase_request }) => purchase_request.uuid === item.uuid);
    if (!own) return;
    GAEventCatalog.OnDemand.SpSingleUseCardPress(...place, 'active_single_use_card');
    // Both updates land in one render, so the sheet appears with the right card. It is keyed by
    // the request's uuid: another amount's card mounts a new sheet, without state left from the
    // one before.
    setCard(own);
    setShown('card');
  };
  const note = (text: string) => (
    <VorplaTextV2 dynamicType="Footnote" color="info">
      {text}
    </VorplaTextV2>
  );

  return (
    <>
      {purchaseRequests.length > 0 && (
        <Section
          title={i18n.t(
            isOnDemand ? 'vcPreApprovedAmountView.titleOnDemand' : 'vcPreApprovedAmountView.title',
            {
              amountText: i18n.t(
                isOne ? 'vcPreApprovedAmountView.amount' : 'vcPreApprovedAmountView.amounts',
              ),
            },
          )}
          right={note(
            i18n.t('vcPreApprovedAmountView.totalPRs', {
              amount: i18n.formatCents(calculatePurchaseRequestsTotal(purchaseRequests)),
            }),
          )}
        >
          <Column gap={Spacing.EIGTH}>
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={false}
              style={styles.wide}
              contentContainerStyle={styles.row}
            >
              {purchaseRequests.map((request) => (
                <PreApprovedAmountItem
                  key={request.uuid}
                  item={request}
                  containerStyle={{ width: isOne ? frameWidth - 2 * GUTTER : frameWidth * 0.6 }}
                  onItemPress={open}
                  onCancelPress={(item) => {
                    // Done before the sheet opens, so that it doesn't start with the outcome of an
                    // earlier cancellation.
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
          // Hides the sheet as `onModalClose` does, and logs the press too.
          events.EstimatePaymentPlanModal.ModalClosed(openedFrom);
          hide();
        }}
      />
      {card && (
        <SingleUseCardSheet
          key={card.purchase_request.uuid}
          cardPR={card}
          isVisible={shown === 'card'}
          setIsVisible={(isVisible) => setShown(isVisible ? 'card' : undefined)}
          onShopPress={onShopPress}
        />
      )}
      <CancelAmountSliceUpModal
        followsRequest
        isVisible={shown === 'cancel'}
        openedFrom={openedFrom}
        amountInCents={cents}
        onCancelThisAmountPress={() => {
          // The sheet isn't hidden here. It stays until it calls `onCloseModal`.
          events.CancelAmountModal.YesCancelAmountPress(openedFrom);
          // The cancel button sets `chosen` before it shows this sheet, so the check is there for
          // the type.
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

/**
 * The negative margin lets the row scroll to both edges of the frame, past the section's gutters.
 * The padding of the same size puts the first and last item back in line with the rest of the
 * page.
 */
const styles = StyleSheet.create({
  wide: { marginHorizontal: -GUTTER },
  row: { gap: Spacing.EIGTH, paddingHorizontal: GUTTER },
});
