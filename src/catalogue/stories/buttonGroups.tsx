import { Dimensions } from 'react-native';

import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { SideBySideButtons, type SideBySideButtonsProps } from '@/components/buttons/SideBySideButtons';
import { StackedButtons, type StackedButtonsProps } from '@/components/buttons/StackedButtons';

import { centred } from '../centred';
import { log } from '../log';
import type { Story, StoryGroup } from '../storyTypes';

const screenWidth = () => Dimensions.get('screen').width;

const sideBySide = (name: string, props: () => Partial<SideBySideButtonsProps>): Story => ({
  name,
  render: () => (
    <SideBySideButtons
      leftButtonProps={{
        buttonType: BUTTON_TYPE.OUTLINED_DARKPURPLE,
        title: 'Left Button',
        onPress: log('Left Button - Outlined'),
      }}
      rightButtonProps={{
        buttonType: BUTTON_TYPE.CONTAINED_DARKPURPLE,
        title: 'Right Button',
        onPress: log('Right Button - Contained'),
      }}
      {...props()}
    />
  ),
});

const half = () => ({ width: screenWidth() / 2 - 24 });

export const sideBySideButtonStories: StoryGroup = {
  title: 'Buttons Components - Side by Side Buttons',
  decorator: centred,
  stories: [
    sideBySide('Large - Outlined LEFT - Contained RIGHT', () => ({
      buttonSize: 'large',
      buttonStyle: half(),
    })),
    sideBySide('Medium - Outlined LEFT - Outlined RIGHT', () => ({
      buttonSize: 'medium',
      buttonStyle: half(),
    })),
    sideBySide('Small - Outlined LEFT - Contained RIGHT', () => ({
      buttonSize: 'small',
      containerStyle: { alignItems: 'center' },
    })),
  ],
};

const stacked = (name: string, props: () => StackedButtonsProps): Story => ({
  name,
  render: () => (
    <StackedButtons
      primaryAction
      primaryActionTitle="Primary Action"
      secondaryAction
      secondaryActionTitle="Secondary Aciton"
      secondaryButtonOnPress={log('Secondary Action Button - Outlined')}
      {...props()}
    />
  ),
});

export const stackedButtonStories: StoryGroup = {
  title: 'Buttons Components - Stacked Buttons',
  decorator: centred,
  stories: [
    stacked('Contained Primary Action', () => ({
      primaryButtonOnPress: log('Primary Action Button - Contained'),
      containerStyle: { width: screenWidth() },
    })),
    stacked('Outlined Primary Action', () => ({
      primaryActionButtonType: BUTTON_TYPE.OUTLINED_DARKPURPLE,
      primaryButtonOnPress: log('Primary Action Button - Outlined'),
      containerStyle: { width: screenWidth() - 16 },
    })),
  ],
};
