/*
 * Shows the arrow, link and standard kinds of one button, where a press opens an alert with the
 * story's own text.
 */
import { CenterView } from '@/components/layout/CenterView';
import { VorplaButton, type VorplaButtonProps } from '@/components/links/VorplaButton';
import { showAlert } from '@/platform/dialogs';

import type { Story, StoryGroup } from '../storyTypes';

/**
 * `onPress` comes after the spread, so the alert replaces any handler given in `props`.
 */
const button = (name: string, alert: string, props: VorplaButtonProps): Story => ({
  name,
  render: () => (
    <CenterView>
      <VorplaButton {...props} onPress={() => showAlert(alert)} />
    </CenterView>
  ),
});

/**
 * `as const` keeps 'arrowButton' a literal, so the spread still matches the button's type. The
 * direction is left to each story.
 */
const arrow = { btnType: 'arrowButton', title: 'Arrow Button' } as const;

export const vorplaButtonStories: StoryGroup = {
  title: 'Main Components - Vorpla Button',
  stories: [
    button('Arrow forward', 'Arrow button!', { ...arrow, type_arrowButton: 'forward' }),
    button('Arrow backward', 'Arrow button 2!', { ...arrow, type_arrowButton: 'backward' }),
    button('Arrow forward loading', 'Arrow button 2!', {
      ...arrow,
      isLoading: true,
      type_arrowButton: 'backward',
    }),
    button('Arrow backward loading', 'Arrow button 2!', {
      ...arrow,
      isLoading: true,
      type_arrowButton: 'forward2',
    }),
    button('Link', 'Link button!', { btnType: 'linkButton', title: 'Link Button' }),
    button('Standard', 'Standard button!', { btnType: 'standardButton', title: 'Standard Button' }),
  ],
};
