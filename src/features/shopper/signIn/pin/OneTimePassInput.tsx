/*
 * Draws a code field with the app's cell styles and an error line below it. The caller owns the
 * value; CodeField reports changes through onChangeText and a complete code through submitForm.
 * The box carries the class that keeps it out of session recordings.
 */
import { StyleSheet, View } from 'react-native';

import { CodeField } from '@/components/codeEntry/CodeField';
import { ErrorMessage } from '@/components/feedback/ErrorMessage';
import { useAppTheme } from '@/components/styles/theme';

type OneTimePassInputProps = {
  /**
   * Six when left out. The form for a new PIN passes PIN_LENGTH instead.
   */
  codeLength?: number;
  value: string;
  onChangeText: (code: string) => void;
  /**
   * Goes to the cells as well as to the line below, which is drawn only when there is text.
   */
  errorMessage?: string;
  /** Gets the code together with its last digit. */
  submitForm?: (code: string) => void;
  testID?: string;
};

/** A code in boxed cells, whose last digit sends it. */
export function OneTimePassInput({
  codeLength = 6,
  errorMessage,
  submitForm,
  ...field
}: OneTimePassInputProps) {
  const { colors } = useAppTheme();
  return (
    <View fsClass="fs-exclude" style={styles.box}>
      <CodeField
        {...field}
        codeLength={codeLength}
        errorMessage={errorMessage}
        blurOnFulfill
        onFulfill={submitForm}
        rootStyle={styles.cells}
        cellStyle={[styles.cell, { borderColor: colors.border }]}
        reachedCellStyle={{ borderColor: colors.primary, borderBottomColor: colors.primary }}
        textStyle={[styles.digit, { color: colors.text }]}
      />
      {errorMessage ? <ErrorMessage containerStyle={styles.error}>{errorMessage}</ErrorMessage> : null}
    </View>
  );
}

/**
 * A cell is 40 high with a border of 1 on each side, which leaves 38 inside. The digit's
 * lineHeight matches that, so it fills the cell's height.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  cells: { width: '80%', height: 80, marginTop: 0, justifyContent: 'center', alignItems: 'center', gap: 16 },
  cell: { width: 40, height: 40, borderWidth: 1, borderRadius: 5 },
  digit: { fontSize: 20, lineHeight: 38 },
  error: { marginTop: 0 },
});
