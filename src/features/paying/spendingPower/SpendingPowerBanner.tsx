/*
 * Fills the shared `PowerRow` with a small ring for the share that is left and the amount itself,
 * both from the same `userLimit`. A press is reported to analytics first and then passed on to the
 * host, which decides where it leads.
 */
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { CircularProcessIndicatorIcon } from '@/components/icons/CircularProcessIndicatorIcon';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { caculateAvailableSpendingPowerLimitPercentageByTotal } from './model/spendingPowerHelpers';
import type { CreditLimit } from './model/types';
import { PowerRow } from './PowerRow';

type Props = { userLimit: CreditLimit; onPress: () => void };

/** What is left to spend, in one line. */
export function SpendingPowerBanner({ userLimit, onPress }: Props) {
  // Only the ring uses the share; the amount is read from the limit itself, and a missing one is
  // printed as zero cents.
  const share = caculateAvailableSpendingPowerLimitPercentageByTotal(userLimit);
  return (
    <PowerRow
      testID="spending-power-banner"
      picture={<CircularProcessIndicatorIcon icon="bolt" iconSize="small" clockwise={false} value={share} />}
      onPress={() => {
        GAEventCatalog.VorplaUp.LegacyBannerViewed();
        onPress();
      }}
    >
      <VorplaTextV2 dynamicType="Headline">
        {i18n.formatCents(userLimit.available_credit_limit_in_cents ?? 0)}
      </VorplaTextV2>
    </PowerRow>
  );
}
