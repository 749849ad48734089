/*
 * Shows a saved method as a card that unfolds to reveal its actions. Two values track the state:
 * the ref `isOpening` holds the direction of the latest press, while `isOpen` says whether the
 * actions are mounted. They differ while the row closes, because the actions stay until the
 * chevron has turned back. Each press on the row goes through `toggle`, which starts both
 * animations and either mounts the actions or schedules their removal.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { BadgeView } from '@/components/containers/BadgeView';
import { Card } from '@/components/containers/Card';
import { Glyph } from '@/components/icons/Glyph';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { i18n } from '@/core/i18n/i18n';

type Props = {
  icon: ReactNode;
  title: string;
  hasDefaultBadge: boolean;
  /** Under the title. */
  children: ReactNode;
  /** Shown while the row is open. */
  actions: ReactNode;
};

/**
 * Milliseconds, as is `TURN`. On closing the actions are unmounted after `TURN`, so only the first
 * 300 of the 1000 ms of fading out are seen.
 */
const FADE = 1000;
const TURN = 300;

/** A saved method that opens on a press and shows what can be done with it. */
export function ExpandableMethodRow({ icon, title, hasDefaultBadge, children, actions }: Props) {
  const { colors } = useAppTheme();
  const [isOpen, setIsOpen] = useState(false);
  // The direction can't be read from `isOpen`, which is still true during the 300 ms of closing. A
  // press in that time has to open the row again, not close it twice.
  const isOpening = useRef(false);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);
  const turn = useSharedValue(0);
  const fade = useSharedValue(0);
  // Cancels a pending removal when the row itself unmounts, so the timer doesn't fire for a
  // component that is gone.
  useEffect(() => () => clearTimeout(closing.current), []);

  const toggle = () => {
    isOpening.current = !isOpening.current;
    // A row reopened within 300 ms would otherwise lose its actions when the old timer fires.
    clearTimeout(closing.current);
    turn.set(withTiming(isOpening.current ? 1 : 0, { duration: TURN }));
    fade.set(withTiming(isOpening.current ? 1 : 0, { duration: FADE }));
    // Opening mounts the actions at once, so there is something to fade in. Closing waits for the
    // chevron.
    if (isOpening.current) setIsOpen(true);
    else closing.current = setTimeout(() => setIsOpen(false), TURN);
  };

  // The glyph points up, so a closed row with `turn` 0 is rotated by 180 degrees and points down.
  // Halfway it stands at 180 - 180 * 0.5 = 90, and an open row has 0.
  const chevron = useAnimatedStyle(() => ({ transform: [{ rotate: `${180 - 180 * turn.get()}deg` }] }));
  const faded = useAnimatedStyle(() => ({ opacity: fade.get() }));
  return (
    <Card containerStyle={styles.card}>
      <TouchableOpacity
        activeOpacity={0.7}
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={toggle}
        style={styles.row}
      >
        {icon}
        <View style={styles.texts}>
          <View style={styles.title}>
            <VorplaTextV2 fsClass="fs-mask" style={styles.name}>
              {title}
            </VorplaTextV2>
            {hasDefaultBadge ? (
              <BadgeView text={i18n.t('default')} color={colors.actionBackground} style={styles.badge} />
            ) : null}
          </View>
          {children}
        </View>
        <Animated.View style={chevron}>
          <Glyph family="FontAwesome" name="chevron-up" size={10} color={colors.grayIcon} />
        </Animated.View>
      </TouchableOpacity>
      {isOpen ? <Animated.View style={[styles.actions, faded]}>{actions}</Animated.View> : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginBottom: Spacing.EIGTH },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SIXTEEN, minHeight: 44 },
  texts: { flex: 1, gap: Spacing.TWO },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.FOUR },
  name: { fontSize: 15 },
  badge: { marginTop: 0 },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: Spacing.EIGTH,
    marginTop: Spacing.SIXTEEN,
  },
});
