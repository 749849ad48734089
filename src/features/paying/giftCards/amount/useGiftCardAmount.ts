/*
 * Gathers what a screen needs to take the amount of a gift card at one store. On mount, and when
 * the store changes, it requests the store's details and available cards; the answers and the
 * amount itself are read from the Redux state. Only the error message is local, and the shared
 * check and change hooks set it.
 */
import { useState, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { GiftCardMerchant } from '@/features/stores/storeDirectory/model/storeHelpers';
import { getMerchantAvailableGiftCardsRequest } from '../model/giftCardActions';
import { selectGiftCardAmountInCents, selectMerchantGiftCardDetails } from '../model/giftCardSelectors';
import { getGiftCardMerchantDetailsRequest } from '../model/giftCardSlice';
import { useAmountValidation, useChangeDollarAmount, useCheckSpendingRequest } from '../model/amountHooks';
import { denominationsOnSale } from '../model/amountRules';

/** The amount of a purchase at one store, with the store's limits, terms and cards that it is held against. */
export function useGiftCardAmount(merchant: GiftCardMerchant) {
  const dispatch = useAppDispatch();
  const { merchant_uuid: uuid } = merchant;
  const details = useAppSelector(selectMerchantGiftCardDetails);
  // The slice remembers which store its status belongs to. Until it names this one the status
  // reads 'initial', so a 'done' left by another store doesn't pass off its limits as this
  // store's.
  const status = useAppSelector(({ giftCardSlice: slice }) =>
    slice.merchantUUID === uuid ? slice.merchantGiftCardDetailsStatus : 'initial',
  );
  const cents = useAppSelector(selectGiftCardAmountInCents) ?? 0;
  const [errorMessage, setError] = useState('');
  const check = useCheckSpendingRequest(merchant, setError);
  // Gets `check` and the same setter, so typing and an explicit check write to one message.
  const change = useChangeDollarAmount(check, setError);
  const isUnbuyable = useAmountValidation();
  // By its value, so that the product that is bought is always the amount that is shown.
  const denomination = denominationsOnSale(details.denominations).find((one) => one.value_in_cents === cents);

  useEffect(() => {
    dispatch(getGiftCardMerchantDetailsRequest(uuid));
    dispatch(getMerchantAvailableGiftCardsRequest(uuid));
  }, [dispatch, uuid]);

  return {
    cents,
    denomination,
    errorMessage,
    terms: details.terms,
    change,
    check,
    areLimitsKnown: status === 'done',
    haveLimitsFailed: status === 'error',
    // Asks again for the details alone, since the status comes from them and not from the cards.
    reloadLimits: () => void dispatch(getGiftCardMerchantDetailsRequest(uuid)),
    isUnbuyable: status !== 'done' || isUnbuyable(merchant, { amount: cents, errorMessage, denomination }),
  };
}

export type GiftCardAmount = ReturnType<typeof useGiftCardAmount>;
