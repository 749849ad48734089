/*
 * Asks the shopper to choose between Spanish and English and carries out the answer. Accepting
 * sends a consented locale request that restarts the app, and the store's status then drives the
 * loading button and the error text. Declining sets US English directly, without that request, and
 * closes the modal. The modal is used from the language page and after login, and each passes its
 * own `closeModal`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { CountryCode } from '@/core/config/countryCode';
import { updateLocaleManually } from '@/core/i18n/applyLocale';
import { i18n } from '@/core/i18n/i18n';
import { setSeenSpanishDisclaimer } from '@/core/storage/appStorage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { updateUserLocaleRequest } from '@/core/i18n/localeActions';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { FormStatus } from '@/components/messages/FormStatus';
import { FocusModal } from '@/components/modals/FocusModal';
import { Spacing } from '@/components/styles/spacing';
import { selectLocaleChangeStatus } from '@/features/shopper/profile/model/menuSelectors';
import { SPANISH } from './languageHelpers';

type Props = {
  /** Spanish is wanted because the phone is in Spanish. */
  systemLocale: boolean;
  /**
   * Runs after English was kept, not after Spanish was accepted. The language page clears its
   * choice here; the login hook restarts the app.
   */
  closeModal: () => void;
};

/** Some documents come in English only: a shopper who isn't cleared for Spanish accepts that first. */
export function SpanishDisclaimerModal({ systemLocale, closeModal }: Props) {
  const dispatch = useAppDispatch();
  const advice = useFailureAdvice();
  const [hasAccepted, setHasAccepted] = useState(false);
  // An earlier change's failure isn't this one's.
  const status = useAppSelector((state) => (hasAccepted ? selectLocaleChangeStatus(state) : 'initial'));
  // Showing the modal is enough to count as seen, whatever the answer. The login hook reads this
  // mark and doesn't offer Spanish again.
  useEffect(() => {
    setSeenSpanishDisclaimer(true).catch(captureException);
    GAEventCatalog.Language.spanishDisclaimerModalSeen();
  }, []);

  const switchToSpanish = () => {
    // From now on the store's status is taken as this request's. A failure leaves the modal open
    // with both buttons usable, so the shopper can try again or keep English.
    setHasAccepted(true);
    dispatch(
      updateUserLocaleRequest({
        locale: SPANISH,
        consented: true,
        isSystemLocale: systemLocale,
        triggerRestart: true,
      }),
    );
  };
  // The catch stands before the `then`, so the modal closes even if English couldn't be set.
  // `false` is passed only where Spanish came from following the phone, the same value the login
  // hook passes.
  const keepEnglish = () =>
    updateLocaleManually(CountryCode.US, 'en-US', systemLocale ? false : undefined)
      .catch(captureException)
      .then(closeModal);

  return (
    <FocusModal
      headerTitle={i18n.t('spanishDisclaimerModal.title')}
      headerSubTitle={i18n.t('spanishDisclaimerModal.subTitle')}
      stackedButtonsProps={{
        primaryAction: true,
        primaryActionTitle: i18n.t('spanishDisclaimerModal.switchToSpanish'),
        primaryActionIsLoading: status === 'inProgress',
        primaryButtonOnPress: switchToSpanish,
        secondaryAction: true,
        secondaryActionTitle: i18n.t('spanishDisclaimerModal.keepEnglish'),
        secondaryActionButtonType: BUTTON_TYPE.OUTLINED_DARKPURPLE,
        secondaryActionDisabled: status === 'inProgress',
        secondaryButtonOnPress: keepEnglish,
      }}
    >
      <View style={styles.failure}>
        <FormStatus text={status === 'error' ? `${i18n.t('spanishDisclaimerModal.error')} ${advice}` : ''} />
      </View>
    </FocusModal>
  );
}

const styles = StyleSheet.create({
  failure: { alignSelf: 'stretch', paddingHorizontal: Spacing.TWENTYFOUR, paddingBottom: Spacing.EIGTH },
});
