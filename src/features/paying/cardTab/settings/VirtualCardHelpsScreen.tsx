/*
 * Offers a single row that starts a problem report, with the action behind it supplied by
 * `useReportAProblem`.
 */
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { Page } from '@/components/page/Page';
import { Row } from '@/components/page/Row';
import { useReportAProblem } from '../model/useReportAProblem';

export function VirtualCardHelpsScreen() {
  const report = useReportAProblem();
  return (
    <Page>
      <Card shadow="none">
        <Row icon="error-outline" title={i18n.t('vcContainer.reportAProblem')} onPress={report} />
      </Card>
    </Page>
  );
}
