/*
 * Tells the shopper that sending failed or that its result is unknown, and leads back to the
 * screen from which it was sent. It starts no new attempt itself.
 */
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { FailureCross } from '@/components/illustrations/FailureCross';
import { NoConnection } from '@/components/illustrations/NoConnection';
import { PageButton } from '@/components/page/PageButton';
import { Outcome } from '../common/Outcome';

/** A card wasn't sent, or nobody knows whether it was. */
export function SharedGiftCardFailure() {
  const navigation = useNavigation();
  // Read from the store, not from the route, so any screen can open this one without parameters.
  // The flag picks the picture, title and text together; changing just one of them would mix the
  // two messages.
  const isUnsure = useAppSelector((state) => state.giftCard.isFailedShareUnsure);
  return (
    <Outcome
      picture={isUnsure ? <NoConnection width={180} /> : <FailureCross width={160} />}
      title={i18n.t(`sharingGC.failureSentGC.${isUnsure ? 'unconfirmed' : 'gcCouldntSent'}`)}
      text={i18n.t(`sharingGC.failureSentGC.${isUnsure ? 'checkWallet' : 'tryAgain'}`)}
      onClose={navigation.goBack}
      foot={
        <PageButton title={i18n.t('sharingGC.failureSentGC.goBack')} onPress={() => navigation.goBack()} />
      }
    />
  );
}
