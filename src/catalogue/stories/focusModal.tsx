/*
 * Shows FocusModal with its different button layouts, each opened through Reopenable. Reopenable
 * supplies a close callback, the story's props function ties it to the buttons, and the result is
 * spread into the modal. Props are therefore functions of close and not plain objects, since the
 * callback exists only when the dialog is rendered.
 */
import { StyleSheet } from 'react-native';

import { BaseButton } from '@/components/buttons/BaseButton';
import { FocusModal, type FocusModalProps } from '@/components/modals/FocusModal';
import { ProgramToken } from '@/features/paying/virtualCards/model/cardConstants';
import { VorplaVirtualCardImage } from '@/features/paying/virtualCards/card/VorplaVirtualCardImage';

import { fillerParagraph } from '../fillers';
import { Reopenable } from '../Reopenable';
import type { Story, StoryGroup } from '../storyTypes';

/**
 * Runs while the module loads, but must not call props then: one of the stories reads styles, a
 * const declared at the bottom, which would throw before that line has run. Calling it inside
 * render avoids this.
 */
const dialog = (name: string, props: (close: () => void) => FocusModalProps): Story => ({
  name,
  render: () => <Reopenable button="Show Modal" dialog={(close) => <FocusModal {...props(close)} />} />,
});

const texts = { headerTitle: 'Header Title', headerSubTitle: fillerParagraph };

const primary = (close: () => void) => ({
  primaryAction: true,
  primaryActionTitle: 'Primary Button',
  primaryAccessibilityLabel: 'Primary Button',
  primaryButtonOnPress: close,
});

/**
 * Builds on primary, so a change there reaches the two-button stories too. Either button closes
 * the modal.
 */
const pair = (close: () => void) => ({
  ...primary(close),
  secondaryAction: true,
  secondaryActionTitle: 'Secondary Button',
  secondaryccessibilityLabel: 'Secondary Button',
  secondaryButtonOnPress: close,
});

/**
 * Has the shape dialog expects, so it is passed as it stands for one story and called and spread
 * for the next, which adds a custom right button. The long paragraph serves as the title here,
 * with no subtitle.
 */
const singleLine = (close: () => void): FocusModalProps => ({
  isLeftTextContent: true,
  headerTitle: fillerParagraph,
  headerTitleProps: { dynamicType: 'Subhead' },
  buttonsOrientation: 'rightSideBySide',
  titleSideBySideRightButton: 'View',
  onPressSideBySideRightButton: close,
});

/**
 * Where texts or primary are spread, the story's own keys come after and add to them. The third
 * story, for instance, keeps the primary button and adds a bottom margin of 16.
 */
export const focusModalStories: StoryGroup = {
  title: 'Modal Components - Focus Modal',
  stories: [
    dialog('Stacked Button - Primary & Secondary ON', (close) => ({
      ...texts,
      stackedButtonsProps: pair(close),
    })),
    dialog('Stacked Button - Primary & Secondary ON - with Upper children', (close) => ({
      ...texts,
      upperChildren: <VorplaVirtualCardImage programToken={ProgramToken.Visa} style={styles.card} />,
      stackedButtonsProps: pair(close),
    })),
    dialog('Stacked Button - Primary ON & Secondary OFF - Close button ON', (close) => ({
      ...texts,
      headerRightButtonProps: { type: 'icon', icon: 'close', iconSize: 26, onPress: close },
      stackedButtonsProps: { ...primary(close), containerStyle: { marginBottom: 16 } },
    })),
    dialog('Right Side by Side Button - Left Text Content', (close) => ({
      ...texts,
      isLeftTextContent: true,
      buttonsOrientation: 'rightSideBySide',
      titleSideBySideLeftButton: 'Cancel',
      onPressSideBySideLeftButton: close,
      titleSideBySideRightButton: 'OK',
      onPressSideBySideRightButton: close,
    })),
    dialog('Right Side by Side Button - Left Text Content - Single Line', singleLine),
    dialog('Right Side by Side Button - Custom Right Button', (close) => ({
      ...singleLine(close),
      SideBySideRightButton: <BaseButton type="text" text="Show Custom Button" onPress={close} />,
    })),
  ],
};

const styles = StyleSheet.create({
  card: { width: 190, height: 136, alignSelf: 'center', borderRadius: 10, marginBottom: 8 },
});
