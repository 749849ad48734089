import { type ReactNode, use, useEffect, useInsertionEffect, useLayoutEffect, useRef, useState } from 'react';
import {
  KeyboardAvoidingView,
  Modal,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type View,
  type ViewStyle,
} from 'react-native';
import { NavigationContext } from '@react-navigation/native';
import { GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { RootWindow } from '@/platform/dialogs/RootWindow';
import { beginInteraction } from '@/platform/interactions';
import type { Remove } from '@/platform/remove';

import { useIsInFront } from '../hooks/useIsInFront';
import { framed } from '../page/frame';
import { usePinnedSheet } from '../page/lowerEdge';
import { ColorsV2 } from '../styles/colors';
import { afterExits, afterSystemExit, beginExit } from './modalExits';
import { keepFocus, releaseFocus, rememberFocus } from './modalFocus';
import { holdPresses } from './PressShield';
import { SheetHostContext } from './SheetHostContext';
import { useSheetDrag } from './useSheetDrag';

export type ModalHostProps = {
  /** Keep the host mounted and change this: a host that is removed while open has no exit animation. */
  isVisible: boolean;
  children?: ReactNode;
  /** "bottom" (default) slides a sheet up, "center" lets a dialog appear, "fullScreen" slides a page up. */
  position?: 'bottom' | 'center' | 'fullScreen';
  /** The shopper wants to leave: backdrop, swipe, Escape, or the back button. Set `isVisible` to false in it. */
  onClose?: () => void;
  /** In place of `onClose` for a press on the backdrop; `null` makes the backdrop ignore presses. */
  onBackdropPress?: (() => void) | null;
  /** After the entry animation. */
  onModalShow?: () => void;
  /** After the exit animation: the moment to open what comes next. */
  onModalHide?: () => void;
  /** The sheet's head can be dragged down to close it. Default: sheets with `onClose`. */
  swipeToClose?: boolean;
  /** 0 to 1, default 0.5. */
  backdropOpacity?: number;
  /** Milliseconds, default 300. */
  animationInTiming?: number;
  /** Milliseconds, default 250. */
  animationOutTiming?: number;
  /** Lifts the content above the keyboard: for everything with inputs. */
  avoidKeyboard?: boolean;
  /** Style of the box around the children. */
  style?: StyleProp<ViewStyle>;
  /** What a screen reader calls the dialog. */
  accessibilityLabel?: string;
  /** On the box around the children; the backdrop has the same with "-backdrop". */
  testID?: string;
};

/** How high a strip of a plain sheet's top takes drags. */
const DRAG_STRIP = 56;

/**
 * Draws its children above everything else, with a backdrop. In the browser it keeps the focus inside and gives it
 * back afterwards.
 */
export function ModalHost(props: ModalHostProps) {
  // A screen holds many that are never opened: these cost it neither animations nor gestures.
  const [wasOpened, setWasOpened] = useState(false);
  if (props.isVisible && !wasOpened) setWasOpened(true);
  return wasOpened ? <AnimatedModal {...props} /> : null;
}

function AnimatedModal({
  isVisible,
  children,
  position = 'bottom',
  onClose,
  onBackdropPress = onClose,
  onModalShow,
  onModalHide,
  swipeToClose = position === 'bottom' && Boolean(onClose),
  backdropOpacity = 0.5,
  animationInTiming = 300,
  animationOutTiming = 250,
  avoidKeyboard = false,
  style,
  accessibilityLabel,
  testID = 'modal-host',
}: ModalHostProps) {
  const { height: windowHeight } = useWindowDimensions();
  const [isMounted, setMounted] = useState(false);
  const isOpen = isVisible && isMounted;
  // A link or a push can open another screen at any time: that one mustn't come up below this.
  const isInFront = useIsInFront();
  const isOfRoot = !use(NavigationContext);
  const tellHeight = usePinnedSheet(isOpen && position === 'bottom');

  const progress = useSharedValue(0);
  const drag = useSharedValue(0);

  const latest = useRef({ onModalShow, onModalHide, animationInTiming, animationOutTiming });
  useEffect(() => {
    latest.current = { onModalShow, onModalHide, animationInTiming, animationOutTiming };
  });

  // Exits are announced before any other modal of the same update asks whether it may open.
  const isClosing = isMounted && !isVisible;
  useLayoutEffect(() => (isClosing ? beginExit() : undefined), [isClosing]);
  // Before a field of the same update takes the focus, which it does ahead of layout effects.
  const box = useRef<View>(null);
  useInsertionEffect(() => (isClosing ? releaseFocus(box.current) : undefined), [isClosing]);
  // While another screen lies over it, it draws nothing.
  useLayoutEffect(() => (isOpen && isInFront ? keepFocus(box.current) : undefined), [isOpen, isInFront]);
  // A host that is unmounted while open has no exit animation, which would catch the second tap of a double
  // tap. So taps are blocked in the whole app for as long as the exit would have taken.
  const wasOpen = useRef(false);
  useLayoutEffect(() => {
    wasOpen.current = isOpen;
  }, [isOpen]);
  useLayoutEffect(
    () => () => {
      if (wasOpen.current) holdPresses(latest.current.animationOutTiming);
    },
    [],
  );
  const giveFocusBack = useRef<() => void>(undefined);
  useEffect(() => {
    if (!isVisible) return undefined;
    return afterExits(() => {
      giveFocusBack.current ??= rememberFocus();
      setMounted(true);
    });
  }, [isVisible]);
  useEffect(() => {
    if (!isMounted) return undefined;
    return () => {
      giveFocusBack.current?.();
      giveFocusBack.current = undefined;
    };
  }, [isMounted]);

  useEffect(() => {
    if (!isMounted) return undefined;
    const endInteraction = beginInteraction();
    const duration = isOpen ? latest.current.animationInTiming : latest.current.animationOutTiming;
    if (!isOpen) cancelAnimation(drag);
    progress.set(
      withTiming(isOpen ? 1 : 0, {
        duration,
        easing: isOpen ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      }),
    );
    // A timer and not the animation's end: a hidden browser tab draws no frames, but the modal still has to go.
    const timer = setTimeout(() => {
      endInteraction();
      if (isOpen) {
        latest.current.onModalShow?.();
      } else {
        drag.set(0);
        setMounted(false);
        afterSystemExit(() => latest.current.onModalHide?.());
      }
    }, duration);
    return () => {
      clearTimeout(timer);
      endInteraction();
    };
  }, [isMounted, isOpen, progress, drag]);

  const [isDragClaimed, claimDrag] = useClaims();
  const [isHeld, hold] = useClaims();
  const leave = isHeld ? undefined : onClose;
  const sheetHost = { drag, claimDrag, close: swipeToClose ? leave : undefined, isHeld, hold };
  const gesture = useSheetDrag({ drag, onSwipeDown: leave, enabled: swipeToClose && !isDragClaimed });
  gesture.hitSlop({ top: 0, height: DRAG_STRIP });

  const backdropStyle = useAnimatedStyle(() => ({
    opacity: backdropOpacity * progress.get() * Math.max(0, 1 - Math.max(0, drag.get()) / windowHeight),
  }));
  const contentStyle = useAnimatedStyle(() => {
    const hidden = 1 - progress.get();
    return position === 'center'
      ? { opacity: progress.get(), transform: [{ scale: 1 - 0.06 * hidden }] }
      : { transform: [{ translateY: drag.get() }, { translateY: `${hidden * 100}%` }] };
  });

  // The second press of a double one mustn't hit what the first one opens: neither its buttons nor its backdrop.
  const shieldStyle = useAnimatedStyle(() => ({ display: progress.get() < 1 ? 'flex' : 'none' }));

  if (!isMounted) return null;
  const content = (
    <GestureHandlerRootView style={styles.fill}>
      {/* Not a button: it must not take the focus, and there is a better way out for screen readers. */}
      <Animated.View
        testID={`${testID}-backdrop`}
        aria-hidden
        style={[StyleSheet.absoluteFill, styles.backdrop, backdropStyle]}
        onStartShouldSetResponder={() => true}
        onResponderRelease={() => isOpen && !isHeld && onBackdropPress?.()}
      />
      <KeyboardAvoidingView
        enabled={avoidKeyboard}
        behavior="padding"
        pointerEvents="box-none"
        style={[styles.fill, places[position]]}
      >
        <SheetHostContext value={sheetHost}>
          <GestureDetector gesture={gesture}>
            <Animated.View
              ref={box}
              testID={testID}
              aria-hidden={!isOpen}
              pointerEvents={isOpen ? 'auto' : 'none'}
              onLayout={({ nativeEvent }) => tellHeight(nativeEvent.layout.height)}
              style={[contents[position], style, contentStyle]}
            >
              {children}
            </Animated.View>
          </GestureDetector>
        </SheetHostContext>
      </KeyboardAvoidingView>
      <Animated.View style={[StyleSheet.absoluteFill, shieldStyle]} />
    </GestureHandlerRootView>
  );
  const dismiss = () => isOpen && leave?.();
  if (isOfRoot)
    return (
      <RootWindow label={accessibilityLabel} onDismiss={dismiss}>
        {content}
      </RootWindow>
    );
  return (
    <Modal
      visible={isInFront || !isVisible}
      transparent
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={dismiss}
      aria-label={accessibilityLabel}
    >
      {content}
    </Modal>
  );
}

/** Whether anybody holds a claim, and how to make one. */
function useClaims(): [boolean, () => Remove] {
  const [claims, setClaims] = useState(0);
  const claim = () => {
    setClaims((count) => count + 1);
    return () => setClaims((count) => count - 1);
  };
  return [claims > 0, claim];
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { backgroundColor: ColorsV2.black },
});

const places = StyleSheet.create({
  bottom: { justifyContent: 'flex-end' },
  center: { justifyContent: 'center', alignItems: 'center' },
  fullScreen: {},
});

const contents = StyleSheet.create({
  bottom: { ...framed, maxHeight: '94%' },
  center: { maxWidth: '100%', maxHeight: '94%' },
  fullScreen: { ...framed, flex: 1 },
});
