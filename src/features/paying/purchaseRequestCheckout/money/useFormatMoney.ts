/*
 * Binds formatMoney to the profile's currency, so that callers pass only cents.
 */
import { useAppSelector } from '@/core/store/hooks';
import { getUserCurrencyCode } from '@/core/utils/general';
import { formatMoney } from './formatHelpers';

export type FormatMoney = (cents: number, withCents?: boolean) => string;

/** Writes cents in the shopper's own currency. */
export function useFormatMoney(): FormatMoney {
  // Falls back to 'USD' while there is no profile or it yields no currency code.
  const currencyCode = useAppSelector(
    ({ profileManagement: { profile } }) => (profile && getUserCurrencyCode(profile)) || 'USD',
  );
  return (cents, withCents) => formatMoney(currencyCode, cents, withCents);
}
