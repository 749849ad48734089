/*
 * Draws the chips laid over a product's picture. ProductChips stacks up to two: one offer chip,
 * and below it a low-stock chip taken from the first store's inventory. OfferChip tries its offers
 * in a fixed order and returns at the first that applies, so a product with a timer never shows
 * its cashback or discount as well. Both the discount and the stock chip go through SmallChip,
 * which fixes their common look.
 */
import { StyleSheet, View } from 'react-native';
import { useCashbackEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE, type ChipType } from '@/components/messages/chipTypes';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { CashbackChip } from '@/features/stores/storeDirectory/tiles/CashbackChip';
import { bestCashbackProgram, calculatePercentageOff } from '../model/productHelpers';
import type { MarketPlaceProduct } from '../model/productTypes';
import { OfferCountdownTimer } from './OfferCountdownTimer';

/**
 * Exclusive bound: 14 pieces left show the chip, 15 don't.
 */
const LOW_STOCK = 15;

type Props = { product: MarketPlaceProduct; original: number; price: number; showSalePill: boolean };

function SmallChip({ text, type, isTinted }: { text: string; type: ChipType; isTinted?: boolean }) {
  return (
    <Chip
      content={text}
      chipType={type}
      chipTextSize="small"
      fontWeight="bold"
      textTransform="none"
      style={[styles.chip, isTinted && styles.tinted]}
    />
  );
}

/** One reason to buy: a timer, else cashback, else the discount. */
function OfferChip({ product, original, price, showSalePill }: Props) {
  // Read before the early returns below, because a hook has to run on every render.
  const hasCashback = useCashbackEnabled();
  const timer = product.product_timer;
  // Both ends are needed. A timer with only one of them falls through to cashback.
  if (timer?.timer_start && timer.timer_end) {
    return (
      <OfferCountdownTimer
        short
        offerStartTimestamp={Date.parse(timer.timer_start)}
        offerEndTimestamp={Date.parse(timer.timer_end)}
        messageOverride={timer.message_override}
      />
    );
  }
  const program = hasCashback ? bestCashbackProgram(product.product_stores) : undefined;
  if (program && program.cashback_rate > 0)
    return <CashbackChip cashback={program.cashback_rate} isUpTo={program.is_up_to} />;
  // Written as a negated comparison so that a NaN on either side also ends here, as do equal or
  // raised prices.
  if (!(original > price)) return null;
  const percentOff = Math.round(calculatePercentageOff(original, price));
  return (
    <SmallChip
      type={CHIP_TYPE.FILTER_LABEL_SECONDARY_PURPLETEXT}
      isTinted={showSalePill}
      text={
        showSalePill
          ? i18n.t('storeProductBadge.sale')
          : i18n.t('storeProductBadge.percentOff', { percentOff })
      }
    />
  );
}

/** Over the picture's upper left, clear of the heart. */
export function ProductChips(props: Props) {
  // Without a store or a quantity this is 0, and 0 shows no stock chip.
  const amount = props.product.product_stores[0]?.inventory_quantity ?? 0;
  return (
    <View style={styles.column}>
      <OfferChip {...props} />
      {amount > 0 && amount < LOW_STOCK && (
        <SmallChip
          type={CHIP_TYPE.FILTER_LABEL_SECONDARY_REDTEXT}
          text={i18n.t('storeProductBadge.productsLeft', { amount })}
        />
      )}
    </View>
  );
}

/**
 * Left and right together bound the column's width, which the chip's maxWidth of 100% is measured
 * against.
 */
const styles = StyleSheet.create({
  column: { position: 'absolute', top: 9, left: 6, right: 42, alignItems: 'flex-start', gap: Spacing.FOUR },
  chip: { maxWidth: '100%' },
  tinted: { backgroundColor: theme.colors.actionLightBackground },
});
