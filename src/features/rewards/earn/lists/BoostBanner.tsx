/*
 * Draws a coloured row with an emoji on the left and a title and optional subtitle beside it. It
 * holds no state and decides nothing about the offers: texts, emoji and colour all come from the
 * caller.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { textOnWarning } from '../cards/cardColors';

type Props = {
  /** A text, or a view of the caller's own. */
  title: string | ReactElement;
  /**
   * Rendered as it is, unlike a string title, so the caller styles it.
   */
  subtitle?: ReactElement;
  emoji: string;
  color?: string;
};

/** Says that an offer pays more than usual; see `useOfferBoostBanner`. */
export function BoostBanner({ title, subtitle, emoji, color }: Props) {
  // An absent or empty `color` leaves the warning background of `styles.banner`; a given one
  // overrides it, since it comes later in the style array. The emoji is hidden from screen
  // readers, which read only the texts.
  return (
    <View style={[styles.banner, color ? { backgroundColor: color } : null]}>
      <VorplaTextV2 dynamicType="Title3" aria-hidden style={styles.emoji}>
        {emoji}
      </VorplaTextV2>
      <View style={styles.texts}>
        {typeof title === 'string' ? (
          <VorplaTextV2 dynamicType="Body" fontWeight="medium">
            {title}
          </VorplaTextV2>
        ) : (
          title
        )}
        {subtitle}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    paddingVertical: Spacing.EIGTH,
    paddingLeft: Spacing.EIGTH,
    borderRadius: 10,
    backgroundColor: theme.colors.warningBackground,
  },
  emoji: { color: textOnWarning },
  texts: { flex: 1, gap: Spacing.FOUR, paddingRight: Spacing.EIGTH },
});
