/*
 * Shows Callout with its message given as a text prop in two styles, and with nested text elements
 * as children.
 */
import { Callout, CalloutStyles } from '@/components/messages/Callout';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

import { centred } from '../centred';
import type { StoryGroup } from '../storyTypes';

export const calloutStories: StoryGroup = {
  title: 'Callout Component',
  decorator: centred,
  stories: [
    {
      name: 'Action Note Simple text',
      render: () => (
        <Callout text="This is an Action note" calloutStyle={CalloutStyles.INFO_ACTION} iconSize={20} />
      ),
    },
    {
      name: 'Error Note',
      render: () => (
        <Callout
          text="This is an Error note Simple text"
          calloutStyle={CalloutStyles.INFO_ERROR}
          iconSize={20}
        />
      ),
    },
    {
      name: 'Action Note with child component',
      // Children take the place of the text prop, which lets part of the message have its own
      // element. The spaces around the inner element sit on the same line as the words, so JSX
      // keeps them.
      render: () => (
        <Callout calloutStyle={CalloutStyles.INFO_ERROR} iconSize={20}>
          <VorplaTextV2 dynamicType="Subhead">
            Regular text with <VorplaTextV2 dynamicType="Subhead">Bold</VorplaTextV2> in between
          </VorplaTextV2>
        </Callout>
      ),
    },
  ],
};
