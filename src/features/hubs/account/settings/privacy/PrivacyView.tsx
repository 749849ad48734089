/*
 * Loads the shopper's data sharing choice on mount and lets them change it with a switch. The
 * store holds the answer that counts, while `wanted` remembers the last flip on this page.
 * Comparing the two once a request has ended shows whether the flip was saved. Loading and failure
 * take over the page only until the first flip; after that they show at the switch.
 */
import { useEffect, useState } from 'react';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { openUrl } from '@/core/utils/openUrl';
import { FormStatus } from '@/components/messages/FormStatus';
import { Page } from '@/components/page/Page';
import { Row } from '@/components/page/Row';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { SettingSwitch } from '@/components/page/SettingSwitch';
import {
  selectHasOptedOutOfSharing,
  selectSharingChoiceStatus,
} from '@/features/shopper/profile/model/menuSelectors';
import {
  getDataSharingConsentRequest,
  setDataSharingConsentRequest,
} from '@/features/shopper/profile/model/menuSlice';

/** Where a shopper in the US opts out of the sharing of their data with partners. */
export function PrivacyView() {
  const dispatch = useAppDispatch();
  const advice = useFailureAdvice();
  const hasOptedOut = useAppSelector(selectHasOptedOutOfSharing);
  const status = useAppSelector(selectSharingChoiceStatus);
  // Undefined until the switch is first moved, which is what tells a failed load from a failed
  // save.
  const [wanted, setWanted] = useState<boolean>();
  useEffect(() => {
    dispatch(getDataSharingConsentRequest());
  }, [dispatch]);

  const isUnanswered = status === 'initial' || status === 'fetching';
  const hasChosen = wanted !== undefined;
  return (
    <Page
      isLoading={isUnanswered && !hasChosen}
      hasFailed={status === 'error' && !hasChosen}
      failedText={i18n.t('settings.notLoaded')}
      onRetry={() => dispatch(getDataSharingConsentRequest())}
    >
      <VorplaTextV2 dynamicType="Body" color="info">
        {i18n.t('privacyView.intro')}
      </VorplaTextV2>
      <SettingSwitch
        title={i18n.t('privacyView.optOut')}
        subtitle={i18n.t('privacyView.optOutSubtext')}
        isOn={isUnanswered && hasChosen ? wanted : hasOptedOut}
        disabled={isUnanswered}
        onChange={(optsOut) => {
          // Opting out with false in the store: while the request runs, the switch shows `wanted`,
          // true, and is disabled. If the request fails, the switch falls back to the store's
          // false, and true against false brings up the "not saved" text.
          setWanted(optsOut);
          dispatch(setDataSharingConsentRequest(optsOut));
        }}
      />
      {hasChosen && !isUnanswered && wanted !== hasOptedOut ? (
        <FormStatus text={`${i18n.t('settings.notSaved')} ${advice}`} />
      ) : null}
      <Row
        icon="description"
        title={i18n.t('PrivacyPolicyLabel')}
        onPress={() => openUrl(ConfigMap.getCurrent().legalUrls.privacyUrl)}
      />
    </Page>
  );
}
