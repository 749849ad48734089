/*
 * Wraps the native input with a floating label, a frame, error displays and a bar above the iOS
 * keyboard. Typed text runs through the mask, into the field's own state and on to `onChangeText`;
 * what is shown comes from `value` if the parent gives one, otherwise from that state. Focus and
 * text together decide whether the label is raised. Three error props act apart: `errorMessage` on
 * the frame and the line below, `error` on label and background, `errorTooltipText` on the icon
 * and its bubble.
 */
import { type ReactNode, type Ref, useId, useState } from 'react';
import {
  type LayoutChangeEvent,
  Platform,
  TextInput as NativeTextInput,
  type StyleProp,
  StyleSheet,
  type TextInputProps as NativeTextInputProps,
  type TextStyle,
  TouchableOpacity,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { i18n } from '@/core/i18n/i18n';
import { dismissKeyboard } from '@/platform/keyboard';

import { MaterialIcon } from '../icons/MaterialIcon';
import { ColorsV2 } from '../styles/colors';
import { Spacing } from '../styles/spacing';
import { type ColorVariant, useAppTheme, useColor } from '../styles/theme';
import { FontFamily } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';
import { FloatingLabel, LABEL_HEIGHT } from './FloatingLabel';
import { KeyboardBar } from './KeyboardBar';
import { applyMask, type MaskOptions, type MaskType } from './maskHelpers';

/**
 * Other native props pass through to the input. They are spread before `ref`, `value`, `editable`,
 * `placeholder` and the handlers, so they can't displace those, but they can replace `aria-label`
 * or the accessory view's id.
 */
export type TextInputProps = Omit<NativeTextInputProps, 'ref' | 'onLayout'> & {
  ref?: Ref<NativeTextInput>;
  label: string;
  /** An asterisk after the label. */
  mandatory?: boolean;
  /** A line under the field, and a red border. */
  errorMessage?: string;
  /** Red background and label; goes with `errorTooltipText`. */
  error?: boolean;
  /** Behind an error icon at the field's end. */
  errorTooltipText?: string;
  /**
   * A string gets the small info style; an element is shown as it is.
   */
  helperText?: ReactNode;
  left?: ReactNode;
  right?: ReactNode;
  /**
   * Height of the framed row; 0 counts as not given.
   */
  minHeight?: number;
  borderColor?: string;
  /**
   * Colours the label with or without focus, as long as `error` is off.
   */
  activeLabelColor?: string;
  textColor?: ColorVariant;
  /** Formats while typing; `onChangeText` gets the formatted text. */
  maskType?: MaskType;
  maskOptions?: MaskOptions;
  /**
   * Blocks typing like `editable={false}` and greys the text as well.
   */
  disabled?: boolean;
  /** In place of "Done" above iOS keyboards. */
  inputAccessoryViewElements?: ReactNode;
  inputAccessoryViewStyle?: StyleProp<ViewStyle>;
  /** Recordings leave a field out unless this says otherwise. */
  fsClass?: string;
  containerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  tooltipContainerStyle?: StyleProp<ViewStyle>;
  errorContainerStyle?: StyleProp<TextStyle>;
  onLayout?: (event: LayoutChangeEvent) => void;
};

/**
 * The frame's border takes 1 at the top and 1 at the bottom, so the input and the error button
 * inside it use 2 less: 62 of 64.
 */
const MIN_HEIGHT = 64;
/** The keyboard needs this long to go, and everything moves meanwhile. */
const KEYBOARD_EXIT = 250;

/** The text field of every form. It doesn't validate: forms say what is wrong. */
export function TextInput({
  ref,
  label,
  mandatory = false,
  value,
  defaultValue,
  errorMessage,
  error = false,
  errorTooltipText,
  helperText,
  left,
  right,
  minHeight: givenMinHeight,
  borderColor,
  activeLabelColor,
  textColor = 'default',
  maskType,
  maskOptions,
  disabled = false,
  editable = true,
  placeholder,
  inputAccessoryViewElements,
  inputAccessoryViewStyle,
  fsClass = 'fs-exclude',
  containerStyle,
  inputContainerStyle,
  tooltipContainerStyle,
  errorContainerStyle,
  style,
  onLayout,
  onChangeText,
  onFocus,
  onBlur,
  ...inputProps
}: TextInputProps) {
  const { colors } = useAppTheme();
  const { fontScale } = useWindowDimensions();
  const typedColor = useColor(textColor);
  // Links this input to its own `KeyboardBar`; a shared id would mix up the bars of several
  // fields.
  const keyboardBarId = useId();
  const [isFocused, setFocused] = useState(false);
  // Outlives the text: if `errorTooltipText` goes away while the bubble is open and another comes
  // later, the bubble shows at once.
  const [isTooltipOpen, setTooltipOpen] = useState(false);
  // Starts from `defaultValue` as given, without the mask. It follows typing even when the parent
  // holds the value, but is shown only while `value` is undefined.
  const [ownText, setOwnText] = useState(defaultValue ?? '');

  const minHeight = givenMinHeight || MIN_HEIGHT;
  const mask = (text: string) => (maskType ? applyMask(text, maskType, maskOptions) : text);
  // The parent's value is masked here again, although `onChangeText` already gave it masked text.
  // A mask must therefore leave its own output unchanged, or the text would shift with each key.
  const text = value === undefined ? ownText : mask(value);
  // Text set from outside raises the label without focus, so the two don't overlap.
  const isRaised = isFocused || text !== '';

  const labelColor = error ? colors.errorAction : (activeLabelColor ?? colors.disableAction);
  // A message beats focus, and focus beats the caller's `borderColor`. `error` alone doesn't
  // change the frame.
  const frameColor = errorMessage
    ? colors.errorAction
    : isFocused
      ? colors.action
      : (borderColor ?? colors.border);
  // The input lies over the label, so its background must stay transparent for the label to show
  // through; that and the height come after the caller's `style` for this reason. The top padding
  // grows with the phone's font: 18 × 1 + 6 = 24 at normal scale, 33 at 1.5. Without a message a
  // spacer keeps a small gap below the field. An empty `helperText` ends as null, since a bare
  // empty string can't stand in a `View`.
  return (
    <View style={containerStyle} onLayout={onLayout} fsClass={fsClass}>
      <KeyboardBar id={keyboardBarId} elements={inputAccessoryViewElements} style={inputAccessoryViewStyle} />
      <View style={[styles.frame, { minHeight, borderColor: frameColor }, inputContainerStyle]}>
        {left}
        <View style={[styles.field, error && { backgroundColor: colors.errorDarkBackground }]}>
          <FloatingLabel
            text={mandatory ? `${label}*` : label}
            color={labelColor}
            isRaised={isRaised}
            height={minHeight}
          />
          <NativeTextInput
            aria-label={label}
            aria-invalid={error || Boolean(errorMessage)}
            accessibilityHint={errorMessage || errorTooltipText || undefined}
            inputAccessoryViewID={keyboardBarId}
            selectionColor={colors.action}
            placeholderTextColor={colors.disableAction}
            {...inputProps}
            ref={ref}
            value={text}
            editable={editable && !disabled}
            // Until the label has made room, the two would lie on each other.
            placeholder={isRaised ? placeholder : undefined}
            onChangeText={(typed) => {
              // Masked once, so the field's own state and the parent get the same text.
              const next = mask(typed);
              setOwnText(next);
              onChangeText?.(next);
            }}
            onFocus={(event) => {
              // Focus is tracked here and then passed on; the caller's handler was taken out of
              // the spread props and would otherwise not run.
              setFocused(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setFocused(false);
              onBlur?.(event);
            }}
            style={[
              styles.input,
              noOutline,
              { color: typedColor || ColorsV2.black, paddingTop: LABEL_HEIGHT * fontScale + 6 },
              disabled && { color: colors.disableAction },
              style,
              { minHeight: minHeight - 2, backgroundColor: colors.transparent },
            ]}
          />
        </View>
        {right}
        {errorTooltipText ? (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={i18n.t('error')}
            aria-expanded={isTooltipOpen}
            onPress={() => {
              // The bubble waits until the keyboard is gone. The update reads the state when the
              // timer fires, so presses at 0 and 100 ms open it at 250 and close it at 350.
              dismissKeyboard();
              setTimeout(() => setTooltipOpen((isOpen) => !isOpen), KEYBOARD_EXIT);
            }}
            style={[styles.tooltip, { backgroundColor: colors.errorDarkBackground }, tooltipContainerStyle]}
          >
            <MaterialIcon name="error-outline" size={24} color={colors.errorAction} />
          </TouchableOpacity>
        ) : null}
      </View>
      {errorTooltipText && isTooltipOpen ? (
        <View style={[styles.bubble, { backgroundColor: colors.errorAction }]}>
          <VorplaTextV2 dynamicType="Footnote" role="alert" style={{ color: colors.backgroundSecondary }}>
            {errorTooltipText}
          </VorplaTextV2>
        </View>
      ) : null}
      {errorMessage ? (
        <VorplaTextV2
          dynamicType="Caption1"
          role="alert"
          style={[styles.message, errorContainerStyle, { color: colors.errorAction }]}
        >
          {errorMessage}
        </VorplaTextV2>
      ) : (
        <View style={styles.spacer} />
      )}
      {typeof helperText === 'string' && helperText ? (
        <VorplaTextV2 dynamicType="Caption1" color="info" style={styles.helper}>
          {helperText}
        </VorplaTextV2>
      ) : (
        helperText || null
      )}
    </View>
  );
}

/** In the browser; the frame shows the focus, and a long text shows that there is more. The framework's types don't know the value. */
const noOutline =
  Platform.OS === 'web' ? ({ outlineStyle: 'none', textOverflow: 'ellipsis' } as object) : undefined;

/**
 * `overflow: 'hidden'` clips the red backgrounds to the frame's round corners. `alignSelf:
 * 'stretch'` makes the error button as tall as a field that has grown.
 */
const styles = StyleSheet.create({
  frame: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderRadius: 6, overflow: 'hidden' },
  field: { flex: 1 },
  input: {
    fontFamily: FontFamily.SatoshiVariable,
    fontSize: 16,
    paddingHorizontal: Spacing.SIXTEEN,
    paddingBottom: Spacing.SIX,
  },
  tooltip: {
    alignSelf: 'stretch',
    minHeight: MIN_HEIGHT - 2,
    paddingHorizontal: Spacing.SIXTEEN,
    alignItems: 'center',
    justifyContent: 'center',
  },
  bubble: { marginTop: Spacing.FOUR, padding: Spacing.EIGTH + Spacing.FOUR, borderRadius: 8 },
  message: { marginTop: Spacing.FOUR, marginHorizontal: Spacing.FOUR },
  spacer: { height: Spacing.EIGTH },
  helper: { marginHorizontal: Spacing.FOUR },
});
