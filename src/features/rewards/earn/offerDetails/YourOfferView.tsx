/*
 * Shows what an offer is worth in one of two shapes, picked by its category: a strip of prices by
 * grade for gas, a card with the part paid back and its limit for everything else. Numbers become
 * texts in the helpers; the code here decides which of them appear. The boost banner is drawn for
 * gas alone, the disclaimer for the rest alone.
 */
import { Fragment, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { limitAmount } from '../cards/savingsHelpers';
import { OfferCategories } from '../model/earnConstants';
import type { EarnOffer, GasDiscount } from '../model/types';
import { gasGradeTexts, wholeHundredths } from './offerTexts';

type Props = {
  offer: EarnOffer;
  /** Under what a store pays back. */
  disclaimer?: string;
  /** Over the prices of a gas station. */
  boostBanner?: ReactNode;
};

/** What the shopper gets: prices by grade, or a part of what they spend. */
export function YourOfferView({ offer, disclaimer, boostBanner }: Props) {
  // Missing grades become an empty list, so a gas offer without prices keeps its heading and
  // banner but has no empty card.
  const { offerCategory, gasDiscountDetails = [], percentOff, maxCashBack } = offer;
  if (offerCategory === OfferCategories.GAS) {
    return (
      <Section title={i18n.t('offerDetails.yourGasOffer')}>
        <View style={styles.gas}>
          {boostBanner}
          {gasDiscountDetails.length > 0 && <GasPrices grades={gasDiscountDetails} />}
        </View>
      </Section>
    );
  }
  // Number.isFinite turns away undefined and NaN but lets 0 through, which a plain truth test
  // would drop. It doesn't narrow the type, hence each `?? 0`, which only contents TypeScript. An
  // offer with a percentOff of 0.05 and no maxCashBack shows its percentage and no line for the
  // limit.
  return (
    <Section title={titleOf(offerCategory)}>
      <Card hasBorder shadow="none" style={styles.card}>
        <VorplaTextV2 dynamicType="Title2" color="success">
          {Number.isFinite(percentOff)
            ? i18n.t('offerDetails.spendBack', { percent: wholeHundredths(percentOff ?? 0) })
            : i18n.t('offerDetails.gasPrice.noPrice')}
        </VorplaTextV2>
        {Number.isFinite(maxCashBack?.amount) ? (
          <VorplaTextV2 dynamicType="Body">
            {i18n.t('offerDetails.maxCashBack', { amount: limitAmount(maxCashBack?.amount ?? 0) })}
          </VorplaTextV2>
        ) : null}
        {disclaimer ? (
          <VorplaTextV2 dynamicType="Caption1" color="info">
            {disclaimer}
          </VorplaTextV2>
        ) : null}
      </Card>
    </Section>
  );
}

/**
 * The category comes from the service and may have no text. The default value then takes the place
 * of the raw key and counts as false, which leads to the title without a category.
 */
function titleOf(category: string): string {
  const kind = i18n.t(`offersOfKind.${category}` as TextKey, { defaultValue: '' });
  return kind
    ? i18n.t('offerDetails.yourOfferWithCategory', { offerCategory: kind })
    : i18n.t('offerDetails.yourOffer');
}

/** Scrolls sideways where a station sells more grades than fit. */
function GasPrices({ grades }: { grades: GasDiscount[] }) {
  return (
    <Card hasBorder shadow="none" style={styles.flush}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.grades}>
        {grades.map((entry, index) => {
          // The fragment holds the key for a column and the line before it. The first column has
          // no line, so three grades get two. Grades must differ within an offer. Screen readers
          // may not tell that a price is struck through, so its label says that it is the one from
          // before.
          const { grade, price, signPrice, discount } = gasGradeTexts(entry);
          return (
            <Fragment key={entry.grade}>
              {index > 0 && <View style={styles.line} />}
              <View style={styles.grade}>
                <VorplaTextV2 dynamicType="Caption1" color="info">
                  {grade}
                </VorplaTextV2>
                <VorplaTextV2 dynamicType="Headline">{price}</VorplaTextV2>
                {signPrice ? (
                  <VorplaTextV2
                    dynamicType="Caption1"
                    style={styles.struck}
                    accessibilityLabel={i18n.t('offerDetails.gasPrice.before', { price: signPrice })}
                  >
                    {signPrice}
                  </VorplaTextV2>
                ) : null}
                <VorplaTextV2 dynamicType="Caption1" fontWeight="bold" color="success">
                  {discount}
                </VorplaTextV2>
              </View>
            </Fragment>
          );
        })}
      </ScrollView>
    </Card>
  );
}

/**
 * `flush` lets the strip run to the card's edges. `grades` grows to the card's width, which a few
 * columns share evenly; the minimum of 108 makes more of them overflow and scroll. Four grades
 * need 4 × 108 = 432 and 3 for the lines between them, 435 in all.
 */
const styles = StyleSheet.create({
  card: { gap: Spacing.FOUR },
  gas: { gap: Spacing.EIGTH },
  flush: { padding: 0 },
  grades: { flexGrow: 1, paddingVertical: Spacing.SIXTEEN },
  grade: { flex: 1, minWidth: 108, alignItems: 'center', gap: Spacing.TWO, paddingHorizontal: Spacing.EIGTH },
  line: { width: 1, backgroundColor: theme.colors.divider },
  struck: { color: theme.colors.lightTitle, textDecorationLine: 'line-through' },
});
