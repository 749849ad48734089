/*
 * Shows collected events in a sheet that slides up over the app, with a search, copying and
 * clearing. The entries come from the caller, and the search narrows them on each render without
 * changing them. Each list item is one entry, which holds either a single event or a batch, and is
 * drawn as one or several BatchEventItem rows. Copying turns events into JSON text and reports the
 * outcome.
 */
import { useState } from 'react';
import { FlatList, Modal, Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { setString } from '@/platform/clipboard';
import { showAlert } from '@/platform/dialogs';
import { complain } from '@/analytics/events/complain';
import { type CollectedEvents, EventDebuggerService } from '@/analytics/events/EventDebuggerService';
import { BatchEventItem } from './BatchEventItem';
import { getBatchDisplayInfo, jsonOf } from './eventDisplay';

/**
 * The buttons don't wait for the promise, so a failure has to be handled in here. The alert comes
 * after the await and so appears only once the text has been written.
 */
async function copy(text: string, message: string) {
  try {
    await setString(text);
    showAlert('Copied', message);
  } catch (error) {
    complain('Failed to copy to clipboard', error);
  }
}

function Action({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" hitSlop={8} onPress={onPress}>
      <Text style={styles.action}>{label}</Text>
    </Pressable>
  );
}

function Entry({ entry: { event }, index }: { entry: CollectedEvents; index: number }) {
  // A single event is wrapped, so that the rest handles one shape. Copy below still takes the
  // original value, so a single event is copied as an object and not as an array of one.
  const events = Array.isArray(event) ? event : [event];
  const batch = getBatchDisplayInfo(events);
  // The summary line is for real batches: events named 'a' and 'b' and a nameless third, with the
  // places 'top' and 'foot', give 'a +2 · top +1'. Rows of a batch are numbered from 1 within it,
  // while a single event at list index 4 shows '5.'.
  return (
    <View>
      {events.length > 1 && (
        <Text style={styles.batch}>
          {`${batch.primaryType} +${batch.additionalCount}`}
          {batch.primaryLocation ? ` · ${batch.primaryLocation}` : ''}
          {batch.locationAdditionalCount ? ` +${batch.locationAdditionalCount}` : ''}
        </Text>
      )}
      {events.map((single, position) => (
        <BatchEventItem key={position} event={single} index={events.length > 1 ? position : index} />
      ))}
      <Action label="Copy" onPress={() => copy(jsonOf(event), 'Event data copied to clipboard')} />
    </View>
  );
}

type Props = { entries: CollectedEvents[]; isVisible: boolean; onClose: () => void };

/** The posted events, newest first. For developers: its texts aren't translated. */
export function EventInspectorSheet({ entries, isVisible, onClose }: Props) {
  // Search and size live outside the Modal, so they outlast closing for as long as the caller
  // keeps this component mounted and only switches isVisible.
  const [search, setSearch] = useState('');
  const [isCompact, setIsCompact] = useState(false);
  const wanted = search.trim().toLowerCase();
  // The search runs over the formatted JSON, so it finds field names as well as values, at any
  // depth. A blank search skips the formatting and passes the entries on in their given order.
  const shown = wanted
    ? entries.filter(({ event }) => jsonOf(event).toLowerCase().includes(wanted))
    : entries;
  // Copies what the search leaves, not all entries. A batch stays an array of its own inside the
  // copied array.
  const copyAll = () =>
    copy(jsonOf(shown.map(({ event }) => event)), `${shown.length} events copied to clipboard`);

  // Android's back button arrives through onRequestClose. The Pressable above the sheet fills the
  // remaining height, so a press outside the sheet closes it as well.
  return (
    <Modal transparent visible={isVisible} animationType="slide" onRequestClose={onClose}>
      <View style={[styles.overlay, isCompact && styles.compactOverlay]}>
        <Pressable accessibilityLabel="Close" style={styles.rest} onPress={onClose} />
        <View style={[styles.sheet, isCompact && styles.compactSheet]}>
          <View style={styles.header}>
            <View style={styles.titles}>
              <Text style={styles.title}>Events</Text>
              <Text style={styles.subtitle}>{`${shown.length} of ${entries.length}`}</Text>
            </View>
            <Action label="Copy all" onPress={copyAll} />
            <Action label="Clear" onPress={EventDebuggerService.clear} />
            <Action label={isCompact ? 'Larger' : 'Smaller'} onPress={() => setIsCompact(!isCompact)} />
            <Action label="Close" onPress={onClose} />
          </View>
          <TextInput
            accessibilityLabel="Search events"
            placeholder="Search events"
            autoCapitalize="none"
            autoCorrect={false}
            value={search}
            onChangeText={setSearch}
            style={styles.search}
          />
          <FlatList
            data={shown}
            keyExtractor={({ id }) => String(id)}
            renderItem={({ item, index }) => <Entry entry={item} index={index} />}
            keyboardShouldPersistTaps="handled"
            ListEmptyComponent={
              <View style={styles.empty}>
                <Text style={styles.title}>No events</Text>
                <Text style={styles.subtitle}>
                  {wanted ? 'Nothing matches the search.' : 'Use the app to log some.'}
                </Text>
              </View>
            }
          />
        </View>
      </View>
    </Modal>
  );
}

/**
 * The compact styles come later in their style arrays and so win: the sheet's height goes from
 * 50–80% to 30–40%, under a lighter overlay.
 */
const styles = StyleSheet.create({
  overlay: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  compactOverlay: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  rest: { flex: 1 },
  sheet: {
    minHeight: '50%',
    maxHeight: '80%',
    padding: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: '#ffffff',
  },
  compactSheet: { minHeight: '30%', maxHeight: '40%' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  titles: { flex: 1 },
  title: { fontSize: 16, fontWeight: '700', color: '#1d1d1d' },
  subtitle: { fontSize: 12, color: '#5c5c5c' },
  action: { fontSize: 13, fontWeight: '600', paddingVertical: 8, color: '#2f6fde' },
  search: {
    height: 44,
    marginVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    fontSize: 14,
    color: '#1d1d1d',
    backgroundColor: '#f3f3f3',
  },
  batch: { marginTop: 8, fontSize: 12, fontWeight: '600', color: '#1d1d1d' },
  empty: { alignItems: 'center', paddingVertical: 32, gap: 4 },
});
