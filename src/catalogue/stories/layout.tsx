/*
 * Shows the layout building blocks: page frame, scroll views, spacer and dividers, loading dots
 * and the guided walkthrough. Stories that need state or context use small components declared
 * first, since hooks have to run inside a component. The walkthrough is the most connected one: a
 * provider holds the current step, the steps register what to point at, and the button and the
 * explanation both reach the provider through useWalkthrough.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BaseButton } from '@/components/buttons/BaseButton';
import { AnimatedKeyboardScrollView } from '@/components/layout/AnimatedKeyboardScrollView';
import { OuterScrollView } from '@/components/layout/OuterScrollView';
import { Spacer } from '@/components/layout/Spacer';
import { WithSpinner } from '@/components/layout/WithSpinner';
import { TextInput } from '@/components/inputs/TextInput';
import { Divider } from '@/components/modals/Divider';
import { GUTTER } from '@/components/page/frame';
import { PageButton } from '@/components/page/PageButton';
import { PageFrame } from '@/components/page/PageFrame';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { WalkthroughProvider } from '@/components/walkthrough/WalkthroughProvider';
import { WalkthroughStep } from '@/components/walkthrough/WalkthroughStep';
import { useWalkthrough } from '@/components/walkthrough/walkthroughContext';
import { roundedRectangleSvgPath } from '@/navigation/appTour/roundedRectangleSvgPath';

import { centred, centredWide } from '../centred';
import { fillerParagraph } from '../fillers';
import { log } from '../log';
import type { StoryGroup } from '../storyTypes';

/**
 * Wrapped once at module level. Wrapping inside Spinning would yield a new component type on every
 * render and make React remount it. The styles const at the end is read only when this renders, by
 * which time it is set.
 */
const Order = WithSpinner(() => <VorplaTextV2 style={styles.middle}>{fillerParagraph}</VorplaTextV2>);

/**
 * Starts in the loading state; the button flips it, and its title names what the next press will
 * bring. The fixed height of the box keeps the button in place if dots and text differ in height.
 */
function Spinning() {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <>
      <View style={styles.box}>
        <Order isLoading={isLoading} />
      </View>
      <PageButton
        kind="quiet"
        title={isLoading ? 'It has come' : 'Load again'}
        onPress={() => setIsLoading(!isLoading)}
      />
    </>
  );
}

/**
 * Given to the provider as its tooltip, so it finds the current step in the context. The step can
 * be absent, hence the optional access. With two steps, the first offers Next and the second Done,
 * which ends the tour.
 */
function Explanation() {
  const { currentStep, isLastStep, goToNext, stop } = useWalkthrough();
  return (
    <View style={styles.explanation}>
      <VorplaTextV2>{currentStep?.text}</VorplaTextV2>
      <BaseButton text={isLastStep ? 'Done' : 'Next'} onPress={isLastStep ? stop : goToNext} />
    </View>
  );
}

/**
 * A component of its own because the hook must run below WalkthroughProvider; the story's render
 * function is above it and could not reach start.
 */
const StartButton = () => <PageButton title="Show me around" onPress={useWalkthrough().start} />;

/**
 * The labels double as React keys, so they must stay distinct.
 */
const fields = ['Name', 'Street', 'City', 'Postal code', 'Phone'];

/**
 * Three groups share one title because a decorator applies to a whole group: the first has none,
 * so its pages can fill the screen, the second uses centredWide and the third centred.
 */
export const layoutStories: StoryGroup[] = [
  {
    title: 'View Components - Layout',
    stories: [
      {
        name: 'Frame around what doesn’t scroll',
        // The placeholder map has flex 1 and so takes the height left between header and foot,
        // which shows how far the frame's middle reaches.
        render: () => (
          <PageFrame
            header={{ title: 'Stores near you', divider: true }}
            foot={<PageButton title="Choose this store" onPress={log('Choose')} />}
          >
            <View style={styles.map} />
          </PageFrame>
        ),
      },
      {
        name: 'Page whose parts keep their own distances',
        render: () => (
          <OuterScrollView>
            <VorplaTextV2 dynamicType="Title2">Headline</VorplaTextV2>
            <VorplaTextV2>{fillerParagraph}</VorplaTextV2>
          </OuterScrollView>
        ),
      },
      {
        name: 'Room for the keyboard',
        // Five fields in a column, so that the lower ones are likely to lie where the keyboard
        // opens.
        render: () => (
          <AnimatedKeyboardScrollView scrollContentContainerStyle={styles.form}>
            {fields.map((label) => (
              <TextInput key={label} label={label} />
            ))}
          </AnimatedKeyboardScrollView>
        ),
      },
    ],
  },
  {
    title: 'View Components - Layout',
    decorator: centredWide,
    stories: [
      {
        name: 'Spacer and dividers',
        // Spacer stands between Left and Right to push them apart; the vertical divider then
        // separates two texts in the same row, and the plain one splits the row from the
        // paragraph.
        render: () => (
          <>
            <View style={styles.row}>
              <VorplaTextV2>Left</VorplaTextV2>
              <Spacer />
              <VorplaTextV2>Right</VorplaTextV2>
              <Divider orientation="vertical" />
              <VorplaTextV2>Far right</VorplaTextV2>
            </View>
            <Divider />
            <VorplaTextV2>{fillerParagraph}</VorplaTextV2>
          </>
        ),
      },
      { name: 'Dots until it has come', render: () => <Spinning /> },
    ],
  },
  {
    title: 'View Components - Layout',
    decorator: centred,
    stories: [
      {
        name: 'Walkthrough',
        // The order numbers set the sequence: the amount first, then the button that started the
        // tour. The mask path function shapes the opening around the step being explained.
        render: () => (
          <WalkthroughProvider
            accessibilityLabel="Tour"
            tooltipComponent={Explanation}
            svgMaskPath={roundedRectangleSvgPath}
          >
            <WalkthroughStep
              name="first"
              order={1}
              text="What you have to spend stands here."
              style={styles.figure}
            >
              <VorplaTextV2 dynamicType="Title1">$540.00</VorplaTextV2>
            </WalkthroughStep>
            <WalkthroughStep name="second" order={2} text="Press here to see it again.">
              <StartButton />
            </WalkthroughStep>
          </WalkthroughProvider>
        ),
      },
    ],
  },
];

const styles = StyleSheet.create({
  box: { height: 120 },
  middle: { textAlign: 'center' },
  figure: { alignSelf: 'center' },
  map: { flex: 1, backgroundColor: theme.colors.actionTransparent },
  form: { padding: GUTTER, gap: GUTTER },
  row: { flexDirection: 'row', gap: GUTTER },
  explanation: { gap: 8, padding: GUTTER, borderRadius: 10, backgroundColor: theme.colors.card },
});
