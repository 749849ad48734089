/*
 * Shows a banner for boosted offers, or nothing. The hook works out the amount and the wordings
 * from the offers, and the place picks the banner's entry and which wording is used.
 */
import { StyleSheet } from 'react-native';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { textOnWarning } from '../cards/cardColors';
import { BoostBanner } from '../lists/BoostBanner';
import type { Boosted } from '../lists/boostHelpers';
import { useOfferBoostBanner } from '../lists/useOfferBoostBanner';

type Props = { offers: Boosted[]; place: 'upside_offer_details' | 'upside_offer_list' };

/** Says which of these offers pay more than usual, if one does. */
export function OfferBonus({ offers, place }: Props) {
  const boost = useOfferBoostBanner(offers);
  const entry = boost.bonusBanner[place];
  // Both must agree: the hook that there is a boost to show, and the entry of this place that it
  // is visible. A place without an entry shows nothing.
  if (!boost.offerBoostBanner || !entry?.is_visible) return null;
  // The bold amount stands right between prefix and suffix, so spaces around it have to come from
  // these texts.
  const [prefix, suffix, subtitle] =
    place === 'upside_offer_list'
      ? [boost.listPrefix, boost.listSuffix, boost.listOffersSubtitle]
      : [boost.detailsPrefix, boost.detailsSuffix, boost.detailsOffersSubtitle];
  return (
    <BoostBanner
      color={entry.color}
      emoji={boost.unicodeToEmoji(entry.icon)}
      title={
        <VorplaTextV2 dynamicType="Body" fontWeight="medium" style={styles.text}>
          {prefix}
          <VorplaTextV2 dynamicType="Body" fontWeight="bold" style={styles.text}>
            {boost.formattedAmount}
          </VorplaTextV2>
          {suffix}
        </VorplaTextV2>
      }
      subtitle={
        subtitle ? (
          <VorplaTextV2 dynamicType="Caption1" style={styles.text}>
            {subtitle}
          </VorplaTextV2>
        ) : undefined
      }
    />
  );
}

const styles = StyleSheet.create({ text: { color: textOnWarning } });
