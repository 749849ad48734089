/*
 * Draws a sheet of options with the cancelling one apart, in a card of its own below the list.
 * Each press passes the option's index in the full `options` array to `answer`, which closes the
 * dialog and settles the promise that `openSheet` returned. The list skips the cancelling option
 * but never renumbers the others.
 */
import type { RefObject } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { SheetDialog } from './queue';
import { dialogColors, dialogShadow } from './styles';

type Props = { sheet: SheetDialog; firstFocus: RefObject<View | null> };

export function SheetCard({ sheet, firstFocus }: Props) {
  const { title, message, options, cancelIndex, tintColor, answer } = sheet;
  const { height } = useWindowDimensions();
  // Comes last in the style lists, so it replaces the usual colour on the options and on the
  // cancelling one alike.
  const tint = tintColor ? { color: tintColor } : undefined;
  // The first option that is in the list. With ["Cancel", "Share"] and `cancelIndex` 0 that is 1:
  // "Share" gets the focus ref, and needs no line above it unless a title or message stands there.
  const first = cancelIndex === 0 ? 1 : 0;
  // Undefined when `cancelIndex` lies outside the array, such as -1: then no separate button is
  // drawn and every option stays in the list.
  const cancelText = options[cancelIndex];
  return (
    <View style={styles.sheet}>
      <View style={styles.card}>
        <ScrollView style={{ maxHeight: height * 0.7 }}>
          {(!!title || !!message) && (
            <View style={styles.words}>
              {!!title && <Text style={styles.title}>{title}</Text>}
              {!!message && <Text style={styles.message}>{message}</Text>}
            </View>
          )}
          {options.map(
            (option, index) =>
              index !== cancelIndex && (
                <Pressable
                  key={index}
                  ref={index === first ? firstFocus : undefined}
                  role="button"
                  onPress={() => answer(index)}
                  style={({ pressed }) => [
                    styles.option,
                    (index !== first || !!title || !!message) && styles.line,
                    pressed && styles.pressed,
                  ]}
                >
                  <Text style={[styles.label, tint]}>{option}</Text>
                </Pressable>
              ),
          )}
        </ScrollView>
      </View>
      {cancelText !== undefined && (
        <Pressable
          role="button"
          onPress={() => answer(cancelIndex)}
          style={({ pressed }) => [styles.card, styles.option, pressed && styles.pressed]}
        >
          <Text style={[styles.label, styles.cancel, tint]}>{cancelText}</Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * Both cards share `card`, and `gap` keeps them apart. `overflow` clips the scrolling options to
 * the round corners.
 */
const styles = StyleSheet.create({
  sheet: { width: '100%', maxWidth: 430, padding: 10, paddingBottom: 24, gap: 8 },
  card: {
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: dialogColors.card,
    boxShadow: dialogShadow,
  },
  words: { paddingHorizontal: 20, paddingVertical: 14, gap: 4 },
  title: {
    fontSize: 14,
    lineHeight: 19,
    fontWeight: '600',
    textAlign: 'center',
    color: dialogColors.quietText,
  },
  message: { fontSize: 14, lineHeight: 19, textAlign: 'center', color: dialogColors.quietText },
  option: { minHeight: 56, padding: 12, alignItems: 'center', justifyContent: 'center' },
  line: { borderTopWidth: 1, borderColor: dialogColors.line },
  pressed: { backgroundColor: dialogColors.pressed },
  label: { fontSize: 18, lineHeight: 24, textAlign: 'center', color: dialogColors.action },
  cancel: { fontWeight: '600' },
});
