/*
 * Draws the search field in two forms: a real input, or a look-alike that passes a tap on to its
 * caller. The hint is a text of its own laid over the input, because that can be animated while
 * the input's own placeholder can't; the latter is kept but made transparent. Hints come from the
 * caller or from the store, and `useRotatingText` picks the current one when several take turns.
 * Typed text lives in the bar's state, and typing and clearing both go through `changeText`, which
 * tells the caller.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';

import { useAnimatedSearchBarPlaceholders } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';

import { useIsInFront } from '../hooks/useIsInFront';
import { MaterialIcon } from '../icons/MaterialIcon';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import { FontFamily } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';
import { useRotatingText } from './useRotatingText';

/**
 * `placeholder` is redefined to allow a list. `style` is dropped: `searchBarStyle` goes to the
 * frame around the input, not to the input.
 */
export type SearchBarProps = Omit<TextInputProps, 'placeholder' | 'style'> & {
  ref?: Ref<TextInput>;
  /** Without it the bar only looks like a field, and a tap calls `onSearchBarPress`. */
  isTypeable?: boolean;
  onSearchBarPress?: () => void;
  /** The first text that isn't empty is taken over; the bar owns its text from then on. */
  value?: string;
  /** Several texts take turns. Default: the list that the back end sends for the language. */
  placeholder?: string | readonly string[];
  filterBadgeCount?: number;
  backgroundColor?: string;
  searchBarStyle?: StyleProp<ViewStyle>;
  /** What the app tour needs to find the bar. */
  copilot?: ViewProps & { ref?: Ref<View> };
  onSearchBarRendered?: () => void;
};

/**
 * Made once at module level: a component created during a render would be a new type each time and
 * would be mounted anew.
 */
const AnimatedText = Animated.createAnimatedComponent(VorplaTextV2);
const none: readonly string[] = [];
/**
 * There is no `right`, so the touch area doesn't spread over what stands to the right.
 */
const wideTouch = { top: 16, bottom: 16, left: 4 };

/**
 * The store is read before the early return because hooks must run in the same order on every
 * render. After that the order is: the caller's text or list, the list for the current locale, the
 * `en-US` list, none. An empty list from the caller stops the search, as `??` skips just null and
 * undefined.
 */
function usePlaceholders(placeholder: SearchBarProps['placeholder']): readonly string[] {
  const remote = useAppSelector(
    (state) => state.storeDirectorySlice.adminDashRemoteConfig?.searchBoxPlaceholders,
  );
  if (typeof placeholder === 'string') return [placeholder];
  return placeholder ?? remote?.[i18n.currentLocale()] ?? remote?.['en-US'] ?? none;
}

