/*
 * Shows one switch for tracking and sends each flip to the store as a consent request. If no
 * consent is known on mount, it first asks for the shopper's place and consent. While a request
 * runs the switch shows the shopper's own choice, and afterwards the consent that holds. A failure
 * brings a note whose retry repeats whatever failed, the choice or the first load.
 */
import { useEffect, useEffectEvent } from 'react';
import { getTranslationsFromRemoteConfig } from '@/core/i18n/contentTexts';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { selectCookieConsentStatus } from '@/core/flags/consentSelectors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { RetryNote } from '@/components/messages/RetryNote';
import { Page } from '@/components/page/Page';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { SettingSwitch } from '@/components/page/SettingSwitch';
import { selectCookieConsent, selectTrackingChoice } from '@/features/shopper/profile/model/menuSelectors';
import { getCookieConsentRequest } from '@/features/shopper/profile/model/menuSlice';
import { getIpDetailsAndCookieConsentRequest } from '@/features/shopper/profile/model/profileManagementSlice';
import { selectHasIpLookupFailed } from '@/features/shopper/profile/model/profileSelectors';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';

/** Whether the shopper allows tracking technologies. */
export function TrackingSettingsScreen() {
  const dispatch = useAppDispatch();
  const advice = useFailureAdvice();
  const status = useAppSelector(selectCookieConsentStatus);
  const consent = useAppSelector(selectCookieConsent);
  const choice = useAppSelector(selectTrackingChoice);
  const hasNoPlace = useAppSelector(selectHasIpLookupFailed);
  const disclaimer = useAppSelector((state) =>
    getTranslationsFromRemoteConfig<'trackingDisclaimerWithLocale', string>(
      selectAdminDashRemoteConfig(state),
      'trackingDisclaimerWithLocale',
    ),
  );

  const askWhatHolds = () => dispatch(getIpDetailsAndCookieConsentRequest());
  // As an effect event it reads the consent of the latest render without being a dependency, so
  // the effect below runs on mount alone and not at each change of consent.
  const presetIfUnknown = useEffectEvent(() => {
    if (!consent) askWhatHolds();
  });
  useEffect(() => presetIfUnknown(), []);
  // `acted: true` marks a choice of the shopper's own, as opposed to a preset, which is sent with
  // `acted: false`.
  const choose = (all: boolean) => dispatch(getCookieConsentRequest({ acted: true, all }));

  const isSending = status === 'fetching';
  const hasChosen = choice !== undefined;
  // A failed place lookup counts only while there is no consent to show and nothing is being sent.
  const hasFailed = status === 'error' || (hasNoPlace && !consent && !isSending);
  // A lost refusal has its own text, since it holds back events until the app is closed even
  // though it wasn't saved. A lost consent simply goes back.
  const failure = hasChosen
    ? choice
      ? 'settings.notSaved'
      : 'trackingSettingsView.refusalNotSaved'
    : 'settings.notLoaded';
  return (
    <Page>
      <SettingSwitch
        title={i18n.t('trackingSettingsView.allowTrackingTechnologies')}
        isOn={isSending && hasChosen ? choice : !!consent?.all}
        disabled={isSending}
        onChange={(isAllowed) => {
          // Reported before the choice is dispatched, so the event goes out under the consent that
          // held until this flip.
          GAEventCatalog.TrackingSettings.AllowTrackingToggle(isAllowed);
          choose(isAllowed);
        }}
      />
      {disclaimer ? (
        <VorplaTextV2 dynamicType="Footnote" color="info">
          {disclaimer}
        </VorplaTextV2>
      ) : null}
      {hasFailed ? (
        <RetryNote
          text={`${i18n.t(failure)} ${advice}`}
          onRetry={hasChosen ? () => choose(choice) : askWhatHolds}
        />
      ) : null}
    </Page>
  );
}
