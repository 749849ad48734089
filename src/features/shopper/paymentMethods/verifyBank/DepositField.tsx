/*
 * Wraps the text input in a money mask that follows the locale, including the side on which the
 * currency sign stands. The caller owns the value and gets each change through `onChange`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { TextInput } from '@/components/inputs/TextInput';
import { isSignBehind, SignBehind } from '@/components/money/SignBehind';

type Props = {
  label: string;
  value: string;
  onChange: (amount: string) => void;
  mandatory?: boolean;
  isDisabled: boolean;
  frameStyle?: StyleProp<ViewStyle>;
  testID: string;
};

/**
 * A function, so that the separators are looked up at each render and not fixed when the module
 * loads.
 */
const dollars = (unit: string) => ({
  unit,
  separator: i18n.t('number.currency.format.separator'),
  delimiter: i18n.t('number.currency.format.delimiter'),
});

/** An amount as it stands on the bank statement. Digits push in from the right: 3, 2 is $0.32. */
export function DepositField({ label, value, onChange, mandatory, isDisabled, frameStyle, testID }: Props) {
  // With the sign behind, the mask gets no unit and `SignBehind` draws the dollar sign at the
  // right; otherwise the mask puts it in front.
  const hasSignBehind = isSignBehind(i18n.currentLocale());
  return (
    <TextInput
      label={label}
      value={value}
      mandatory={mandatory}
      onChangeText={onChange}
      editable={!isDisabled}
      selectTextOnFocus
      maskType="money"
      maskOptions={dollars(hasSignBehind ? '' : '$')}
      right={hasSignBehind && <SignBehind sign="$" amount={value} />}
      keyboardType="numeric"
      inputContainerStyle={frameStyle}
      testID={testID}
    />
  );
}
