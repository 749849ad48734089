import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { FailureCross } from '@/components/illustrations/FailureCross';
import { PageButton } from '@/components/page/PageButton';
import { Outcome } from '../common/Outcome';

export function SharedGiftCardFailure() {
  const navigation = useNavigation();
  return (
    <Outcome
      picture={<FailureCross width={160} />}
      title={i18n.t('sharingGC.failureSentGC.gcCouldntSent')}
      text={i18n.t('sharingGC.failureSentGC.tryAgain')}
      onClose={navigation.goBack}
      foot={
        <PageButton title={i18n.t('sharingGC.failureSentGC.goBack')} onPress={() => navigation.goBack()} />
      }
    />
  );
}
