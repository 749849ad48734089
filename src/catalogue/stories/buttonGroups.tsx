/*
 * Shows two button layouts, side by side and stacked, as two separate story groups. A small
 * component for each sets default titles and logging handlers, works out a width from the page
 * frame, and spreads the story's props last so that they win over the defaults.
 */
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { SideBySideButtons, type SideBySideButtonsProps } from '@/components/buttons/SideBySideButtons';
import { StackedButtons, type StackedButtonsProps } from '@/components/buttons/StackedButtons';
import { useFrameWidth } from '@/components/page/frame';

import { centred } from '../centred';
import { log } from '../log';
import type { StoryGroup } from '../storyTypes';

/**
 * isHalf is removed from the props and only decides whether the width is applied; when it is left
 * out, buttonStyle is undefined.
 */
function Pair({ isHalf, ...props }: Partial<SideBySideButtonsProps> & { isHalf?: boolean }) {
  // Half the frame less 24, so on a frame of 375 each button is 163.5 wide and the pair leaves 48
  // free.
  const width = useFrameWidth() / 2 - 24;
  return (
    <SideBySideButtons
      buttonStyle={isHalf && { width }}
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
      {...props}
    />
  );
}

export const sideBySideButtonStories: StoryGroup = {
  title: 'Buttons Components - Side by Side Buttons',
  decorator: centred,
  stories: [
    { name: 'Large - Outlined LEFT - Contained RIGHT', render: () => <Pair isHalf buttonSize="large" /> },
    { name: 'Medium - Outlined LEFT - Outlined RIGHT', render: () => <Pair isHalf buttonSize="medium" /> },
    {
      name: 'Small - Outlined LEFT - Contained RIGHT',
      render: () => <Pair buttonSize="small" containerStyle={{ alignItems: 'center' }} />,
    },
  ],
};

/**
 * margin is the total taken off the width, not the amount per side: 16 on a frame of 375 gives
 * 359. A containerStyle in the props would replace the one set here whole, width included.
 */
function Stack({ margin, ...props }: StackedButtonsProps & { margin: number }) {
  const width = useFrameWidth() - margin;
  return (
    <StackedButtons
      containerStyle={{ width }}
      primaryAction
      primaryActionTitle="Primary Action"
      secondaryAction
      secondaryActionTitle="Secondary Aciton"
      secondaryButtonOnPress={log('Secondary Action Button - Outlined')}
      {...props}
    />
  );
}

/**
 * Each story gives its own primaryButtonOnPress, since Stack has a default only for the secondary
 * handler.
 */
export const stackedButtonStories: StoryGroup = {
  title: 'Buttons Components - Stacked Buttons',
  decorator: centred,
  stories: [
    {
      name: 'Contained Primary Action',
      render: () => <Stack margin={0} primaryButtonOnPress={log('Primary Action Button - Contained')} />,
    },
    {
      name: 'Outlined Primary Action',
      render: () => (
        <Stack
          margin={16}
          primaryActionButtonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
          primaryButtonOnPress={log('Primary Action Button - Outlined')}
        />
      ),
    },
  ],
};
