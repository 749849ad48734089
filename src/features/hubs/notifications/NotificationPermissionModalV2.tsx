/*
 * Shows a full-page prompt with a rotating list of topics and one button to continue. Appearing is
 * logged and stored at once; pressing the button registers the device, syncs the permission and
 * then leaves, in that order. The rotation runs in a component of its own, with its own state and
 * timers, independent of the button.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { i18n } from '@/core/i18n/i18n';
import { setNotificationModalShown } from '@/core/storage/appStorage';
import { useAppDispatch } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { EnableNotification } from '@/components/illustrations/EnableNotification';
import { useFrameWidth } from '@/components/page/frame';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { registerDevice } from './model/pushDevice';
import { syncPushPermissionWithBrazeAndRedux } from './model/pushPermission';
import { useLeavePermissionPrompt } from './useLeavePermissionPrompt';

/**
 * Shown one at a time in this order, starting with the first. `key` ends up in the test ID, and
 * `title` is a translation key, not the text itself. `as const` keeps names and keys as literals
 * for the type checker.
 */
const topics = [
  { key: 'price-drops', title: 'notificationPermissionModal.priceDrops', icon: 'trending-down' },
  { key: 'new-deal', title: 'notificationPermissionModal.newDeal', icon: 'local-offer' },
  { key: 'new-features', title: 'notificationPermissionModal.newFeatures', icon: 'auto-awesome' },
  { key: 'brand-alerts', title: 'notificationPermissionModal.brandAlerts', icon: 'storefront' },
  {
    key: 'order-confirmations',
    title: 'notificationPermissionModal.orderConfirmations',
    icon: 'local-shipping',
  },
  {
    key: 'payment-reminders',
    title: 'notificationPermissionModal.paymentReminders',
    icon: 'event-available',
  },
] as const;

/**
 * Sent with both the landing and the continue event, as is `FLOW`, so the two can be matched in
 * the analytics.
 */
const ITEM = 'simple_signup_notification';
const FLOW = 'simple_signup';
/**
 * Time between the starts of two changes. A change takes two fades: it starts at 2000 ms, swaps
 * the topic at 2500 and is fully visible at 3000, until the next begins at 4000. Keep this above
 * twice `FADE_MS`, or a topic would start to vanish before it had fully appeared.
 */
const TOPIC_MS = 2000;
const FADE_MS = 500;

/** Names what pushes are about, before the system asks whether it may send them. Never shown twice. */
export function NotificationPermissionModalV2() {
  const dispatch = useAppDispatch();
  const width = useFrameWidth();
  const leave = useLeavePermissionPrompt();
  const [isAsking, setIsAsking] = useState(false);
  // Runs on mounting. The flag is stored when the prompt appears rather than when it is answered,
  // so quitting the app without pressing the button still counts as shown.
  useEffect(() => {
    GAEventCatalog.SimpleSignup.NotificationModalLanded(ITEM, FLOW);
    setNotificationModalShown('yes').catch(captureException);
  }, []);

  const allowNotifications = async () => {
    // Set before the first wait, so the button shows progress while the device is being
    // registered.
    setIsAsking(true);
    GAEventCatalog.SimpleSignup.NotificationModalContinuePressed(ITEM, FLOW);
    // The `catch` hangs on this call alone: a failed registration is reported, and the permission
    // sync still follows.
    await registerDevice().catch(captureException);
    await syncPushPermissionWithBrazeAndRedux(dispatch);
    leave();
  };

  return (
    <Page
      hasTopEdge
      testID="push-prompt"
      contentStyle={styles.page}
      foot={<PageButton title={i18n.t('continue')} isLoading={isAsking} onPress={allowNotifications} />}
    >
      <View>
        <VorplaTextV2 dynamicType="LargeTitle" accessibilityRole="header" style={styles.centred}>
          {i18n.t('notificationModal.header')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Title1" fontWeight="medium" color="info" style={styles.centred}>
          {i18n.t('notificationModal.subHeader')}
        </VorplaTextV2>
      </View>
      <EnableNotification width={width - Spacing.SIXTYFOUR} />
      <VorplaTextV2 dynamicType="Title2" fontWeight="bold" style={styles.centred}>
        {i18n.t('notificationModal.listItemsHeader')}
      </VorplaTextV2>
      <Topics />
    </Page>
  );
}

/**
 * Kept apart from the page so that each change of topic redraws only this part.
 */
function Topics() {
  const [index, setIndex] = useState(0);
  // The lazy initialiser creates a single animated value that survives redraws. A new one each
  // time would break off the running fade and start the effect again.
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: FADE_MS, useNativeDriver: true }).start();
    // Remembers the latest pending swap so that the cleanup can cancel it.
    let change: ReturnType<typeof setTimeout> | undefined;
    const timer = setInterval(() => {
      fade(0);
      // Waits until the old topic has faded out, so the swap itself is invisible.
      change = setTimeout(() => {
        // Wraps around: with six topics, index 5 is followed by (5 + 1) % 6 = 0. The updater form
        // is needed because the effect does not run again when the index changes, and a captured
        // `index` would remain 0.
        setIndex((shown) => (shown + 1) % topics.length);
        fade(1);
      }, FADE_MS);
    }, TOPIC_MS);
    // Both timers must go: stopping only the interval could leave a swap that fires after
    // unmounting. Before the first tick `change` is undefined, which `clearTimeout` accepts.
    return () => {
      clearInterval(timer);
      clearTimeout(change);
    };
  }, [opacity]);
  const { key, icon, title } = topics[index];
  return (
    <Animated.View testID={`push-topic-${key}`} style={[styles.topic, { opacity }]}>
      <MaterialIcon name={icon} size={30} color={theme.colors.action} />
      <VorplaTextV2 dynamicType="Title2" fontWeight="bold" color="secondary" style={styles.centred}>
        {i18n.t(title)}
      </VorplaTextV2>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center' },
  centred: { textAlign: 'center' },
  topic: { alignItems: 'center', gap: Spacing.FOUR },
});
