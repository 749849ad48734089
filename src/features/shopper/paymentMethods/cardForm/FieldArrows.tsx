/*
 * Draws a row with two arrow buttons and a button that closes the keyboard. It knows nothing of
 * the fields: whoever renders it passes the moves, and leaves one out where there is nowhere to
 * go.
 */
import { StyleSheet, View } from 'react-native';
import { dismissKeyboard } from '@/platform/keyboard';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { Spacing } from '@/components/styles/spacing';

/** Without a callback an arrow is off. */
type Props = { onPrevious?: () => void; onNext?: () => void };

/** The bar above the keyboard: to the field before, to the next one, and done. */
export function FieldArrows({ onPrevious, onNext }: Props) {
  // The missing callback both disables an arrow and dims it, so the two can't disagree.
  return (
    <View style={styles.bar}>
      <BaseButton
        type="icon"
        icon="keyboard-arrow-up"
        iconSize={32}
        accessibilityLabel={i18n.t('cardForm.previousField')}
        disabled={!onPrevious}
        onPress={onPrevious}
        style={!onPrevious && styles.off}
      />
      <BaseButton
        type="icon"
        icon="keyboard-arrow-down"
        iconSize={32}
        accessibilityLabel={i18n.t('cardForm.nextField')}
        disabled={!onNext}
        onPress={onNext}
        style={!onNext && styles.off}
      />
      <View style={styles.gap} />
      <BaseButton text={i18n.t('done')} onPress={dismissKeyboard} />
    </View>
  );
}

/**
 * `gap` takes up the free width and so pushes the last button to the far end.
 */
const styles = StyleSheet.create({
  bar: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  gap: { flex: 1 },
  off: { opacity: 0.5 },
});
