/*
 * A small link that opens the reschedule rules in a modal and reports both opening and closing to
 * analytics. Whether the modal is open is kept here, so a form can place the link without any
 * state of its own.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { RescheduleInstructionsModal } from './RescheduleInstructionsModal';

/** Opens the rules where a move is about to be agreed to. */
export function RescheduleRulesLink({ postDueDateReschedules }: { postDueDateReschedules: number }) {
  const { colors } = useAppTheme();
  // The modal stays mounted and is only switched visible, so it goes through the host when it
  // opens and when it closes.
  const [isOpen, setIsOpen] = useState(false);
  const { OrderMangement: events } = GAEventCatalog;
  return (
    <>
      <Pressable
        accessibilityRole="button"
        hitSlop={12}
        style={styles.link}
        onPress={() => {
          // One press reports two events, the press on the link and the opening of the modal.
          events.RescheduleInstructionViewPressed();
          events.Reschedule.InstructionModalOpened();
          setIsOpen(true);
        }}
      >
        <MaterialIcon name="help-outline" size={17} color={colors.primary} />
        <VorplaTextV2 dynamicType="Footnote" color="secondary" style={styles.text}>
          {i18n.t('rescheduleInfoButton')}
        </VorplaTextV2>
      </Pressable>
      <RescheduleInstructionsModal
        isVisible={isOpen}
        postDueDateReschedules={postDueDateReschedules}
        onClose={() => {
          // Reported from the close handler, so each way of closing that calls it is counted.
          events.Reschedule.InstructionModalClosed();
          setIsOpen(false);
        }}
      />
    </>
  );
}

/**
 * The text may shrink, so a long translation wraps beside the icon instead of running out of the
 * row.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  text: { flexShrink: 1 },
});
