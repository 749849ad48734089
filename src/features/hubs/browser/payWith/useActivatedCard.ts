import { useRef } from 'react';
import { selectActivatesCardInBrowser } from '@/core/flags/questions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { onboardCardRequest } from '@/features/paying/virtualCards/model/inStoreActions';
import { selectUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { isUnderwritingBoarded } from '@/features/paying/cardTab/model/cardDecisionRules';
import { useCardTokens } from '@/features/paying/cardTab/model/useCardTokens';
import type { PayFacts } from './payPress';

/**
 * Has the lasting card issued for a shopper who was admitted to it and never asked for one. Answers whether that has begun:
 * one try a visit.
 */
export function useActivatedCard({ isSingleUseMode }: PayFacts): () => boolean {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(selectActivatesCardInBrowser);
  const underwriting = useAppSelector(selectUnderwriting);
  const { vcToken, programToken } = useCardTokens();
  const hasAsked = useRef(false);
  const isDue =
    isOn &&
    !isSingleUseMode &&
    !!underwriting?.program_statuses &&
    !isUnderwritingBoarded(underwriting) &&
    !!underwriting.decisioning_status?.is_eligible;
  return () => {
    if (!isDue || hasAsked.current) return false;
    hasAsked.current = true;
    dispatch(onboardCardRequest(vcToken, programToken, true, undefined, true));
    return true;
  };
}
