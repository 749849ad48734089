/*
 * Chooses the join screen by the experiment variation kept in the store. If none is stored, the
 * page asks for it after mounting and dispatches the answer, which re-renders it with the chosen
 * screen.
 */
import { useEffect } from 'react';
import { captureException } from '@/platform/crashReporting';
import { getVariationName } from '@/platform/experiments';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setVwoJoinTestVariation } from '../../vorplaPremiumSlice';
import { PremiumAndLumivoOnboardingViewV2 } from './JoinViews';
import { SubscriptionsOnboardingView } from './SubscriptionsOnboardingView';

const JOIN_TEST = 'premium_lumivo_join';

/** An experiment decides which of the two screens offers both plans, and in which look. */
export function PremiumAndLumivoOnboardingPageV2() {
  const dispatch = useAppDispatch();
  const variation = useAppSelector((state) => state.vorplaPremiumSlice.vwoJoinTestVariation);
  useEffect(() => {
    // A stored name is reused on later mounts. A failed lookup is reported and leaves the
    // variation undefined.
    if (variation === undefined)
      getVariationName(JOIN_TEST).then((name) => dispatch(setVwoJoinTestVariation(name)), captureException);
  }, [dispatch, variation]);
  if (variation === 'Control') return <PremiumAndLumivoOnboardingViewV2 />;
  // Undefined lands here too, so the light look shows while the answer is awaited or after it
  // failed.
  return <SubscriptionsOnboardingView mode={variation === 'Dark' ? 'dark' : 'light'} />;
}
