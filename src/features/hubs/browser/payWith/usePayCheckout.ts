import { useState } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { vorplaCardDetailsRequest } from '@/features/paying/inStore/model/inStoreActions';
import {
  getOnDemandPurchaseRequestsRequest,
  getPurchaseRequestsRequest,
} from '@/features/paying/inStore/model/inStoreSlice';
import { useCreateCheckout } from '@/features/paying/onDemand/model/useCreateCheckout';
import { useOpenCheckout } from '@/features/paying/onDemand/model/useOpenCheckout';
import { useReloadSpendingPower } from '@/features/paying/onDemand/model/useReloadSpendingPower';
import { getMerchantSpendingPowerLimitRequest } from '@/features/paying/spendingPowerManagement/model/spendingPowerSlice';
import { NavigationService } from '@/navigation/routes/service';
import { useVisit } from '../visitContext';
import type { PanelChange } from '../model/panelState';
import { useOwnCards } from './useOwnCards';

type Options = { change: (change: PanelChange) => void; showsLastingCard: boolean };

/** Opens the checkout of an amount, and shows what came of it over the store's page. */
export function usePayCheckout({ change, showsLastingCard }: Options) {
  const dispatch = useAppDispatch();
  const { merchantUuid } = useVisit();
  const { giftCards } = useOwnCards();
  const reloadSpendingPower = useReloadSpendingPower();
  const { createMultiUse } = useCreateCheckout();
  const [requestedCents, setRequestedCents] = useState<number>();
  const [approvedCents, setApprovedCents] = useState<number>();

  const reload = () => {
    reloadSpendingPower();
    if (merchantUuid) dispatch(getMerchantSpendingPowerLimitRequest(merchantUuid));
  };
  const leaveCheckout = () => {
    NavigationService.goBack();
    setApprovedCents(requestedCents);
    setRequestedCents(undefined);
    reload();
  };
  const showLastingCard = () => {
    if (!showsLastingCard) change({ start: { name: 'amountApproved' } });
    else if (giftCards.length > 0) change({ sheet: 'giftCards', startsWith: 'lastingCard' });
    else change({ sheet: 'lastingCard' });
  };
  const onLastingCardReady = () => {
    leaveCheckout();
    dispatch(getPurchaseRequestsRequest());
    dispatch(vorplaCardDetailsRequest());
    showLastingCard();
  };
  const onSingleUseCardCreated = (newCard: string) => {
    leaveCheckout();
    dispatch(getOnDemandPurchaseRequestsRequest());
    const sheet = giftCards.length > 0 ? 'giftCards' : 'singleUseCards';
    change({ sheet, startsWith: 'singleUseCards', newCard });
  };
  const backToAmount = (cents = 0) => {
    setRequestedCents(cents);
    change({ start: { name: 'pay', asksForAmount: true } });
  };

  const outcomes = {
    purchaseRequestAmount: requestedCents ?? 0,
    onSuccess: onLastingCardReady,
    onSingleUseCardCreated,
    onJoiningLumivoFromCheckout: onLastingCardReady,
  };
  const opening = {
    from: 'webview',
    native: { ...outcomes, is_from_merchant: true, onClose: backToAmount },
    web: { ...outcomes, onFailure: () => backToAmount(requestedCents) },
  } as const;
  useOpenCheckout('multiUse', opening);
  useOpenCheckout('singleUse', opening);

  return {
    requestedCents,
    setRequestedCents,
    approvedCents,
    checkOut(cents: number) {
      setRequestedCents(cents);
      createMultiUse(cents);
    },
  };
}
