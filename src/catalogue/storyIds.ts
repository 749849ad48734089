import type { Story, StoryGroup } from './storyTypes';

export interface CatalogueStory extends Story {
  id: string;
}

export interface CatalogueKind {
  title: string;
  stories: CatalogueStory[];
}

const slug = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/** The address of a story: `badge-component--badge-with-content-count-one-int`. */
const storyId = (title: string, name: string) => `${slug(title)}--${slug(name)}`;

/** Joins files that share a title, and puts each file's decorator around its own stories only. */
export function collectKinds(groups: StoryGroup[]): CatalogueKind[] {
  const kinds = new Map<string, CatalogueKind>();
  for (const { title, decorator, stories } of groups) {
    const kind = kinds.get(title) ?? { title, stories: [] };
    kinds.set(title, kind);
    for (const { name, render } of stories) {
      kind.stories.push({
        id: storyId(title, name),
        name,
        render: decorator ? () => decorator(render) : render,
      });
    }
  }
  return [...kinds.values()];
}
