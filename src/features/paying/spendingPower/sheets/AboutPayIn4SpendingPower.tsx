/*
 * Explains the available pay-in-4 amount in a `NoteSheet`, which hides the title it is given, so
 * `ViewHeading` gets the same one to show.
 */
import { i18n } from '@/core/i18n/i18n';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { NoteSheet } from './NoteSheet';

export function AboutPayIn4SpendingPower({ onClose }: { onClose: () => void }) {
  const title = i18n.t('vorplaSP.aboutAvailablePayIn4.title');
  return (
    <NoteSheet title={title} onClose={onClose} fsClass="fs-unmask">
      <ViewHeading title={title} text={i18n.t('vorplaSP.aboutAvailablePayIn4.description')} />
    </NoteSheet>
  );
}
