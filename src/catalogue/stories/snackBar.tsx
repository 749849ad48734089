/*
 * Shows the snack bar in dark and light form, with and without an action button.
 */
import { SnackBar, type SnackBarProps } from '@/components/snackBar/SnackBar';

import { log } from '../log';
import type { Story, StoryGroup } from '../storyTypes';

/**
 * Here visible stays true and onDismiss just logs, so dismissing changes nothing in the props. A
 * story can override either, as its props are spread last.
 */
const bar = (name: string, props: Partial<SnackBarProps> = {}): Story => ({
  name,
  render: () => <SnackBar visible text="Notification" onDismiss={log('Closing')} {...props} />,
});

export const snackBarStories: StoryGroup = {
  title: 'SnackBars',
  stories: [
    bar('Action OFF - Dark'),
    bar('Action ON - Dark', { action: { label: 'Action', onPress: log('Action ON - Dark mode') } }),
    bar('Action OFF - Light', { lightMode: true }),
    bar('Action ON - Light', { lightMode: true, action: { label: 'Action', onPress: () => undefined } }),
  ],
};
