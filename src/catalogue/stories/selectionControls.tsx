/*
 * Shows check boxes and radio buttons in their default, disabled and error states, then check
 * boxes with content beside them. Bare check boxes go through a builder that reuses the story name
 * as the accessibility label. The default radio button needs a stateful wrapper, as its value is
 * supplied from outside, while the disabled and error ones are drawn without a value or handler.
 */
import { useState } from 'react';

import { CheckBox, type CheckBoxProps } from '@/components/inputs/CheckBox';
import { CheckBoxWithInput } from '@/components/inputs/CheckBoxWithInput';
import { RadioButton } from '@/components/inputs/RadioButton';
import { CenterView } from '@/components/layout/CenterView';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

import { centred } from '../centred';
import { fillerSentence } from '../fillers';
import type { Story, StoryGroup } from '../storyTypes';

/**
 * The label comes before the spread, so a story can still pass its own accessibilityLabel.
 */
const checkBox = (name: string, props: CheckBoxProps): Story => ({
  name,
  render: () => <CheckBox accessibilityLabel={name} {...props} />,
});

/**
 * Holds the selection so that a press shows: false becomes true, and a second press turns it back.
 * The state lives as long as the story stays mounted.
 */
function ToggledRadio() {
  const [isSelected, setSelected] = useState(false);
  return (
    <RadioButton accessibilityLabel="Sample" value={isSelected} onPress={() => setSelected(!isSelected)} />
  );
}

export const selectionControlStories: StoryGroup = {
  title: 'Icons Components - Selections Controls',
  decorator: centred,
  stories: [
    checkBox('Checkbox - Default', {}),
    checkBox('Checkbox - Disabled', { disabled: true }),
    checkBox('Checkbox - Error', { initialValue: true, error: true }),
    checkBox('Checkbox - Indeterminate', { isIndeterminate: true }),
    checkBox('Checkbox - Indeterminate -  Disabled', { isIndeterminate: true, disabled: true }),
    checkBox('Checkbox - Indeterminate -  Error', { isIndeterminate: true, error: true }),
    { name: 'Radio Button - Default', render: () => <ToggledRadio /> },
    { name: 'Radio Button - Disabled', render: () => <RadioButton accessibilityLabel="Sample" disabled /> },
    { name: 'Radio Button - Error', render: () => <RadioButton accessibilityLabel="Sample" error /> },
  ],
};

export const checkBoxRowStories: StoryGroup = {
  title: 'Section Components - Selections Controls',
  // An inline decorator, since these rows need a 16-point margin on both sides. The story arrives
  // as a function and has to be called to get its element.
  decorator: (story) => <CenterView containerStyle={{ marginHorizontal: 16 }}>{story()}</CenterView>,
  stories: [
    {
      name: 'Checkbox - With Content Text Input',
      render: () => <CheckBoxWithInput contentText={fillerSentence} />,
    },
    {
      name: 'Checkbox - With Content Element Input - Error Message',
      // Passes an element where the story above passes a string. Repeating the sentence four times
      // makes the text long enough to wrap; repeat puts no separator between the copies.
      render: () => (
        <CheckBoxWithInput
          errorMessage="Select the CheckBox"
          contentElement={<VorplaTextV2>{fillerSentence.repeat(4)}</VorplaTextV2>}
        />
      ),
    },
  ],
};
