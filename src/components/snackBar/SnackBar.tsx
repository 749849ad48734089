/*
 * Shows a message bar that fades in, stays for its duration and fades out. It doesn't hide itself:
 * when the time is up or a button is pressed it calls `onDismiss`, and the host has to answer by
 * turning `visible` off. One effect starts both the animation and the timer, and its cleanup
 * cancels the timer when the inputs change. `isDrawn` outlasts `visible`, so that the fade-out
 * still has a bar to show.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { BaseButton, type BaseButtonProps } from '../buttons/BaseButton';
import { FRAME_WIDTH, GUTTER } from '../page/frame';
import { ColorsV2 } from '../styles/colors';
import { Spacing } from '../styles/spacing';
import { VorplaTextV2 } from '../text/VorplaTextV2';
import { DURATION_SHORT } from './durations';

export type SnackBarAction = { label: string; onPress?: () => void } & Pick<
  BaseButtonProps,
  'style' | 'testID' | 'accessibilityLabel' | 'disabled'
>;

export type SnackBarProps = {
  visible?: boolean;
  text?: string;
  /** Drawn in place of the text. */
  children?: ReactNode;
  action?: SnackBarAction;
  /** Shown only beside an `action`. */
  secondaryAction?: Pick<SnackBarAction, 'label' | 'onPress'>;
  /** Milliseconds on screen after the bar has come in; an infinite one stays until it is closed. */
  duration?: number;
  /** After the time, the close button, or an action. */
  onDismiss: () => void;
  lightMode?: boolean;
  /** Place of the bar: hosts set `bottom`. */
  wrapperStyle?: StyleProp<ViewStyle>;
  fsClass?: ViewProps['fsClass'];
};

const ENTRY = 200;
/**
 * Serves both the fade and the timer that removes the bar. If the two differed, the fade would be
 * cut short or an invisible bar would linger.
 */
const EXIT = 100;

const dark = {
  bar: ColorsV2.black,
  text: ColorsV2.white100,
  close: ColorsV2.lightViolet100,
  action: ColorsV2.lightViolet100,
};
const light = {
  bar: ColorsV2.white100,
  text: ColorsV2.black,
  close: ColorsV2.darkGray,
  action: ColorsV2.violet100,
};

/** A short message near the bottom edge, with an action or a close button. */
export function SnackBar({
  visible = false,
  text,
  children,
  action,
  secondaryAction,
  duration = DURATION_SHORT,
  onDismiss,
  lightMode = false,
  wrapperStyle,
  fsClass,
}: SnackBarProps) {
  const [isDrawn, setDrawn] = useState(visible);
  if (visible && !isDrawn) setDrawn(true);
  // Hosts empty the text to hide the bar: the words stay until it has faded out.
  const [lastText, setLastText] = useState(text);
  if (visible && text !== lastText) setLastText(text);

  // 0 is gone, 1 is fully in. It starts at 0 even when the bar is mounted visible, so the first
  // showing is animated too.
  const progress = useSharedValue(0);
  // Hosts hand over a new callback whenever they draw, which mustn't start the time anew.
  const latestDismiss = useRef(onDismiss);
  // Without a dependency list this runs after every render, so the timer finds the newest callback
  // when it fires.
  useEffect(() => {
    latestDismiss.current = onDismiss;
  });

  // `text` isn't read in here but belongs to the dependencies: a new text restarts the time. The
  // entry isn't replayed then, as a finished `progress` is already at 1.
  useEffect(() => {
    if (!visible) {
      progress.set(withTiming(0, { duration: EXIT }));
      // Cleared if the bar is shown again within these 100 ms, or it would be removed while coming
      // back.
      const timer = setTimeout(() => setDrawn(false), EXIT);
      return () => clearTimeout(timer);
    }
    progress.set(withTiming(1, { duration: ENTRY }));
    // An infinite time must not reach `setTimeout`, which can't represent it. No timer is set, so
    // the bar waits for a press or its host.
    if (!Number.isFinite(duration)) return undefined;
    // The entry doesn't count as reading time: the default of 4000 fires after 4200 ms.
    const timer = setTimeout(() => latestDismiss.current(), ENTRY + duration);
    return () => clearTimeout(timer);
  }, [visible, duration, text, progress]);

  // On the way in the bar grows from 0.9 to 1, so half way it stands at 0.95. On the way out the
  // scale stays at 1 and only the opacity falls.
  const animatedStyle = useAnimatedStyle(() => ({
    opacity: progress.get(),
    transform: [{ scale: visible ? 0.9 + 0.1 * progress.get() : 1 }],
  }));

  // Has to stay below the hooks, since React needs the same ones to run on every render.
  if (!isDrawn) return null;
  const colors = lightMode ? light : dark;
  // A secondary action by itself doesn't count; the bar then has its close button.
  const hasTwoActions = Boolean(action && secondaryAction);
  const content = children ? (
    <View style={[styles.children, !hasTwoActions && styles.besideButton]}>{children}</View>
  ) : (
    <VorplaTextV2
      dynamicType="Subhead"
      style={[!hasTwoActions && styles.besideButton, { color: colors.text }]}
    >
      {visible ? text : lastText}
    </VorplaTextV2>
  );
  // The style is merged by hand, because the `style` given after the spread replaces the action's
  // own.
  const button = ({ label, onPress, ...buttonProps }: SnackBarAction, color: string) => (
    <BaseButton
      {...buttonProps}
      style={[!hasTwoActions && styles.atEnd, buttonProps.style]}
      text={label}
      color={color}
      onPress={() => {
        // The action runs first, so its work has been started by the time the host reacts to the
        // dismissal.
        onPress?.();
        onDismiss();
      }}
    />
  );
  return (
    <View pointerEvents="box-none" style={[styles.place, wrapperStyle]} fsClass={fsClass}>
      <Animated.View
        role="alert"
        aria-live="polite"
        style={[
          styles.bar,
          hasTwoActions ? styles.column : styles.row,
          { backgroundColor: colors.bar },
          animatedStyle,
        ]}
      >
        {content}
        {action && secondaryAction ? (
          <View style={styles.actions}>
            {button(secondaryAction, ColorsV2.orange100)}
            {button(action, colors.action)}
          </View>
        ) : action ? (
          button(action, colors.action)
        ) : (
          <BaseButton
            type="icon"
            icon="close"
            iconSize={24}
            color={colors.close}
            testID="dismiss-button"
            onPress={onDismiss}
          />
        )}
      </Animated.View>
    </View>
  );
}

/**
 * The content asks for 55% of the row. A button that doesn't fit into the rest wraps to the next
 * line, where the automatic margin of `atEnd` keeps it at the right.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center', zIndex: 10 },
  bar: {
    width: '90%',
    maxWidth: FRAME_WIDTH - 2 * GUTTER,
    borderRadius: 5,
    padding: Spacing.SIXTEEN,
    marginHorizontal: Spacing.SIXTEEN,
    marginVertical: Spacing.SIXTEEN + Spacing.FOUR,
    boxShadow: '0px 3px 12px rgba(0, 0, 0, 0.25)',
  },
  // An action that leaves the text too little room goes below it.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.SIXTEEN },
  column: { gap: Spacing.EIGTH },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: Spacing.SIXTEEN,
  },
  children: { flexDirection: 'row', flexWrap: 'wrap' },
  besideButton: { flexGrow: 1, flexShrink: 1, flexBasis: '55%' },
  atEnd: { marginLeft: 'auto', maxWidth: '100%' },
});
