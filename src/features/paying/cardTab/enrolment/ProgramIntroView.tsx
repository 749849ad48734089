import { i18n } from '@/core/i18n/i18n';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { CenteredText } from '@/components/text/CenteredText';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { ProgramPicture } from './ProgramPicture';

export function ProgramIntroView() {
  const navigation = useStackNavigation();
  const { programData } = useRouteParams<'ProgramIntro'>();
  const goOn = () => navigation.navigate('HowItWorks', { programData });
  return (
    <Page
      foot={
        <>
          <PageButton title={i18n.t('continue')} onPress={goOn} />
          <PageButton kind="quiet" title="How it works" onPress={goOn} />
        </>
      }
    >
      <ProgramPicture uri={programData.welcome.image} />
      <CenteredText type="Title3">{`${i18n.t('BuyNowPayLater')}${programData.cpm_name}`}</CenteredText>
      <CenteredText color="info">{`${i18n.t('payingover')}${programData.cpm_name} ${i18n.t('easyvc')}`}</CenteredText>
    </Page>
  );
}
