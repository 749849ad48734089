/*
 * Shows the pay button by itself in a CenterView, with log supplying its press handler under the
 * label 'Pay with Vorpla button'.
 */
import { CenterView } from '@/components/layout/CenterView';
import { PayWithVorplaButton } from '@/components/links/PayWithVorplaButton';

import { log } from '../log';
import type { StoryGroup } from '../storyTypes';

export const payButtonStories: StoryGroup = {
  title: 'Buttons Components',
  stories: [
    {
      name: 'Pay with Vorpla',
      render: () => (
        <CenterView>
          <PayWithVorplaButton onPress={log('Pay with Vorpla button')} />
        </CenterView>
      ),
    },
  ],
};
