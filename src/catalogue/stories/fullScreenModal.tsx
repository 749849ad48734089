/*
 * Shows FullScreenModal with stacked and side-by-side buttons around one sample body. The page
 * helper supplies the header and the content, and each story passes only its button props. Header
 * and side-by-side presses go to handlers obtained from log, labelled by button.
 */
import { StyleSheet, View } from 'react-native';

import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { FullScreenModal, type FullScreenModalProps } from '@/components/modals/FullScreenModal';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

import { fillerParagraph } from '../fillers';
import { log } from '../log';
import type { Story, StoryGroup } from '../storyTypes';

/**
 * The spread comes after headerBarProps, so a story that passes its own replaces the whole header,
 * title and actions included; nothing is merged. The content stands between the tags and so takes
 * precedence over any children in props.
 */
const page = (name: string, props: FullScreenModalProps): Story => ({
  name,
  // Styles are read here, on render, and not when page is called: the calls below run before the
  // styles const at the end has been set.
  render: () => (
    <FullScreenModal
      headerBarProps={{
        actionLeft: {
          type: 'icon',
          icon: 'chevron-left',
          iconSize: 36,
          accessibilityLabel: 'Go back',
          onPress: log('Left ON - Go Back'),
        },
        title: 'Title',
        actionRight: { type: 'text', text: 'Action', onPress: log('Right ON - Action') },
        divider: true,
      }}
      {...props}
    >
      <View style={styles.body}>
        <View style={styles.square} />
        <VorplaTextV2 fontWeight="bold">Headline</VorplaTextV2>
        <VorplaTextV2 style={styles.text}>{fillerParagraph}</VorplaTextV2>
      </View>
    </FullScreenModal>
  ),
});

/**
 * The props objects are made once, when the module loads, and every render of a story reuses them,
 * so they must not be changed in place. The last story names no buttonsOrientation and so shows
 * what the modal does by itself.
 */
export const fullScreenModalStories: StoryGroup = {
  title: 'Modal Components - Full Screen',
  stories: [
    page('Stacked Primary Contained & Secondary Action - Divider ON', {
      buttonsOrientation: 'stacked',
      stackedButtonsProps: {
        primaryAction: true,
        primaryActionTitle: 'Primary Action',
        primaryActionButtonType: BUTTON_TYPE.OUTLINED_DARKPURPLE,
        secondaryAction: true,
        secondaryActionTitle: 'Secondary Aciton',
      },
    }),
    page('Side By Side Outlined & Contained Buttons - Divider OFF', {
      buttonsOrientation: 'sideBySide',
      sideBySizeButtonsProps: {
        leftButtonProps: {
          buttonType: BUTTON_TYPE.OUTLINED_DARKPURPLE,
          title: 'Button Copy',
          onPress: log('Left Button'),
        },
        rightButtonProps: {
          buttonType: BUTTON_TYPE.CONTAINED_DARKPURPLE,
          title: 'Button Copy',
          onPress: log('Right Button'),
        },
      },
    }),
    page('Stacked Primary Action - Divider OFF', {
      stackedButtonsProps: {
        primaryAction: true,
        primaryActionTitle: 'Primary Action',
        primaryActionButtonType: BUTTON_TYPE.CONTAINED_DARKPURPLE,
      },
    }),
  ],
};

/**
 * The square gives the centred body a visible block of fixed size above the text, which makes the
 * alignment easy to judge.
 */
const styles = StyleSheet.create({
  body: { alignItems: 'center', paddingTop: 16, paddingHorizontal: 16 },
  square: { width: 100, height: 100, backgroundColor: theme.colors.action },
  text: { textAlign: 'center' },
});
