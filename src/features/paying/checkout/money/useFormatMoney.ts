/*
 * Binds formatMoney to the currency of the stored profile, so that components pass only cents;
 * without a profile or a currency code, amounts are written in USD.
 */
import { useAppSelector } from '@/core/store/hooks';
import { getUserCurrencyCode } from '@/core/utils/general';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { formatMoney } from './formatHelpers';

export type FormatMoney = (cents: number, withCents?: boolean) => string;

/** Writes cents in the shopper's own currency. */
export function useFormatMoney(): FormatMoney {
  const currencyCode = useAppSelector(
    (state) => (selectProfile(state) && getUserCurrencyCode(selectProfile(state))) || 'USD',
  );
  return (cents, withCents) => formatMoney(currencyCode, cents, withCents);
}
