import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Spacing } from '@/components/styles/spacing';

import { StepPage } from './StepPage';

type StepFrameProps = {
  children: ReactNode;
  isInBottomSheet: boolean;
  /** For pages without the stack's header. */
  hasBackArrow?: boolean;
  /** For pages that have something of their own to go back to. */
  onBack?: () => void;
  scrollRef?: Ref<ScrollView>;
  fsClass?: string;
};

/** Around a step that is at home on a page and in the sign-in sheet. */
export function StepFrame({ children, isInBottomSheet, ...page }: StepFrameProps) {
  if (!isInBottomSheet) return <StepPage {...page}>{children}</StepPage>;
  const { scrollRef, fsClass } = page;
  return (
    <ScrollView
      ref={scrollRef}
      fsClass={fsClass}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.sheet}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  sheet: { flexGrow: 0 },
  content: { paddingHorizontal: Spacing.SIXTEEN, paddingBottom: Spacing.TWENTYFOUR },
});
