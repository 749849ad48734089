import { type ComponentType, lazy, Suspense, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { clearPromoCode } from '../model/vorplaSpendPromoSlice';
import type { RedeemCodeSuccessProps } from './RedeemCodeSuccess';

/** Loaded only when needed: `PromoCodeOutcome` is mounted at every start, but its sheet is hardly ever shown. */
const RedeemCodeSuccess = lazy<ComponentType<RedeemCodeSuccessProps>>(() =>
  import('./RedeemCodeSuccess').then(
    (module) => ({ default: module.RedeemCodeSuccess }),
    (error: unknown) => {
      captureException(error);
      return { default: () => null };
    },
  ),
);

/** For a shopper who left while their code was on its way: it has been redeemed. */
export function PromoCodeOutcome() {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(({ vorplaSpendPromoSlice: { success, isLeft } }) => success && isLeft);
  const [wasDue, setWasDue] = useState(false);
  if (isDue && !wasDue) setWasDue(true);
  if (!wasDue) return null;
  return (
    <Suspense fallback={null}>
      <RedeemCodeSuccess isVisible={isDue} onClose={() => dispatch(clearPromoCode())} />
    </Suspense>
  );
}
