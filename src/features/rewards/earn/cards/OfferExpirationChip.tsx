import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useNow } from '@/components/hooks/useNow';
import { Glyph } from '@/components/icons/Glyph';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { textOnWarning } from './cardColors';

const SECOND = 1000;

const twoDigits = (value: number) => String(value % 60).padStart(2, '0');

/** "26:00:00": the hours aren't turned into days. */
export function formatTimeLeft(milliseconds: number): string {
  const seconds = Math.floor(milliseconds / SECOND);
  const minutes = Math.floor(seconds / 60);
  return `${Math.floor(minutes / 60)}:${twoDigits(minutes)}:${twoDigits(seconds)}`;
}

/** 0 for a time that has passed, or that can't be read. */
function useTimeLeft(expiresAt: string): number {
  const end = Date.parse(expiresAt) || 0;
  return Math.max(0, end - useNow(end));
}

type Props = {
  /** When the claim runs out. */
  expiresAt: string;
  isOfferDetailsPage?: boolean;
};

/** Counts down how long an offer stays claimed. */
export function OfferExpirationChip({ expiresAt, isOfferDetailsPage }: Props) {
  const left = useTimeLeft(expiresAt);
  const { secondary } = theme.colors.texts;
  const time = formatTimeLeft(left);
  const counting = i18n.t(isOfferDetailsPage ? 'offerDetails.remainingTime' : 'offerCard.left', { time });
  const over = i18n.t(isOfferDetailsPage ? 'offerDetails.offerNowProcessing' : 'offerCard.processing');
  return (
    <View style={[isOfferDetailsPage ? styles.bar : styles.pill, left > 0 && styles.counting]}>
      {left > 0 ? (
        <Glyph family="MaterialCommunityIcons" name="alarm" size={16} color={textOnWarning} />
      ) : isOfferDetailsPage ? (
        <MaterialIcon name="autorenew" size={16} color={secondary} />
      ) : null}
      <VorplaTextV2
        dynamicType="Caption1"
        fontWeight="medium"
        color="info"
        style={[styles.text, left > 0 && { color: textOnWarning }]}
      >
        {left > 0 ? counting : over}
      </VorplaTextV2>
    </View>
  );
}

const pill = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: Spacing.FOUR,
  paddingVertical: Spacing.FOUR,
  paddingHorizontal: Spacing.EIGTH,
  borderRadius: 100,
  backgroundColor: theme.colors.background,
} as const;

const styles = StyleSheet.create({
  pill: { ...pill, alignSelf: 'flex-start', maxWidth: '100%' },
  text: { flexShrink: 1 },
  bar: { ...pill, justifyContent: 'center', marginBottom: Spacing.EIGTH },
  counting: { backgroundColor: theme.colors.warningBackground },
});
