/*
 * Renders a merchant's remaining spending power in one of two forms. When the shopper can spend
 * there, a ring shows the share that is left beside the amount, with advice on raising it if the
 * share is low. Otherwise, or when the on-demand message is asked for, `WaysToMore` builds a
 * sentence with links in it. The sentence is a list of parts, plain strings and `{ text, onPress
 * }` links, that `LegalText` sets in order. What a link does is decided by the caller's callbacks.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { CircularProcessIndicatorIcon } from '@/components/icons/CircularProcessIndicatorIcon';
import { HighIndicatorValue } from '@/components/icons/progressIndicator';
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { LegalText } from '@/components/links/LegalText';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectHasPurchaseRequests } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { caculateAvailableSpendingPowerLimitPercentageByMerchant } from '@/features/paying/spendingPower/model/spendingPowerHelpers';
import type { MerchantSpendingPower } from '@/features/paying/spendingPower/model/types';
import { canSpendAtMerchant } from '@/features/paying/spendingPower/model/merchantPowerHelpers';

/**
 * Exported because the modal around this content derives its own props from it; a field added here
 * reaches that modal's callers too, unless it is omitted there.
 */
export type MerchantSpendingPowerContentProps = {
  merchantName: string;
  merchantLimit: MerchantSpendingPower;
  onMakeAPaymentPress: () => void;
  /**
   * Without it there is nothing for the purchase request link to do, so the sentence falls back to
   * plain text.
   */
  onActivePurchaseRequestPress?: () => void;
  onActiveSingleUseCardPress: () => void;
  /** Single-use cards hold the spending power: that is said in place of the amount. */
  shouldShowOnDemandMessage?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

type Props = MerchantSpendingPowerContentProps;

/**
 * Common prefix of the text keys, which are completed in templates such as `${TEXTS}.makePayment`.
 */
const TEXTS = 'merchantSpendingPower.description';

/** What is left at a store, or why nothing is and how to get more. */
export function MerchantSpendingPowerContent(props: Props) {
  // `props` is kept whole next to the destructured names, as `WaysToMore` is given all of it.
  const { merchantName, merchantLimit, shouldShowOnDemandMessage, containerStyle } = props;
  // The on-demand message wins even when there is an amount left to spend.
  if (shouldShowOnDemandMessage || !canSpendAtMerchant(merchantLimit)) {
    return (
      <View style={[styles.row, containerStyle]}>
        <VorplaIcon icon="priority-high" size="medium" variant="outlined" color="secondary" />
        <WaysToMore {...props} />
      </View>
    );
  }

  // Drives both the ring and the advice: at `HighIndicatorValue` or above, the amount stands
  // alone; below it, the payment link and the boost text follow.
  const share = caculateAvailableSpendingPowerLimitPercentageByMerchant(merchantLimit);
  const pay = { text: i18n.t(`${TEXTS}.makePayment`), onPress: props.onMakeAPaymentPress };
  return (
    <View style={[styles.row, containerStyle]}>
      <CircularProcessIndicatorIcon icon="bolt" iconSize="medium" clockwise={false} value={share} />
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Subhead">
          {i18n.t('merchantSpendingPower.header', { merchantName })}{' '}
          <VorplaTextV2 dynamicType="Subhead" fontWeight="bold">
            {i18n.formatCents(merchantLimit.available_merchant_spending_power)}
          </VorplaTextV2>
        </VorplaTextV2>
        {share < HighIndicatorValue && (
          <LegalText dynamicType="Footnote" parts={[pay, i18n.t(`${TEXTS}.boostSP`)]} />
        )}
      </View>
    </View>
  );
}

/**
 * A component of its own, so the store is read only when this sentence is shown, without a hook
 * being called after an early return.
 */
function WaysToMore({ merchantName, merchantLimit, onActivePurchaseRequestPress, ...props }: Props) {
  const hasAmount = useAppSelector(selectHasPurchaseRequests);
  const pay = {
    text: i18n.t(`${TEXTS}.makingPayment`),
    onPress() {
      // Logged before the callback, which may navigate away. The decline code goes along to record
      // why the limit was refused.
      GAEventCatalog.SpendingPower.DeclinedMerchantSpendingPower(merchantName, merchantLimit.decline_code);
      props.onMakeAPaymentPress();
    },
  };
  // Wraps a link in the text before and after it, giving three parts: text, link, text.
  const offering = (text: string, onPress: () => void) => [
    i18n.t(`${TEXTS}.increaseSPWithPR1`),
    { text, onPress },
    i18n.t(`${TEXTS}.increaseSPWithPR3`),
  ];

  // Picks the start of the sentence, the on-demand case first. With purchase requests and a
  // handler for them it returns three parts, so the whole list is five with `pay` and the full
  // stop. Without either it returns one, and the list is three.
  function beginning() {
    if (props.shouldShowOnDemandMessage) {
      return offering(i18n.t(`${TEXTS}.activesingleUseCard`), props.onActiveSingleUseCardPress);
    }
    return hasAmount && onActivePurchaseRequestPress
      ? offering(i18n.t(`${TEXTS}.increaseSPWithPR2`), onActivePurchaseRequestPress)
      : [i18n.t(`${TEXTS}.increaseSP`)];
  }
  return <LegalText dynamicType="Subhead" parts={[...beginning(), pay, '.']} style={styles.ways} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH + Spacing.FOUR },
  texts: { flex: 1, gap: Spacing.FOUR },
  ways: { flex: 1, color: theme.colors.text },
});
