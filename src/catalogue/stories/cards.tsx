/*
 * Holds three story groups: coloured alerts, a card with filler text in several shadow and border
 * variants, and a card whose radio box can be selected. The first two use factories without state,
 * while the third needs a component because it keeps its selection. The alert group centres its
 * own stories; the card groups rely on the centred decorator.
 */
import { useState } from 'react';

import { Card, type CardProps } from '@/components/containers/Card';
import { RadioBox } from '@/components/inputs/RadioBox';
import { CenterView } from '@/components/layout/CenterView';
import { Alert, type AlertProps } from '@/components/messages/Alert';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { showAlert } from '@/platform/dialogs';

import { centred } from '../centred';
import { fillerParagraph } from '../fillers';
import type { Story, StoryGroup } from '../storyTypes';

/**
 * Within this module the name hides the global alert function, so a bare alert(...) builds a story
 * and opens no dialog.
 */
const alert = (name: string, color: AlertProps['color'], title: string, subTitle: string): Story => ({
  name,
  render: () => (
    <CenterView containerStyle={{ marginHorizontal: 16 }}>
      <Alert color={color} title={title} subTitle={subTitle} />
    </CenterView>
  ),
});

export const alertStories: StoryGroup = {
  title: 'Cards Component - Alert',
  stories: [
    alert(
      'Success',
      'success',
      'This is a success alert!',
      'I am explanatory text explaining what triggered this alert and what the user should do next.',
    ),
    alert(
      'Info',
      'info',
      'This is an info alert!',
      'I am explanatory text explaining what triggered this information alert.',
    ),
    alert(
      'Warning',
      'warning',
      'This is a warning alert!',
      'I am explanatory text on what to do to avoid another warning and/or address the current warning.',
    ),
    alert(
      'Error',
      'error',
      'This is an error alert!',
      'I am explanatory text on how to fix the error that triggered this alert.',
    ),
  ],
};

/**
 * Wrapped in a function so that the dialog opens on a press, not while the module loads. It also
 * drops the press event, which would otherwise be passed to showAlert.
 */
const showCardAlert = () => showAlert('Card Button');

const card = (name: string, props: CardProps): Story => ({
  name,
  render: () => (
    <Card {...props}>
      <VorplaTextV2 dynamicType="Subhead" color="info">
        {fillerParagraph}
      </VorplaTextV2>
    </Card>
  ),
});

/**
 * The second story passes both onPress and disabled, so the handler is there and disabled is what
 * has to hold it back.
 */
export const blankCardStories: StoryGroup = {
  title: 'Cards Components - Blank Card',
  decorator: centred,
  stories: [
    card('Default - No Border - No Shadow - Pressable', { onPress: showCardAlert }),
    card('Default - No Border - Light Shadow - No Radius - Disable Pressable', {
      shadow: 'light',
      borderRadius: 0,
      onPress: showCardAlert,
      disabled: true,
    }),
    card('Default - No Border - Normal Shadow', { shadow: 'normal' }),
    card('Default - No Border - Overlay Shadow', { shadow: 'overlay' }),
    card('Default - Border', { color: 'default', hasBorder: true }),
    card('Secondary - Border', { color: 'secondary', hasBorder: true }),
    card('Secondary - Border - success', { color: 'success', hasBorder: true }),
    card('Warning - Border', { color: 'warning', hasBorder: true }),
    card('Error - Border', { color: 'error', hasBorder: true }),
  ],
};

/**
 * The selection lives in this component, so each new mount starts unselected.
 */
function SelectableCard({ subtitle }: { subtitle?: string }) {
  const [isSelected, setSelected] = useState(false);
  // Each press shows the alert and flips the flag: false becomes true on the first press and true
  // becomes false on the second, so unlike a usual radio button it can be cleared by pressing it
  // again.
  const select = () => {
    showCardAlert();
    setSelected(!isSelected);
  };
  // An undefined colour leaves the unselected look to Card's own default.
  return (
    <Card color={isSelected ? 'secondary' : undefined}>
      <RadioBox isSelected={isSelected} title="Modal header" subtitle={subtitle} onPress={select} />
    </Card>
  );
}

export const radioBoxStories: StoryGroup = {
  title: 'Cards Components - Radio Box',
  decorator: centred,
  stories: [
    { name: 'Default - Title - subTitle', render: () => <SelectableCard subtitle={fillerParagraph} /> },
    { name: 'Default - Title', render: () => <SelectableCard /> },
  ],
};
