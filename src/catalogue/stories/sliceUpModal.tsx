/*
 * Shows a slice-up modal with no buttons, with two side by side, and with stacked buttons in two
 * styles. A builder provides the header icons, a swipe handler and a body of fixed height, so the
 * stories differ mainly in their button props. Presses and swipes are logged and nothing closes
 * the modal.
 */
import { StyleSheet, View } from 'react-native';

import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { SliceUpModal, type SliceUpModalProps } from '@/components/modals/SliceUpModal';
import { ColorsV2 } from '@/components/styles/colors';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

import { centred } from '../centred';
import { fillerParagraph } from '../fillers';
import { log } from '../log';
import type { Story, StoryGroup } from '../storyTypes';

/**
 * Story props are spread after the defaults and replace them whole: the side-by-side story swaps
 * the swipe handler this way, and passing actionLeft would drop the entire default icon, not merge
 * with it. The body is written as JSX children, which win over any children in the props.
 */
const sheet = (name: string, props: SliceUpModalProps): Story => ({
  name,
  render: () => (
    <SliceUpModal
      actionLeft={{
        type: 'icon',
        icon: 'arrow-back-ios',
        iconSize: 20,
        onPress: log('Left ON - Go Back'),
      }}
      actionRight={{ type: 'icon', icon: 'close', iconSize: 26, onPress: log('Right ON - Action') }}
      onSwipeDown={log('Swipe down')}
      {...props}
    >
      <View style={styles.body}>
        <VorplaTextV2>Modal Title</VorplaTextV2>
        <VorplaTextV2 style={styles.text}>{fillerParagraph}</VorplaTextV2>
      </View>
    </SliceUpModal>
  ),
});

/**
 * The orientation and the matching props object go together, so a story that switches
 * buttonsOrientation must also switch between the side-by-side and stacked props.
 */
export const sliceUpModalStories: StoryGroup = {
  title: 'Modal Components - Slice-up',
  decorator: centred,
  stories: [
    sheet('No Buttons', {}),
    sheet('Side By Side Buttons', {
      onSwipeDown: log('Swipe Down'),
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
    sheet('Stacked Buttons - Outlined', {
      buttonsOrientation: 'stacked',
      stackedButtonsProps: {
        primaryAction: true,
        primaryActionTitle: 'Primary Action',
        primaryActionButtonType: BUTTON_TYPE.OUTLINED_DARKPURPLE,
        secondaryAction: true,
        secondaryActionTitle: 'Secondary Aciton',
      },
    }),
    sheet('Stacked Buttons - Contained', {
      buttonsOrientation: 'stacked',
      stackedButtonsProps: {
        primaryAction: true,
        primaryActionTitle: 'Primary Action',
        primaryActionButtonType: BUTTON_TYPE.CONTAINED_DARKPURPLE,
      },
    }),
  ],
};

/**
 * Defined below its use, which works because the styles are read on render, after the whole module
 * has run. The fixed height gives the sheet the same body in each story.
 */
const styles = StyleSheet.create({
  body: { height: 300, alignItems: 'center', backgroundColor: ColorsV2.white100 },
  text: { textAlign: 'center', margin: 50 },
});
