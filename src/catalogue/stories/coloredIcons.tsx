/*
 * Shows coloured icons centred on the page, one or two to a story. Where there are two, the pair
 * contrasts sizes or colours: two sizes of the store icon, or the default look beside a 32-unit
 * version in a custom colour.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { BedroomBabyIcon } from '@/components/icons/BedroomBabyIcon';
import { ColoredPayIcon } from '@/components/icons/ColoredPayIcon';
import { ColoredQuestionIcon } from '@/components/icons/ColoredQuestionIcon';
import { ColoredRocketIcon } from '@/components/icons/ColoredRocketIcon';
import { ColoredTagIcon } from '@/components/icons/ColoredTagIcon';
import { ColoredWarningIcon } from '@/components/icons/ColoredWarningIcon';
import { FlatPageInfoIcon } from '@/components/icons/FlatPageInfoIcon';
import { GradientStoreIcon } from '@/components/icons/GradientStoreIcon';
import { HealthAndBeautyIcon } from '@/components/icons/HealthAndBeautyIcon';
import { CenterView } from '@/components/layout/CenterView';
import { Spacing } from '@/components/styles/spacing';

import type { Story, StoryGroup } from '../storyTypes';

/**
 * Both icons arrive as finished elements, made once when the module loads and reused by each
 * render. A story without a second icon gets no spacer either.
 */
const icons = (name: string, first: ReactNode, second?: ReactNode): Story => ({
  name,
  // The spacer is an empty view with a margin on every side, so the gap between the icons is twice
  // Spacing.SIXTEEN.
  render: () => (
    <CenterView>
      {first}
      {second ? <View style={{ margin: Spacing.SIXTEEN }} /> : null}
      {second}
    </CenterView>
  ),
});

export const coloredIconStories: StoryGroup = {
  title: 'Icons Components - Colored Icons',
  stories: [
    icons('Pay Icon - Colored', <ColoredPayIcon />),
    icons('Rocket Icon - Colored', <ColoredRocketIcon />),
    icons('Question Icon - Colored', <ColoredQuestionIcon />),
    icons('Store Icon - Gradient', <GradientStoreIcon size="mini" />, <GradientStoreIcon size="medium" />),
    icons('Tag Icon - Colored', <ColoredTagIcon />),
    icons('Warning Icon - Colored', <ColoredWarningIcon />),
    icons('Page Info Icon - Flat', <FlatPageInfoIcon />),
    icons('Bedroom Baby Icon', <BedroomBabyIcon />, <BedroomBabyIcon size={32} color="#FF5733" />),
    icons(
      'Health and Beauty Icon',
      <HealthAndBeautyIcon />,
      <HealthAndBeautyIcon size={32} color="#33FF57" />,
    ),
  ],
};
