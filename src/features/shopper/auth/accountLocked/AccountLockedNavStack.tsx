/*
 * Puts the locked page, the help form and the country picker into a stack of their own, with each
 * screen given directly as an element.
 */
import { RouteStack } from '@/navigation/routes/RouteStack';
import { CountryPickerModal } from '../countryPicker/CountryPickerModal';
import { AccountLockedView } from './AccountLockedView';
import { FraudAccountZendeskFormView } from './FraudAccountZendeskFormView';

/** The whole app of a shopper whose account is locked. */
export function AccountLockedNavStack() {
  return (
    <RouteStack
      name="AccountLockedNav"
      given={{
        AccountLockedView: <AccountLockedView />,
        FraudAccountZendeskFormView: <FraudAccountZendeskFormView />,
        CountryPicker: <CountryPickerModal />,
      }}
    />
  );
}
