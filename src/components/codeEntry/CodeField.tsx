import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';

import { i18n } from '@/core/i18n/i18n';
import { dismissKeyboard } from '@/platform/keyboard';

import { Colors, ColorsV2 } from '../styles/colors';
import { VorplaTextV2 } from '../text/VorplaTextV2';
import { readCodeEdit } from './codeEntry';

type CodeFieldProps = Omit<TextInputProps, 'style' | 'maxLength' | 'value' | 'onChangeText'> & {
  ref?: Ref<TextInput>;
  value?: string;
  onChangeText?: (code: string) => void;
  /** Called once with the whole code, when its last character arrives. */
  onFulfill?: (code: string) => void;
  codeLength: number;
  secureTextEntry?: boolean;
  /** Only colours the cells: the form shows and announces the text. */
  errorMessage?: string;
  blurOnFulfill?: boolean;
  rootStyle?: StyleProp<ViewStyle>;
  /** Of all cells, or of each by its place. */
  cellStyle?: StyleProp<ViewStyle> | ((cell: number) => StyleProp<ViewStyle>);
  /** Of the cells that are filled, and of the next one while the field has the focus. */
  reachedCellStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  textInputStyle?: StyleProp<TextStyle>;
};

const FOCUS_COLOR = '#8333D4';

const blink = {
  animationName: {
    '0%': { opacity: 1 },
    '50%': { opacity: 1 },
    '51%': { opacity: 0 },
    '100%': { opacity: 0 },
  },
  animationDuration: 1000,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

/** A one-time code: one input that can't be seen, and a cell for each of its characters. */
export function CodeField({
  ref,
  value = '',
  onChangeText,
  onFulfill,
  codeLength,
  secureTextEntry = false,
  errorMessage,
  keyboardType = 'number-pad',
  blurOnFulfill = false,
  rootStyle,
  cellStyle,
  reachedCellStyle,
  textStyle,
  textInputStyle,
  onFocus,
  onBlur,
  ...inputProps
}: CodeFieldProps) {
  const input = useRef<TextInput>(null);
  useImperativeHandle(ref, () => input.current as TextInput);
  const cellEnds = useRef<number[]>([]);
  const [isFocused, setIsFocused] = useState(false);

  const changeCode = (edited: string) => {
    const code = readCodeEdit(value, edited, { length: codeLength, keyboardType });
    if (code === value) return;
    onChangeText?.(code);
    if (code.length < codeLength) return;
    if (blurOnFulfill) input.current?.blur();
    onFulfill?.(code);
  };

  /** A tap on a cell takes the code back to it. The tap that brings the focus changes nothing. */
  const clearFromTappedCell = ({ nativeEvent }: GestureResponderEvent) => {
    const cell = cellEnds.current.findIndex((end) => nativeEvent.locationX <= end);
    if (isFocused && cell >= 0 && cell < value.length) onChangeText?.(value.slice(0, cell));
    return false;
  };

  const color = errorMessage ? ColorsV2.red100 : undefined;
  return (
    <View
      style={[styles.root, rootStyle]}
      // The cells show the code, so recordings must treat them like the input.
      fsClass={inputProps.fsClass}
      onStartShouldSetResponderCapture={clearFromTappedCell}
    >
      {Array.from({ length: codeLength }, (_, index) => {
        const character = value[index] && (secureTextEntry ? '•' : value[index]);
        const isNext = isFocused && index === value.length;
        return (
          <View
            key={index}
            aria-hidden
            style={[
              styles.cell,
              typeof cellStyle === 'function' ? cellStyle(index) : cellStyle,
              (isNext || index < value.length) && reachedCellStyle,
              isNext && styles.nextCell,
              color !== undefined && { borderBottomColor: color },
            ]}
            onLayout={({ nativeEvent: { layout } }) => {
              cellEnds.current[index] = layout.x + layout.width;
            }}
          >
            {isNext ? (
              <Animated.View testID="code-" style={[styles.cursor, blink]} />
            ) : (
              <VorplaTextV2
                maxFontSizeMultiplier={1.3}
                style={[styles.character, textStyle, color !== undefined && { color }]}
                testID={`code-${character ?? ''}`}
              >
                {character}
              </VorplaTextV2>
            )}
          </View>
        );
      })}
      <TextInput
        autoFocus
        textContentType="oneTimeCode"
        autoComplete={Platform.OS === 'android' ? 'sms-otp' : 'one-time-code'}
        autoCorrect={false}
        autoCapitalize="none"
        returnKeyType="done"
        submitBehavior="submit"
        onSubmitEditing={dismissKeyboard}
        accessibilityLabel={i18n.t('codeField.label', { count: codeLength })}
        aria-invalid={Boolean(errorMessage)}
        {...inputProps}
        ref={input}
        caretHidden
        keyboardType={keyboardType}
        value={value}
        onChangeText={changeCode}
        onFocus={(event) => {
          setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          setIsFocused(false);
          onBlur?.(event);
        }}
        style={[styles.input, textInputStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  root: { marginTop: 20, width: '100%', flexDirection: 'row', justifyContent: 'space-between' },
  cell: {
    width: 24,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Colors.veryDarkGrey,
  },
  nextCell: { borderBottomWidth: 2, borderBottomColor: FOCUS_COLOR },
  character: { fontSize: 24, fontWeight: '500', textAlign: 'center', color: ColorsV2.black },
  cursor: {
    width: 2,
    height: 24,
    backgroundColor: FOCUS_COLOR,
  },
  // Over the cells, so that the system's paste menu opens on them. Phones give no touches to what is fully transparent.
  input: {
    ...StyleSheet.absoluteFill,
    opacity: 0.02,
    borderWidth: 0,
    outlineStyle: 'none' as 'solid',
    color: 'transparent',
    fontSize: 16,
  },
});
