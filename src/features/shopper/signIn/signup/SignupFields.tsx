/*
 * Lays out the inputs of the sign-up form and connects each to its value, its error and its change
 * in the form object from the parent. The needs decide which inputs appear, and the same needs
 * shape the order in which the keyboard arrows walk through them. The form holds all values; the
 * only state here is whether the calendar is open. Where the address is asked for, the address
 * fields take the place of the consent boxes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Form } from '@/components/hooks/useForm';
import { CheckBoxWithInput } from '@/components/inputs/CheckBoxWithInput';
import { ChoiceField } from '@/components/inputs/ChoiceField';
import { TextInput } from '@/components/inputs/TextInput';
import { LegalText } from '@/components/links/LegalText';
import { Spacing } from '@/components/styles/spacing';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { getUrl } from '@/core/utils/links';
import { AddressFields } from '@/features/shopper/address/fields/AddressFields';
import { getStates } from '@/features/shopper/address/model/regionHelpers';

import { DateOfBirthField } from './DateOfBirthField';
import { FormKeyboardBar } from './FormKeyboardBar';
import type { SignupNeeds, SignupValues } from '../model/signupHelpers';
import { SsnField } from './SsnField';
import { useFieldOrder } from './useFieldOrder';

type SignupFieldsProps = { form: Form<SignupValues>; needs: SignupNeeds; dobFieldEditable: boolean };

/** Who the new shopper is. */
export function SignupFields({ form, needs, dobFieldEditable }: SignupFieldsProps) {
  const { values, errors, change, check } = form;
  // Kept here and not in the date field, because the keyboard arrows open the calendar as well.
  const [isCalendarOpen, setIsCalendarOpen] = useState(false);
  // The fields that the arrows visit, in the order in which they are drawn; the two must be
  // changed together. With neither email nor number needed, this leaves first name, last name and
  // date of birth. The province and the address are not part of the walk.
  const order = (['first_name', 'last_name', 'dob', 'email', 'ssn'] as const).filter(
    (field) => (field !== 'email' || needs.email) && (field !== 'ssn' || needs.ssn),
  );
  // With the calendar in use, the date of birth has no text input to focus, so moving to it opens
  // the calendar instead.
  const fields = useFieldOrder<(typeof order)[number]>(
    order,
    dobFieldEditable ? {} : { dob: () => setIsCalendarOpen(true) },
  );
  const keyboardBar = {
    inputAccessoryViewStyle: styles.keyboardBar,
    inputAccessoryViewElements: (
      <FormKeyboardBar
        onPrevious={fields.hasPrevious ? () => fields.move(-1) : undefined}
        onNext={fields.hasNext ? () => fields.move(1) : undefined}
        onEmailDomain={
          fields.current === 'email'
            ? (domain) => change({ email: values.email.replace(/@.*$/, '') + domain })
            : undefined
        }
      />
    ),
  };

  // Each input passes on only its own key, so the inputs do not overwrite one another. The names
  // and the email are also checked when they lose focus, so their errors can show before the form
  // is sent. The register and keyboard props are spread first, which lets the props written after
  // them win.
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <TextInput
          {...fields.register('first_name')}
          {...keyboardBar}
          label={i18n.t('firstNameInputText')}
          accessibilityLabel={i18n.t('signupViewAuthV5.accessibility.firstNameTextInput')}
          value={values.first_name}
          errorMessage={errors.first_name}
          onChangeText={(first_name) => change({ first_name })}
          onBlur={() => check('first_name')}
          textContentType="givenName"
          autoComplete="given-name"
          autoCorrect={false}
          containerStyle={styles.half}
          testID="firstName"
        />
        <TextInput
          {...fields.register('last_name')}
          {...keyboardBar}
          label={i18n.t('lastNameInputText')}
          accessibilityLabel={i18n.t('signupViewAuthV5.accessibility.lastNameTextInput')}
          value={values.last_name}
          errorMessage={errors.last_name}
          onChangeText={(last_name) => change({ last_name })}
          onBlur={() => check('last_name')}
          textContentType="familyName"
          autoComplete="family-name"
          autoCorrect={false}
          containerStyle={styles.half}
          testID="lastName"
        />
      </View>
      <DateOfBirthField
        value={values.dob}
        errorMessage={errors.dob}
        isEditable={dobFieldEditable}
        isOpen={isCalendarOpen}
        onOpenChange={setIsCalendarOpen}
        onChange={(dob) => change({ dob })}
      />
      {needs.email ? (
        <TextInput
          {...fields.register('email')}
          {...keyboardBar}
          label={i18n.t('emailInputText')}
          accessibilityLabel={i18n.t('signupViewAuthV5.accessibility.emailTextInput')}
          value={values.email}
          errorMessage={errors.email}
          onChangeText={(email) => change({ email })}
          onBlur={() => check('email')}
          keyboardType="email-address"
          autoCapitalize="none"
          autoCorrect={false}
          autoComplete="email"
          textContentType="emailAddress"
          testID="email"
        />
      ) : null}
      {needs.province ? (
        <ChoiceField
          label={i18n.t('provinceInputText')}
          choices={getStates('CA')}
          value={values.province}
          onChoose={(province) => change({ province })}
          errorMessage={errors.province}
          testID="province"
        />
      ) : null}
      {needs.ssn ? (
        <SsnField
          {...fields.register('ssn')}
          {...keyboardBar}
          value={values.ssn}
          errorMessage={errors.ssn}
          onChangeText={(ssn) => change({ ssn })}
        />
      ) : null}
      {needs.address ? (
        <AddressFields values={values} errors={errors} onChange={change} />
      ) : (
        <Consents form={form} />
      )}
    </View>
  );
}

