/*
 * Shows CenterView with its optional slots switched on and off: title, subtitle, upper and lower
 * children, and the optional button. The shared pieces are declared once at the top and combined
 * per story, so an edit to one can change several stories.
 */
import { StyleSheet, View } from 'react-native';

import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { CenterView, type CenterViewProps } from '@/components/layout/CenterView';
import { ColorsV2 } from '@/components/styles/colors';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

import type { Story, StoryGroup } from '../storyTypes';

const styles = StyleSheet.create({ black: { color: ColorsV2.black } });

/**
 * Used in two ways: as a text of its own above the bold line, and joined with that line into one
 * string.
 */
const paragraph =
  'This is a place for a long piece of supporting copy. It says in a few plain sentences what has happened, ' +
  'what it means for the shopper, and what they may like to do next.';
const line = 'Whatever happens next, the most important line is the bold one.';

/**
 * Several stories share this one element, which works because React elements are immutable
 * descriptions and each mount makes its own instance.
 */
const upperChildren = <VorplaIcon icon="done" variant="standard" size="large" color="success" />;
/**
 * Spread where both texts are wanted; the story without a subtitle takes headline.title alone,
 * since spreading would bring subTitle along.
 */
const headline = { title: 'Headline', subTitle: 'Short and sweet supporting copy.' };
const optionalButtonTitle = 'Optional Action';

/**
 * CenterView gets all its content through props, which is why the blank story passes children as a
 * plain key.
 */
const view = (name: string, props: CenterViewProps): Story => ({
  name,
  render: () => <CenterView {...props} />,
});

export const centerViewStories: StoryGroup = {
  title: 'View Components - Center View',
  stories: [
    view('Blank - with Children', { children: <VorplaTextV2> Sample Component</VorplaTextV2> }),
    view('Title ON - SubTitle ON', headline),
    view('Title ON - SubTitle ON - Upperchildren ON', { ...headline, upperChildren }),
    view('Title ON - SubTitle ON - Upperchildren ON - Optional Action ON', {
      ...headline,
      upperChildren,
      optionalButtonTitle,
    }),
    view('Title ON -  SubTitle OFF - Upperchildren ON - Optional Action ON', {
      title: headline.title,
      upperChildren,
      optionalButtonTitle,
    }),
    view('Title ON - SubTitle ON - Upperchildren ON - Optional Action OFF - Lower children ON', {
      ...headline,
      upperChildren,
      lowerChildren: (
        <View>
          <VorplaTextV2 style={styles.black}>{paragraph}</VorplaTextV2>
          <VorplaTextV2 fontWeight="bold" style={styles.black}>
            {line}
          </VorplaTextV2>
        </View>
      ),
    }),
    view('Title ON - SubTitle ON - Upperchildren ON - Optional Action ON - Lower children ON', {
      ...headline,
      upperChildren,
      optionalButtonTitle,
      lowerChildren: <VorplaTextV2 style={styles.black}>{`${paragraph} ${line}`}</VorplaTextV2>,
    }),
  ],
};
