import type { StoryGroup } from './storyTypes';

/** Every story file, in the order in which the catalogue lists them. */
export const storyGroups: StoryGroup[] = [];
