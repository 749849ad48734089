import { useRef } from 'react';
import { ScrollView } from 'react-native';
import { runAfterInteractions } from '@/platform/interactions';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { useCardTokens } from '../model/useCardTokens';

/** Acts once on what the card screen was opened with. Answers the ref of the page, which `scrollUp` moves. */
export function useCardRootParams(showPlans?: () => void) {
  const navigation = useStackNavigation<'CardRoot'>();
  const { scrollUp, fromShakeToFeedback, showPaymentPlans } = useRouteParams<'CardRoot'>();
  const tokens = useCardTokens();
  const page = useRef<ScrollView>(null);

  useWhenTrue(!!scrollUp, () => {
    navigation.setParams({ scrollUp: false });
    page.current?.scrollTo({ y: 0, animated: true });
  });
  useWhenTrue(!!fromShakeToFeedback && !!tokens.vcToken, () => {
    // When the tab opens for the first time, its stacks aren't ready yet and would lose the step.
    runAfterInteractions(() => {
      navigation.setParams({ fromShakeToFeedback: false });
      navigation.navigate('ReportFraudStepOne', tokens);
    });
  });
  useWhenTrue(!!showPaymentPlans, () => {
    runAfterInteractions(() => {
      navigation.setParams({ showPaymentPlans: false });
      if (showPlans) showPlans();
      else navigation.navigate('VCPaymentPlans');
    });
  });
  return page;
}
