/*
 * Shows Chip in a range of styles, as label chips and filter chips. A one-line factory turns a
 * name and props into a story, and the centred decorator applies to them all.
 */
import { Chip, type ChipProps } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';

import { centred } from '../centred';
import type { Story, StoryGroup } from '../storyTypes';

/**
 * Props go through unchanged, so what a story leaves out is up to Chip itself.
 */
const chip = (name: string, props: ChipProps): Story => ({ name, render: () => <Chip {...props} /> });

/**
 * The story name is only a caption and chipType picks the style, so the two must be kept in step
 * by hand. Label chips leave chipTextSize unset, while filter chips set it to large or small. The
 * premium chip is the only one that also sets a font weight.
 */
export const chipStories: StoryGroup = {
  title: 'Chip Components',
  decorator: centred,
  stories: [
    chip('Chip Label - Violet - Flat', { content: 'Chip Label', chipType: CHIP_TYPE.CHIP_LABEL_PURPLE }),
    chip('Chip Label - Violet - Outlined', {
      content: 'Chip Label',
      chipType: CHIP_TYPE.CHIP_LABEL_PURPLE_OUTLINED,
    }),
    chip('Chip Label - Green - Flat', { content: 'Chip Label', chipType: CHIP_TYPE.CHIP_LABEL_GREEN }),
    chip('Chip Label - Green - Outlined', {
      content: 'Chip Label',
      chipType: CHIP_TYPE.CHIP_LABEL_GREEN_OUTLINED,
    }),
    chip('Chip Label - Red - Flat', { content: 'Chip Label', chipType: CHIP_TYPE.CHIP_LABEL_RED }),
    chip('Chip Label - Red - Outlined', {
      content: 'Chip Label',
      chipType: CHIP_TYPE.CHIP_LABEL_RED_OUTLINED,
    }),
    chip('Filter Label - Primary', {
      content: 'Filter Label',
      chipType: CHIP_TYPE.FILTER_LABEL_PRIMARY,
      chipTextSize: 'large',
    }),
    chip('Filter Label - Secondary - GRAY Text', {
      content: 'Filter Label',
      chipType: CHIP_TYPE.FILTER_LABEL_SECONDARY_GRAYTEXT,
      chipTextSize: 'large',
    }),
    chip('Filter Label - Secondary - PURPLE Text', {
      content: 'Filter Label',
      chipType: CHIP_TYPE.FILTER_LABEL_SECONDARY_PURPLETEXT,
      chipTextSize: 'small',
    }),
    chip('Filter Label - Gradient - White Text', {
      content: 'New!',
      chipType: CHIP_TYPE.FILTER_LABEL_GRADIENT,
      chipTextSize: 'small',
    }),
    chip('Filter Label - Premium - Dark PURPLE Text', {
      content: 'Premium',
      chipType: CHIP_TYPE.FILTER_LABEL_PREMIUM,
      chipTextSize: 'small',
      fontWeight: 'bold',
    }),
  ],
};
