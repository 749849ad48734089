/*
 * A scroll view with the chat's spacing, growing to fill the space.
 */
import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';

/** What lies between the header and the message bar. */
export function ChatScroll(props: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  // The props come last and win over these defaults. A caller's `contentContainerStyle` replaces
  // the spacing altogether instead of adding to it.
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      {...props}
    />
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: Spacing.SIXTEEN, padding: GUTTER } });
