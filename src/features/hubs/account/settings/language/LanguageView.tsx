/*
 * Lists the system default and the country's locales as radio buttons and sends the pressed one to
 * the store as a locale change with a restart. The mark comes from two sources: `stored`, read
 * from storage, and `choice`, the press that is under way. Spanish takes a detour when the shopper
 * isn't cleared for it: the choice then waits for the disclaimer modal, which sends the request
 * itself. A failed request puts the mark back on `stored`.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { useIsUSSpanishEnabled } from '@/core/flags/featureFlags';
import { currentLocale, i18n } from '@/core/i18n/i18n';
import { getLocale, getLocalesForCountry } from '@/core/i18n/locales';
import { getAppLanguage, getIsSystemLocale } from '@/core/storage/appStorage';
import { selectUserCountry, useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { updateUserLocaleRequest } from '@/core/i18n/localeActions';
import { LoadingDots } from '@/components/containers/LoadingDots';
import { RadioBox } from '@/components/inputs/RadioBox';
import { FormStatus } from '@/components/messages/FormStatus';
import { Page } from '@/components/page/Page';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectLocaleChangeStatus } from '@/features/shopper/profile/model/menuSelectors';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { describeSystemDefault, labelOf, phoneLocale, SPANISH, SYSTEM_DEFAULT } from './languageHelpers';
import { SpanishDisclaimerModal } from './SpanishDisclaimerModal';

async function readStoredChoice(): Promise<string> {
  const [followsSystem, language] = await Promise.all([getIsSystemLocale(), getAppLanguage()]);
  // A stored language counts only if the phone isn't followed. With followsSystem false and
  // 'fr-CA' stored the result is 'fr-CA'; with followsSystem true, or with no language stored, it
  // is SYSTEM_DEFAULT.
  return (!followsSystem && language) || SYSTEM_DEFAULT;
}

/** The app's language, among those of the shopper's country. A change restarts the app. */
export function LanguageView() {
  const dispatch = useAppDispatch();
  const advice = useFailureAdvice();
  const country = useAppSelector(selectUserCountry);
  const status = useAppSelector(selectLocaleChangeStatus);
  const isCleared = useAppSelector((state) => !!selectProfile(state)?.is_eligible_for_es_locale);
  const needsDisclaimer = useIsUSSpanishEnabled() && !isCleared;
  const [stored, setStored] = useState<string>();
  const [choice, setChoice] = useState<{ option: string; awaitsConsent: boolean }>();
  // Runs on mount and again when the modal closes and clears `choice`, because keeping English may
  // have changed what is stored.
  useEffect(() => {
    if (!choice) readStoredChoice().then(setStored, captureException);
  }, [choice]);

  // False both without a choice and while consent is awaited, so a status left in the store by an
  // earlier change shows neither dots nor an error here.
  const isSent = choice?.awaitsConsent === false;
  const isSending = isSent && status === 'inProgress';
  const hasFailed = isSent && status === 'error';
  // The pressed option is marked at once, even behind the open modal; after a failure the mark
  // returns to what storage held.
  const selected = choice && !hasFailed ? choice.option : stored;

  const choose = (option: string) => {
    const isSystemLocale = option === SYSTEM_DEFAULT;
    const locale = getLocale(country, isSystemLocale ? phoneLocale() : option);
    // Both halves of the second test are needed. With the system default marked, the phone's
    // language may resolve to another locale than the app now uses, and pressing it again must
    // then go through. After a failure the mark is back on `stored`, so pressing the failed option
    // again counts as a new choice.
    if (isSending || (option === selected && locale === currentLocale())) return;
    // Compares the resolved locale, not the option, so the system default on a Spanish phone asks
    // for consent as well.
    const awaitsConsent = needsDisclaimer && locale === SPANISH;
    setChoice({ option, awaitsConsent });
    if (awaitsConsent) return;
    dispatch(updateUserLocaleRequest({ locale, consented: false, isSystemLocale, triggerRestart: true }));
  };

  return (
    <>
      <Page>
        <VorplaTextV2 dynamicType="Subhead" color="info">
          {i18n.t('languageSettingView.intro')}
        </VorplaTextV2>
        <View role="radiogroup" aria-label={i18n.t('accountPage.languages')}>
          {[SYSTEM_DEFAULT, ...getLocalesForCountry(country)].map((option) => (
            <RadioBox
              key={option}
              title={labelOf(option)}
              subtitle={option === SYSTEM_DEFAULT ? describeSystemDefault(country, phoneLocale()) : undefined}
              titleRightComponent={isSending && option === selected ? <LoadingDots size={8} /> : null}
              isSelected={option === selected}
              onPress={() => choose(option)}
              containerStyle={styles.option}
            />
          ))}
        </View>
        {hasFailed ? <FormStatus text={`${i18n.t('languageSettingView.notChanged')} ${advice}`} /> : null}
      </Page>
      {choice?.awaitsConsent ? (
        <SpanishDisclaimerModal
          systemLocale={choice.option === SYSTEM_DEFAULT}
          closeModal={() => setChoice(undefined)}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ option: { minHeight: Spacing.FIFTYSIX, paddingHorizontal: 0 } });
