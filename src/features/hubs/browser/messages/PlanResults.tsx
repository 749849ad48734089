/*
 * Draws the sheets that tell how joining a plan ended, from the state that usePlanResults keeps.
 */
import {
  LumivoSuccessModal,
  PremiumSuccessModal,
  SubscriptionErrorModal,
} from '@/features/paying/plans/joining/results/JoinResultSheets';
import { isLumivo, isPremium, type PlanResultsState } from './usePlanResults';

export function PlanResults({ results }: { results: PlanResultsState }) {
  // One name feeds both success sheets, and null or an unknown name opens neither. Whatever a
  // sheet hands its setter is dropped: `joined` becomes null.
  const { joined, setJoined, subscriptionError, setSubscriptionError } = results;
  return (
    <>
      <PremiumSuccessModal isPremiumSuccess={isPremium(joined)} setIsPremiumSuccess={() => setJoined(null)} />
      <LumivoSuccessModal isLumivoSuccess={isLumivo(joined)} setIsLumivoSuccess={() => setJoined(null)} />
      <SubscriptionErrorModal
        subscriptionError={subscriptionError}
        setSubscriptionError={setSubscriptionError}
      />
    </>
  );
}
