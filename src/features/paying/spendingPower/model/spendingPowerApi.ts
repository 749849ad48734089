import { answerOf, list, record } from '@/core/http/answer';
import { get } from '@/core/http/client';
import type { CounterOffer, MerchantSpendingPower } from './types';

const merchantPower = record<MerchantSpendingPower>({
  // Null is the empty code of a shopper who isn't declined. A missing one declines.
  decline_code: (sent) => (sent === null ? '' : (sent as string | undefined)),
});

export const getMerchantSpendingPowerLimit = (merchantUUID: string) =>
  answerOf(
    get(`/v1/get-merchant-spending-power/${encodeURIComponent(merchantUUID)}`, {
      nullSays: ['decline_code'],
    }),
    merchantPower,
  );

export const getCounterOffer = () =>
  answerOf(get('/v1/counteroffer/example'), record<CounterOffer>({ payment_plans: list }));
