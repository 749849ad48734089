/*
 * Styles for a card on the rewards pages; `rows` has to come after `card` in a style list to take
 * away its vertical padding.
 */
import { StyleSheet } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';

export const rewardsStyles = StyleSheet.create({
  card: {
    padding: Spacing.SIXTEEN,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: theme.colors.borderLight,
    backgroundColor: theme.colors.card,
  },
  /** Rows bring their own room. */
  rows: { paddingVertical: 0 },
});
