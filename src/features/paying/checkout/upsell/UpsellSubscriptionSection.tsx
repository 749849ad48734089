/*
 * Offers a plan as a yes or no question, with its benefits above and the price terms under the
 * yes. The answer, the promotion and the change handler come from the upsell object, so the parent
 * shares them; only the unfolding of the benefits is local. A promotion replaces the plan's
 * ordinary features with its own list. Problems appear at the bottom, depending on the answer
 * given.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Card } from '@/components/containers/Card';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { RadioBox } from '@/components/inputs/RadioBox';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { i18n } from '@/core/i18n/i18n';
import { Note, TextButton, Rule } from '../form/pieces';
import { useIsCanadaShopper } from '../form/useIsCanadaShopper';
import type { UpsellError } from '../flow/placeOrder';
import { withoutZeroCents } from '../money/formatHelpers';
import { useFormatMoney } from '../money/useFormatMoney';
import type { UpsellProduct } from '../model/types';
import { PlanHeading, PlanProblem, planStyles, PlanTerms } from './planPieces';
import { getPromotionBenefits, GIFT_CENTS } from '../model/upsellHelpers';
import type { Upsell } from './useUpsell';

/**
 * Five benefits show as three with a button for more, and three or fewer get no button. Once
 * unfolded, the slice has an undefined end, which means the whole list.
 */
const BENEFITS_AT_FIRST = 3;

type Props = {
  product: UpsellProduct;
  /**
   * The answer has three states: true, false, and null for not answered yet. Both radio boxes
   * compare strictly, so neither is selected before the shopper chooses.
   */
  upsell: Upsell;
  /**
   * Names what the plan is billed to, and appears only after a yes. Without digits the note is
   * left out.
   */
  lastFourDigits?: string;
  mustSelectSubscription: boolean;
  /**
   * Tells why joining failed, and is hidden when the answer changes to no. Each possible value
   * needs a text under checkout.notJoined.
   */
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
  const { answer, promo, handleSubscriptionChange } = upsell;
  const plan = product.Name;
  const short = (cents: number) => withoutZeroCents(money(cents));
  // Each benefit's text serves as its React key, so a list must not contain the same text twice.
  const benefits = promo
    ? getPromotionBenefits(plan, isCanadaShopper, short(promo.cents), short(GIFT_CENTS))
    : product.Features;
  // Tests for null and not for a falsy answer, because a no is a full answer and must end the
  // highlight. With !answer a shopper who declined would still be asked.
  const isAsking = mustSelectSubscription && answer === null;

  return (
    <Card contentStyle={[planStyles.card, isAsking && planStyles.asking]} testID="upsell-section">
      <PlanHeading product={product} />
      {benefits.slice(0, showsAll ? undefined : BENEFITS_AT_FIRST).map((benefit) => (
        <View key={benefit} style={planStyles.row}>
          <MaterialIcon name="check" size={18} color={theme.colors.successAction} />
          <VorplaTextV2 dynamicType="Body" style={planStyles.fill}>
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
      <View role="radiogroup" aria-label={plan} style={planStyles.card}>
        <RadioBox
          testID="upsell-yes"
          isSelected={answer === true}
          onPress={() => handleSubscriptionChange(true)}
          title={i18n.t('checkout.joinYes', { plan })}
          titleProps={{ dynamicType: 'Subhead' }}
          subtitleElement={<PlanTerms product={product} />}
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
      {isAsking && <PlanProblem>{i18n.t('checkout.mustAnswer')}</PlanProblem>}
      {answer && error ? <PlanProblem>{i18n.t(`checkout.notJoined.${error}`)}</PlanProblem> : null}
    </Card>
  );
}