/** The one search field of the app. */
export function SearchBar({
  ref,
  isTypeable = false,
  onSearchBarPress,
  value,
  placeholder,
  filterBadgeCount = 0,
  backgroundColor,
  searchBarStyle,
  copilot,
  onSearchBarRendered,
  onChangeText,
  onFocus,
  onBlur,
  ...inputProps
}: SearchBarProps) {
  const { colors } = useAppTheme();
  const input = useRef<TextInput>(null);
  // Callers get the inner input itself, for instance to focus it. In a bar that can't be typed
  // into there is no input and the ref holds null.
  useImperativeHandle(ref, () => input.current as TextInput);
  const [text, setText] = useState(value ?? '');
  const [isValueTaken, setIsValueTaken] = useState(Boolean(value));
  const [isFocused, setIsFocused] = useState(false);
  // A value that arrives after the first render, say from a request, is still taken over, but
  // once: after "boots" a later "shoes" is ignored. The flag also ends the extra render that
  // setting state here causes.
  if (value && !isValueTaken) {
    setIsValueTaken(true);
    setText(value);
  }

  // Whatever the callback answers is no clean-up.
  useEffect(() => {
    // Runs after mounting and again when another function is passed, so a callback has to keep its
    // identity to be called once.
    onSearchBarRendered?.();
  }, [onSearchBarRendered]);

  const placeholders = usePlaceholders(placeholder);
  // The hook stands before `&&` so that it runs on every render, whatever the number of hints.
  const isRotating = useAnimatedSearchBarPlaceholders() && placeholders.length > 1;
  const isInFront = useIsInFront();
  const hint = useRotatingText(placeholders, isRotating && isInFront);
  // This asks for `isRotating` alone, not `isInFront`: behind another screen the current hint
  // stays, where it would otherwise jump back to the first. With an empty list it is undefined,
  // and the labels fall back to the word for search.
  const shownHint = isRotating ? hint.text : placeholders[0];

  const changeText = (changed: string) => {
    setText(changed);
    onChangeText?.(changed);
  };
  // Chooses the icon's colour. An empty field without focus is quiet, but not when filters are on:
  // a count of 2 is enough to give it the main colour.
  const isQuiet = !isTypeable || (text === '' && !isFocused && filterBadgeCount === 0);
  // The icon focuses the input where there is one. In a look-alike without a handler
  // `input.current` is null and the press does nothing.
  const pressIcon = () => (!isTypeable && onSearchBarPress ? onSearchBarPress() : input.current?.focus());

  // The hint gives way as soon as the field has focus, before the first letter; the look-alike
  // shows it at all times.
  const overlay = (!isTypeable || (text === '' && !isFocused)) && (
    <AnimatedText
      testID="animated-placeholder-text"
      numberOfLines={1}
      maxFontSizeMultiplier={1.4}
      // The input says it already.
      aria-hidden={isTypeable}
      style={[styles.hint, { color: colors.subTextV2 }, isRotating && hint.style]}
    >
      {shownHint}
    </AnimatedText>
  );

  // In the input, label and return key stand before `inputProps`, so a caller can replace them;
  // what follows the spread, such as `value` and `ref`, is fixed. The look-alike doesn't use
  // `inputProps` at all.
  return (
    <View {...copilot}>
      <View
        style={[
          styles.bar,
          {
            backgroundColor: backgroundColor ?? colors.backgrounds.background,
            borderColor: colors.borderLight,
          },
          searchBarStyle,
        ]}
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={i18n.t('search')}
          hitSlop={wideTouch}
          onPress={pressIcon}
          style={styles.icon}
        >
          <MaterialIcon name="search" size={20} color={isQuiet ? colors.action : colors.icons.main} />
        </Pressable>
        {isTypeable ? (
          <View style={styles.content}>
            <TextInput
              accessibilityLabel={shownHint || i18n.t('search')}
              returnKeyType="search"
              {...inputProps}
              ref={input}
              numberOfLines={1}
              maxFontSizeMultiplier={1.4}
              placeholder={shownHint}
              placeholderTextColor="transparent"
              value={text}
              onChangeText={changeText}
              onFocus={(event) => {
                // The bar keeps its own record of the focus and then passes the event on, so a
                // caller's handler doesn't replace it.
                setIsFocused(true);
                onFocus?.(event);
              }}
              onBlur={(event) => {
                setIsFocused(false);
                onBlur?.(event);
              }}
              style={[styles.input, { color: colors.textV2 }]}
            />
            <View style={styles.overlay}>{overlay}</View>
          </View>
        ) : (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={shownHint || i18n.t('search')}
            hitSlop={wideTouch}
            onPress={onSearchBarPress}
            style={styles.content}
          >
            {overlay}
          </Pressable>
        )}
        {text !== '' && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={i18n.t('searchBar.clear')}
            hitSlop={wideTouch}
            onPress={() => changeText('')}
            style={styles.icon}
          >
            <MaterialIcon name="close" size={24} color={colors.grayIcon} />
          </Pressable>
        )}
      </View>
    </View>
  );
}

/**
 * `pointerEvents: 'none'` on the overlay lets a tap on the hint reach the input beneath it.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: 40, borderWidth: 1, borderRadius: 10 },
  icon: { height: '100%', justifyContent: 'center', paddingHorizontal: Spacing.EIGTH },
  content: { flex: 1, height: '100%', justifyContent: 'center', overflow: 'hidden' },
  overlay: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
  hint: { fontSize: 15 },
  input: {
    height: '100%',
    padding: 0,
    fontSize: 16,
    fontFamily: FontFamily.SatoshiVariable,
    outlineStyle: 'none' as 'solid',
  },
});
