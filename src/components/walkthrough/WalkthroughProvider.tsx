/*
 * Keeps the list of registered steps and shows them one at a time over a darkened screen. Each
 * `WalkthroughStep` below it registers through the context; `start` and the two moves pick a step
 * from the sorted list, measure its control and store the result. That stored step opens the
 * modal, shapes the hole in the dark layer and places the tooltip.
 */
import { useCallback, useState, type ComponentType, type ReactNode } from 'react';
import { Modal, StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { GUTTER, useFrameLeft } from '../page/frame';
import { ColorsV2 } from '../styles/colors';
import { Spacing } from '../styles/spacing';
import {
  WalkthroughContext,
  type RegisteredStep,
  type Walkthrough,
  type WalkthroughStepInfo,
} from './walkthroughContext';

type Point = { x: number; y: number };
/**
 * The path is filled by the even-odd rule, so it should hold the outline of the canvas as well as
 * that of the hole: what lies inside both stays clear.
 */
export type MaskPath = (hole: {
  position: Point;
  size: Point;
  canvasSize: Point;
  step?: WalkthroughStepInfo;
}) => string;

type Props = {
  /**
   * Gets no props. It reads the current step and the controls from the context, which reaches into
   * the modal too.
   */
  tooltipComponent: ComponentType;
  svgMaskPath: MaskPath;
  /** What a screen reader calls the whole. */
  accessibilityLabel: string;
  tooltipStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/**
 * A snapshot from the moment of measuring; the hole does not follow a control that moves
 * afterwards.
 */
type Shown = { step: RegisteredStep; position: Point; size: Point };

/** Darkens the screen but for one control at a time, and explains that control beside it. */
export function WalkthroughProvider({
  tooltipComponent: Tooltip,
  svgMaskPath,
  accessibilityLabel,
  tooltipStyle,
  children,
}: Props) {
  const window = useWindowDimensions();
  const side = useFrameLeft() + GUTTER;
  const [steps, setSteps] = useState<RegisteredStep[]>([]);
  const [shown, setShown] = useState<Shown>();

  // Steps register in effects: another function each time would register them without end.
  const register = useCallback((step: RegisteredStep) => {
    // Sorting on each entry makes `order` decide, not the order in which the steps mount. The
    // returned function removes exactly this object, so a step that registers again with new text
    // replaces its old entry.
    setSteps((others) => [...others, step].sort((a, b) => a.order - b.order));
    return () => setSteps((others) => others.filter((other) => other !== step));
  }, []);

  // No step closes the walkthrough. That is how going on from the last step, or back from the
  // first, ends it: the list has nothing at that index.
  const show = (step: RegisteredStep | undefined) => {
    if (!step) setShown(undefined);
    step?.target.current?.measureInWindow((x, y, width, height) =>
      setShown({ step, position: { x, y }, size: { x: width, y: height } }),
    );
  };
  // Steps are told apart by name, so names have to be unique. With nothing shown the index is -1.
  const index = steps.findIndex(({ name }) => name === shown?.step.name);
  const walkthrough: Walkthrough = {
    currentStep: shown?.step,
    isFirstStep: index === 0,
    isLastStep: index === steps.length - 1,
    start: () => show(steps[0]),
    stop: () => setShown(undefined),
    goToNext: () => show(steps[index + 1]),
    goToPrev: () => show(steps[index - 1]),
    register,
  };

  // Judged by the control's centre, so the tooltip goes to the side with more room. In a window
  // 800 high, a control at y 700 with height 50 has its centre at 725; the tooltip's bottom is
  // then 800 - 700 = 100 plus the spacing.
  const isInUpperHalf = !!shown && shown.position.y + shown.size.y / 2 < window.height / 2;
  const place = shown && {
    [isInUpperHalf ? 'top' : 'bottom']:
      Spacing.TWENTYFOUR +
      (isInUpperHalf ? shown.position.y + shown.size.y : window.height - shown.position.y),
  };
  return (
    <WalkthroughContext value={walkthrough}>
      {children}
      <Modal
        visible={!!shown}
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        animationType="fade"
        onRequestClose={walkthrough.stop}
        aria-label={accessibilityLabel}
      >
        {shown && (
          <>
            <Svg style={StyleSheet.absoluteFill} width={window.width} height={window.height}>
              <Path
                fill={ColorsV2.black}
                fillOpacity={0.6}
                fillRule="evenodd"
                d={svgMaskPath({ ...shown, canvasSize: { x: window.width, y: window.height } })}
              />
            </Svg>
            <View style={[styles.tooltip, { left: side, right: side }, tooltipStyle, place]}>
              <Tooltip />
            </View>
          </>
        )}
      </Modal>
    </WalkthroughContext>
  );
}

const styles = StyleSheet.create({
  tooltip: { position: 'absolute' },
});
