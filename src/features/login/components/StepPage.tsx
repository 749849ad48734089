import type { ReactNode, Ref } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';

import { BaseButton } from '@/components/buttons/BaseButton';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { AnimatedKeyboardScrollView } from '@/components/layout/AnimatedKeyboardScrollView';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';

type StepPageProps = {
  children: ReactNode;
  /** For pages without the stack's header. */
  hasBackArrow?: boolean;
  /** For pages that have something of their own to go back to. */
  onBack?: () => void;
  /** For pages that draw their own top. */
  hasTopEdge?: boolean;
  scrollRef?: Ref<ScrollView>;
  onKeyboardShown?: () => void;
  fsClass?: string;
};

/** The page of one step: its form stays above the keyboard. */
export function StepPage({
  children,
  hasBackArrow = false,
  onBack,
  hasTopEdge = hasBackArrow,
  scrollRef,
  onKeyboardShown,
  fsClass,
}: StepPageProps) {
  const { colors } = useAppTheme();
  const navigation = useNavigation();
  return (
    <StyledSafeArea edges={hasTopEdge ? undefined : ['left', 'right']} fsClass={fsClass}>
      <AnimatedKeyboardScrollView
        ref={scrollRef}
        onKeyboardShown={onKeyboardShown}
        scrollContentContainerStyle={styles.scroll}
      >
        <View style={styles.content}>
          {hasBackArrow ? (
            <BaseButton
              type="icon"
              icon="arrow-back-ios"
              iconSize={24}
              color={colors.action}
              onPress={onBack ?? navigation.goBack}
              style={styles.back}
            />
          ) : null}
          {children}
        </View>
      </AnimatedKeyboardScrollView>
    </StyledSafeArea>
  );
}

const styles = StyleSheet.create({
  scroll: { flexGrow: 1 },
  // In a wide browser window a form isn't wider than on a tablet.
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    paddingHorizontal: Spacing.SIXTEEN,
    paddingTop: Spacing.SIXTEEN,
    paddingBottom: Spacing.THIRTYTWO,
  },
  back: { alignSelf: 'flex-start', marginBottom: Spacing.TWENTYFOUR },
});
