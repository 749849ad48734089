/*
 * Explains notifications on a full-screen page and, if the shopper agrees, registers the device
 * and then syncs the push permission. Agreeing, declining and the header's close action all end in
 * `close`, which records that the prompt was shown and then leaves. An error on the way is
 * reported but doesn't keep the shopper here.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { i18n } from '@/core/i18n/i18n';
import { setNotificationModalShown } from '@/core/storage/appStorage';
import { useAppDispatch } from '@/core/store/hooks';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { EnableNotification } from '@/components/illustrations/EnableNotification';
import { FullScreenModal } from '@/components/modals/FullScreenModal';
import { closeAction } from '@/components/modals/headerActions';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { registerDevice } from './model/pushDevice';
import { syncPushPermissionWithBrazeAndRedux } from './model/pushPermission';
import { useLeavePermissionPrompt } from './useLeavePermissionPrompt';

/**
 * Upper limit for the picture. Below it the picture takes the frame's width less a margin on
 * either side; on wide frames, such as tablets, it stops growing here.
 */
const PICTURE_WIDTH = 420;

/** Says why, before the system asks whether it may notify. */
export function NotificationPermissionModal() {
  const dispatch = useAppDispatch();
  const width = useFrameWidth();
  const leave = useLeavePermissionPrompt();

  // The write is not awaited, so leaving doesn't depend on storage; if it fails, the failure is
  // only reported. The flag is written here, on the way out, and not when the page appears.
  const close = () => {
    setNotificationModalShown('yes').catch(captureException);
    leave();
  };
  // Both steps share one `try`: if registering fails, the sync is skipped. `close` stands after
  // the `catch`, so it runs in either case.
  const allow = async () => {
    try {
      await registerDevice();
      // Comes after registering has finished, so that the sync sees the state that registering
      // left behind.
      await syncPushPermissionWithBrazeAndRedux(dispatch);
    } catch (error) {
      captureException(error);
    }
    close();
  };

  return (
    <FullScreenModal
      headerBarProps={{
        title: i18n.t('NotificationPermissionModal.title'),
        actionRight: closeAction(close),
        divider: true,
      }}
      buttonsOrientation="stacked"
      stackedButtonsProps={{
        primaryAction: true,
        primaryActionTitle: i18n.t('NotificationPermissionModal.mainButtonTitle'),
        primaryActionButtonType: BUTTON_TYPE.CONTAINED_DARKPURPLE,
        primaryButtonOnPress: allow,
        secondaryAction: true,
        secondaryActionTitle: i18n.t('NotificationPermissionModal.cancelButtonTitle'),
        secondaryButtonOnPress: close,
      }}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <EnableNotification width={Math.min(width - 2 * Spacing.SIXTEEN, PICTURE_WIDTH)} />
        <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" style={styles.centred}>
          {i18n.t('NotificationPermissionModal.header')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" color="info" style={styles.centred}>
          {i18n.t('NotificationPermissionModal.desc')}
        </VorplaTextV2>
      </ScrollView>
    </FullScreenModal>
  );
}

/**
 * The padding sits on the scrolled content, not on the scroll view, so it moves along with the
 * content.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: Spacing.SIXTEEN, padding: Spacing.SIXTEEN },
  centred: { textAlign: 'center' },
});
