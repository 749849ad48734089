/*
 * Stacks a header, the content and a bottom area in a safe area, with toasts placed above the
 * bottom area. Header and bottom area report their heights through `onLayout`; these are kept in
 * state and used for the content's margin and the toasts' position. Both heights are 0 until the
 * first layout, so the page is drawn once more when they are known.
 */
import { type ReactNode, useState } from 'react';
import { Platform, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { StyledSafeArea } from '../containers/StyledSafeArea';
import { useInsets } from '../containers/useInsets';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import { BottomButtons, type BottomButtonsProps } from './BottomButtons';
import { HeaderBar, type HeaderBarProps } from './HeaderBar';
import { ToastHost } from './ToastHost';

export type FullScreenModalProps = BottomButtonsProps & {
  headerBarProps?: HeaderBarProps;
  /** Doesn't scroll by itself. */
  children?: ReactNode;
  /**
   * Above the buttons, inside the measured bottom area; `bottomLowerChildren` go below them.
   */
  bottomUpperChildren?: ReactNode;
  bottomUpperChildrenStyle?: StyleProp<ViewStyle>;
  bottomLowerChildren?: ReactNode;
  bottomLowerChildrenStyle?: StyleProp<ViewStyle>;
  bottomContainerStyle?: StyleProp<ViewStyle>;
  onBottomHeightChanged?: (height: number) => void;
  /** Off: the content keeps the page's height less the bottom area, and reaches under that area. */
  hasHeaderHeightCalculation?: boolean;
  fsClass?: string;
  backgroundColor?: string;
};

const GAP = Spacing.SIXTEEN;
/**
 * Least space under the bottom area; a larger inset of the device takes its place. On iOS an inset
 * of 34 gives 34, and an inset of 0 gives 16.
 */
const FOOT = Platform.OS === 'ios' ? 16 : 12;

/** The frame of a full page: header, content, and buttons at its foot. The keyboard is the content's business. */
export function FullScreenModal({
  headerBarProps,
  children,
  buttonsOrientation,
  sideBySizeButtonsProps,
  stackedButtonsProps,
  buttonContainerStyle,
  bottomUpperChildren,
  bottomUpperChildrenStyle,
  bottomLowerChildren,
  bottomLowerChildrenStyle,
  bottomContainerStyle,
  onBottomHeightChanged,
  hasHeaderHeightCalculation = true,
  fsClass,
  backgroundColor,
}: FullScreenModalProps) {
  const { colors } = useAppTheme();
  const insets = useInsets();
  const [headerHeight, setHeaderHeight] = useState(0);
  const [bottomHeight, setBottomHeight] = useState(0);
  // With the calculation off, the negative margin gives the content back the header's height. On a
  // page of 800 with a header of 60 and a bottom area of 100, leaving other margins aside, 640
  // remain between them; the content becomes 700 high, starts at 60 and so reaches 60 under the
  // bottom area.
  return (
    <StyledSafeArea backgroundColor={backgroundColor} fsClass={fsClass}>
      {headerBarProps && (
        <HeaderBar
          {...headerBarProps}
          containerStyle={[styles.header, headerBarProps.containerStyle]}
          onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
        />
      )}
      <View style={[styles.content, { marginBottom: hasHeaderHeightCalculation ? GAP : -headerHeight }]}>
        {children}
      </View>
      <View
        onLayout={({ nativeEvent }) => {
          setBottomHeight(nativeEvent.layout.height);
          // Runs on each layout change of the area, for instance when the buttons change, and the
          // height includes the padding at the foot.
          onBottomHeightChanged?.(nativeEvent.layout.height);
        }}
        style={[
          { paddingBottom: Math.max(FOOT, insets.bottom) },
          bottomContainerStyle,
          { backgroundColor: colors.card },
        ]}
      >
        <View style={bottomUpperChildrenStyle}>{bottomUpperChildren}</View>
        <View style={{ marginBottom: buttonsOrientation && !bottomLowerChildren ? GAP : 0 }}>
          <BottomButtons
            buttonsOrientation={buttonsOrientation}
            sideBySizeButtonsProps={
              sideBySizeButtonsProps && {
                ...sideBySizeButtonsProps,
                containerStyle: [buttonContainerStyle, sideBySizeButtonsProps.containerStyle],
              }
            }
            stackedButtonsProps={stackedButtonsProps}
            buttonContainerStyle={buttonContainerStyle}
          />
        </View>
        <View style={bottomLowerChildrenStyle}>{bottomLowerChildren}</View>
      </View>
      <ToastHost bottom={bottomHeight + GAP} />
    </StyledSafeArea>
  );
}

/**
 * `minHeight: 0` lets the content become smaller than what it holds, so long content doesn't push
 * the buttons off the page.
 */
const styles = StyleSheet.create({
  header: { paddingHorizontal: Spacing.EIGTH, marginTop: Spacing.EIGTH },
  // Between header and bottom area, whatever they measure.
  content: { flex: 1, minHeight: 0 },
});
