/*
 * Renders one question that folds its answer in and out. Each instance holds its own `isOpen`, so
 * opening one leaves its neighbours as they are. The answer is mounted only while open, and the
 * same flag drives the arrow and the expanded state that screen readers announce.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type IconName, MaterialIcon } from '@/components/icons/MaterialIcon';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type QuestionProps = { icon: IconName; question: string; answer: string };

/** A press on the question shows its answer. */
export function Question({ icon, question, answer }: QuestionProps) {
  const { colors } = useAppTheme();
  // Caps the answer's line length at 80% of this width: a frame of 400 gives at most 320.
  const width = useFrameWidth();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.row}
      >
        <MaterialIcon name={icon} size={24} color={colors.grayIcon} />
        <VorplaTextV2 dynamicType="Subhead" style={styles.question}>
          {question}
        </VorplaTextV2>
        <MaterialIcon name={isOpen ? 'expand-less' : 'expand-more'} size={24} color={colors.primary} />
      </Pressable>
      {isOpen ? (
        <VorplaTextV2 dynamicType="Body" color="info" style={[styles.answer, { maxWidth: width * 0.8 }]}>
          {answer}
        </VorplaTextV2>
      ) : null}
    </View>
  );
}

/**
 * `flex: 1` lets a long question wrap between the two icons and keeps the arrow at the row's far
 * end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH, paddingVertical: Spacing.EIGTH },
  question: { flex: 1 },
  answer: { marginLeft: Spacing.THIRTYTWO, marginBottom: Spacing.EIGTH },
});
