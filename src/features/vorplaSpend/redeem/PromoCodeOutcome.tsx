import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { clearPromoCode } from '../vorplaSpendPromoSlice';
import { RedeemCodeSuccess } from './RedeemCodeSuccess';

/** For a shopper who left while their code was on its way. */
export function PromoCodeOutcome() {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(({ vorplaSpendPromoSlice: { success, isLeft } }) => success && isLeft);
  return <RedeemCodeSuccess isVisible={isDue} onClose={() => dispatch(clearPromoCode())} />;
}
