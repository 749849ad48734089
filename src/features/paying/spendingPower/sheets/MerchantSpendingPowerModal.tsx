/*
 * Shows what is left at one store, as a ring in percent and as an amount in the heading. The
 * caller brings the record; nothing is fetched here. `onClose` and `fsClass` pass straight through
 * to `NoteSheet`.
 */
import { i18n } from '@/core/i18n/i18n';
import { CircularProcessIndicatorIcon } from '@/components/icons/CircularProcessIndicatorIcon';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { caculateAvailableSpendingPowerLimitPercentageByMerchant } from '../model/spendingPowerHelpers';
import type { MerchantSpendingPower } from '../model/types';
import { type NamedStore, storeDisplayName } from '../model/merchantPowerHelpers';
import { NoteSheet } from './NoteSheet';

type Props = {
  store: NamedStore;
  /**
   * Null when there is no record: the ring then gets no value and the amount reads as 0.
   */
  merchantLimit: MerchantSpendingPower | null;
  onClose: () => void;
  fsClass?: string;
};

/** With nothing left, a sliver of the ring still shows its colour. */
const ringOf = (power: MerchantSpendingPower) =>
  power.available_merchant_spending_power === 0
    ? 1
    : caculateAvailableSpendingPowerLimitPercentageByMerchant(power);

/** What can be spent at one store. */
export function MerchantSpendingPowerModal({ store, merchantLimit, ...sheet }: Props) {
  // 3000 left of 10000 gives 30, and nothing left gives 1 while the heading still says 0. `ringOf`
  // tests for 0 before it divides, so 0 of 0 is 1 too and not NaN.
  const value = merchantLimit ? ringOf(merchantLimit) : undefined;
  return (
    <NoteSheet {...sheet} title={i18n.t('spendingPower')}>
      <ViewHeading
        picture={
          <CircularProcessIndicatorIcon icon="bolt" iconSize="medium" clockwise={false} value={value} />
        }
        title={i18n.t('merchantSpendingPower.descriptionV2.merchantSPAmount', {
          merchantName: storeDisplayName(store),
          amount: i18n.formatCents(Math.max(0, merchantLimit?.available_merchant_spending_power ?? 0)),
        })}
        text={i18n.t('merchantSpendingPower.descriptionV2.spAmountNotGuaranteed')}
      />
    </NoteSheet>
  );
}
