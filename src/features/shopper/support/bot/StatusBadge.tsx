/*
 * Shows a status as a coloured pill with its text and an icon, all three taken from
 * useConversationStatus.
 */
import { StyleSheet, View } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useConversationStatus } from './useConversationStatus';

/**
 * Takes any string, not just the known statuses, because the hook has a neutral look for the rest.
 */
export function StatusBadge({ status }: { status: string }) {
  const { getStatusColors, getStatusIcon, getStatusText } = useConversationStatus();
  // One colour serves the words and the icon, so they stay alike.
  const { background, text } = getStatusColors(status);
  return (
    <View style={[styles.pill, { backgroundColor: background }]}>
      <VorplaTextV2 dynamicType="Footnote" style={{ color: text }}>
        {getStatusText(status)}
      </VorplaTextV2>
      <MaterialIcon name={getStatusIcon(status)} size={12} color={text} />
    </View>
  );
}

/**
 * The radius is far more than half the pill's height, which makes its ends round at any text size.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.FOUR,
    paddingHorizontal: Spacing.EIGTH,
    paddingVertical: Spacing.TWO,
    borderRadius: 100,
  },
});
