/*
 * Draws the fields of the help request and passes what happens in them to the form it is given; it
 * holds no state itself. Text fields write straight into the form, but the phone number goes
 * through `onChangePhoneNumber`, because a new number can also change the country. The country is
 * picked on another screen, which reports back through a callback. Sending is left to the parent,
 * which has a check to make before the form validates.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { CountryCode } from '@/core/config/countryCode';
import { i18n } from '@/core/i18n/i18n';
import { TextInput } from '@/components/inputs/TextInput';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { StepButton } from '@/features/shopper/signIn/common/StepButton';
import { StepStatus } from '@/features/shopper/signIn/common/StepStatus';
import type { Form } from '@/components/hooks/useForm';
import { CountryPhoneTextInput } from './CountryPhoneTextInput';
import type { HelpFormValues } from './helpRequestHelpers';

type Props = {
  /**
   * Owned by the parent, which reads the same values when sending.
   */
  form: Form<HelpFormValues>;
  /**
   * Shows the button as loading while a request is under way.
   */
  isSubmitting: boolean;
  /**
   * Takes the typed number alone; the parent works out the country and changes both together.
   */
  onChangePhoneNumber: (phone: string) => void;
  /**
   * Not the form's own `submit`: the parent compares number and country first.
   */
  onSend: () => void;
};

export function FraudAccountInnerForm({ form, isSubmitting, onChangePhoneNumber, onSend }: Props) {
  const { navigate } = useNavigation();
  const { values, errors, change, check } = form;
  // What all the fields share, the phone included. Leaving a field checks that one alone, so the
  // shopper doesn't see errors for fields not reached yet.
  const field = (name: keyof HelpFormValues) => ({
    mandatory: true,
    value: values[name],
    errorMessage: errors[name],
    onBlur: () => check(name),
  });
  // Adds direct writing to `field`. The phone number uses `field` without it, as its changes must
  // go through the parent.
  const textField = (name: keyof HelpFormValues) => ({
    ...field(name),
    // The name is a computed key, so typing "Eve" in the first name changes `{ first_name: 'Eve'
    // }` and nothing else.
    onChangeText: (typed: string) => change({ [name]: typed }),
  });
  return (
    <View fsClass="fs-mask" style={styles.form}>
      <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.introduction}>
        {i18n.t('fraudAccountLockedView.formIntroduction')}
      </VorplaTextV2>
      <CountryPhoneTextInput
        {...field('phone_number')}
        country={values.country_code}
        onChangePhoneNumber={onChangePhoneNumber}
        onChangeCountry={() =>
          navigate('CountryPicker', {
            defaultCountry: values.country_code,
            countryList: [CountryCode.US, CountryCode.CA],
            // Changes the country and leaves the number as typed. The two may then disagree, which
            // is caught when the shopper sends.
            onPick: (country_code) => change({ country_code }),
          })
        }
        label={i18n.t('fraudAccountLockedView.mobilePhoneInputText')}
        accessibilityLabel={i18n.t('fraudAccountLockedView.accessibility.phoneTextInput')}
        keyboardType="numeric"
        autoComplete="tel"
        testID="phone"
        containerStyle={styles.phone}
      />
      <TextInput
        {...textField('first_name')}
        label={i18n.t('fraudAccountLockedView.firstNameInputText')}
        accessibilityLabel={i18n.t('fraudAccountLockedView.accessibility.firstNameTextInput')}
        autoComplete="given-name"
        testID="firstName"
      />
      <TextInput
        {...textField('last_name')}
        label={i18n.t('fraudAccountLockedView.lastNameInputText')}
        accessibilityLabel={i18n.t('fraudAccountLockedView.accessibility.lastNameTextInput')}
        autoComplete="family-name"
        testID="lastName"
      />
      <TextInput
        {...textField('email')}
        label={i18n.t('fraudAccountLockedView.emailInputText')}
        accessibilityLabel={i18n.t('fraudAccountLockedView.accessibility.emailTextInput')}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        textContentType="emailAddress"
        testID="email"
      />
      <TextInput
        {...textField('issue_description')}
        label={i18n.t('fraudAccountLockedView.issueDescription')}
        accessibilityLabel={i18n.t('fraudAccountLockedView.accessibility.issueDescription')}
        autoCapitalize="none"
        multiline
        style={styles.description}
        fsClass="fs-mask"
        testID="issue-description"
      />
      <StepStatus text={form.status} />
      <View style={styles.spacer} />
      <StepButton
        title={i18n.t('fraudAccountLockedView.sendHelpRequest')}
        accessibilityLabel={i18n.t('fraudAccountLockedView.accessibility.sendHelpRequestButton')}
        testID="send-help-request-button"
        isLoading={isSubmitting}
        onPress={onSend}
      />
    </View>
  );
}

/**
 * `flexGrow` on the form and the spacer pushes the button to the bottom when there is room to
 * spare; on a small screen the spacer shrinks to nothing.
 */
const styles = StyleSheet.create({
  form: { flexGrow: 1, gap: Spacing.EIGTH },
  phone: { marginBottom: 0 },
  introduction: { marginBottom: Spacing.EIGTH },
  description: { height: 140, textAlignVertical: 'top' },
  spacer: { flexGrow: 1 },
});
