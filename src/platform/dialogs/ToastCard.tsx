/*
 * Shows one toast for a moment, has it spoken on the phone, and then removes it from the queue by
 * its id.
 */
import { useEffect } from 'react';
import { Platform, StyleSheet, Text } from 'react-native';
import { announceForAccessibility } from '../screenReader';
import { Entrance } from './Entrance';
import { closeToast, type Toast } from './queue';
import { dialogColors } from './styles';

const SHOWN_FOR = 2500;

export function ToastCard({ toast }: { toast: Toast }) {
  const { id, text, position } = toast;

  // Speaking and timing share one effect: another id or text is announced anew and gets its full
  // time, and the cleanup keeps the old timer from running on.
  useEffect(() => {
    // In the browser the layer speaks by itself.
    if (Platform.OS !== 'web') announceForAccessibility(text);
    const timer = setTimeout(() => closeToast(id), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [id, text]);

  return (
    <Entrance from={12} style={[styles.toast, position === 'center' ? styles.center : styles.bottom]}>
      <Text style={styles.text}>{text}</Text>
    </Entrance>
  );
}

/**
 * A toast takes no presses, so what lies under it stays usable.
 */
const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    alignSelf: 'center',
    maxWidth: '84%',
    paddingHorizontal: 18,
    paddingVertical: 11,
    borderRadius: 22,
    backgroundColor: dialogColors.toast,
    pointerEvents: 'none',
  },
  bottom: { bottom: 96 },
  center: { top: '46%' },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: '#FFFFFF' },
});
