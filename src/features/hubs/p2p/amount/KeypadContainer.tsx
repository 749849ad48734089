/*
 * Draws the lower part of the amount screen: a line of help or error, a grid of twelve keys, and
 * two buttons for asking and sending. It keeps no amount of its own. Each key hands its value up
 * through onPress, and the parent answers with a new errorMessage where there is one. Digits,
 * signs and the two wide buttons share one pressable, whose only state is whether it is held down.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { Glyph } from '@/components/icons/Glyph';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { KeyValue } from './amountHelpers';

const { colors } = theme;
/**
 * The values double as what is sent to onPress and, for digits, as the text drawn. The middle one
 * of each row serves as the row's React key, so those four must differ.
 */
const ROWS = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
  ['period', '0', 'back'],
] as const;

type KeypadProps = { onPress: (key: KeyValue) => void };
type Props = KeypadProps & { onSend: () => void; onRequest: () => void; errorMessage: string };

/**
 * An empty errorMessage means no error: the line then falls back to its standing hint. The line is
 * a polite live region, so Android's screen reader speaks the change.
 */
export function KeypadContainer({ onPress, onSend, onRequest, errorMessage }: Props) {
  return (
    <View style={styles.container}>
      <VorplaTextV2
        dynamicType="Body"
        color={errorMessage ? 'error' : undefined}
        accessibilityLiveRegion="polite"
        style={styles.line}
      >
        {errorMessage || i18n.t('keypadContainer.select')}
      </VorplaTextV2>
      <Keypad onPress={onPress} />
      <View style={styles.row}>
        <SubmitButton text="submitButton.request" onPress={onRequest} />
        <SubmitButton text="submitButton.send" onPress={onSend} />
      </View>
    </View>
  );
}

const Keypad = ({ onPress }: KeypadProps) => (
  <View>
    {ROWS.map((row) => (
      <View key={row[1]} style={styles.row}>
        {row.map((value) => (
          <Key key={value} value={value} onPress={onPress} />
        ))}
      </View>
    ))}
  </View>
);

/**
 * Glyphs for the two keys that aren't digits. The names must match the values in ROWS, as Key
 * looks them up here and also uses them as text keys.
 */
const signs = {
  period: { family: 'MaterialIcons', name: 'fiber-manual-record', size: 8 },
  back: { family: 'MaterialIcons', name: 'chevron-left', size: 28 },
} as const;

function Key({ value, onPress }: KeypadProps & { value: KeyValue }) {
  // Set only for the point and the back key. '7' gives undefined, so it is drawn as text with the
  // testID key-7; 'back' is drawn as a glyph, with a translated label for screen readers.
  const sign = value === 'period' || value === 'back' ? value : undefined;
  return (
    <Bordered
      testID={sign ? undefined : `key-${value}`}
      label={sign ? i18n.t(sign) : value}
      style={styles.key}
      onPress={() => onPress(value)}
    >
      {sign ? (
        <Glyph {...signs[sign]} color={colors.text} />
      ) : (
        <VorplaTextV2 fontWeight="bold" color="primary" style={styles.digit}>
          {value}
        </VorplaTextV2>
      )}
    </Bordered>
  );
}

const SubmitButton = ({ text, onPress }: { text: TextKey; onPress: () => void }) => (
  <Bordered testID="submit-button" style={styles.submit} onPress={onPress}>
    <VorplaTextV2 dynamicType="Callout">{i18n.t(text)}</VorplaTextV2>
  </Bordered>
);

type BorderedProps = {
  children: ReactNode;
  label?: string;
  testID?: string;
  style: typeof styles.key | typeof styles.submit;
  onPress: () => void;
};

/** Its border shows the press. */
function Bordered({ label, style, ...props }: BorderedProps) {
  // The pressed style comes last in the array, so its border colour wins over the one passed in.
  // Both passed styles already have a border 2 wide, so the layout doesn't shift.
  const [isPressed, setPressed] = useState(false);
  return (
    <Pressable
      {...props}
      accessibilityRole="button"
      accessibilityLabel={label}
      onPressIn={() => setPressed(true)}
      onPressOut={() => setPressed(false)}
      style={[style, isPressed && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({
  container: {
    flex: 3,
    justifyContent: 'flex-end',
    paddingTop: Spacing.SIXTEEN,
    paddingBottom: Spacing.THIRTYTWO,
    paddingHorizontal: Spacing.EIGTH,
    backgroundColor: colors.card,
  },
  line: { textAlign: 'center', marginBottom: Spacing.TWENTYFOUR },
  row: { flexDirection: 'row', justifyContent: 'center', flexWrap: 'wrap' },
  key: {
    width: 75,
    height: 45,
    margin: Spacing.EIGTH,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: colors.transparent,
    alignItems: 'center',
    justifyContent: 'center',
  },
  digit: { fontSize: 22 },
  submit: {
    flexGrow: 1,
    minWidth: 140,
    maxWidth: 200,
    margin: Spacing.EIGTH,
    paddingVertical: Spacing.SIXTEEN,
    paddingHorizontal: Spacing.EIGTH,
    borderRadius: 40,
    borderWidth: 2,
    borderColor: colors.border,
    alignItems: 'center',
  },
  pressed: { borderColor: colors.primary },
});
