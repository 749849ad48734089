/*
 * Lays out a bottom sheet from top to bottom: a draggable head, a body that gives way when room is
 * short, and a footer with buttons. It moves nothing itself: its drag gesture writes to the value
 * shared by the surrounding modal host, whose animated box follows it. Closing is likewise only
 * requested, through `onSwipeDown` or the host's `close`, and whoever owns the host's visibility
 * acts on it. The footer's measured height feeds back into the position of the toast, so that it
 * appears above the buttons.
 */
import { type ReactNode, use, useEffect, useEffectEvent, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';

import { useAppSelector } from '@/core/store/hooks';

import { useInsets } from '../containers/useInsets';
import { useFrameWidth } from '../page/frame';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import { BottomButtons, type BottomButtonsProps } from './BottomButtons';
import { HeaderBar, type HeaderBarProps } from './HeaderBar';
import { SheetHostContext } from './SheetHostContext';
import { ToastHost } from './ToastHost';
import { useSheetDrag } from './useSheetDrag';

/**
 * Props that the component doesn't pick out by name are passed on to `BottomButtons`, so a new
 * prop of the sheet has to be destructured too.
 */
export type SliceUpModalProps = BottomButtonsProps &
  Pick<HeaderBarProps, 'title' | 'titleProps' | 'titleTextStyle' | 'actionLeft' | 'actionRight'> & {
    /** A long body brings its own scroll view: the sheet never grows beyond the window. */
    children?: ReactNode;
    /** Leaves out the handle, the header and the drag. */
    hideHeaderBar?: boolean;
    /** 0 hides the handle; the drag still works. */
    dragIconOpacity?: number;
    /** Colour of the handle. */
    draggedToHideButtonColor?: string;
    /** A drag down on the head, or the app asks all sheets to close: hide the host in it. */
    onSwipeDown?: () => void;
    /**
     * Has no fallback in the host and, unlike `onSwipeDown`, stays connected while the host is
     * held.
     */
    onSwipeUp?: () => void;
    /** Covers the whole sheet behind everything. */
    backgroundImage?: ImageSourcePropType;
    bottomUpperChildren?: ReactNode;
    /**
     * Below the buttons. When present, the buttons lose the margin that they have as the last
     * thing in the footer.
     */
    bottomLowerChildren?: ReactNode;
    /**
     * Gets the footer's height at each layout change, without its bottom margin or the sheet's
     * inset padding.
     */
    onBottomHeightChanged?: (height: number) => void;
    /** This sheet doesn't show the app's toast. */
    isSnackBarDisabled?: boolean;
    containerStyle?: StyleProp<ViewStyle>;
    topBarStyle?: StyleProp<ViewStyle>;
    headerBarContainerStyle?: StyleProp<ViewStyle>;
    childrenViewContainerStyle?: StyleProp<ViewStyle>;
    /**
     * Comes after the computed margin, so a `marginBottom` in it replaces that one.
     */
    bottomContainerStyle?: StyleProp<ViewStyle>;
    bottomUpperChildrenStyle?: StyleProp<ViewStyle>;
    bottomLowerChildrenStyle?: StyleProp<ViewStyle>;
    fsClass?: ViewProps['fsClass'];
    testID?: string;
  };

/** Frame of a bottom sheet: handle and header, body, pinned buttons. A `ModalHost` shows it and moves it. */
export function SliceUpModal({
  children,
  title,
  titleProps,
  titleTextStyle,
  actionLeft,
  actionRight,
  hideHeaderBar = false,
  dragIconOpacity = 1,
  draggedToHideButtonColor,
  onSwipeDown,
  onSwipeUp,
  backgroundImage,
  bottomUpperChildren,
  bottomLowerChildren,
  onBottomHeightChanged,
  isSnackBarDisabled = false,
  containerStyle,
  topBarStyle,
  headerBarContainerStyle,
  childrenViewContainerStyle,
  bottomContainerStyle,
  bottomUpperChildrenStyle,
  bottomLowerChildrenStyle,
  fsClass,
  testID,
  ...buttons
}: SliceUpModalProps) {
  const { colors } = useAppTheme();
  // The bottom inset becomes padding of the sheet, so its background reaches the lower edge while
  // the footer stays above the inset.
  const insets = useInsets();
  const width = useFrameWidth();
  const [bottomHeight, setBottomHeight] = useState(0);

  const mustClose = useAppSelector((state) => state.storeDirectorySlice.forceCloseModals);
  // An effect event calls the latest `onSwipeDown` without making it a dependency; otherwise a new
  // callback would run the effect again while the flag is still set. Unlike a drag, this neither
  // falls back to the host's `close` nor waits for a hold to end.
  const closeByApp = useEffectEvent(() => onSwipeDown?.());
  // Also fires on mount if the flag is already set. After that the flag has to drop before it can
  // fire again.
  useEffect(() => {
    if (mustClose) closeByApp();
  }, [mustClose]);

  // Undefined outside a modal host: the claim below then does nothing and the gesture gets no
  // shared value.
  const host = use(SheetHostContext);
  const claimDrag = useEffectEvent(() => host?.claimDrag());
  // The claim turns off the host's own drag strip, so that one pull isn't handled by two gestures.
  // Its release is the effect's cleanup, run on unmount or when the header gets hidden. With
  // `host` as a dependency, a claim could re-render the host, change its context value and run
  // this again.
  useEffect(() => (hideHeaderBar ? undefined : claimDrag()), [hideHeaderBar]);
  const gesture = useSheetDrag({
    drag: host?.drag,
    onSwipeDown: host?.isHeld ? undefined : (onSwipeDown ?? host?.close),
    onSwipeUp,
  }).withTestId('sheet-drag');

  const hasSecondButton =
    buttons.buttonsOrientation !== 'sideBySide' && buttons.stackedButtonsProps?.secondaryAction;
  // Stacked props win over `sideBySizeButtonsProps` here, but either is enough.
  const hasButtons = Boolean(buttons.stackedButtonsProps ?? buttons.sideBySizeButtonsProps);
  // One stacked button or a side-by-side pair gets the extra margin; a stacked pair or a footer
  // without buttons gets 0.
  const edge = hasSecondButton || !hasButtons ? 0 : Spacing.EIGTH + Spacing.FOUR;
  return (
    <View
      testID={testID}
      fsClass={fsClass}
      style={[
        styles.sheet,
        {
          width,
          backgroundColor: colors.card,
          borderColor: colors.borderLight,
          paddingBottom: insets.bottom,
        },
        containerStyle,
      ]}
    >
      {backgroundImage ? (
        <Image source={backgroundImage} resizeMode="cover" style={styles.background} aria-hidden />
      ) : null}
      {hideHeaderBar ? null : (
        <GestureDetector gesture={gesture}>
          <View style={topBarStyle} testID="sheet-top-bar">
            <View
              style={[
                styles.handle,
                { backgroundColor: draggedToHideButtonColor ?? colors.dividerV2, opacity: dragIconOpacity },
              ]}
            />
            <HeaderBar
              title={title}
              titleProps={titleProps}
              titleTextStyle={titleTextStyle}
              actionLeft={actionLeft}
              actionRight={actionRight}
              backgroundColor={colors.transparent}
              containerStyle={headerBarContainerStyle}
            />
          </View>
        </GestureDetector>
      )}
      <View style={[styles.body, childrenViewContainerStyle]}>{children}</View>
      <View
        style={[{ marginBottom: edge }, bottomContainerStyle]}
        onLayout={({ nativeEvent }) => {
          // Until the first layout the height is 0 and the toast sits at Spacing.SIXTEEN; a footer
          // of 120 lifts it to 120 + Spacing.SIXTEEN.
          setBottomHeight(nativeEvent.layout.height);
          onBottomHeightChanged?.(nativeEvent.layout.height);
        }}
      >
        {bottomUpperChildren ? <View style={bottomUpperChildrenStyle}>{bottomUpperChildren}</View> : null}
        {hasButtons ? (
          <View style={bottomLowerChildren ? undefined : styles.lastButtons}>
            <BottomButtons {...buttons} />
          </View>
        ) : null}
        {bottomLowerChildren ? <View style={bottomLowerChildrenStyle}>{bottomLowerChildren}</View> : null}
      </View>
      {/* Keyed: what was said in one step doesn't cover the next. */}
      {isSnackBarDisabled ? null : <ToastHost key={title} bottom={bottomHeight + Spacing.SIXTEEN} />}
    </View>
  );
}

/**
 * `sheet` and `body` can both shrink, so under the host's height limit the body gives way while
 * head and footer keep their size. `overflow` clips the background image to the rounded corners.
 */
const styles = StyleSheet.create({
  sheet: {
    maxWidth: '100%',
    flexShrink: 1,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    borderWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: 0,
    boxShadow: '0px -2px 12px rgba(0, 0, 0, 0.08)',
    overflow: 'hidden',
  },
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  handle: { width: 52, height: 6, borderRadius: 100, alignSelf: 'center', marginTop: Spacing.SIXTEEN },
  body: { flexGrow: 1, flexShrink: 1 },
  lastButtons: { marginBottom: Spacing.SIXTEEN },
});
