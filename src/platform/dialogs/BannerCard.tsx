/*
 * Shows one banner from the queue and takes it out again, either after a few seconds or when it is
 * pressed. Both ways go through `closeBanner` with the banner's id; the card itself holds no open
 * or closed state.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Entrance } from './Entrance';
import { type Banner, closeBanner } from './queue';
import { dialogColors, dialogShadow } from './styles';

const SHOWN_FOR = 6000;

/** A notification at the top edge, as phones show them. */
export function BannerCard({ banner }: { banner: Banner }) {
  const { id, title, message, onPress } = banner;

  // Depends on the id alone: a new render of the same banner doesn't prolong its time, while
  // another id starts a full one. The cleanup stops the timer of a banner that was pressed away
  // early.
  useEffect(() => {
    const timer = setTimeout(() => closeBanner(id), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [id]);

  // The banner leaves the queue before its action runs, so it is gone even if the action throws.
  const open = () => {
    closeBanner(id);
    onPress();
  };

  return (
    <Entrance from={-40} style={styles.place}>
      <Pressable
        role="button"
        onPress={open}
        style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      >
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Text numberOfLines={3} style={styles.message}>
          {message}
        </Text>
      </Pressable>
    </Entrance>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: 10,
    left: 10,
    right: 10,
    maxWidth: 430,
    marginHorizontal: 'auto',
    pointerEvents: 'box-none',
  },
  card: {
    paddingHorizontal: 16,
    paddingVertical: 12,
    gap: 2,
    borderRadius: 18,
    backgroundColor: dialogColors.card,
    boxShadow: dialogShadow,
    pointerEvents: 'auto',
  },
  pressed: { backgroundColor: dialogColors.pressed },
  title: { fontSize: 15, lineHeight: 20, fontWeight: '600', color: dialogColors.text },
  message: { fontSize: 14, lineHeight: 19, color: dialogColors.text },
});
