import type { ReactNode } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';

type Props = { title: string; onClose: () => void; fsClass?: string; children: ReactNode };

/** A sheet that only tells something, under a heading of its own. Shown while it is mounted. */
export function NoteSheet(props: Props) {
  return (
    <Sheet
      {...props}
      isVisible
      isTitleHidden
      foot={<PageButton title={i18n.t('close')} onPress={props.onClose} />}
    />
  );
}
