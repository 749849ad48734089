/*
 * Shows a badge with the time an offer has left, and nothing outside the offer's period.
 * `useCountdownTimer` turns the current time into the remaining text and an active state, which
 * other components can use without the badge. The component then picks between that text and the
 * host's own message.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useNow } from '@/components/hooks/useNow';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { formatTimeLeft } from '../model/productHelpers';

const SHORT_MESSAGE_LENGTH = 10;

/**
 * The start belongs to the period and the end doesn't: from 1000 to 5000, the offer is active at
 * 1000 with 4000 left, and over at 5000. Outside the period the text is empty.
 */
export function useCountdownTimer(start: number, end: number): { timeLeft: string; isActive: boolean } {
  const now = useNow(end);
  const isActive = start <= now && now < end;
  return { timeLeft: isActive ? formatTimeLeft(end - now) : '', isActive };
}

type Props = {
  offerStartTimestamp: number;
  offerEndTimestamp: number;
  /** The time alone, for a card's column of chips. The long form lies in its parent's lower right corner. */
  short?: boolean;
  /**
   * Takes the place of the time, but only while the offer runs. An empty string counts as none.
   */
  messageOverride?: string;
  style?: StyleProp<ViewStyle>;
};

export function OfferCountdownTimer({
  offerStartTimestamp,
  offerEndTimestamp,
  short,
  messageOverride,
  style,
}: Props) {
  const { timeLeft, isActive } = useCountdownTimer(offerStartTimestamp, offerEndTimestamp);
  if (!isActive) return null;
  // The short form cuts an override to ten characters, so "Ends tonight" becomes "Ends tonig". It
  // uses the bare time otherwise, where the long form puts the time in a translated sentence.
  const message = short
    ? messageOverride?.slice(0, SHORT_MESSAGE_LENGTH) || timeLeft
    : messageOverride || i18n.t('offerCountdown.endsIn', { time: timeLeft });
  return (
    <View style={[styles.badge, !short && styles.inCorner, style]}>
      <MaterialIcon name="alarm" size={short ? 14 : 16} color={theme.colors.errorAction} />
      <VorplaTextV2
        dynamicType={short ? 'Caption2' : 'Body'}
        fontWeight="bold"
        color="error"
        numberOfLines={1}
        style={styles.time}
      >
        {message}
      </VorplaTextV2>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.THREE,
    paddingHorizontal: Spacing.SIX,
    paddingVertical: Spacing.FOUR,
    borderRadius: 16,
    backgroundColor: theme.colors.errorDarkBackground,
  },
  inCorner: { position: 'absolute', right: 8, bottom: 12, zIndex: 1 },
  time: { fontVariant: ['tabular-nums'], letterSpacing: 0 },
});
