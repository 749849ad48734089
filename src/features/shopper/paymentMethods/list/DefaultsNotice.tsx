/*
 * Shows at most one alert about the default method for down payments: that there is none, or that
 * its card has expired.
 */
import { i18n } from '@/core/i18n/i18n';
import type { TextKey } from '@/core/i18n/tables';
import { useAppSelector } from '@/core/store/hooks';
import { Alert } from '@/components/messages/Alert';
import { CardExpirationStatus, checkCardExpirationStatus } from '../model/paymentMethodHelpers';
import { selectDownDefaultMethod, selectNumberOfPaymentMethods } from '../model/paymentMethodSelectors';

/** What stands in the way of the shopper's next payment, if anything does. */
export function DefaultsNotice() {
  const down = useAppSelector(selectDownDefaultMethod);
  const hasMethods = useAppSelector(selectNumberOfPaymentMethods) > 0;
  // The order is the priority, since `find(Boolean)` takes the first entry that isn't false. A
  // shopper without any methods gets no warning about a missing default.
  const notices: (TextKey | false)[] = [
    hasMethods && !down && 'noFirstWarning',
    checkCardExpirationStatus(down) === CardExpirationStatus.Expired && 'managementSheet.firstCardExpired',
  ];
  const notice = notices.find(Boolean);
  return notice ? <Alert color="info" subTitle={i18n.t(notice)} /> : null;
}
