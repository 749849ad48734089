/*
 * Shows a title and a bulleted list of notes in a sheet that scrolls when they don't fit. It holds
 * no state and takes the wording of the notes from the caller.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { sheetActions } from '../model/sheetActions';

type RescheduleInstructionsContentProps = {
  /**
   * The title is also the list key, so two notes with the same text would clash. An empty list
   * leaves just the heading.
   */
  rescheduleFeeNotes: { title: string }[];
  /**
   * Decides whether a back handler is passed on. Back and close both call onClose, so where the
   * shopper ends up is for the caller to settle.
   */
  showBackButton?: boolean;
  onClose: () => void;
};

/** The rules: how often payments can be moved, and at what price. */
export function RescheduleInstructionsContent({
  rescheduleFeeNotes,
  showBackButton,
  onClose,
}: RescheduleInstructionsContentProps) {
  return (
    <SliceUpModal
      fsClass="fs-unmask"
      containerStyle={styles.sheet}
      {...sheetActions({ close: onClose, back: showBackButton ? onClose : undefined })}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <VorplaTextV2 dynamicType="Headline" accessibilityRole="header" style={styles.title}>
          {i18n.t('rescheduleModalTitle')}
        </VorplaTextV2>
        {rescheduleFeeNotes.map(({ title }) => (
          <VorplaTextV2 key={title} dynamicType="Body" style={styles.note}>
            {`• \u00a0${title}`}
          </VorplaTextV2>
        ))}
      </ScrollView>
    </SliceUpModal>
  );
}

/**
 * The height is capped, and the notes scroll within it.
 */
const styles = StyleSheet.create({
  sheet: { maxHeight: 415 },
  content: { gap: Spacing.EIGTH + Spacing.FOUR, paddingHorizontal: Spacing.TWENTYFOUR, paddingBottom: 60 },
  title: { textAlign: 'center' },
  note: { textAlign: 'justify' },
});