/**
 * Drawn only where no address is asked for. In the other case the shopper has no box to tick, so
 * the terms must already be accepted in the form's initial values, or sending would depend on a
 * field that cannot be seen.
 */
function Consents({ form: { values, errors, change } }: { form: Form<SignupValues> }) {
  // The addresses come from the current configuration. The user agreement goes through getUrl
  // first, while the electronic delivery address is used as it stands.
  const { userAgreementUrl, electronicDeliveryUrl } = ConfigMap.getCurrent().legalUrls;
  return (
    <View style={styles.consents}>
      <CheckBoxWithInput
        testID="tos"
        accessibilityLabel={i18n.t('signupViewAuthV5.accessibility.tos')}
        value={values.tos}
        immediateUpdateOnValueChange
        onChange={(tos) => {
          // A report of the value that the form already holds is dropped, so it does not count as
          // a change by the shopper.
          if (tos !== values.tos) change({ tos });
        }}
        error={!!errors.tos}
        errorMessage={errors.tos}
        contentElement={
          <LegalText
            dynamicType="Caption1"
            parts={[
              i18n.t('signupViewAuthV5.tosUSText'),
              { text: i18n.t('signupViewAuthV5.userAgreementLinkText'), url: getUrl(userAgreementUrl) },
              i18n.t('signupViewAuthV5.esignUSText'),
              { text: i18n.t('signupViewAuthV5.esignLinkText'), url: electronicDeliveryUrl },
            ]}
          />
        }
      />
      <CheckBoxWithInput
        testID="marketing"
        accessibilityLabel={i18n.t('signupViewAuthV5.accessibility.mktSMSaccessibilityLabel')}
        value={values.mkt_sms}
        immediateUpdateOnValueChange
        onChange={(mkt_sms) => {
          // The same guard as for the terms. This box is given no error to show, since marketing
          // messages are a free choice.
          if (mkt_sms !== values.mkt_sms) change({ mkt_sms });
        }}
        contentElement={<LegalText dynamicType="Caption1" parts={[i18n.t('signupViewAuthV5.marketing')]} />}
      />
    </View>
  );
}

/**
 * Both names share one row in equal halves. The keyboard bar spreads its content over the full
 * width.
 */
const styles = StyleSheet.create({
  column: { gap: Spacing.FOUR },
  row: { flexDirection: 'row', gap: Spacing.EIGTH + Spacing.FOUR },
  half: { flex: 1 },
  keyboardBar: { justifyContent: 'space-between' },
  consents: { gap: Spacing.EIGTH + Spacing.FOUR, marginTop: Spacing.FOUR },
});
