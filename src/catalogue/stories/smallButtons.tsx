/*
 * Shows the base button as an icon and as text, and the combined button with its icon on either
 * side.
 */
import { BaseButton } from '@/components/buttons/BaseButton';
import { IconWithTextButton } from '@/components/buttons/IconWithTextButton';

import { centred } from '../centred';
import { log } from '../log';
import type { StoryGroup } from '../storyTypes';

/**
 * Made once and shared by all four stories, so they log the same label and the log alone cannot
 * tell which button was pressed.
 */
const onPress = log('Pay with Vorpla button');

export const baseButtonStories: StoryGroup = {
  title: 'Buttons Components - Base Button',
  decorator: centred,
  stories: [
    {
      name: 'Icon Button',
      render: () => <BaseButton type="icon" icon="close" iconSize={34} onPress={onPress} />,
    },
    { name: 'Text Button', render: () => <BaseButton type="text" text="Action" onPress={onPress} /> },
  ],
};

export const iconWithTextButtonStories: StoryGroup = {
  title: 'Buttons Components - Icon With Text Button Button',
  decorator: centred,
  stories: [
    {
      name: 'Icon on Left',
      render: () => <IconWithTextButton iconPosition="left" icon="add" title="Action" onPress={onPress} />,
    },
    {
      name: 'Icon on Right',
      render: () => <IconWithTextButton iconPosition="right" icon="add" title="Action" onPress={onPress} />,
    },
  ],
};
