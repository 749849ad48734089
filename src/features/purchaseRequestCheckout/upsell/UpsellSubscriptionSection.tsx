/*
 * Draws the offer of a plan within the checkout: its name, price, benefits and a yes or no choice.
 * The answer lives in the `upsell` object passed in, and a press reports back through
 * `handleSubscriptionChange`. Only the unfolding of the benefits is kept here. Once the plan is
 * joined, a success message takes the place of the whole card.
 */
import { useState } from 'react';
import { View, StyleSheet } from 'react-native';
import { Card } from '@/components/containers/Card';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { RadioBox } from '@/components/inputs/RadioBox';
import { Alert } from '@/components/messages/Alert';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { i18n } from '@/core/i18n/i18n';
import { PlanBadge } from '@/features/vorplaPremium/components/PlanLogo';
import { Note, TextButton, Rule } from '../components/pieces';
import { useIsCanadaShopper } from '../components/useIsCanadaShopper';
import type { UpsellError } from '../flow/placeOrder';
import { getFormattedDate, withoutZeroCents } from '../money/formatHelpers';
import { useFormatMoney } from '../money/useFormatMoney';
import type { UpsellProduct } from '../types';
import { getPromotionBenefits, GIFT_CENTS, planKindOf } from './upsellHelpers';
import type { Upsell } from './useUpsell';

/**
 * The button for more benefits appears only above this number, so a list of exactly 3 has none.
 */
const BENEFITS_AT_FIRST = 3;

type Props = {
  product: UpsellProduct;
  upsell: Upsell;
  lastFourDigits?: string;
  /**
   * Marks a missing answer as an error; it doesn't choose one for the shopper.
   */
  mustSelectSubscription: boolean;
  error?: UpsellError;
};

/** Offers a plan with the order, with its price now and later. */
export function UpsellSubscriptionSection({
  product,
  upsell,
  lastFourDigits,
  mustSelectSubscription,
  error,
}: Props) {
  const money = useFormatMoney();
  const isCanadaShopper = useIsCanadaShopper();
  const [showsAll, setShowsAll] = useState(false);
  // `answer` has three states: true for yes, false for no, and null while the shopper hasn't
  // chosen. With null neither radio box is selected.
  const { answer, promo, handleSubscriptionChange } = upsell;
  const plan = product.Name;
  // This return stands below the hooks on purpose: joining changes the branch between renders, and
  // the hooks must still run in the same order.
  if (upsell.hasJoinedPlan)
    return (
      <Alert
        color="success"
        title={i18n.t('checkout.joined', { plan })}
        subTitle={i18n.t('checkout.joinedText')}
      />
    );

  // Drops the cents of round amounts in running text: "$10.00" becomes "$10", while "$10.50"
  // stays.
  const short = (cents: number) => withoutZeroCents(money(cents));
  // A promotion replaces the product's own features with benefits worded for the country and the
  // promised amounts.
  const benefits = promo
    ? getPromotionBenefits(plan, isCanadaShopper, short(promo.cents), short(GIFT_CENTS))
    : product.Features;
  // Any frequency other than `Annual` is worded as a monthly price.
  const price = i18n.t(product.Frequency === 'Annual' ? 'checkout.aYear' : 'checkout.aMonth', {
    amount: money(product.Amount),
  });
  // The wording gets two sums: `SubscriptionAmount` by itself and the regular price, already
  // joined with its period.
  const terms = i18n.t(product.SubscriptionAmount > 0 ? 'checkout.planTerms' : 'checkout.trialTerms', {
    amount: money(product.SubscriptionAmount),
    price,
    date: getFormattedDate(new Date(product.RenewalDate)),
  });
  // A discount goes before a trial. With neither the value is false and the line under the price
  // is left out.
  const perk = product.IsDiscountOffer
    ? i18n.t('checkout.firstPeriodOff', { discount: product.PromotionName })
    : product.IsTrialOffer && product.PromotionName;
  // Compares with null because false is a valid answer; a plain `!answer` would keep asking a
  // shopper who said no.
  const isAsking = mustSelectSubscription && answer === null;

  // An end of `undefined` makes `slice` return the whole list. The benefit texts serve as keys, so
  // they should differ from one another. The billing digits and the joining error need a yes, so
  // both disappear when the shopper switches to no.
  return (
    <Card contentStyle={[styles.card, isAsking && styles.asking]} testID="upsell-section">
      <View style={styles.row}>
        <PlanBadge plan={planKindOf(plan)} size={40} />
        <View style={styles.fill}>
          <VorplaTextV2 dynamicType="Headline" accessibilityRole="header">
            {plan}
          </VorplaTextV2>
          <Note>{price}</Note>
          {perk ? <Note color="success">{perk}</Note> : null}
        </View>
      </View>
      {benefits.slice(0, showsAll ? undefined : BENEFITS_AT_FIRST).map((benefit) => (
        <View key={benefit} style={styles.row}>
          <MaterialIcon name="check" size={18} color={theme.colors.successAction} />
          <VorplaTextV2 dynamicType="Body" style={styles.fill}>
            {benefit}
          </VorplaTextV2>
        </View>
      ))}
      {benefits.length > BENEFITS_AT_FIRST && (
        <TextButton
          title={i18n.t(showsAll ? 'checkout.fewerBenefits' : 'checkout.moreBenefits')}
          onPress={() => setShowsAll(!showsAll)}
        />
      )}
      <Rule />
      <View role="radiogroup" aria-label={plan} style={styles.card}>
        <RadioBox
          testID="upsell-yes"
          isSelected={answer === true}
          onPress={() => handleSubscriptionChange(true)}
          title={i18n.t('checkout.joinYes', { plan })}
          titleProps={{ dynamicType: 'Subhead' }}
          subtitleElement={<Note>{terms}</Note>}
        />
        <RadioBox
          testID="upsell-no"
          isSelected={answer === false}
          onPress={() => handleSubscriptionChange(false)}
          title={i18n.t('checkout.joinNo')}
          titleProps={{ dynamicType: 'Subhead' }}
        />
      </View>
      {answer && lastFourDigits ? (
        <View fsClass="fs-exclude">
          <Note>{i18n.t('checkout.planBilledTo', { digits: lastFourDigits })}</Note>
        </View>
      ) : null}
      {isAsking && (
        <VorplaTextV2 role="alert" dynamicType="Footnote" color="error">
          {i18n.t('checkout.mustAnswer')}
        </VorplaTextV2>
      )}
      {answer && error ? (
        <VorplaTextV2 role="alert" dynamicType="Footnote" color="error">
          {i18n.t(`checkout.notJoined.${error}`)}
        </VorplaTextV2>
      ) : null}
    </Card>
  );
}

/**
 * `asking` uses an outline because it takes no room in the layout, so the card doesn't shift when
 * the mark appears or goes.
 */
const styles = StyleSheet.create({
  card: { gap: Spacing.EIGTH },
  asking: { outlineWidth: 1, outlineStyle: 'solid', outlineColor: theme.colors.errorAction },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  fill: { flex: 1 },
});
