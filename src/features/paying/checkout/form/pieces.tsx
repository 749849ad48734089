/*
 * Draws the small parts that checkout screens are put together from: notes, dividers, priced
 * lines, text buttons, explanations that unfold and rows with a switch. Values and handlers come
 * in as props, and the only state kept is whether an explanation is open. The rows share the
 * `line` style from the sheet at the end and add their own height or spacing to it, so a change to
 * `line` moves them all.
 */
import { useState, type ReactNode } from 'react';
import { View, StyleSheet, TouchableOpacity } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Divider } from '@/components/modals/Divider';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import type { ColorVariant } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ToggleSwitch } from '@/components/toggle/ToggleSwitch';

/** The checkout's small print. */
export function Note({ children, color = 'info' }: { children: ReactNode; color?: ColorVariant }) {
  return (
    <VorplaTextV2 dynamicType="Caption1" color={color}>
      {children}
    </VorplaTextV2>
  );
}

export const Rule = () => <Divider style={styles.rule} />;

type LineProps = {
  label: string;
  value: string;
  icon?: ReactNode;
  was?: string;
  color?: ColorVariant;
  isTotal?: boolean;
  testID?: string;
};

/** What something is at one end, how much at the other. `was` is a price that no longer holds. */
export function Line({ label, value, icon, was, color, isTotal, testID }: LineProps) {
  // Shared by label and value, so a total is bold at both ends; `color` is given to the value
  // alone.
  const text = { dynamicType: 'Body', fontWeight: isTotal ? 'bold' : undefined } as const;
  // The label fills the free width and so pushes the prices to the far end. An empty `was` has to
  // give null: `was && ...` would leave a bare string inside a View, and React Native wants
  // strings inside Text.
  return (
    <View testID={testID} style={styles.line}>
      {icon}
      <VorplaTextV2 {...text} style={styles.fill}>
        {label}
      </VorplaTextV2>
      {was ? (
        <VorplaTextV2 dynamicType="Body" color="info" style={styles.struck}>
          {was}
        </VorplaTextV2>
      ) : null}
      <VorplaTextV2 {...text} color={color}>
        {value}
      </VorplaTextV2>
    </View>
  );
}

export function TextButton({
  title,
  onPress,
  testID,
}: {
  title: string;
  onPress: () => void;
  testID?: string;
}) {
  // The text is small, so the style keeps the area to press at 44 by 44 or more.
  return (
    <TouchableOpacity accessibilityRole="button" testID={testID} onPress={onPress} style={styles.button}>
      <VorplaTextV2 dynamicType="Subhead" color="secondary" style={styles.underlined}>
        {title}
      </VorplaTextV2>
    </TouchableOpacity>
  );
}

/** A line whose explanation opens below it. */
export function Explained({
  text,
  testID,
  children,
}: {
  text: string;
  testID?: string;
  children: ReactNode;
}) {
  // Each explanation starts closed and keeps its own state, so several can be open at once. The
  // children are mounted only while it is open, and whatever state they hold is lost on closing.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        testID={testID}
        hitSlop={8}
        onPress={() => setIsOpen(!isOpen)}
        style={[styles.line, styles.opener]}
      >
        <View style={styles.shrink}>
          <Note>{text}</Note>
        </View>
        <MaterialIcon name="info-outline" size={17} color={theme.colors.action} />
      </TouchableOpacity>
      {isOpen && <View style={styles.bubble}>{children}</View>}
    </View>
  );
}

type SwitchRowProps = {
  icon: ReactNode;
  title: string;
  subtitle?: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  testID: string;
};

export function SwitchRow({ icon, title, subtitle, isOn, onChange, testID }: SwitchRowProps) {
  // The row doesn't remember its position. A press asks for the opposite of `isOn`, so
  // onChange(false) when it is on, and the caller has to pass the new value back in.
  return (
    <View style={[styles.line, styles.tall]}>
      <View style={styles.icon}>{icon}</View>
      <View style={styles.fill}>
        <VorplaTextV2 dynamicType="Subhead">{title}</VorplaTextV2>
        {subtitle ? <Note>{subtitle}</Note> : null}
      </View>
      <ToggleSwitch
        accessibilityLabel={title}
        testID={testID}
        initialValue={isOn}
        value={isOn}
        onPress={() => onChange(!isOn)}
      />
    </View>
  );
}

/**
 * `fill` takes all the width that is left, while `shrink` only lets a long text wrap, which keeps
 * the info icon right behind a short one.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  rule: { marginVertical: Spacing.FOUR },
  tall: { minHeight: 44 },
  opener: { minHeight: Spacing.THIRTYTWO },
  icon: { width: Spacing.TWENTYFOUR, alignItems: 'center' },
  fill: { flex: 1 },
  shrink: { flexShrink: 1 },
  struck: { textDecorationLine: 'line-through' },
  underlined: { textDecorationLine: 'underline' },
  button: { minHeight: 44, minWidth: 44, justifyContent: 'center' },
  bubble: {
    gap: Spacing.EIGTH,
    padding: 12,
    borderRadius: 10,
    backgroundColor: theme.colors.actionLightBackground,
  },
});
