/*
 * Takes the nine-digit number, checks its length and hands it to useJoin with the request that
 * suits the shopper's standing. That standing comes from the stored status, which is asked for
 * anew when the screen opens. The number lives in the form's state and in the request's body; it
 * must not be put in the store. Where the toggle doesn't require a number, the shopper can skip to
 * joining by address.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { ConfigMap } from '@/core/config/configMap';
import { addLocaleToUrl } from '@/core/i18n/applyLocale';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useForm } from '@/components/hooks/useForm';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { LegalText } from '@/components/links/LegalText';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { fieldOf, MaskedTextInput } from '../common/formFields';
import { JoinTerms } from '../common/JoinTerms';
import { StepPage } from '../common/StepPage';
import { useCheckVorplaUp } from '../model/membershipRules';
import { bareSsn, isFullSsn } from '../ssn/ssnHelpers';
import { getVorplaUpStatusRequest } from '../model/vorplaUpActions';
import { applyVorplaUp, verifyLegacySSN } from '../model/vorplaUpApi';
import { selectVorplaUp } from '../model/vorplaUpSelectors';
import { useJoin } from './useJoin';

/** Joins with the SSN (in Canada the SIN), or verifies that of a member who joined without one. */
export function UploadSSNView() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Decides at the submit which request is sent: true verifies the number of an existing member,
  // false applies for membership.
  const isLegacyUser = useCheckVorplaUp(useAppSelector(selectVorplaUp));
  const { isJoining, join } = useJoin();
  const { toggles, urls } = ConfigMap.getCurrent();
  const events = GAEventCatalog.VorplaUp;
  // Fills the placeholder in the title and in the length error, so that both name the right kind
  // of number.
  const number = { number: i18n.t(ConfigMap.isUserUS() ? 'uploadSSN.ssn' : 'uploadSSN.sin') };

  // Runs once per mount, as dispatch stays the same. The fresh status matters because isLegacyUser
  // and the comparison in useJoin after a lost answer both rest on it.
  useEffect(() => {
    GAEventCatalog.VorplaUp.SSNVerificationPromptViewed();
    dispatch(getVorplaUpStatusRequest());
  }, [dispatch]);

  const form = useForm({
    initialValues: { social_security: '' },
    // '219-09-999' has eight digits and stops here with the error, while '219-09-9999' passes.
    validate: ({ social_security }) =>
      isFullSsn(social_security) ? {} : { social_security: i18n.t('uploadSSN.SSNLengthError', number) },
    // The separators typed or masked in are taken out first: '219-09-9999' is sent as '219099999'.
    onSubmit: ({ social_security }) =>
      void join({
        send: isLegacyUser ? verifyLegacySSN : applyVorplaUp,
        body: { ssn: bareSsn(social_security), address_id: null },
        failedText: 'uploadSSN.unableToSubmitSSN',
        onSend: events.JoinVorplaUpWithSSN,
        onJoined: (record) =>
          !isLegacyUser && record?.verification_status ? events.NewSSNVerified() : events.LegacySSNVerified(),
      }),
  });

  // Does nothing during a join, which would otherwise go on behind another screen. The field is
  // emptied before leaving because navigate keeps this screen mounted underneath, number and all.
  const skip = () => {
    if (isJoining) return;
    events.SkipSSNVerification();
    form.reset({ social_security: '' });
    navigation.navigate('SelectAddress');
  };

  return (
    <StepPage
      title={i18n.t('uploadSSN.title', number)}
      description={`${i18n.t('uploadSSN.description1')} ${i18n.t('uploadSSN.description2')}`}
      fsClass="fs-mask"
      foot={
        <>
          <JoinTerms />
          <PageButton title={i18n.t('joinButtontext')} isLoading={isJoining} onPress={() => form.submit()} />
          {toggles.isSSNRequiredForVorplaUp ? null : (
            <PageButton kind="quiet" title={i18n.t('uploadSSN.skipeStepLinkText')} onPress={skip} />
          )}
        </>
      }
    >
      <MaskedTextInput
        {...fieldOf(form, 'social_security', i18n.t('uploadSSN.textBoxLabel'))}
        onBlur={undefined}
        onSubmitEditing={() => form.submit()}
      />
      <View style={styles.note}>
        <MaterialIcon name="lock" size={18} color={theme.colors.subTextV2} />
        <LegalText
          dynamicType="Footnote"
          style={styles.noteText}
          parts={[
            `${i18n.t('uploadSSN.secureInformationText')} `,
            { text: i18n.t('uploadSSN.learnMoretext'), url: addLocaleToUrl(urls.shopperVorplaUpSupport) },
          ]}
        />
      </View>
    </StepPage>
  );
}

/**
 * flexShrink lets the long text wrap beside the icon. React Native's default of 0 would push it
 * out of the row.
 */
const styles = StyleSheet.create({
  note: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.EIGTH },
  noteText: { flexShrink: 1 },
});
