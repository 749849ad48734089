import { useVCCanadaFeature } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { useSingleUseMode } from '@/features/paying/amounts/model/useSingleUseMode';
import { selectLargePlanHeld } from '@/features/paying/plans/model/planSelectors';

/** The next amount gets a card of its own. Members of the Lumivo plan have a lasting one in either mode. */
export function useGetsSingleUseCard(): boolean {
  const isSingleUseMode = useSingleUseMode();
  const isCanadianCard = useVCCanadaFeature();
  const isLumivo = useAppSelector(selectLargePlanHeld) === 'lumivo';
  return (isSingleUseMode && !isLumivo) || isCanadianCard;
}
