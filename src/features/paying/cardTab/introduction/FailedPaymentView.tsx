import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { Column } from '@/components/layout/Column';
import { CenteredText } from '@/components/text/CenteredText';

type Props = { numberOfFailedPayments: number; onPress: () => void };

export function FailedPaymentView({ numberOfFailedPayments: count, onPress }: Props) {
  const subtitle =
    count === 1 ? 'failedPaymentView.singleFailedSubtitle' : 'failedPaymentView.multipleFailedSubtitle';
  return (
    <Card shadow="none">
      <Column gap={Spacing.EIGTH}>
        <CenteredText type="Headline" accessibilityRole="header" color="error">
          {i18n.t('failedPaymentView.failedPayment')}
        </CenteredText>
        {count > 0 && <CenteredText color="info">{i18n.t(subtitle, { number: count })}</CenteredText>}
        <PageButton title={i18n.t('failedPaymentView.button')} onPress={onPress} />
      </Column>
    </Card>
  );
}
