/*
 * Shows the icon component in its default, filled, outlined and standard variants, in different
 * sizes and colours and, for two of the variants, disabled. One helper pairs a name with a full
 * set of props, and `render` hands those props on unchanged. The name is plain text that nothing
 * checks against the props, so the two have to be edited together.
 */
import { VorplaIcon, type VorplaIconProps } from '@/components/icons/VorplaIcon';

import { centred } from '../centred';
import type { Story, StoryGroup } from '../storyTypes';

/**
 * Takes the complete props type, not a partial one, so a story that lacks a required prop fails to
 * compile. The props object is made once, when the list is built, and reused at each render.
 */
const icon = (name: string, props: VorplaIconProps): Story => ({
  name,
  // No defaults are added here, so a size or colour that a story leaves out shows what the
  // component itself falls back to.
  render: () => <VorplaIcon {...props} />,
});

/**
 * Each series varies one thing and holds the rest still, so that neighbours can be compared. The
 * filled stories keep the 'settings' icon and change only the colour; the outlined ones first go
 * from mini to large in 'secondary', then stay at medium and change the colour. Names that say
 * "Color: Action" pass 'secondary'. Extra spaces in a name don't reach its id: 'Variant: Default -
 * Size: Small  - Color: Primary ' ends up as `variant-default-size-small-color-primary`.
 */
export const vorplaIconStories: StoryGroup = {
  title: 'Icons Components - Vorpla Icon',
  decorator: centred,
  stories: [
    icon('Variant: Default', { icon: 'home', variant: 'default' }),
    icon('Variant: Default - Size: Mini', { icon: 'error', variant: 'default', size: 'mini' }),
    icon('Variant: Default - Size: Small  - Color: Primary ', {
      icon: 'settings',
      variant: 'default',
      size: 'small',
      color: 'primary',
    }),
    icon('Variant: Default - Size: Medium - Color: Success', {
      icon: 'help-outline',
      variant: 'default',
      size: 'medium',
      color: 'success',
    }),
    icon('Variant: Default - Size: Large - Color: Action', {
      icon: 'new-releases',
      variant: 'default',
      size: 'large',
      color: 'secondary',
    }),
    icon('Variant: Filled - Color: Default', { icon: 'settings', variant: 'filled', color: 'default' }),
    icon('Variant: Filled - Color: Action', { icon: 'settings', variant: 'filled', color: 'secondary' }),
    icon('Variant: Filled - Color: Primary', { icon: 'settings', variant: 'filled', color: 'primary' }),
    icon('Variant: Filled - Color: Success', { icon: 'settings', variant: 'filled', color: 'success' }),
    icon('Variant: Filled - Color: Warning', { icon: 'settings', variant: 'filled', color: 'warning' }),
    icon('Variant: Filled - Color: Error', { icon: 'settings', variant: 'filled', color: 'error' }),
    icon('Variant: Filled - Color: Info', { icon: 'settings', variant: 'filled', color: 'info' }),
    icon('Variant: Outlined', { icon: 'question-mark', variant: 'outlined' }),
    icon('Variant: Outlined - Size: Mini - Color: Action', {
      icon: 'question-mark',
      variant: 'outlined',
      size: 'mini',
      color: 'secondary',
    }),
    icon('Variant: Outlined - Size: Small - Color: Action', {
      icon: 'question-mark',
      variant: 'outlined',
      size: 'small',
      color: 'secondary',
    }),
    icon('Variant: Outlined - Size: Medium - Color: Action', {
      icon: 'question-mark',
      variant: 'outlined',
      size: 'medium',
      color: 'secondary',
    }),
    icon('Variant: Outlined - Size: Large - Color: Action', {
      icon: 'question-mark',
      variant: 'outlined',
      size: 'large',
      color: 'secondary',
    }),
    icon('Variant: Outlined - Size: Medium - Color: Primary', {
      icon: 'question-mark',
      variant: 'outlined',
      size: 'medium',
      color: 'primary',
    }),
    icon('Variant: Outlined - Size: Medium - Color: Success', {
      icon: 'question-mark',
      variant: 'outlined',
      size: 'medium',
      color: 'success',
    }),
    icon('Variant: Outlined - Size: Medium - Color: Warning', {
      icon: 'question-mark',
      variant: 'outlined',
      size: 'medium',
      color: 'warning',
    }),
    icon('Variant: Outlined - Size: Medium - Color: Error', {
      icon: 'question-mark',
      variant: 'outlined',
      size: 'medium',
      color: 'error',
    }),
    icon('Variant: Outlined - Size: Medium - Color: Info', {
      icon: 'question-mark',
      variant: 'outlined',
      size: 'medium',
      color: 'info',
    }),
    icon('Variant: Outlined - Size: Medium - Disabled', {
      icon: 'question-mark',
      variant: 'outlined',
      size: 'medium',
      disabled: true,
    }),
    icon('Variant: Standard', { icon: 'home', variant: 'standard' }),
    icon('Variant: Standard - Color: Default', { icon: 'home', variant: 'standard', color: 'default' }),
    icon('Variant: Standard - Size: Large - Color: Action', {
      icon: 'question-mark',
      variant: 'standard',
      size: 'large',
      color: 'secondary',
    }),
    icon('Variant: Standard - Size: Large - Color: Primary', {
      icon: 'question-mark',
      variant: 'standard',
      size: 'large',
      color: 'primary',
    }),
    icon('Variant: Standard - Size: Large - Color: Success', {
      icon: 'question-mark',
      variant: 'standard',
      size: 'large',
      color: 'success',
    }),
    icon('Variant: Standard - Size: Large - Color: Warning', {
      icon: 'question-mark',
      variant: 'standard',
      size: 'large',
      color: 'warning',
    }),
    icon('Variant: Standard - Size: Large - Color: Error', {
      icon: 'question-mark',
      variant: 'standard',
      size: 'large',
      color: 'error',
    }),
    icon('Variant: Standard - Size: Large - Color: Info', {
      icon: 'home',
      variant: 'standard',
      size: 'large',
      color: 'info',
    }),
    icon('Variant: Standard - Disabled', { icon: 'question-mark', variant: 'standard', disabled: true }),
  ],
};
