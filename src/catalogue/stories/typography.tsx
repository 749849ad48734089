/*
 * Shows text styles as stories, built by one helper from a name, a type style and an optional
 * colour.
 */
import { VorplaTextV2, type VorplaTextV2Props } from '@/components/text/VorplaTextV2';

import { centred } from '../centred';
import type { Story, StoryGroup } from '../storyTypes';

/**
 * `words` falls back to `name`, so the 'Body' story shows "Body", while 'Title3 ' passes 'Title 3'
 * to show something other than its name. A colour left out reaches the component as undefined.
 */
const text = (
  name: string,
  dynamicType: VorplaTextV2Props['dynamicType'],
  color?: VorplaTextV2Props['color'],
  words = name,
): Story => ({
  name,
  render: () => (
    <VorplaTextV2 dynamicType={dynamicType} color={color}>
      {words}
    </VorplaTextV2>
  ),
});

export const typographyStories: StoryGroup = {
  title: 'Typography Components',
  decorator: centred,
  stories: [
    text('Large Title', 'LargeTitle'),
    text('Title 1', 'Title1'),
    text('Title 2', 'Title3'),
    text('Title3 ', 'Title3', 'primary', 'Title 3'),
    text('Headline', 'Headline'),
    text('Body', 'Body', 'secondary'),
    text('Callout', 'Callout', 'success'),
    text('Subhead', 'Subhead', 'info'),
    text('Footnote', 'Footnote', 'error'),
    text('Caption 1', 'Caption1'),
    text('Caption 2', 'Caption2'),
    text('Navigation', 'Navigation'),
  ],
};
