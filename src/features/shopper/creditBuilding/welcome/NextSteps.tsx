/*
 * Offers a member two follow-ups, the credit score and the lessons, as rows in one box. Each row
 * reports its press to analytics and then opens its page through the shared member links.
 */
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Row } from '@/components/page/Row';
import { Section } from '@/components/page/Section';
import { MethodBox, RowLine } from '@/features/shopper/paymentMethods/common/MethodBox';
import { useMemberLinks } from './useMemberLinks';

/** What we recommend to a member. */
export function NextSteps() {
  const { openScore, openLessons } = useMemberLinks();
  return (
    <Section title={i18n.t('welcomeToVorplaUpV2View.recommendSteps')}>
      <MethodBox>
        <Row
          icon="security"
          title={i18n.t('welcomeToVorplaUpV2View.viewCreditScore')}
          onPress={() => {
            // Reported before the link opens, since opening it may take the shopper out of the
            // app. The row below keeps the same order.
            GAEventCatalog.VorplaUpV2.MonitorCreditPressed();
            openScore();
          }}
        />
        <RowLine />
        <Row
          icon="info"
          title={i18n.t('welcomeToVorplaUpV2View.educateYourself')}
          onPress={() => {
            GAEventCatalog.VorplaUpV2.EducateYourselfPressed();
            openLessons();
          }}
        />
      </MethodBox>
    </Section>
  );
}
