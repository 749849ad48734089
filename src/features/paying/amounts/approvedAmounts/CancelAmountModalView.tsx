/*
 * Asks the shopper to confirm that an approved amount should be cancelled. The cancelling itself
 * is the host's work, reached through a callback. If the host wants the outcome followed, the view
 * reads the cancellation's status from the store: the button shows progress, a failure is reported
 * in place, and a success closes the view.
 */
import { useState } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { Alert } from '@/components/messages/Alert';
import { PageButton } from '@/components/page/PageButton';
import { useOnMount, useWhenTrue } from '@/components/hooks/useOnMount';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { selectCancellationStatus } from '@/features/paying/virtualCards/model/inStoreSelectors';
import type { OpenedFrom } from '../model/types';

export type CancelAmountProps = {
  amountInCents: number;
  onCancelThisAmountPress: () => void;
  /**
   * If left out, keeping the amount simply calls `onCloseModal`.
   */
  onKeepThisAmountPress?: () => void;
  onCloseModal: () => void;
  openedFrom: OpenedFrom;
  /**
   * Waits for the answer: closes on a yes, and says so on a no. The host dispatches `resetDeletePurchaseRequest` before
   * it asks.
   */
  followsRequest?: boolean;
};

export function CancelAmountModalView({
  amountInCents,
  onCancelThisAmountPress,
  onKeepThisAmountPress,
  onCloseModal,
  openedFrom,
  followsRequest,
}: CancelAmountProps) {
  // Without `followsRequest` the status stays 'initial', so the button never shows loading, no
  // failure appears, and closing is left to the host.
  const status = useAppSelector((state) => (followsRequest ? selectCancellationStatus(state) : 'initial'));
  const advice = useFailureAdvice();
  // What an earlier cancellation left behind says nothing about this amount.
  const [wasSent, setWasSent] = useState(false);
  // A result counts only after 'inProgress' has been seen while this view is mounted. If it opens
  // on a leftover 'success', `wasSent` is still false and it stays open; after 'inProgress' and
  // then 'success' it closes. Setting state during rendering is fine here because the `!wasSent`
  // check lets it happen once.
  if (status === 'inProgress' && !wasSent) setWasSent(true);
  useOnMount(() => GAEventCatalog.VCOnDemand.CancelAmountModal.ModalViwed(openedFrom));
  useWhenTrue(wasSent && status === 'success', onCloseModal);

  return (
    <>
      <ViewHeading
        title={i18n.t('vcCancelAmountModal.heading', { amount: i18n.formatCents(amountInCents) })}
        text={i18n.t('vcCancelAmountModal.subHeading')}
      />
      {wasSent && status === 'failure' && (
        <Alert color="error" subTitle={`${i18n.t('vcCancelAmountModal.failed')} ${advice}`} />
      )}
      <PageButton
        buttonType={BUTTON_TYPE.CONTAINED_RED}
        title={i18n.t('vcCancelAmountModal.primaryBtn')}
        isLoading={status === 'inProgress'}
        onPress={() => onCancelThisAmountPress()}
      />
      <PageButton
        kind="quiet"
        title={i18n.t('vcCancelAmountModal.secondaryBtn')}
        onPress={() => (onKeepThisAmountPress ?? onCloseModal)()}
      />
    </>
  );
}
