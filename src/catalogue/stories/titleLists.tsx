/*
 * Shows two list components with sample lines, both inside `CenterView`. In the first story each
 * line brings its own icon settings; in the second a single set of icon settings goes with three
 * titles. Both spread the same `line` object first and then add what differs.
 */
import { CenterView } from '@/components/layout/CenterView';
import { GroupIconWithTitleList } from '@/components/lists/GroupIconWithTitleList';
import { IconWithTitleList } from '@/components/lists/IconWithTitleList';

import type { StoryGroup } from '../storyTypes';

/**
 * `as const` keeps 'small' as a literal type; widened to string it would not fit a prop that takes
 * a fixed set of sizes.
 */
const line = { iconSize: 20, size: 'small' } as const;

export const titleListStories: StoryGroup = {
  title: 'List',
  stories: [
    {
      name: 'Icon With Title List',
      render: () => (
        <CenterView>
          <IconWithTitleList
            iconWithTitleItems={[
              { iconProps: { ...line, icon: 'mail-outline', color: 'success' }, title: 'Line Item 1' },
              { iconProps: { ...line, icon: 'payment', color: 'secondary' }, title: 'Line Item 2' },
              { iconProps: { ...line, icon: 'person-outline', color: 'error' }, title: 'Line Item 3' },
            ]}
          />
        </CenterView>
      ),
    },
    {
      name: 'Group Icon With Title List',
      render: () => (
        <CenterView>
          <GroupIconWithTitleList
            iconProps={{
              ...line,
              variant: 'standard',
              iconType: 'Ionicons',
              icon: 'checkmark-circle-outline',
              color: 'success',
            }}
            titleItems={[{ title: 'Line Item 1' }, { title: 'Line Item 2' }, { title: 'Line Item 3' }]}
          />
        </CenterView>
      ),
    },
  ],
};
