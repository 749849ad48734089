/*
 * Asks for the push setting when the screen opens and shows it as a switch, with a note to try
 * again if that failed. The value and the state of the request live in the store, and this view
 * reads them through selectors. A press on the switch goes to `switchChangeHandler`, which is
 * handed `dispatch` to do the rest.
 */
import { useEffect } from 'react';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { RetryNote } from '@/components/messages/RetryNote';
import { Page } from '@/components/page/Page';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { SettingSwitch } from '@/components/page/SettingSwitch';
import { switchChangeHandler } from '@/features/hubs/notifications/model/pushPermission';
import {
  selectAreNotificationSettingsLoading,
  selectArePushesOn,
  selectHaveNotificationSettingsFailed,
} from '@/features/shopper/profile/model/menuSelectors';
import { getNotificationSettingsRequest } from '@/features/shopper/profile/model/menuSlice';

/** Whether the shopper gets pushes about offers. */
export function NotificationSettingsView() {
  const dispatch = useAppDispatch();
  // Needed only in the note about a failure, but a hook has to be called on each render.
  const advice = useFailureAdvice();
  // The back end keeps no setting for a guest.
  const isGuest = useIsAGuestUser();
  const isOn = useAppSelector(selectArePushesOn);
  // Disables the switch, so that the shopper can't change a setting that is still being loaded.
  const isLoading = useAppSelector(selectAreNotificationSettingsLoading);
  const hasFailed = useAppSelector(selectHaveNotificationSettingsFailed);
  // Runs again if `isGuest` changes, so a guest who becomes a full user here gets the setting
  // without reopening the screen.
  useEffect(() => {
    if (!isGuest) dispatch(getNotificationSettingsRequest());
  }, [dispatch, isGuest]);

  return (
    <Page fsClass="fs-mask">
      <VorplaTextV2 dynamicType="Subhead" color="info">
        {i18n.t('notificationSettingsView.pageTitle')}
      </VorplaTextV2>
      <SettingSwitch
        title={i18n.t('notificationSettingsView.Marketing')}
        subtitle={i18n.t('notificationSettingsView.MarketingSubtext')}
        isOn={isOn}
        disabled={isLoading}
        onChange={(wanted) => switchChangeHandler(wanted, dispatch)}
      />
      {hasFailed ? (
        <RetryNote
          text={`${i18n.t('settings.notLoaded')} ${advice}`}
          onRetry={() => dispatch(getNotificationSettingsRequest())}
        />
      ) : null}
    </Page>
  );
}
