/*
 * Shows a text input, plain and in its error state, and a loading view, with and without a title,
 * as two separate groups. Only the input stories go through the `centred` decorator; the loading
 * stories render bare and fill the height through `styles.full`.
 */
import { StyleSheet, View } from 'react-native';

import { LoadingView } from '@/components/containers/LoadingView';
import { TextInput, type TextInputProps } from '@/components/inputs/TextInput';

import { centred } from '../centred';
import type { Story, StoryGroup } from '../storyTypes';

const field = (name: string, props: Partial<TextInputProps> = {}): Story => ({
  name,
  // The story's props are spread after the label, so they can replace it.
  render: () => (
    <View style={styles.box}>
      <TextInput label="Input" {...props} />
    </View>
  ),
});

export const textInputStories: StoryGroup = {
  title: 'Text Input',
  decorator: centred,
  stories: [field('Text Input'), field('With error tooltip', { error: true, errorTooltipText: 'Error 404' })],
};

export const loadingViewStories: StoryGroup = {
  title: 'View Components - Loading',
  stories: [
    { name: 'Loading- no Title', render: () => <LoadingView containerStyle={styles.full} /> },
    {
      name: 'Loading- with Title',
      render: () => <LoadingView title="Loading" containerStyle={styles.full} />,
    },
  ],
};

/**
 * Read only when a story renders, so it can stand below the groups that use it.
 */
const styles = StyleSheet.create({
  box: { flex: 1, justifyContent: 'center', width: 200 },
  full: { height: '100%' },
});
