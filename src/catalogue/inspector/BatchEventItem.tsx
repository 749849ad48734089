/*
 * Draws one event as a row that opens to its formatted JSON. Whether it is open depends on the
 * row's own state and on the caller's forceExpanded, which a press can override. The caller hears
 * of presses through onExpandedChange, but not of changes that it forces itself.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import type { Fields } from '@/analytics/events/fields';
import { colourOf, jsonOf, nameOf, timeOf } from './eventDisplay';

type Props = {
  event: Fields;
  index: number;
  forceExpanded?: boolean;
  onExpandedChange?: (isExpanded: boolean) => void;
};

/** One event: its name, place and time, and on a press all of it. */
export function BatchEventItem({ event, index, forceExpanded, onExpandedChange }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  // Counts only while forceExpanded is set: it records that the user closed a row that the caller
  // holds open.
  const [isCollapsedByHand, setIsCollapsedByHand] = useState(false);
  const [lastForced, setLastForced] = useState(forceExpanded);
  // State is adjusted during the render, so the row isn't first painted with the old override.
  // Storing the new value ends the condition; without that the render would repeat endlessly.
  if (forceExpanded !== lastForced) {
    setLastForced(forceExpanded);
    setIsCollapsedByHand(false);
  }

  // Forcing leaves isOpen alone, so a row that nobody pressed meanwhile returns to its earlier
  // state when the forcing ends.
  const isExpanded = forceExpanded && !isCollapsedByHand ? true : isOpen;
  const toggle = () => {
    // Works from what is visible, not from isOpen. On a forced row the first press sets isOpen to
    // false and the override to true, which closes it; the second reverses both and opens it
    // again.
    setIsOpen(!isExpanded);
    if (forceExpanded) setIsCollapsedByHand(isExpanded);
    onExpandedChange?.(!isExpanded);
  };
  const name = nameOf(event);

  return (
    <View style={styles.item}>
      <Pressable
        accessibilityRole="button"
        accessibilityState={{ expanded: isExpanded }}
        onPress={toggle}
        style={styles.header}
      >
        <Text style={styles.small}>{`${index + 1}.`}</Text>
        <View style={[styles.dot, { backgroundColor: colourOf(name) }]} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
          {Boolean(event.current_page) && <Text style={styles.small}>{`Page: ${event.current_page}`}</Text>}
          {Boolean(event.location) && <Text style={styles.small}>{`Location: ${event.location}`}</Text>}
        </View>
        <View style={styles.end}>
          {Boolean(event.timestamp) && <Text style={styles.small}>{timeOf(event.timestamp)}</Text>}
          <Text style={styles.small}>{isExpanded ? '▼' : '▶'}</Text>
        </View>
      </Pressable>
      {isExpanded && (
        <ScrollView nestedScrollEnabled style={styles.details}>
          <Text selectable style={styles.json}>
            {jsonOf(event)}
          </Text>
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#d5d5d5' },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingVertical: 8, gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  texts: { flex: 1 },
  end: { alignItems: 'flex-end' },
  name: { fontSize: 14, fontWeight: '600', color: '#1d1d1d' },
  small: { fontSize: 12, color: '#5c5c5c' },
  details: { maxHeight: 200, marginBottom: 8, padding: 8, borderRadius: 6, backgroundColor: '#f3f3f3' },
  json: { fontFamily: 'Courier', fontSize: 10, color: '#1d1d1d' },
});
