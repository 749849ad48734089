/*
 * Draws one row of controls: arrows to the previous and next field, a strip of email endings, and
 * a button that closes the keyboard. It knows nothing of the fields themselves; the handlers it is
 * given decide what can be pressed and what is offered.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { BaseButton } from '@/components/buttons/BaseButton';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { i18n } from '@/core/i18n/i18n';
import { dismissKeyboard } from '@/platform/keyboard';

/** How most addresses end. */
const toolbarEmails = ['@gmail.com', '@icloud.com', '@yahoo.com', '@outlook.com'];

/**
 * A handler left out means that there is nowhere to go: its arrow is disabled, and without
 * onEmailDomain no endings are drawn.
 */
type FormKeyboardBarProps = {
  onPrevious?: () => void;
  onNext?: () => void;
  /** Offers endings for the address being typed. */
  onEmailDomain?: (domain: string) => void;
};

/** Above the iOS keyboard: ways from field to field. */
export function FormKeyboardBar({ onPrevious, onNext, onEmailDomain }: FormKeyboardBarProps) {
  const { colors } = useAppTheme();
  // Both arrows are the same upward icon, turned by 0 degrees for the previous field and by 180
  // for the next. One without a handler is dimmed but keeps its place, so the other controls do
  // not shift between fields.
  const arrow = (label: string, onPress: (() => void) | undefined, turn: string) => (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={!onPress}
      onPress={onPress}
      hitSlop={6}
      style={{ transform: [{ rotate: turn }], opacity: onPress ? 1 : 0.5 }}
    >
      <MaterialIcon
        name="keyboard-arrow-up"
        size={32}
        color={onPress ? colors.alerts.info.icon : colors.subTextV2}
      />
    </Pressable>
  );
  // The strip is drawn even when it is empty, because it fills the space that holds the done
  // button at the far end. Its taps persist, so pressing an ending reaches the chip while the
  // keyboard stays open.
  return (
    <View style={styles.row}>
      {arrow(i18n.t('signupViewAuthV5.accessibility.previousField'), onPrevious, '0deg')}
      {arrow(i18n.t('signupViewAuthV5.accessibility.nextField'), onNext, '180deg')}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        style={styles.fill}
        contentContainerStyle={styles.chips}
      >
        {onEmailDomain
          ? toolbarEmails.map((domain) => (
              <Pressable
                key={domain}
                accessibilityRole="button"
                onPress={() => onEmailDomain(domain)}
                style={[styles.chip, { borderColor: colors.border, backgroundColor: colors.card }]}
              >
                <VorplaTextV2 dynamicType="Footnote">{domain}</VorplaTextV2>
              </Pressable>
            ))
          : null}
      </ScrollView>
      <BaseButton type="text" text={i18n.t('done')} onPress={dismissKeyboard} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  fill: { flex: 1 },
  chips: { alignItems: 'center', gap: Spacing.EIGTH },
  chip: { borderWidth: 1, borderRadius: 16, paddingVertical: Spacing.SIX, paddingHorizontal: 12 },
});
