/*
 * Draws a field with the chosen label and offers its items in one of three ways: a list folded out
 * in the flow, a list floating in a `Modal`, or no list at all, just a press handed to the caller.
 * Actions of the user go through `show`, which reports and then sets the open state; choosing an
 * item goes through `pick`, which ends in `show`. The choice is kept here, whereas the open state
 * can also be driven from outside by `isVisible`.
 */
import { type ReactNode, useRef, useState } from 'react';
import {
  Modal,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { markChosen } from '@/platform/chosen';

import { i18n } from '@/core/i18n/i18n';

import { MaterialIcon } from '../icons/MaterialIcon';
import { framed, GUTTER, useFrameWidth } from '../page/frame';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import { VorplaTextV2 } from '../text/VorplaTextV2';
import { Collapse } from './Collapse';

type SelectItem<Value> = { label: string; value: Value };

export type SelectProps<Value> = {
  items: readonly SelectItem<Value>[];
  /** Shown while nothing is chosen. */
  label?: string;
  required?: boolean;
  /**
   * Compared with `===`, so an object must be the same reference as in `items`. It counts on every
   * render until an item is picked; from then on the picked one wins.
   */
  initialValue?: Value;
  onValueChange?: (value: Value, index: number) => void;
  /** Called just before the list opens or closes by the shopper's hand. */
  onVisibilityChange?: (isOpen: boolean) => void;
  /**
   * Left undefined, the field looks after its own open state. A change of this prop overrides that
   * state, but presses can still open or close the list in between.
   */
  isVisible?: boolean;
  errorMessage?: string;
  /** The list floats under the field. */
  isOverlay?: boolean;
  /** The list opens in the flow of the screen; beats `isOverlay`. */
  isExtended?: boolean;
  /** Without either, a press only calls this. */
  onPress?: () => void;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  errorContainerStyle?: StyleProp<TextStyle>;
  fsClass?: string;
  accessibilityLabel?: string;
  testID?: string;
};

/** How much of the window a list may take. */
const LIST_SHARE = 0.4;
/**
 * Room kept free below the floating list.
 */
const LIST_FOOT = 32;

/** A drop-down field. */
export function Select<Value>({
  items,
  label,
  required = false,
  initialValue,
  onValueChange,
  onVisibilityChange,
  isVisible,
  errorMessage,
  isOverlay = false,
  isExtended = false,
  onPress,
  disabled = false,
  containerStyle,
  contentStyle,
  labelStyle,
  errorContainerStyle,
  fsClass,
  accessibilityLabel,
  testID,
}: SelectProps<Value>) {
  const { colors } = useAppTheme();
  const { height: windowHeight } = useWindowDimensions();
  const width = useFrameWidth() - 2 * GUTTER;
  const field = useRef<View>(null);
  // Holds the picked item itself, not its index, so the label stays in the field even if `items`
  // changes.
  const [selected, setSelected] = useState<SelectItem<Value>>();
  const [isOpen, setIsOpen] = useState(isVisible ?? false);
  const [followed, setFollowed] = useState(isVisible);
  const [listTop, setListTop] = useState(0);
  // State is adjusted during the render, so React renders again before a frame with the old value
  // can show. The comparison is with the last prop seen, not with `isOpen`: a parent that goes on
  // passing true doesn't reopen a list the user has closed. A change to undefined leaves the list
  // as it is.
  if (isVisible !== followed) {
    setFollowed(isVisible);
    if (isVisible !== undefined) setIsOpen(isVisible);
  }

  // Changes that arrive through `isVisible` bypass this, so a parent isn't told of what it has
  // just asked for.
  const show = (isToOpen: boolean) => {
    onVisibilityChange?.(isToOpen);
    setIsOpen(isToOpen);
  };
  // The position is known only in the callback, so opening waits for it. Measuring at each opening
  // accounts for scrolling since the last one. A field at 100 with height 56 gives a list top of
  // 156.
  const openOverlay = () =>
    field.current?.measureInWindow((_x, y, _width, height) => {
      setListTop(y + height);
      show(true);
    });
  // The value is reported before the closing, so a caller that listens to both hears the choice
  // first.
  const pick = (item: SelectItem<Value>, index: number) => {
    setSelected(item);
    onValueChange?.(item.value, index);
    show(false);
  };

  // Null counts as nothing given, while 0, false and an empty string are real values.
  const hasInitialValue = initialValue !== undefined && initialValue !== null;
  const initialItem = hasInitialValue ? items.find(({ value }) => value === initialValue) : undefined;
  const prompt = label ? label + (required ? '*' : '') : '';
  // The picked label comes first, then that of the initial value, then the prompt, such as
  // 'Amount*'. An initial value that matches no item gives an empty text, not the prompt.
  const text = selected?.label ?? (hasInitialValue ? (initialItem?.label ?? '') : prompt);

  // An error outranks the disabled look, which outranks the open one.
  const lineColor = errorMessage
    ? colors.errorAction
    : disabled
      ? colors.disableTextV2
      : isOpen
        ? colors.action
        : colors.disableAction;
  const textColor = disabled
    ? colors.disableAction
    : selected?.label || hasInitialValue
      ? colors.textV2
      : colors.subTextV2;
  // The text is left out while it is only the prompt, or the label would be spoken twice. Label
  // 'Amount', choice 'Two' and error 'Pick another' make 'Amount, Two, Pick another'.
  const spokenName = [accessibilityLabel ?? label, text === prompt ? '' : text].filter(Boolean).join(', ');
  const spokenState = errorMessage ? `${spokenName}, ${errorMessage}` : spokenName;

  const fieldText = (
    <VorplaTextV2
      numberOfLines={1}
      fsClass={fsClass}
      style={[styles.text, !isExtended && styles.wide, { color: textColor }, labelStyle]}
    >
      {text}
    </VorplaTextV2>
  );
  // The index in the key keeps items with equal labels apart.
  const options = items.map((item, index) => (
    <Pressable
      key={`${index} ${item.label}`}
      accessibilityRole="menuitem"
      {...markChosen('menuitem', item === (selected ?? initialItem))}
      onPress={() => pick(item, index)}
      style={({ pressed }) => [styles.option, pressed && { backgroundColor: colors.actionTransparent }]}
    >
      <VorplaTextV2 fsClass={fsClass}>{item.label}</VorplaTextV2>
    </Pressable>
  ));
  // The mode's own style comes last and so overrides the shared one. In a window 800 high the list
  // takes at most 320 and scrolls beyond that.
  const list = (style: StyleProp<ViewStyle>) => (
    <ScrollView
      accessibilityRole="menu"
      style={[
        styles.list,
        {
          maxHeight: windowHeight * LIST_SHARE,
          backgroundColor: colors.card,
          borderColor: colors.borderLight,
          boxShadow: `0px 4px 4px ${colors.border}`,
        },
        style,
      ]}
      keyboardShouldPersistTaps="handled"
      nestedScrollEnabled
    >
      {options}
    </ScrollView>
  );

  let body: ReactNode;
  // `Collapse` must not toggle by itself here, since `isOpen` is the one source of the state; a
  // press asks `show` for the opposite.
  if (isExtended) {
    body = (
      <Collapse
        testID={testID}
        accessibilityLabel={spokenState}
        isCollapsed={!isOpen}
        disableToggle
        disabled={disabled}
        onPress={() => show(!isOpen)}
        collapseHeaderProps={{
          headerTitle: fieldText,
          isHideDropDown: disabled,
          headerContainerStyle: [
            styles.field,
            styles.extendedField,
            { borderColor: lineColor },
            containerStyle,
          ],
        }}
        contentContainerStyle={contentStyle}
        content={list(styles.extendedList)}
      />
    );
  } else {
    // The style order differs by mode: with an overlay `containerStyle` may change the field's
    // look except for the line colour, otherwise the field's own styles and width win.
    body = (
      <Pressable
        ref={field}
        testID={testID}
        accessibilityRole="button"
        accessibilityLabel={spokenState}
        aria-expanded={isOpen}
        disabled={disabled}
        onPress={isOverlay ? (isOpen ? () => show(false) : openOverlay) : onPress}
        style={
          isOverlay
            ? [styles.field, containerStyle, { borderColor: lineColor }]
            : [containerStyle, styles.field, { width, borderColor: lineColor }]
        }
      >
        {fieldText}
        {!(isOverlay && disabled) && (
          <MaterialIcon
            name={isOpen ? 'arrow-drop-up' : 'arrow-drop-down'}
            size={24}
            color={lineColor}
            style={styles.arrow}
          />
        )}
      </Pressable>
    );
  }

  // In the modal, the closing area lies behind the panel. The panel is `box-none`, so a press
  // beside the list falls through to that area.
  return (
    <View>
      {body}
      {errorMessage ? (
        <VorplaTextV2
          dynamicType="Caption1"
          style={[styles.error, { color: colors.errorAction }, errorContainerStyle]}
        >
          {errorMessage}
        </VorplaTextV2>
      ) : (
        <View style={styles.noError} />
      )}
      {isOverlay && !isExtended && (
        <Modal
          transparent
          statusBarTranslucent
          navigationBarTranslucent
          visible={isOpen}
          onRequestClose={() => show(false)}
        >
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={i18n.t('close')}
            onPress={() => show(false)}
            style={StyleSheet.absoluteFill}
          />
          <View style={styles.panel}>
            {/* Gives way where the list would run over the lower edge. */}
            <View style={[styles.aboveList, { height: listTop }]} />
            {list(styles.overlayList)}
          </View>
        </Modal>
      )}
    </View>
  );
}

/**
 * In the panel the spacer may shrink and the list may not, so a list too low for the window moves
 * up. With a window of 800, a list of 320 and a foot of 32, the spacer gets at most 448, even if
 * the field ends at 600.
 */
const styles = StyleSheet.create({
  field: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 8,
    overflow: 'hidden',
  },
  extendedField: { paddingRight: Spacing.SIXTEEN },
  text: { flexShrink: 1, marginLeft: Spacing.SIXTEEN },
  wide: { flexGrow: 1 },
  arrow: { marginRight: Spacing.EIGTH },
  panel: {
    ...framed,
    flex: 1,
    paddingHorizontal: GUTTER,
    paddingBottom: LIST_FOOT,
    pointerEvents: 'box-none',
  },
  aboveList: { flexShrink: 1, pointerEvents: 'none' },
  overlayList: { flexShrink: 0 },
  list: {
    flexGrow: 0,
    borderWidth: 1,
    borderRadius: 8,
  },
  extendedList: {
    marginHorizontal: Spacing.TWO,
    marginBottom: Spacing.TWO,
    borderRadius: 0,
    borderBottomEndRadius: 4,
  },
  option: { paddingHorizontal: Spacing.TWENTYFOUR, paddingVertical: 12 },
  error: { marginVertical: Spacing.EIGTH, marginHorizontal: 12 },
  noError: { height: Spacing.EIGTH },
});
