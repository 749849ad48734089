/*
 * Draws the sign-up form around its fields: progress, title, a notice about a double account,
 * legal text, status and the send button. The page and the sheet share this layout and differ in
 * their texts and in when the button can be pressed. Values and sending belong to the form object
 * from the parent; only the double account is read from the store here.
 */
import { useEffect, useRef } from 'react';
import { type ScrollView, StyleSheet } from 'react-native';

import type { Form } from '@/components/hooks/useForm';
import { type LegalPart, LegalText } from '@/components/links/LegalText';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ConfigMap } from '@/core/config/configMap';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { getUrl } from '@/core/utils/links';
import { announceForAccessibility } from '@/platform/screenReader';
import { selectDuplicateAccount } from '@/features/shopper/auth/model/steps/stepSelectors';

import { SignupProgress } from '../common/SignupProgress';
import { StepButton } from '../common/StepButton';
import { StepFrame } from '../common/StepFrame';
import { StepStatus } from '../common/StepStatus';
import { StepTitle } from '../common/StepTitle';
import { DuplicateAccountError } from './DuplicateAccountError';
import { SignupFields } from './SignupFields';
import type { SignupNeeds, SignupValues } from '../model/signupHelpers';

type SignupViewProps = {
  isInBottomSheet: boolean;
  form: Form<SignupValues>;
  needs: SignupNeeds;
  dobFieldEditable: boolean;
  isSubmitting: boolean;
};

/** The sign-up form, on its page and in the sheet. */
export function SignupView({
  isInBottomSheet,
  form,
  needs,
  dobFieldEditable,
  isSubmitting,
}: SignupViewProps) {
  const { values } = form;
  const scroll = useRef<ScrollView>(null);
  const duplicate = useAppSelector(selectDuplicateAccount);
  // No answer yet and an answer without a double account both count as false.
  const isDuplicate = !!duplicate?.is_duplicate_account;
  // Depends on the flag alone, so typing while the notice is up does not scroll the form away from
  // the field in use. The parent clears the error before each sending, so a repeated answer turns
  // the flag on anew and scrolls again.
  useEffect(() => {
    if (!isDuplicate) return;
    // The notice stands above the fields, the button that brought it below them.
    scroll.current?.scrollTo({ y: 0 });
    // The notice appears far from the button that has the focus, so a screen reader has to be told
    // of it.
    announceForAccessibility(i18n.t('signupViewAuthV5.duplicateAccountTitle'));
  }, [isDuplicate]);

  // Only the sheet holds the button back, until both names, the date and the street have some
  // text; whether they are valid is left to the validation. On the page the button can be pressed
  // with an empty form, which is how the missing fields get their errors.
  const isUnfinished =
    isInBottomSheet && !(values.first_name && values.last_name && values.dob && values.street);
  // The notice takes the names from the form as they stand, so it follows any correction made
  // while it is shown.
  return (
    <StepFrame isInBottomSheet={isInBottomSheet} scrollRef={scroll} fsClass="fs-unmask">
      <SignupProgress fill={0.43} />
      <StepTitle
        title={i18n.t(isInBottomSheet ? 'simpleSignupView.title' : 'signupViewAuthV5.title')}
        subtitle={i18n.t(isInBottomSheet ? 'simpleSignupView.subtitle' : 'signupViewAuthV5.legalNameWarning')}
      />
      {isDuplicate ? (
        <DuplicateAccountError
          firstName={values.first_name}
          lastName={values.last_name}
          lastTwoDigitsPhone={duplicate.phone_last_two_digits}
        />
      ) : null}
      <SignupFields form={form} needs={needs} dobFieldEditable={dobFieldEditable} />
      {isInBottomSheet ? <LegalText parts={webBankParts()} style={styles.legal} /> : null}
      <StepStatus text={form.status} />
      <StepButton
        title={i18n.t('signupViewAuthV5.submitButton')}
        accessibilityHint={i18n.t('signupViewAuthV5.accessibility.signUpButton')}
        testID="signupButtonTitle"
        disabled={isUnfinished}
        isLoading={isSubmitting}
        onPress={() => form.submit()}
      />
      {isInBottomSheet ? (
        <VorplaTextV2 dynamicType="Caption2" fontWeight="normal">
          {i18n.t('simpleSignupView.webBankPersonalInfoLegalText.disclosure')}
        </VorplaTextV2>
      ) : null}
    </StepFrame>
  );
}

/**
 * Builds one sentence from seven translated parts, in reading order. The even parts are links: 2
 * and 6 to the user agreement, 4 to the privacy text.
 */
function webBankParts(): LegalPart[] {
  const { userAgreementUrl, privacyUrl } = ConfigMap.getCurrent().legalUrls;
  const agreement = getUrl(userAgreementUrl);
  // The cast is needed because the key is put together at run time. The type checker therefore
  // cannot notice a part that has no translation.
  const text = (part: number) =>
    i18n.t(`simpleSignupView.webBankPersonalInfoLegalText.part${part}` as TextKey);
  return [
    text(1),
    { text: text(2), url: agreement },
    text(3),
    { text: text(4), url: privacyUrl },
    text(5),
    // The permission is a section of the agreement.
    { text: text(6), url: agreement },
    text(7),
  ];
}

const styles = StyleSheet.create({ legal: { marginTop: Spacing.SIXTEEN } });
