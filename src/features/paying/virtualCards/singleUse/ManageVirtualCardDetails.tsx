/*
 * Shows one card with its wallet buttons and in-store instructions, above a button that starts
 * cancelling it. Pressing that button cancels nothing: it sets a flag that shows a bottom sheet,
 * and the sheet carries the actions. Both the page and the sheet draw on a single call of the
 * actions hook, so they work on the same card.
 */
import { useState } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Collapse } from '@/components/select/Collapse';
import type { VirtualCardPurchaseRequest } from '../model/types';
import { InStoreStep } from './StorePaymentRescheduleInstructionView';
import { ManageCardDetailBottomSheet } from './ManageCardDetailBottomSheet';
import { ManageCardDetailView } from './ManageCardDetailView';
import { useSingleUseCardActions } from '../model/useSingleUseCardActions';

/** One single-use card on a page of its own. */
export function ManageVirtualCardDetails({
  singleUseCardPR,
}: {
  singleUseCardPR: VirtualCardPurchaseRequest;
}) {
  const [isAsking, setIsAsking] = useState(false);
  const close = () => setIsAsking(false);
  // The hook gets the same close function as the sheet's own two exits, so each of these ways out
  // hides the sheet. It ignores any argument and can only hide.
  const actions = useSingleUseCardActions(singleUseCardPR, close);
  return (
    <>
      <Page
        foot={
          <PageButton
            kind="destructive"
            title={i18n.t('manageCardDetail.cancelCard')}
            onPress={() => setIsAsking(true)}
          />
        }
      >
        <ManageCardDetailView
          cardPR={singleUseCardPR}
          flow="od_single_use_vc"
          addToApplePay={actions.addToApplePay}
          addToGooglePay={actions.addToGooglePay}
        />
        <Collapse
          collapseHeaderProps={{ headerTitle: i18n.t('virtualCardHowToUse.header.inStore') }}
          content={<InStoreStep />}
        />
      </Page>
      <ManageCardDetailBottomSheet
        {...actions}
        isCancelOnly
        isVisible={isAsking}
        cardPR={singleUseCardPR}
        onCloseModal={close}
        onKeepCardActive={close}
      />
    </>
  );
}
