/*
 * Draws one alert from the dialog queue: the words in a scrolling area and the buttons under it.
 * The text and button handlers come ready in `dialog`, and the card keeps no state of its own. It
 * puts `firstFocus` on one button, so that whoever owns that ref can move the focus there once the
 * dialog shows. When each button is destructive, the first one gets the ref.
 */
import { type RefObject, useId } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { AlertDialog } from './queue';
import { dialogColors, dialogShadow } from './styles';

/** Two buttons share a row while their words surely fit. */
const ROW_LETTERS = 13;

type Props = { dialog: AlertDialog; firstFocus: RefObject<View | null> };

export function AlertCard({ dialog, firstFocus }: Props) {
  const { title, message, buttons } = dialog;
  // Ties the title and message to the card for screen readers; the prefix differs per mounted
  // card, so two cards never share an id.
  const id = useId();
  // Follows rotation and resizing. Only the words are limited, to 440 points of an 800 point
  // window, so long text scrolls while the buttons below stay in reach.
  const { height } = useWindowDimensions();
  // "Keep shopping" has exactly 13 characters and still fits beside "Delete"; one more and both
  // are stacked. One button, or three and more, always stack.
  const isRow = buttons.length === 2 && buttons.every((button) => button.text.length <= ROW_LETTERS);
  // Enter must never delete anything by surprise.
  const harmless = buttons.findIndex((button) => button.style !== 'destructive');
  // An empty message draws no text, so the attribute is left out rather than pointing at an id
  // that isn't there.
  const describedBy = message ? { 'aria-describedby': `${id}message` } : {};
  return (
    <View role="alertdialog" aria-modal aria-labelledby={`${id}title`} {...describedBy} style={styles.card}>
      <ScrollView style={{ maxHeight: height * 0.55 }} contentContainerStyle={styles.words}>
        <Text id={`${id}title`} style={styles.title}>
          {title}
        </Text>
        {!!message && (
          <Text id={`${id}message`} style={styles.message}>
            {message}
          </Text>
        )}
      </ScrollView>
      <View style={isRow ? styles.row : styles.column}>
        {buttons.map((button, index) => (
          <Pressable
            key={index}
            ref={index === Math.max(harmless, 0) ? firstFocus : undefined}
            role="button"
            onPress={button.onPress}
            style={({ pressed }) => [
              styles.button,
              isRow && styles.rowButton,
              isRow && index > 0 && styles.rowLine,
              pressed && styles.pressed,
            ]}
          >
            <Text
              style={[
                styles.label,
                button.style === 'cancel' && styles.cancel,
                button.style === 'destructive' && styles.destructive,
              ]}
            >
              {button.text}
            </Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

/**
 * `overflow` clips the pressed colour of the buttons to the round corners. In a row `flex: 1`
 * gives both buttons the same width, whatever their words.
 */
const styles = StyleSheet.create({
  card: {
    width: 290,
    maxWidth: '88%',
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: dialogColors.card,
    boxShadow: dialogShadow,
  },
  words: { paddingHorizontal: 20, paddingVertical: 22, gap: 6 },
  title: { fontSize: 17, lineHeight: 23, fontWeight: '600', textAlign: 'center', color: dialogColors.text },
  message: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: dialogColors.quietText },
  row: { flexDirection: 'row' },
  column: { flexDirection: 'column' },
  button: {
    minHeight: 48,
    paddingHorizontal: 12,
    paddingVertical: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderColor: dialogColors.line,
  },
  rowButton: { flex: 1 },
  rowLine: { borderLeftWidth: 1 },
  pressed: { backgroundColor: dialogColors.pressed },
  label: { fontSize: 16, lineHeight: 22, fontWeight: '600', textAlign: 'center', color: dialogColors.action },
  cancel: { fontWeight: '400' },
  destructive: { color: dialogColors.destructive },
});
