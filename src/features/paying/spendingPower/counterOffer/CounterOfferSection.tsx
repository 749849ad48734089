/*
 * Fetches the counter offer, shows it as a banner and opens the sheet with the example on a press.
 * Banner and sheet get the same increase, so they can't name different amounts.
 */
import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectCounterOffer } from '../model/spendingPowerSelectors';
import { getCounterOfferRequest } from '../model/spendingPowerSlice';
import { CounterOfferBottomSheet } from './CounterOfferBottomSheet';
import { SpendingPowerIncreaseBanner } from './SpendingPowerIncreaseBanner';

/** The offer with its example, which is worked out anew for every amount that is `available`. Without one, nothing. */
export function CounterOfferSection({ available }: { available: number }) {
  const dispatch = useAppDispatch();
  const offer = useAppSelector(selectCounterOffer);
  const [isOpen, setOpen] = useState(false);
  // The request doesn't carry `available`; the amount is a dependency only so that a change of it
  // asks for a new offer.
  useEffect(() => {
    dispatch(getCounterOfferRequest());
  }, [dispatch, available]);

  const increase = offer?.increased_spending_power_in_cents ?? 0;
  // An offer without an increase, or with one of 0 or less, counts as no offer, and an open sheet
  // goes with the banner.
  if (!offer || increase <= 0) return null;
  return (
    <>
      <SpendingPowerIncreaseBanner increasedSpendingPowerInCents={increase} onPress={() => setOpen(true)} />
      {isOpen && (
        <CounterOfferBottomSheet
          increasedSpendingPowerInCents={increase}
          currentSpendingPower={offer.current_spending_power_in_cents}
          paymentPlans={offer.payment_plans}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}
