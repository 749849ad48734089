import { i18n } from '@/core/i18n/i18n';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { NoteSheet } from './NoteSheet';

type Props = { /** In cents, where it may be told. */ limit?: number; onClose: () => void; fsClass?: string };

/** What can be spent, where no store has a figure of its own. */
export function SpendingPowerModal({ limit, ...sheet }: Props) {
  return (
    <NoteSheet {...sheet} title={i18n.t('spendingPower')}>
      <SpendingPowerModalContent limit={limit} />
    </NoteSheet>
  );
}

export function SpendingPowerModalContent({ limit }: Pick<Props, 'limit'>) {
  if (limit === undefined) {
    return (
      <ViewHeading
        title={i18n.t('vorplaSP.none.withheld.title')}
        text={i18n.t('vorplaSP.none.withheld.text')}
      />
    );
  }
  return (
    <ViewHeading
      title={i18n.t('merchantSpendingPower.descriptionV2.genericSPAmount', {
        amount: i18n.formatCents(limit),
      })}
      text={i18n.t('merchantSpendingPower.descriptionV2.spAmountNotGuaranteed')}
    />
  );
}
