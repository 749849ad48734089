/*
 * Checks how `collectKinds` merges groups, builds ids and applies decorators.
 */
import { Text } from 'react-native';

import { collectKinds } from './storyIds';

/**
 * The name doubles as the rendered text.
 */
const story = (name: string) => ({ name, render: () => <Text>{name}</Text> });

it('joins files that share a title, and decorates only the stories of one file', () => {
  // Passes the story through unchanged, so only the number of calls matters.
  const decorator = jest.fn((render: () => React.ReactElement) => render());
  const [buttons, texts] = collectKinds([
    { title: 'Buttons', stories: [story('Plain')] },
    { title: 'Texts', stories: [story('Body - 15 ')] },
    { title: 'Buttons', decorator, stories: [story('In a frame')] },
  ]);
  expect(buttons.stories.map(({ id }) => id)).toEqual(['buttons--plain', 'buttons--in-a-frame']);
  expect(texts.stories.map(({ id, name }) => [id, name])).toEqual([['texts--body-15', 'Body - 15 ']]);
  // Decorators run at render time, so both stories are rendered before counting; just 'In a frame'
  // has one.
  buttons.stories.forEach(({ render }) => render());
  expect(decorator).toHaveBeenCalledTimes(1);
});
