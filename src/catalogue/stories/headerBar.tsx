/*
 * Shows HeaderBar with its left action, title, right action and divider present or absent. The
 * sample actions are shared constants, and a part is switched off by leaving its prop out. The
 * centred decorator applies to the whole group.
 */
import { HeaderBar, type HeaderBarProps } from '@/components/modals/HeaderBar';

import { centred } from '../centred';
import { log } from '../log';
import type { Story, StoryGroup } from '../storyTypes';

/**
 * The const assertion keeps type as the literal icon; widened to string, it would no longer match
 * a union of action types.
 */
const back = {
  type: 'icon',
  icon: 'chevron-left',
  iconSize: 32,
  onPress: log('Left ON - Go Back'),
} as const;
const closeLeft = { type: 'icon', icon: 'close', iconSize: 26, onPress: log('Left ON - Closing') } as const;
/**
 * Same icon and size as closeLeft; onPress comes after the spread so that the log names the right
 * side.
 */
const closeRight = { ...closeLeft, onPress: log('Right ON - Closing') } as const;
const action = { type: 'text', text: 'Action', onPress: log('Right ON - Action') } as const;

const bar = (name: string, props: HeaderBarProps): Story => ({
  name,
  render: () => <HeaderBar {...props} />,
});

export const headerBarStories: StoryGroup = {
  title: 'HeaderBars - Subhead OFF',
  decorator: centred,
  stories: [
    bar('Left ON - Title ON - Right ON - Divider ON', {
      actionLeft: back,
      title: 'Title',
      actionRight: action,
      divider: true,
    }),
    bar('Left ON - Title ON - Right ON - Divider OFF', {
      actionLeft: closeLeft,
      title: 'Title',
      actionRight: action,
    }),
    bar('Left ON - Title OFF - Right ON - Divider OFF', { actionLeft: back, actionRight: closeRight }),
    bar('Left ON - Title OFF - Right OFF - Divider OFF', { actionLeft: back }),
    bar('Left OFF - Title OFF - Right ON - Divider OFF', { actionRight: closeRight }),
  ],
};
