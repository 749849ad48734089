/*
 * Shows one credit limit in two ways: as a share that fills the ring, and as the amount left with
 * the total in the note below it. Both come from the same `limit`, so they change together. The
 * link at the bottom opens an explanation, whose open state is kept here and nowhere else.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { LinkButton } from '@/components/buttons/LinkButton';
import { CircularProcessIndicatorIcon } from '@/components/icons/CircularProcessIndicatorIcon';
import { LeadingFact } from '@/components/page/LeadingFact';
import { AboutPayIn4SpendingPower } from './sheets/AboutPayIn4SpendingPower';
import { caculateAvailableSpendingPowerLimitPercentageByTotal } from './model/spendingPowerHelpers';
import type { CreditLimit } from './model/types';

/** What is left of the whole, as a ring and as an amount. */
export function AvailablePower({ limit }: { limit: CreditLimit }) {
  const [isExplaining, setExplaining] = useState(false);
  // The ring takes its share from the helper, while the amounts are read from `limit` directly; a
  // missing amount, as in an empty limit, is printed as zero cents.
  const share = caculateAvailableSpendingPowerLimitPercentageByTotal(limit);
  return (
    <View style={styles.block}>
      <CircularProcessIndicatorIcon icon="bolt" iconSize="large" clockwise={false} value={share} />
      <LeadingFact
        testID="available-power"
        label={i18n.t('vorplaSP.availablePayIn4')}
        value={i18n.formatCents(limit.available_credit_limit_in_cents ?? 0)}
        note={i18n.t('vorplaSP.ofTotal', {
          amount: i18n.formatCents(limit.total_credit_limit_in_cents ?? 0),
        })}
      />
      <LinkButton title={i18n.t('vorplaSP.whatIsIt')} onPress={() => setExplaining(true)} />
      {isExplaining && <AboutPayIn4SpendingPower onClose={() => setExplaining(false)} />}
    </View>
  );
}

const styles = StyleSheet.create({ block: { alignItems: 'center' } });
