/*
 * Draws one round key that reports its value when pressed. What it shows and what it reports are
 * separate, so a key with an icon can still send a word.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = {
  value: string;
  onPress: (value: string) => void;
  /**
   * Also names the key for tests: "5" gives key-5, while a key without text falls back to its
   * value, as in key-bottomRight.
   */
  text?: string;
  /** In place of a text. */
  children?: ReactNode;
};

export function Key({ value, onPress, text, children }: Props) {
  const { colors } = useAppTheme();
  return (
    <Pressable
      accessibilityRole="button"
      testID={`key-${text ?? value}`}
      onPress={() => onPress(value)}
      style={({ pressed }) => [styles.key, pressed && { backgroundColor: colors.actionTransparent }]}
    >
      {children ?? <VorplaTextV2 style={[styles.text, { color: colors.text }]}>{text}</VorplaTextV2>}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  key: { minWidth: 50, minHeight: 50, borderRadius: 40, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 24 },
});
