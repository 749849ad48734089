import { StyleSheet } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';

/** Chips and hearts lie over a tile and not in it: no control may stand inside another. */
export const tileStyles = StyleSheet.create({
  frame: {
    borderRadius: 10,
    borderWidth: 1,
    borderColor: theme.colors.borderLight,
    backgroundColor: theme.colors.card,
    overflow: 'hidden',
  },
  placeOfPicture: { backgroundColor: theme.colors.lilacBackground },
  chips: {
    position: 'absolute',
    top: Spacing.EIGTH,
    left: Spacing.EIGTH,
    right: 44,
    gap: Spacing.FOUR,
    alignItems: 'flex-start',
  },
  heart: { position: 'absolute', top: 0, right: 0 },
  centred: { textAlign: 'center' },
});
