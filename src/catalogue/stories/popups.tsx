/*
 * Puts two pop-up layouts, buttons side by side and buttons stacked, behind a button that can show
 * them again. Each builder supplies a header, button titles and closing handlers, then lets the
 * story's props override them. The close function comes from the Reopenable wrapper and is handed
 * to both buttons and the backdrop, so any of the three dismisses the pop-up.
 */
import {
  PopupSideBySideModal,
  type PopupSideBySideModalProps,
} from '@/components/popups/PopupSideBySideModal';
import { PopupStackedModal, type PopupStackedModalProps } from '@/components/popups/PopupStackedModal';

import { shortFiller } from '../fillers';
import { Reopenable } from '../Reopenable';
import type { Story, StoryGroup } from '../storyTypes';

/**
 * The const assertion keeps the literal type 'bold'; a plain string would not fit a text style's
 * fontWeight.
 */
const bold = { fontWeight: 'bold' } as const;

/**
 * Props are spread after the defaults, so a story that passes its own press handler replaces close
 * and must then dismiss the pop-up itself.
 */
const sideBySide = (name: string, props: PopupSideBySideModalProps): Story => ({
  name,
  render: () => (
    <Reopenable
      button="Show Modal"
      dialog={(close) => (
        <PopupSideBySideModal
          headerTitle="Modal Header"
          leftButtonTitle="Action"
          rightButtonTitle="Action"
          onLeftButtonPress={close}
          onRightButtonPress={close}
          onBackdropPress={close}
          {...props}
        />
      )}
    />
  ),
});

/**
 * The same scheme as the side-by-side builder, with upper and lower in place of left and right.
 */
const stacked = (name: string, props: PopupStackedModalProps): Story => ({
  name,
  render: () => (
    <Reopenable
      button="Show Modal"
      dialog={(close) => (
        <PopupStackedModal
          headerTitle="Modal Header"
          upperButtonTitle="Action"
          lowerButtonTitle="Action"
          onUpperButtonPress={close}
          onLowerButtonPress={close}
          onBackdropPress={close}
          {...props}
        />
      )}
    />
  ),
});

export const sideBySidePopupStories: StoryGroup = {
  title: 'Modal Components - Side-by-Side Pop-Up Modal',
  stories: [
    sideBySide('Title: On - SubTitle: On - Error Action: OFF', {
      headerSubtext: shortFiller,
      rightButtonProps: bold,
    }),
    sideBySide('Title: On - SubTitle: On - Error Action: On (Right)', { isRightButtonErrorAction: true }),
    sideBySide('Descriptive Text: ON - DestructiveAction: On (Right)', {
      headerSubtext: shortFiller,
      rightButtonProps: bold,
      isRightButtonErrorAction: true,
    }),
  ],
};

/**
 * The story with an empty object shows the builder's defaults alone: header and two buttons, with
 * no subtext.
 */
export const stackedPopupStories: StoryGroup = {
  title: 'Modal Components - Stacked Pop-Up Modal',
  stories: [
    stacked('Title: On - SubTitle: On - Error Action: OFF', {
      headerSubtext: shortFiller,
      upperButtonProps: bold,
    }),
    stacked('Title: On - SubTitle: Off - Error Action: OFF', {}),
    stacked('Title: On - SubTitle: On - Error Action: On (Upper)', {
      headerSubtext: shortFiller,
      upperButtonProps: bold,
      isUpperButtonErrorAction: true,
    }),
  ],
};
