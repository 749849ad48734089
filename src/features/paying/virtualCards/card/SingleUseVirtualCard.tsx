/*
 * Sizes a single-use card, makes it pressable if there is a handler, and puts the legal text under
 * it. `isAnimatedView` chooses between two ways: a card in a stack slides to its offset and shows
 * all that its face was given, while a card by itself stays put and overrides some of the face's
 * props. Props that aren't named here go on to `SingleUseCardFace` untouched.
 */
import { useEffect } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useCardLegalText } from '@/features/paying/cardTab/model/useCardLegalText';
import { SingleUseCardFace, type SingleUseCardFaceProps } from './SingleUseCardFace';

type Props = SingleUseCardFaceProps & {
  /**
   * Used only for a card that isn't animated; a stacked one is placed by its offset.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /** One of several cards that can lie over each other. */
  isAnimatedView?: boolean;
  /** Place in the stack; the first card never moves. */
  index?: number;
  /**
   * Switching this moves the card between its stacked place and its natural one. It needs
   * `isAnimatedView`.
   */
  shouldDisplayAsStack?: boolean;
  onPress?: () => void;
  /** For a card without texts of its own. */
  accessibilityLabel?: string;
  hideLegalText?: boolean;
  /** Chooses the legal text. */
  issuingBank?: string;
};

/** How far each card of a stack lies over the one before, by the window's height. */
export const STACK_STEP = -0.1875;
/**
 * The damping is 15 / (2 × √(100 × 0.8)), about 0.84 of the critical value, so a card swings
 * slightly past its place before it rests. Clamping the overshoot would cut that off.
 */
const spring = { damping: 15, mass: 0.8, stiffness: 100, overshootClamping: false };

/** A single-use card: alone, or one of a stack. */
export function SingleUseVirtualCard({
  containerStyle,
  isAnimatedView = false,
  index = 0,
  shouldDisplayAsStack = false,
  onPress,
  accessibilityLabel,
  hideLegalText = false,
  issuingBank,
  ...face
}: Props) {
  const window = useWindowDimensions();
  const frameWidth = useFrameWidth();
  // The height follows the window, as `STACK_STEP` does, so the overlap keeps its proportion. In a
  // window 800 high a card is 224 high and a step is 150, which leaves 74 of the card before in
  // sight if nothing stands between them.
  const size = { width: frameWidth - 40, height: window.height * 0.28 };
  const text = useCardLegalText('single_use_card', issuingBank);
  const legalText = !hideLegalText && text && (
    <VorplaTextV2 dynamicType="Caption2" color="info" style={[styles.legal, { width: size.width }]}>
      {text}
    </VorplaTextV2>
  );
  // Negative values move up. In a window 800 high the card with index 2 goes to 2 × -0.1875 × 800
  // = -300, and index 0 stays where it is.
  const target = shouldDisplayAsStack ? index * STACK_STEP * window.height : 0;

  if (isAnimatedView) {
    return (
      <StackedCard target={target}>
        <PressableCard size={size} onPress={onPress} label={accessibilityLabel}>
          <SingleUseCardFace {...face} />
        </PressableCard>
        {legalText}
      </StackedCard>
    );
  }
  // The overrides come after the spread and so win. Without `cardInfo` the face takes the look for
  // any use and can show only the grey pill, and the code and the date are drawn even if the
  // caller set `onlyShowLastDigits`.
  return (
    <>
      <View style={containerStyle}>
        <PressableCard size={size} onPress={onPress} label={accessibilityLabel}>
          <SingleUseCardFace
            {...face}
            cardInfo={undefined}
            onlyShowLastDigits={false}
            showVorplaLogoOnSUCPlaceholder={false}
          />
        </PressableCard>
      </View>
      {legalText}
    </>
  );
}

type CardProps = {
  size: { width: number; height: number };
  label?: string;
  onPress?: () => void;
  children: React.ReactNode;
};

/**
 * Without a handler this is a plain view, so a screen reader doesn't announce a button that does
 * nothing. The label is used only on the button.
 */
function PressableCard({ size, label, onPress, children }: CardProps) {
  const style = [styles.card, size];
  if (!onPress) return <View style={style}>{children}</View>;
  return (
    <Pressable style={style} onPress={onPress} accessibilityRole="button" accessibilityLabel={label}>
      {children}
    </Pressable>
  );
}

function StackedCard({ target, children }: { target: number; children: React.ReactNode }) {
  // Starts at the target, so a card appears in its place and doesn't slide there when first drawn.
  const offset = useSharedValue(target);
  // Each new target starts a spring from wherever the card is, even in the middle of an earlier
  // move.
  useEffect(() => {
    offset.set(withSpring(target, spring));
  }, [offset, target]);
  // Reads the shared value inside the animated style, so the card moves without a React render for
  // each frame.
  const moved = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return <Animated.View style={moved}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  card: { borderRadius: 12, overflow: 'hidden' },
  legal: { marginTop: Spacing.EIGTH + Spacing.FOUR },
});
