import type { ReactElement } from 'react';

/** One widget with fixed properties. `name` is unique within its title. */
export interface Story {
  name: string;
  render: () => ReactElement;
}

/**
 * What a file in `stories/` exports: a group of stories under one title.
 * Files that share a title are shown as one group, in the order of the registry.
 */
export interface StoryGroup {
  title: string;
  /** Wraps every story of this file. */
  decorator?: (story: () => ReactElement) => ReactElement;
  stories: Story[];
}
