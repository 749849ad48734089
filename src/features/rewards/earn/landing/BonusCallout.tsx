/*
 * Renders a coloured strip about an offer bonus, or nothing at all. The offers go through
 * `useOfferBoostBanner`, which returns both the callout set up for this page and the parts of its
 * sentence, and the strip needs both.
 */
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { textOnWarning } from '../cards/cardColors';
import { BoostBanner } from '../lists/BoostBanner';
import { useOfferBoostBanner } from '../lists/useOfferBoostBanner';
import type { EarnOffer } from '../model/types';

/** Along the foot of the page, while one of the offers has a bonus and the administration wants it said. */
export function BonusCallout({ offers }: { offers: EarnOffer[] }) {
  const boost = useOfferBoostBanner(offers);
  const callout = boost.bonusBanner.earn_landing;
  // `callout` can be absent, hence the optional chaining; below this line it is known to exist, so
  // its colour and icon are read without checks. The hook must stay above this return, because
  // React needs the same hooks on each render.
  if (!callout?.is_visible || !boost.offerBoostBanner) return null;
  return (
    <View style={[styles.strip, { backgroundColor: callout.color }]}>
      <BoostBanner
        color={callout.color}
        emoji={boost.unicodeToEmoji(callout.icon)}
        title={
          <VorplaTextV2 dynamicType="Body" fontWeight="medium" style={styles.text}>
            {boost.earnPrefix}
            <VorplaTextV2 dynamicType="Body" fontWeight="bold" style={styles.text}>
              {boost.formattedAmount}
            </VorplaTextV2>
            {boost.earnSuffix}
          </VorplaTextV2>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { paddingLeft: Spacing.EIGTH },
  text: { color: textOnWarning },
});
