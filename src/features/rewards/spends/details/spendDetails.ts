/*
 * Turns a spend into the texts, rows and logos of the details sheet. Each possible row is first
 * listed with its formatted value or nothing, and those without a value are dropped at the end.
 */
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { SPEND_DETAILS_STATUS_KEY } from '../model/spendConstants';
import { earnedAmount, spendDay } from '../spendTexts';
import type { SpendDetailRow, SpendGroup, SpendMerchantNameAndLogo } from '../model/types';

type SpendDetails = {
  title: string;
  logo: string;
  spendAmount: string;
  details: SpendDetailRow[];
  /**
   * Holds only stores with both a name and a logo, so it can be shorter than the spend's own list.
   */
  merchantNamesAndLogos: SpendMerchantNameAndLogo[];
  earnedAt?: string;
};

/** What the details sheet shows of a spend. */
export function spendDetailsOf(spend: SpendGroup): SpendDetails {
  const { metadata_info: info, merchants } = spend;
  // The order here is the order shown. An order total of 0 gives no row. Stores without a name are
  // skipped before joining, so "A", "" and "B" become "A, B"; with no names the text is empty and
  // its row goes too.
  const rows: [key: string, label: TextKey, value: string | undefined][] = [
    ['date', 'vorplaSpend.details.date', spendDay(spend.created_at)],
    ['expires_on', 'vorplaSpend.details.expiresOn', spendDay(spend.expires_at)],
    [SPEND_DETAILS_STATUS_KEY, 'vorplaSpend.details.status', i18n.t('vorplaSpend.details.availableToUse')],
    ['game', 'vorplaSpend.details.game', info?.game],
    ['app', 'vorplaSpend.details.app', info?.app],
    ['referrer', 'vorplaSpend.details.referrer', info?.referrer],
    ['referee', 'vorplaSpend.details.referee', info?.referee],
    [
      'order_total',
      'vorplaSpend.details.orderTotal',
      info?.order_total ? i18n.formatCents(info.order_total) : undefined,
    ],
    [
      'spend_back_rate',
      'vorplaSpend.details.spendBackRate',
      info?.spend_back_rate_string && i18n.formatPercent(info.spend_back_rate_string),
    ],
    ['earned_at', 'vorplaSpend.details.earnedAt', info?.earned_at],
    [
      'valid_at',
      'vorplaSpend.details.validAt',
      merchants
        .map(({ name }) => name)
        .filter(Boolean)
        .join(', '),
    ],
  ];
  // The title falls back on null or undefined only, so an empty preferred text is kept.
  return {
    title: info?.preferred_display_string ?? spend.source_display_string ?? '',
    logo: info?.spend_metadata?.logo_url ?? '',
    spendAmount: earnedAmount(spend.remaining_amount_in_cents),
    details: rows.flatMap(([key, label, value]) => (value ? [{ key, label: i18n.t(label), value }] : [])),
    merchantNamesAndLogos: merchants.filter(({ name, logo }) => name && logo),
    earnedAt: info?.earned_at,
  };
}
