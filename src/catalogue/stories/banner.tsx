/*
 * Shows Banner in horizontal and vertical layouts with different colours, icons and action
 * buttons. A factory centres each banner, and the stories differ only in the props they hand it.
 * Presses go to the catalogue's log, so the buttons lead nowhere.
 */
import { Banner, type BannerProps } from '@/components/banners/Banner';
import { CenterView } from '@/components/layout/CenterView';

import { fillerParagraph, fillerSentence } from '../fillers';
import { log } from '../log';
import type { Story, StoryGroup } from '../storyTypes';

const banner = (name: string, props: BannerProps): Story => ({
  name,
  render: () => (
    <CenterView>
      <Banner {...props} />
    </CenterView>
  ),
});

/**
 * The name matches the key in iconProps, which is what allows the shorthand there; after a rename
 * each use would have to spell out the key.
 */
const icon = 'error-outline';
/**
 * Both buttons have the same title, so the logged message is what tells them apart. log is called
 * here at load and its result serves as the press handler. Two stories share this array, so a
 * change shows up in both.
 */
const twoActions = [
  { title: 'Action', onPress: log('Primary Action Pressed') },
  { title: 'Action', onPress: log('Secondary Action Pressed') },
];

/**
 * The layout of the banner and that of its buttons are set independently: the error story pairs a
 * vertical orientation with horizontal buttons.
 */
export const bannerStories: StoryGroup = {
  title: 'Banner Component',
  stories: [
    banner('Icon: Small - Action: None - Border - Color: Success', {
      iconProps: { icon, iconSize: 24, color: 'success' },
      title: fillerSentence,
      titleProps: { dynamicType: 'Footnote' },
      color: 'success',
    }),
    banner('Orientation: Horizontal - Icon: Medium - Action: None - Border - Color: Secondary', {
      orientation: 'horizontal',
      iconProps: { icon, iconSize: 32, size: 'medium', color: 'secondary' },
      subTitle: fillerParagraph,
      color: 'secondary',
      hasBorder: true,
      actions: [{ title: 'Action', onPress: log(' Action Pressed') }],
    }),
    banner(
      'Orientation: Horizontal - Icon: Medium - Color: Secondary - Action: Horizontal - Color: Default ',
      {
        orientation: 'horizontal',
        iconProps: { icon, iconSize: 24, color: 'info' },
        subTitle: fillerParagraph,
        buttonsOrientation: 'horizontal',
        actions: twoActions,
        color: 'default',
      },
    ),
    banner('Orientation: Vertical - Icon: Small - Title - Action: Horizontal - Color: Error ', {
      orientation: 'vertical',
      iconProps: { icon, iconSize: 24, color: 'error' },
      title: 'Header Title',
      subTitle: fillerParagraph,
      buttonsOrientation: 'horizontal',
      actions: twoActions,
      color: 'error',
      hasBorder: true,
    }),
    banner('Orientation: Vertical - Icon: Small - Title - Action: Vertical - Color: Secondary ', {
      orientation: 'vertical',
      title: 'Header Title',
      subTitle: fillerParagraph,
      buttonsOrientation: 'vertical',
      actions: [
        { title: 'Primary Action', onPress: log('Primary Action Pressed') },
        { title: 'Secondary Action', onPress: log('Secondary Action Pressed') },
      ],
      color: 'secondary',
      hasBorder: true,
    }),
  ],
};
