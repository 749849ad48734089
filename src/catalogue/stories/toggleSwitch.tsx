/*
 * Shows a toggle switch whose value is held by a small wrapper component.
 */
import { useState } from 'react';

import { CenterView } from '@/components/layout/CenterView';
import { ToggleSwitch } from '@/components/toggle/ToggleSwitch';

import type { StoryGroup } from '../storyTypes';

/**
 * A component of its own because `useState` has to run inside one, while a story's `render` is a
 * plain function.
 */
function Toggle() {
  const [isOn, setIsOn] = useState(false);
  return (
    <CenterView>
      <ToggleSwitch
        accessibilityLabel="Toggle"
        initialValue={isOn}
        onValueChange={(reported) => setIsOn(!reported)}
      />
    </CenterView>
  );
}

export const toggleSwitchStories: StoryGroup = {
  title: 'Icons Components - Selections Controls',
  stories: [{ name: 'Toggle Switch - Without Input', render: () => <Toggle /> }],
};
