/*
 * Builds three stateless notices from the same Sheet and EmptyState, each with its own picture and
 * texts. The title goes to both: Sheet gets it but keeps it hidden, and EmptyState gets it for the
 * visible text. None of them can close itself, since isVisible is fixed to true; the callbacks are
 * the parent's cue to unmount the notice.
 */
import { i18n } from '@/core/i18n/i18n';
import { CalendarReschedule } from '@/components/illustrations/CalendarReschedule';
import { FailureCross } from '@/components/illustrations/FailureCross';
import { OnboardingVirtualCard } from '@/components/illustrations/OnboardingVirtualCard';
import { EmptyState } from '@/components/page/EmptyState';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';

/** These say why a press on "Pay with" doesn't lead to a payment. Each is open for as long as it is mounted. */

export function PayInFourUnavailableModal({ onModalClose }: { onModalClose: () => void }) {
  const title = i18n.t('payInFourUnavailableModal.title');
  return (
    <Sheet isVisible title={title} isTitleHidden onClose={onModalClose}>
      <EmptyState
        picture={<CalendarReschedule width={160} />}
        title={title}
        text={i18n.t('payInFourUnavailableModal.subTitle')}
      />
    </Sheet>
  );
}

/**
 * The button in the foot and the sheet's own close both call onClose, so the caller can't tell the
 * two apart.
 */
export function NotEligibleForStoreModal({ onClose }: { onClose: () => void }) {
  const title = i18n.t('notEligibleForStoreModal.title');
  return (
    <Sheet
      isVisible
      title={title}
      isTitleHidden
      onClose={onClose}
      fsClass="fs-mask"
      foot={<PageButton title={i18n.t('notEligibleForStoreModal.gotIt')} onPress={onClose} />}
    >
      <EmptyState
        picture={<FailureCross width={160} />}
        title={title}
        text={i18n.t('notEligibleForStoreModal.subTitle')}
      />
    </Sheet>
  );
}

/**
 * The button calls onSetUp alone, without onClose. A caller that wants the sheet gone as well has
 * to close it there, as OpenPanel does before it navigates.
 */
type NoCardProps = { merchantName: string; onClose: () => void; onSetUp: () => void };

/** The store takes our card, and the shopper has none yet. */
export function NoVirtualCardModal({ merchantName, onClose, onSetUp }: NoCardProps) {
  const title = i18n.t('webView.noCard.title');
  return (
    <Sheet
      isVisible
      title={title}
      isTitleHidden
      onClose={onClose}
      foot={<PageButton title={i18n.t('webView.noCard.button')} onPress={onSetUp} />}
    >
      <EmptyState
        picture={<OnboardingVirtualCard width={180} />}
        title={title}
        text={i18n.t('webView.noCard.text', { merchantName })}
      />
    </Sheet>
  );
}
