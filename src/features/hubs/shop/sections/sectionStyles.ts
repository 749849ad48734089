import { StyleSheet } from 'react-native';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';

/** Each section brings the room above it, so that one without content takes none. */
export const sectionStyles = StyleSheet.create({
  /** Under a heading, which has room of its own. */
  row: { marginTop: Spacing.EIGTH },
  banner: { marginTop: Spacing.SIXTEEN },
  card: { marginTop: Spacing.SIXTEEN, marginHorizontal: GUTTER },
});
