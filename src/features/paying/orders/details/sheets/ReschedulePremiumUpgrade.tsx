/*
 * Shows a sheet with a floating premium mark over a large circle, one button that leads to the
 * premium onboarding and one that declines. The parent owns the visibility: every way out goes
 * through its setter with false, and nothing is remembered here. Sizes are derived from the
 * frame's width, so the picture scales with the screen.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';
import { i18n } from '@/core/i18n/i18n';
import { PremiumMark } from '@/components/icons/PremiumMark';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { NavigationService } from '@/navigation/routes/service';

type ReschedulePremiumUpgradeProps = {
  isVisible: boolean;
  setUnlockPremiumModalVisibility: (isVisible: boolean) => void;
  /** After the plan's screens have been opened. */
  callback?: () => void;
};

/**
 * One sweep moves the mark from 6 points below its place to 6 above, 12 in all, while it turns
 * from -4 to 4 degrees.
 */
const float: CSSAnimationKeyframes = {
  from: { transform: [{ translateY: 6 }, { rotate: '-4deg' }] },
  to: { transform: [{ translateY: -6 }, { rotate: '4deg' }] },
};
/**
 * Alternating plays every second sweep backwards, so the mark doesn't jump at the ends. Down to up
 * and back takes 2 × 1600 = 3200 ms.
 */
const floating = {
  animationName: float,
  animationDuration: 1600,
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

/** Offers the premium plan to somebody whose payment can't be moved without it. */
export function ReschedulePremiumUpgrade({
  isVisible,
  setUnlockPremiumModalVisibility,
  callback,
}: ReschedulePremiumUpgradeProps) {
  const { colors } = useAppTheme();
  const width = useFrameWidth();
  const close = () => setUnlockPremiumModalVisibility(false);
  const unlock = () => {
    // The sheet is told to close before navigation starts, so that it doesn't stay open over the
    // onboarding screen.
    close();
    NavigationService.navigate({
      routeName: 'VorplaPremium',
      params: { screen: 'VorplaPremiumOnboardingModalV2' },
    });
    // Runs only on the way to the plan; declining or closing the sheet doesn't call it.
    callback?.();
  };
  // At a frame width of 375 the box is 150 wide, and the mark inside it about 105 by 117, which
  // leaves room around it.
  const side = width / 2.5;
  // At a width of 375 the circle measures 1125 and starts at -375, so its middle lies at -375 +
  // 562.5 = 187.5, the middle of the frame. The radius of 750 is more than half the side, which
  // makes it fully round.
  const circle = {
    width: width * 3,
    height: width * 3,
    borderRadius: width * 2,
    left: -width,
    backgroundColor: colors.background,
  };
  // Used twice: as the sheet's title, which isn't drawn, and as the visible text below the mark.
  const text = i18n.t('unlockPremiumPopup.mainText');
  return (
    <Sheet
      isVisible={isVisible}
      title={text}
      isTitleHidden
      isFlush
      fsClass="fs-unmask"
      style={{ backgroundColor: colors.premiumAction }}
      closeColor={colors.whiteText}
      onClose={close}
      foot={
        <>
          <PageButton title={i18n.t('unlockPremiumPopup.unlock')} onPress={unlock} />
          <PageButton kind="quiet" title={i18n.t('unlockPremiumPopup.noThanks')} onPress={close} />
        </>
      }
    >
      <View style={styles.body}>
        <View style={[styles.circle, circle]} />
        <Animated.View style={[styles.mark, { width: side, height: side }, floating]} aria-hidden>
          <PremiumMark width={side * 0.7} height={side * 0.78} />
        </Animated.View>
        <VorplaTextV2 dynamicType="Title2" style={[styles.text, { width }]}>
          {text}
        </VorplaTextV2>
      </View>
    </Sheet>
  );
}

/**
 * The circle is positioned absolutely and so adds no height to the body. It comes first among the
 * children, which puts it behind the mark and the text.
 */
const styles = StyleSheet.create({
  body: { alignItems: 'center' },
  // It reaches down behind the buttons.
  circle: { position: 'absolute', top: Spacing.TWENTYFOUR },
  mark: { alignItems: 'center', justifyContent: 'center', marginTop: Spacing.FORTY },
  text: { textAlign: 'center', paddingHorizontal: Spacing.TWENTYFOUR, paddingVertical: Spacing.SIXTEEN },
});
