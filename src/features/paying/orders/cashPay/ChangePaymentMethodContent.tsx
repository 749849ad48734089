/*
 * Shows the heading and the explaining text of the change-method question, without state or
 * buttons.
 */
import { i18n } from '@/core/i18n/i18n';
import { ViewHeading } from '@/components/layout/ViewHeading';

export function ChangePaymentMethodContent() {
  return (
    <ViewHeading
      title={i18n.t('changePaymentMethodModal.title')}
      text={i18n.t('changePaymentMethodModal.subtitle')}
    />
  );
}
