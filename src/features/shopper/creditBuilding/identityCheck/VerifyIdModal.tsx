import { i18n } from '@/core/i18n/i18n';
import { FaceRecognition } from '@/components/illustrations/FaceRecognition';
import { EmptyState } from '@/components/page/EmptyState';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { Sheet } from '@/components/page/Sheet';

type Props = { onModalClose: () => void; onCompleteVerification: () => void };

/** Sends a shopper who wants to pay on a store's site to the identity check. Open for as long as it is mounted. */
export function VerifyIdModal({ onModalClose, onCompleteVerification }: Props) {
  const title = i18n.t('verifyIdModal.title');
  return (
    <Sheet
      isVisible
      title={title}
      isTitleHidden
      onClose={onModalClose}
      foot={<PageButton title={i18n.t('verifyIdModal.primaryAction')} onPress={onCompleteVerification} />}
    >
      <EmptyState
        picture={<FaceRecognition width={140} />}
        title={title}
        text={i18n.t('verifyIdModal.subTitle')}
      />
      <Row icon="lock-outline" title={i18n.t('verifyIdModal.plaidCaption')} />
    </Sheet>
  );
}
