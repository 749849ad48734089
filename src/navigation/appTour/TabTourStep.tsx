import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { WalkthroughStep } from '@/components/walkthrough/WalkthroughStep';
import type { RouteName } from '../routes/types';

const steps = {
  Orders: { name: 'orderTab', order: 3, text: 'appTour.step3' },
  VorplaCard: { name: 'VCTab', order: 4, text: 'appTour.step4' },
} as const;

/** Around a tab's icon. The bar draws each icon twice, and only one of them may be a step. */
export function TabTourStep({
  tab,
  isCopy,
  children,
}: {
  tab: RouteName;
  isCopy: boolean;
  children: ReactNode;
}) {
  if (isCopy || (tab !== 'Orders' && tab !== 'VorplaCard')) return children;
  return (
    <WalkthroughStep {...steps[tab]} text={i18n.t(steps[tab].text)} style={styles.icon}>
      {children}
    </WalkthroughStep>
  );
}

const styles = StyleSheet.create({
  // The hole in the tour's shade begins at the upper edge, and the card's icon is lower than others.
  icon: { height: 24, justifyContent: 'center' },
});
