/*
 * Draws a round floating button with a count, and leaves both the count and what a press does to
 * its caller.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';

type Props = { eventCount: number; onPress: () => void; isVisible: boolean };

export function EventBadge({ eventCount, onPress, isVisible }: Props) {
  if (!isVisible) return null;
  // No bubble is drawn at 0. A count of 99 is shown as it is, and from 100 on the text is '99+',
  // which keeps the bubble narrow.
  return (
    <Pressable accessibilityRole="button" accessibilityLabel="Events" onPress={onPress} style={styles.badge}>
      <MaterialIcons name="analytics" size={24} color="#ffffff" />
      {eventCount > 0 && (
        <View style={styles.bubble}>
          <Text style={styles.count}>{eventCount > 99 ? '99+' : eventCount}</Text>
        </View>
      )}
    </Pressable>
  );
}

/**
 * The absolute position takes the button out of the layout, so it floats over its neighbours.
 * Android orders views by elevation too, hence the same value beside zIndex.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: 16,
    bottom: 100,
    zIndex: 9999,
    elevation: 9999,
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#2b2b2b',
  },
  bubble: {
    position: 'absolute',
    top: -4,
    right: -4,
    minWidth: 20,
    height: 20,
    borderRadius: 10,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#d92d20',
  },
  count: { color: '#ffffff', fontSize: 11, fontWeight: '700' },
});
