import { type ReactNode, type Ref, useEffect, useEffectEvent } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';

import { onKeyboard } from '@/platform/keyboard';
import { BaseButton } from '@/components/buttons/BaseButton';
import { PageOpenerContext } from '@/components/links/PageOpenerContext';
import { Page } from '@/components/page/Page';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';

import { usePageOpener } from './usePageOpener';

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

/** By then the page has made room. */
const KEYBOARD_RISEN_MS = 300;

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
  const openPage = usePageOpener(false);
  const reportKeyboard = useEffectEvent(() => onKeyboardShown?.());
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const remove = onKeyboard({
      shown: () => {
        clearTimeout(timer);
        timer = setTimeout(() => reportKeyboard(), KEYBOARD_RISEN_MS);
      },
    });
    return () => {
      clearTimeout(timer);
      remove();
    };
  }, []);
  return (
    <Page hasTopEdge={hasTopEdge} scrollRef={scrollRef} fsClass={fsClass} contentStyle={styles.content}>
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
      <PageOpenerContext value={openPage}>{children}</PageOpenerContext>
    </Page>
  );
}

const styles = StyleSheet.create({
  // The steps space their own parts.
  content: { gap: 0 },
  back: { alignSelf: 'flex-start', marginBottom: Spacing.TWENTYFOUR },
});
