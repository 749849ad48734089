import { useAppSelector } from '@/core/store/hooks';
import {
  selectBanks,
  selectDownDefaultMethod,
  selectPaymentCards,
  selectPaymentMethodsStatus,
} from '../model/paymentMethodSelectors';

/** What a new card finds decides what it will pay. Nothing is decided before the saved methods are known. */
export function usePresentMethods() {
  const cards = useAppSelector(selectPaymentCards);
  const banks = useAppSelector(selectBanks);
  const firstDefault = useAppSelector(selectDownDefaultMethod);
  const isKnown = useAppSelector(selectPaymentMethodsStatus) === 'done';
  const hasFirst = cards.length > 0 && !!firstDefault;
  return {
    /** Nothing pays first instalments yet: the new card will, without a question. */
    becomesFirst: isKnown && !hasFirst,
    canChooseFirst: isKnown && hasFirst,
    canChooseScheduled: isKnown && cards.length + banks.length > 0,
  };
}
