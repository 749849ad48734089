/*
 * Draws a header row with an arrow and, below it, a body that folds away. It holds no state: a
 * press only calls `onPress`, and nothing moves until the parent renders again with the other
 * `isOpen`. That one flag turns the arrow, sets the expanded state for screen readers and,
 * negated, drives `Collapsible`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Collapsible } from '@/components/select/Collapsible';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = {
  title: string;
  isOpen: boolean;
  onPress: () => void;
  children: ReactNode;
};

export function FoldOut({ title, isOpen, onPress, children }: Props) {
  return (
    <View>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={onPress}
        style={styles.header}
      >
        <VorplaTextV2 dynamicType="Subhead" color="primary" style={styles.title}>
          {title}
        </VorplaTextV2>
        <MaterialIcon
          name={isOpen ? 'keyboard-arrow-up' : 'keyboard-arrow-down'}
          size={24}
          color={theme.colors.primary}
        />
      </TouchableOpacity>
      <Collapsible isCollapsed={!isOpen}>
        <View style={styles.body}>{children}</View>
      </Collapsible>
    </View>
  );
}

/**
 * The title's `flex: 1` takes the room left in the row, which keeps the arrow at the far edge.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    minHeight: 44,
    paddingVertical: Spacing.EIGTH,
  },
  title: { flex: 1 },
  body: { paddingVertical: Spacing.FOUR },
});
