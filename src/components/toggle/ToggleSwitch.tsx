/*
 * A switch that keeps its own on/off state and can also be moved from outside. A press flips
 * `isOn` and reports the new state; an `onPress` from the caller replaces that handler, since the
 * remaining props are spread last. A changed `value` is copied into `isOn` during rendering.
 * Track, thumb and accessibility state are all drawn from `isOn`.
 */
import { useState } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';

import { ColorsV2 } from '../styles/colors';
import { useAppTheme } from '../styles/theme';

type ToggleSwitchProps = Omit<PressableProps, 'style' | 'children' | 'disabled'> & {
  /** State when first shown. */
  initialValue?: boolean;
  /** Moves the switch whenever it changes; the first one isn't read, so pass the same as `initialValue`. */
  value?: boolean;
  /**
   * Called only by the built-in press handler, not when `value` moves the switch.
   */
  onValueChange?: (isOn: boolean) => void;
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

const TRACK = 34;
/**
 * The thumb travels `TRACK - THUMB`, here 34 - 20 = 14.
 */
const THUMB = 20;
const slide: CSSTransitionProperties = {
  transitionProperty: ['transform', 'backgroundColor'],
  transitionDuration: 200,
  transitionTimingFunction: 'ease-in-out',
};

/** With an `onPress` the switch doesn't flip by itself: the caller changes `value`. */
export function ToggleSwitch({
  initialValue = false,
  value,
  onValueChange,
  disabled = false,
  containerStyle,
  ...pressableProps
}: ToggleSwitchProps) {
  const { colors } = useAppTheme();
  const [isOn, setIsOn] = useState(initialValue);
  const [followed, setFollowed] = useState(value);
  // Setting state while rendering makes React start over before anything is drawn, so the old
  // position never flashes up. `setFollowed` ends the loop: in the next pass both are equal.
  // Between changes of `value` the user's own flips stay.
  if (value !== followed) {
    setFollowed(value);
    // When `value` is taken away, the switch stays where it is.
    if (value !== undefined) setIsOn(value);
  }

  return (
    <Pressable
      accessibilityRole="button"
      // Phones say "checked"; for a button in the browser the word is "pressed".
      accessibilityState={{ checked: isOn }}
      aria-pressed={isOn}
      disabled={disabled}
      hitSlop={12}
      onPress={() => {
        setIsOn(!isOn);
        onValueChange?.(!isOn);
      }}
      style={[styles.box, disabled && styles.disabled, containerStyle]}
      {...pressableProps}
    >
      <View
        style={[styles.track, { backgroundColor: isOn ? colors.actionBackground : colors.disableBackground }]}
      />
      <Animated.View
        testID="toggle-thumb"
        style={[
          styles.thumb,
          slide,
          {
            backgroundColor: isOn ? colors.action : colors.disableAction,
            transform: [{ translateX: isOn ? TRACK - THUMB : 0 }],
          },
        ]}
      />
    </Pressable>
  );
}

/**
 * The thumb is positioned absolutely and adds no height; the padding makes room for it: 3 + 14 + 3
 * = 20, its own height.
 */
const styles = StyleSheet.create({
  box: { width: TRACK, paddingVertical: 3, justifyContent: 'center' },
  disabled: { opacity: 0.5 },
  track: { width: TRACK, height: 14, borderRadius: 7 },
  thumb: {
    position: 'absolute',
    left: 0,
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    shadowColor: ColorsV2.black,
    shadowOpacity: 0.2,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 5,
    elevation: 1,
  },
});
