/*
 * Asks once for the variation of an experiment, keeps the answer in the store and draws the
 * matching screen. Until an answer is stored, a loading page with a close button is shown. Because
 * the name stays in the store, coming back to this page reuses it instead of asking again.
 */
import { useEffect } from 'react';
import { useNavigation } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { getVariationName } from '@/platform/experiments';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { closeAction } from '@/components/modals/headerActions';
import { Page } from '@/components/page/Page';
import { setVwoJoinTestVariation } from '../model/vorplaPremiumSlice';
import { PremiumAndLumivoOnboardingViewV2 } from './JoinViews';
import { SubscriptionsOnboardingView } from './SubscriptionsOnboardingView';

const JOIN_TEST = 'premium_lumivo_join';
/** Nobody waits longer for an experiment: then there is none. */
const LONGEST_WAIT_MS = 1000;

/** An experiment decides which of the two screens offers both plans, and in which look. */
export function PremiumAndLumivoOnboardingPageV2() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const variation = useAppSelector((state) => state.vorplaPremiumSlice.vwoJoinTestVariation);
  // Undefined means not asked yet. Storing a name changes variation, which cleans up this effect,
  // and the next run stops at the first line.
  useEffect(() => {
    if (variation !== undefined) return undefined;
    // The timer and the request race, and the first to answer wins. After cleanup a late name is
    // ignored, so the screen can't change under the shopper, though a late failure is still
    // reported.
    let isOpen = true;
    const choose = (name: string) => {
      if (isOpen) dispatch(setVwoJoinTestVariation(name));
    };
    const timer = setTimeout(() => choose(''), LONGEST_WAIT_MS);
    getVariationName(JOIN_TEST).then(choose, (error: unknown) => {
      captureException(error);
      choose('');
    });
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  }, [dispatch, variation]);
  // Either screen counts as seen once it is drawn.
  if (variation === undefined)
    return <Page isLoading header={{ actionRight: closeAction(navigation.goBack) }} />;
  if (variation === 'Control') return <PremiumAndLumivoOnboardingViewV2 />;
  // Every name but 'Control' ends up here, and only 'Dark' makes the page dark.
  return <SubscriptionsOnboardingView mode={variation === 'Dark' ? 'dark' : 'light'} />;
}
