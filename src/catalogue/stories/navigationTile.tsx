/*
 * Shows a navigation tile in several combinations of icon, titles, mode and disabled state. tile
 * places the given props on a NavigationTile inside a CenterView. Props needed by more than one
 * story are kept in leftIconProps and full, so a change there reaches several tiles.
 */
import { CenterView } from '@/components/layout/CenterView';
import { NavigationTile, type NavigationTileProps } from '@/components/tiles/NavigationTile';

import { fillerClause } from '../fillers';
import type { Story, StoryGroup } from '../storyTypes';

const tile = (name: string, props: NavigationTileProps): Story => ({
  name,
  // leftElement comes before the spread, so a story can replace 'Left Title' by passing its own.
  render: () => (
    <CenterView>
      <NavigationTile leftElement="Left Title" {...props} />
    </CenterView>
  ),
});

/**
 * as const keeps these strings as literal types; without it they would widen to string and no
 * longer fit props that accept only certain words.
 */
const leftIconProps = { variant: 'standard', icon: 'check', size: 'small' } as const;
const full: NavigationTileProps = {
  leftIconProps,
  leftElementProps: { dynamicType: 'Subhead' },
  rightElement: 'Right Title',
  contentElement: fillerClause,
};

export const navigationTileStories: StoryGroup = {
  title: 'Sections Component - Navigation Tile',
  stories: [
    tile('Left Icon - Left Title - Right Title', full),
    tile('Left Icon - Left Title - Right Title - success', full),
    tile('Left Icon - Left Title - Mode: Info', {
      leftIconProps,
      rightContentProps: { titleProps: { dynamicType: 'Footnote' } },
    }),
    tile('Left Title - Right Title', { rightElement: 'Right Title', contentElement: fillerClause }),
    tile('Left Title - Mode: Error', { mode: 'error', contentElement: fillerClause }),
    tile('Left Icon - Left Title - Right Title - Disabled', {
      leftIconProps,
      rightElement: 'Right Title',
      disabled: true,
    }),
    tile('Left Icon - Left Title - Disabled', { leftIconProps, disabled: true }),
  ],
};
