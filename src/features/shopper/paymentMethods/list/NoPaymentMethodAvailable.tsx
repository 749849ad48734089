/*
 * Fills the space of an empty list with a picture, two translated texts and a single action, whose
 * arrow function calls navigateToAddCard without arguments whatever the press passes in.
 */
import { i18n } from '@/core/i18n/i18n';
import { EmptyPaymentMethods } from '@/components/illustrations/EmptyPaymentMethods';
import { EmptyState } from '@/components/page/EmptyState';
import { navigateToAddCard } from '../model/addPaymentMethodRoutes';

export function NoPaymentMethodAvailable() {
  return (
    <EmptyState
      picture={<EmptyPaymentMethods width={180} />}
      title={i18n.t('noPaymentMethodsHeadingLabel')}
      text={i18n.t('noPaymentMethodsDescriptionLabel')}
      action={{ title: i18n.t('addCardButtonLabel'), onPress: () => navigateToAddCard() }}
    />
  );
}
