/*
 * Shows a partner's gift flow in a page, reports a chosen gift, and opens the flow's links outside
 * the page.
 */
import { useNavigation } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { logCustomEvent } from '@/platform/engagement';
import { GiftFlowView } from '@/platform/giftFlow';
import { canOpenURL, openURL } from '@/platform/linking';
import { BRAZE_CUSTOM_EVENTS } from '@/analytics/events/brazeEvents';
import { closeAction } from '@/components/modals/headerActions';
import { PageFrame } from '@/components/page/PageFrame';

export function NiftGiftCard() {
  const navigation = useNavigation();
  // Goes back at once, without waiting for the check. A link that the phone can't open is dropped
  // silently, while a failure of either call is reported.
  const followLink = (url: string) => {
    navigation.goBack();
    canOpenURL(url)
      .then((canOpen) => (canOpen ? openURL(url) : undefined))
      .catch(captureException);
  };
  return (
    <PageFrame header={{ actionRight: closeAction(navigation.goBack) }}>
      <GiftFlowView
        onLink={followLink}
        onGiftSelected={() => logCustomEvent(BRAZE_CUSTOM_EVENTS.NIFT_PROCESSED)}
      />
    </PageFrame>
  );
}
