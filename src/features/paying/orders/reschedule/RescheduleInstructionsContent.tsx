/*
 * Lays out the given rules as a bulleted list in a sheet, under a centred heading.
 */
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { SheetFrame } from '@/components/page/Sheet';
import { CenteredText } from '@/components/text/CenteredText';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type RescheduleInstructionsContentProps = {
  /**
   * Each title is both the text and the list key, so titles must differ.
   */
  rescheduleFeeNotes: { title: string }[];
  showBackButton?: boolean;
  onClose: () => void;
};

/** The rules: how often payments can be moved, and at what price. */
export function RescheduleInstructionsContent({
  rescheduleFeeNotes,
  showBackButton,
  onClose,
}: RescheduleInstructionsContentProps) {
  // Used twice: the frame gets it as a hidden title, and the heading in the body shows it.
  const title = i18n.t('rescheduleModalTitle');
  // The back arrow appears only on request and does the same as closing.
  return (
    <SheetFrame
      title={title}
      isTitleHidden
      onBack={showBackButton ? onClose : undefined}
      onClose={onClose}
      fsClass="fs-unmask"
    >
      <CenteredText type="Headline" accessibilityRole="header">
        {title}
      </CenteredText>
      {rescheduleFeeNotes.map((note) => (
        <VorplaTextV2 key={note.title} dynamicType="Body" style={styles.note}>
          {`• \u00a0${note.title}`}
        </VorplaTextV2>
      ))}
    </SheetFrame>
  );
}

const styles = StyleSheet.create({ note: { textAlign: 'justify' } });
