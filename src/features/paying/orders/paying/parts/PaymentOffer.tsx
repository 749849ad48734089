import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { RoktViewName } from '@/features/paying/checkout/model/placementViews';
import { usePlacement } from '@/features/paying/checkout/model/usePlacement';
import { hideRoktAd } from '../../model/orderManagementSlice';

/** A partner's offer comes up once the shopper has had a moment to read that the payment went through. */
export function PaymentOffer() {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector((state) => state.orderManagementSlice.showRoktAd);
  const showOffer = useEffectEvent(usePlacement(RoktViewName.RoktPaymentExperience, 'payment'));
  useEffect(() => {
    if (!isDue) return;
    showOffer();
    dispatch(hideRoktAd());
  }, [dispatch, isDue]);
  return null;
}
