/*
 * Shows the select input as an overlay, expanded in place, disabled and with an error. The choices
 * come from one list and a shorter cut of it, and a small wrapper gives each input the frame's
 * width.
 */
import { CenterView } from '@/components/layout/CenterView';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { Select, type SelectProps } from '@/components/select/Select';

import type { Story, StoryGroup } from '../storyTypes';

/**
 * Values are one-based strings: index 0 gives 'One' the value '1', which is what initialValue '1'
 * picks in the disabled story.
 */
const longList = [
  'One',
  'Two',
  'Three',
  'Four',
  'Five',
  'Six',
  'Seven',
  'Eight',
  'Nine',
  'Ten',
  'Eleven',
].map((label, index) => ({ label, value: String(index + 1) }));
/**
 * Keeps 'One' to 'Five', sharing the same item objects as the long list.
 */
const shortList = longList.slice(0, 5);

/**
 * A component of its own because useFrameWidth is a hook. The width is set after the spread, so it
 * overrides any containerStyle passed in, and it leaves one gutter on each side.
 */
function WideSelect(props: SelectProps<string>) {
  return <Select {...props} containerStyle={{ width: useFrameWidth() - 2 * GUTTER }} />;
}

const select = (name: string, props: SelectProps<string>): Story => ({
  name,
  render: () => (
    <CenterView>
      <WideSelect {...props} />
    </CenterView>
  ),
});

export const selectStories: StoryGroup = {
  title: 'Inputs Components - Select',
  stories: [
    select('Select - Overlay', { isOverlay: true, label: 'Select an Item', required: true, items: longList }),
    select('Select - Extended/Collapsed ', { isExtended: true, label: 'Select an Item', items: shortList }),
    select('Select - Disabled ', { isOverlay: true, initialValue: '1', disabled: true, items: shortList }),
    select('Select - Error ', {
      label: 'Select an Item',
      disabled: true,
      errorMessage: 'Error! Please try again',
      items: shortList,
    }),
  ],
};
