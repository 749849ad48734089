/*
 * Keeps one checked state for a box and its label, and lays them out in one of two ways. Plain
 * text sits with the box inside a single touchable, which is the check box. A `contentElement`
 * gets a touchable of its own beside the box, with the same `toggle`. The error message stands
 * below either layout.
 */
import { type ReactNode, useId } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

import { Spacing } from '../styles/spacing';
import type { ColorVariant } from '../styles/theme';
import type { DynamicType } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';
import type { CheckBoxProps } from './CheckBox';
import { CheckBoxMark } from './CheckBoxMark';
import { useCheckBox } from './useCheckBox';

/**
 * `containerStyle` is taken out of the box props because here it styles the whole component; the
 * box's own comes in through `checkBoxProps`.
 */
type CheckBoxWithInputProps = Omit<CheckBoxProps, 'containerStyle'> & {
  /** The box. Props given beside it win. */
  checkBoxProps?: CheckBoxProps;
  contentText?: string;
  /** Shown when there is no `contentText`; it may hold links of its own. */
  contentElement?: ReactNode;
  /**
   * Used with `contentText` alone; `contentStyle` is its counterpart for `contentElement`.
   */
  textProps?: { dynamicType?: DynamicType; color?: ColorVariant; style?: StyleProp<TextStyle> };
  /**
   * Text only: the box turns red through `error`, which has to be set as well.
   */
  errorMessage?: string;
  containerStyle?: StyleProp<ViewStyle>;
  innerContainerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  errorStyle?: StyleProp<TextStyle>;
};

/** A check box and its label: a press on either flips it. */
export function CheckBoxWithInput({
  checkBoxProps,
  contentText,
  contentElement,
  textProps,
  errorMessage,
  containerStyle,
  innerContainerStyle,
  contentStyle,
  errorStyle,
  ...ownBoxProps
}: CheckBoxWithInputProps) {
  // Later keys win even when they are undefined. With `disabled: true` in `checkBoxProps` and
  // `disabled={undefined}` beside it, the merged value is undefined and the default makes it
  // false.
  const {
    initialValue,
    value,
    onChange,
    immediateUpdateOnValueChange,
    isIndeterminate,
    disabled = false,
    error,
    style,
    containerStyle: boxContainerStyle,
    ...touchableProps
  } = { ...checkBoxProps, ...ownBoxProps };
  const { isChecked, toggle } = useCheckBox({
    initialValue,
    value,
    onChange,
    immediateUpdateOnValueChange,
    isIndeterminate,
  });
  // Ties the box to the label's element, so that the box gets its name from there when no
  // `accessibilityLabel` is given.
  const contentId = useId();
  // Shared by both layouts and spread on whichever touchable is the check box. `onPress` comes
  // last so that the caller's props can't replace `toggle`.
  const control = {
    activeOpacity: 0.7,
    accessibilityRole: 'checkbox',
    'aria-checked': isIndeterminate ? ('mixed' as const) : isChecked,
    disabled,
    ...touchableProps,
    onPress: toggle,
  } as const;
  const mark = (
    <View style={boxContainerStyle}>
      <CheckBoxMark
        isChecked={isChecked}
        isIndeterminate={isIndeterminate}
        disabled={disabled}
        error={error}
        style={style}
      />
    </View>
  );
  // An empty `contentText` counts as none and leads to the second layout. There `aria-labelledby`
  // stands before the spread, so one from the caller wins, while `hitSlop` stands after it and
  // stays 10.
  return (
    <View style={containerStyle}>
      {contentText ? (
        <TouchableOpacity {...control} style={[styles.row, innerContainerStyle]}>
          {mark}
          <VorplaTextV2
            dynamicType={textProps?.dynamicType ?? 'Subhead'}
            color={textProps?.color ?? (disabled ? 'disabled' : 'default')}
            style={[styles.content, textProps?.style]}
          >
            {contentText}
          </VorplaTextV2>
        </TouchableOpacity>
      ) : (
        // Links inside a control can't be reached: here only the box is one, and the rest of the row just helps it.
        <View style={[styles.row, innerContainerStyle]}>
          <TouchableOpacity
            aria-labelledby={touchableProps.accessibilityLabel ? undefined : contentId}
            {...control}
            hitSlop={10}
          >
            {mark}
          </TouchableOpacity>
          <TouchableOpacity
            activeOpacity={0.7}
            accessible={false}
            focusable={false}
            disabled={disabled}
            onPress={toggle}
            id={contentId}
            style={[styles.content, contentStyle]}
          >
            {contentElement}
          </TouchableOpacity>
        </View>
      )}
      {errorMessage ? (
        <VorplaTextV2 dynamicType="Caption1" color="error" role="alert" style={[styles.error, errorStyle]}>
          {errorMessage}
        </VorplaTextV2>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    minHeight: Spacing.FORTY,
  },
  content: { flex: 1 },
  error: { marginTop: Spacing.FOUR },
});
