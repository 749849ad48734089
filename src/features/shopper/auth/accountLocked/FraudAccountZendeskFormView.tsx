/*
 * Opens the help form with empty entries and the shopper's stored country, which `stringToCountry`
 * turns into the form's own kind of value. After an accepted request it goes back to the screen
 * before, normally the locked page.
 */
import { useNavigation } from '@react-navigation/native';
import { selectUserCountry, useAppSelector } from '@/core/store/hooks';
import { StepPage } from '@/features/shopper/signIn/common/StepPage';
import { stringToCountry } from '../model/countryHelpers';
import { FraudAccountForm } from './FraudAccountForm';

export function FraudAccountZendeskFormView() {
  const navigation = useNavigation();
  const country = useAppSelector(selectUserCountry);
  return (
    <StepPage>
      <FraudAccountForm
        initialValues={{
          phone_number: '',
          first_name: '',
          last_name: '',
          email: '',
          issue_description: '',
          country_code: stringToCountry(country),
        }}
        onSuccess={navigation.goBack}
      />
    </StepPage>
  );
}
