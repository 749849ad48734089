/*
 * Offers a switch for the event inspector, with its state in the app's store and not in the story.
 * A press dispatches the opposite of the value last selected, and the switch follows once the
 * selector returns a new one. The store hooks need the store's provider above the story.
 */
import { StyleSheet, View } from 'react-native';

import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ToggleSwitch } from '@/components/toggle/ToggleSwitch';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectIsEventInspectorOn } from '@/features/shopper/profile/model/menuSelectors';
import { setEventAlertsV2StatusRequest } from '@/features/shopper/profile/model/menuSlice';

import type { StoryGroup } from '../storyTypes';

const LABEL = 'Show the events that the app posts';

/** The inspector hangs on the app's root: it shows when the catalogue was opened from the account tab. */
function InspectorSwitch() {
  const dispatch = useAppDispatch();
  // Passed as both initialValue and value, so the switch starts in the stored position; when it is
  // off, a press requests true.
  const isOn = useAppSelector(selectIsEventInspectorOn);
  return (
    <View style={styles.row}>
      <VorplaTextV2 dynamicType="Body">{LABEL}</VorplaTextV2>
      <ToggleSwitch
        accessibilityLabel={LABEL}
        initialValue={isOn}
        value={isOn}
        onPress={() => dispatch(setEventAlertsV2StatusRequest(!isOn))}
      />
    </View>
  );
}

export const eventInspectorStories: StoryGroup = {
  title: 'Developer Tools',
  stories: [{ name: 'Event inspector', render: () => <InspectorSwitch /> }],
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 16 },
});
