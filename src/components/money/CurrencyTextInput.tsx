import { type ComponentProps, type Ref, useState } from 'react';
import { TextInput as PlainTextInput } from 'react-native';

import { i18n } from '@/core/i18n/i18n';

import { TextInput } from '../inputs/TextInput';
import { readMoneyEdit, showDollars } from './moneyEntry';
import { fromCentsToDollars } from './numberFormat';
import { isSignBehind, SignBehind } from './SignBehind';

type FieldProps = Omit<
  ComponentProps<typeof TextInput>,
  'value' | 'onChange' | 'onChangeText' | 'maxLength' | 'keyboardType' | 'testID' | 'ref'
>;

type CurrencyTextInputProps = FieldProps & {
  ref?: Ref<PlainTextInput>;
  /** In cents. A change of it resets the text; to clear the field, start a fresh one. */
  initialValue?: number;
  /** Called with cents after every accepted edit. */
  onChange?: (cents: number) => void;
  /** In cents. A larger amount becomes this one. */
  maxValue?: number;
  /** Digits of the whole part. */
  maxLength?: number;
  currencySymbol?: string;
  /** Of the marks. Default is the app's language: a French keyboard's comma must never be read as grouping. */
  locale?: string;
  /** Draws the platform's plain input in place of the form field. */
  renderRnInput?: boolean;
};

/** A money field: shows dollars, speaks in cents. */
export function CurrencyTextInput({
  initialValue,
  onChange,
  maxValue = Number.MAX_SAFE_INTEGER,
  maxLength,
  currencySymbol = '$',
  locale = i18n.currentLocale(),
  renderRnInput = false,
  label = '',
  ...inputProps
}: CurrencyTextInputProps) {
  // The plain input has no place beside it.
  const hasSignBehind = !renderRnInput && isSignBehind(locale);
  const format = { currencySymbol: hasSignBehind ? '' : currencySymbol, locale };
  const initialText = () =>
    initialValue === undefined
      ? format.currencySymbol
      : showDollars(fromCentsToDollars(initialValue), format);
  const [text, setText] = useState(initialText);

  const source = `${initialValue} ${currencySymbol} ${locale}`;
  const [shownSource, setShownSource] = useState(source);
  if (source !== shownSource) {
    setShownSource(source);
    if (initialValue !== undefined) setText(initialText());
  }

  const takeEdit = (edited: string) => {
    const result = readMoneyEdit(edited, format, { maxValue, maxLength });
    if (!result) return;
    setText(result.text);
    onChange?.(result.cents);
  };

  const fixed = {
    testID: 'currency-input',
    keyboardType: 'numeric',
    value: text,
    onChangeText: takeEdit,
  } as const;

  if (renderRnInput) {
    const {
      ref,
      onFocus,
      onBlur,
      onPressIn,
      returnKeyType,
      selection,
      editable,
      showSoftInputOnFocus,
      style,
    } = inputProps;
    const plain = {
      ref,
      onFocus,
      onBlur,
      onPressIn,
      returnKeyType,
      selection,
      editable,
      showSoftInputOnFocus,
      style,
    };
    return (
      <PlainTextInput
        {...plain}
        {...fixed}
        fsClass={inputProps.fsClass}
        accessibilityLabel={inputProps.accessibilityLabel ?? (label || undefined)}
      />
    );
  }
  const right = hasSignBehind ? (
    <>
      <SignBehind sign={currencySymbol} amount={text} style={inputProps.style} />
      {inputProps.right}
    </>
  ) : (
    inputProps.right
  );
  return <TextInput {...inputProps} {...fixed} label={label} right={right} />;
}
