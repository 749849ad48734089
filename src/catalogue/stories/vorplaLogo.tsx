/*
 * Shows the logo in three forms chosen by boolean props; the premium story leaves `isVorplaUp`
 * unset instead of passing false.
 */
import { VorplaLogo } from '@/components/logos/VorplaLogo';

import { centred } from '../centred';
import type { StoryGroup } from '../storyTypes';

export const vorplaLogoStories: StoryGroup = {
  title: 'VorplaLogo',
  decorator: centred,
  stories: [
    { name: 'Vorpla logo', render: () => <VorplaLogo isVorplaUp={false} /> },
    { name: 'Vorpla Up logo', render: () => <VorplaLogo isVorplaUp /> },
    { name: 'Vorpla Premium logo', render: () => <VorplaLogo isVorplaPremium /> },
  ],
};
