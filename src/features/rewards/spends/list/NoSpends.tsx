/*
 * Fills the empty state with the texts of the current tab, or with those for a shopper who never
 * had credit.
 */
import { i18n } from '@/core/i18n/i18n';
import { SpendTokenIcon } from '@/components/icons/SpendTokenIcon';
import { EmptyState } from '@/components/page/EmptyState';
import type { SpendTab } from '../model/spendConstants';

type NoSpendsProps = {
  tab: SpendTab;
  /** Never had any. */
  isNew?: boolean;
  /**
   * Becomes the button on the earned tab; without it, or on another tab, there is none.
   */
  onEarnSpendPress?: () => void;
};

export function NoSpends({ tab, isNew, onEarnSpendPress }: NoSpendsProps) {
  // isNew replaces the tab in the text keys but doesn't affect the button.
  const key = isNew ? 'first' : tab;
  return (
    <EmptyState
      picture={<SpendTokenIcon width={96} height={96} />}
      title={i18n.t(`vorplaSpend.empty.${key}.title`)}
      text={i18n.t(`vorplaSpend.empty.${key}.text`)}
      action={
        onEarnSpendPress && tab === 'earned'
          ? { title: i18n.t('vorplaSpend.empty.howToEarn'), onPress: onEarnSpendPress }
          : undefined
      }
    />
  );
}
