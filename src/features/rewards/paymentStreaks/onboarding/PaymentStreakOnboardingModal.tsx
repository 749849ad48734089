/*
 * Shows four coloured steps in a horizontally paged list with dots and buttons beneath, and opens
 * the tier screen on leaving. The hook useSteps owns the current step: the button scrolls and
 * turns at once, while a swipe turns through the scroll events. Both go through turnTo, which sets
 * the index and reports the step, so that the page colour, the dots, the moving picture and the
 * status bar change together.
 */
import { useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useNavigation } from '@react-navigation/native';
import { runAfterInteractions } from '@/platform/interactions';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setStatusBarColor, useSetStatusBarColor } from '@/core/store/statusBar';
import { pictureAccessibility } from '@/components/icons/pictureAccessibility';
import { Pagination } from '@/components/layout/Pagination';
import { closeAction } from '@/components/modals/headerActions';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { PageButton } from '@/components/page/PageButton';
import { PageFrame } from '@/components/page/PageFrame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { StepPicture } from './StepPicture';
import { showStreakQuestions } from './streakQuestions';

const { colors } = theme;

/**
 * The position in this array is the step number throughout, for the scroll offset and StepPicture
 * as well. `as const` keeps the names literal for the translation keys.
 */
const steps = [
  { name: 'step1', color: colors.actionLightNonTransparent },
  { name: 'step2', color: colors.lightGreenBackground },
  { name: 'step3', color: colors.backgroundCreamWhite },
  { name: 'step4', color: colors.lightBlueBackground },
] as const;

/**
 * Height of the curved edge above the text panel. The curve starts and ends at y = 36 with its
 * control point at -36, so its middle lies at 36/4 - 36/2 + 36/4 = 0 and just touches the top of
 * the drawing.
 */
const ARC = 36;

/** Four steps that tell what streaks are. Whichever way it is left, the tier screen follows. */
export function PaymentStreakOnboardingModal() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const profile = useAppSelector(selectProfile);
  const width = useFrameWidth();
  // Steps of a horizontal list are only as high as their content.
  const [listHeight, setListHeight] = useState(0);
  const { list, index, show, listProps } = useSteps(width, (step) =>
    dispatch(setStatusBarColor({ color: steps[step].color })),
  );
  // turnTo reports only a change of step, so the colour of the first one has to be set here.
  useSetStatusBarColor(steps[0].color, 300, dispatch);

  // The modal is left first, so that going back from the tier screen doesn't return to the steps.
  // The second navigation waits for running interactions, such as the closing animation.
  function leave() {
    navigation.goBack();
    runAfterInteractions(() => navigation.navigate('PaymentStreakStack', { screen: 'PaymentStreakView' }));
  }

  // No step is drawn until onLayout has given a height. With a width of 390 and a height of 500
  // the first picture is min(312, 275) = 275 wide and the others min(273, 275) = 273, so on a low
  // screen the height sets the limit. Steps that are off stay mounted, but screen readers skip
  // them and their pictures don't play.
  return (
    <PageFrame
      backgroundColor={steps[index].color}
      header={{
        backgroundColor: steps[index].color,
        actionRight: closeAction(leave),
      }}
      footStyle={styles.foot}
      foot={
        <>
          <Pagination numberOfDots={steps.length} currentIndex={index} containerStyle={styles.dots} />
          {index < steps.length - 1 ? (
            <PageButton title={i18n.t('onboardingModal.continue')} onPress={() => show(index + 1)} />
          ) : (
            <>
              <PageButton
                title={i18n.t('onboardingModal.faqBtn')}
                onPress={() => profile && showStreakQuestions(profile)}
              />
              <PageButton kind="quiet" title={i18n.t('onboardingModal.done')} onPress={leave} />
            </>
          )}
        </>
      }
    >
      <ScrollView
        ref={list}
        horizontal
        pagingEnabled
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        tabIndex={0}
        role="group"
        aria-label={i18n.t('paymentStreakView.howItWorks')}
        onLayout={({ nativeEvent }) => setListHeight(nativeEvent.layout.height)}
        {...listProps}
      >
        {(listHeight ? steps : []).map(({ name }, position) => (
          <View key={name} style={{ width, height: listHeight }} aria-hidden={position !== index}>
            <View style={[styles.picture, position === 0 && styles.low]}>
              <StepPicture
                step={position}
                width={Math.min(width * (position === 0 ? 0.8 : 0.7), listHeight * 0.55)}
                isPlaying={position === index}
              />
            </View>
            <Svg width={width} height={ARC} {...pictureAccessibility()}>
              <Path d={`M0 ${ARC}Q${width / 2} ${-ARC} ${width} ${ARC}Z`} fill={colors.backgroundSecondary} />
            </Svg>
            <View style={styles.panel}>
              <VorplaTextV2
                accessibilityRole="header"
                fontWeight="bold"
                style={[styles.text, styles.heading]}
              >
                {i18n.t(`onboardingModal.${name}.heading`)}
              </VorplaTextV2>
              <VorplaTextV2 dynamicType="Body" style={styles.text}>
                {i18n.t(`onboardingModal.${name}.subheading`)}
              </VorplaTextV2>
            </View>
          </View>
        ))}
      </ScrollView>
    </PageFrame>
  );
}

/** The step that is on, whether a press or a swipe led to it. */
function useSteps(width: number, onStep: (step: number) => void) {
  const list = useRef<ScrollView>(null);
  /** On the way there after a press: what is passed doesn't count. */
  const target = useRef<number>(undefined);
  const [index, setIndex] = useState(0);

  // Scroll events come many times for the same page, so an unchanged step is ignored. The second
  // check drops numbers outside 0 to 3, such as the -1 that comes from rounding -0.6 when a list
  // bounces past its start.
  const turnTo = (step: number) => {
    if (step === index || !steps[step]) return;
    setIndex(step);
    onStep(step);
  };
  // The target is set before scrolling starts, so that even the first event of the animation is
  // held off. The step turns at once and doesn't wait for the list to arrive.
  const show = (step: number) => {
    target.current = step;
    list.current?.scrollTo({ x: step * width, animated: true });
    turnTo(step);
  };
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = nativeEvent.contentOffset.x / width;
    // After a press from step 0 to 1 on a width of 400, x = 120 gives 0.3, which is 0.7 from the
    // target and is ignored; rounding it would turn back to step 0. At x = 380 the distance is
    // 0.05, the target is cleared and scrolling counts again.
    if (target.current !== undefined && Math.abs(position - target.current) > 0.1) return;
    target.current = undefined;
    // In a swipe the step turns halfway: 1.4 is still step 1, 1.5 is step 2.
    turnTo(Math.round(position));
  };
  // A finger takes over from a press. The list may then never reach the target, and with the
  // target still set the swipe would be ignored.
  const onScrollBeginDrag = () => {
    target.current = undefined;
  };
  return { list, index, show, listProps: { onScroll, onScrollBeginDrag, scrollEventThrottle: 32 } };
}

/**
 * Panel, arc and foot share one colour and the foot has no border, so they look like a single
 * sheet under the picture.
 */
const styles = StyleSheet.create({
  picture: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  low: { justifyContent: 'flex-end' },
  panel: {
    gap: Spacing.EIGTH,
    minHeight: 150,
    paddingHorizontal: GUTTER * 2,
    backgroundColor: colors.backgroundSecondary,
  },
  heading: { fontSize: 26, lineHeight: 32 },
  text: { textAlign: 'center' },
  dots: { marginTop: 0 },
  foot: { backgroundColor: colors.backgroundSecondary, borderTopWidth: 0 },
});
