import { registerRootComponent } from 'expo';
import { keepBootSplash, withUpdates } from '@/platform/app';
import { localBackEnd } from '@/platform/backEndOrigin';
import { captureException } from '@/platform/crashReporting';
import { EventClientBase } from '@/platform/eventClient';
import { createChannel, setBackgroundMessageHandler } from '@/platform/notifications';
import { setUpStandIns } from '@/platform/standIn';
import { buildSettings } from '@/core/config/buildSettings';
import { ConfigMap } from '@/core/config/configMap';
import { isCurrentStage, Stage } from '@/core/config/stage';
import { injectStore } from '@/core/http/client';
import { stateStore } from '@/core/store/store';
import { PlatformIsIOS } from '@/core/utils/general';
import { injectStoreToAnalytics } from '@/analytics/events/consentGate';
import { injectStoreForEvents } from '@/analytics/events/MobileProductEvent';
import { registerFonts } from '@/components/styles/fonts';
import { injectStoreForStoreDirectorySagas } from '@/features/storeDirectory/contentCards';
import { App } from './App';
import { preloadFirstScreen } from './root/AppNavigator';
import { injectStoreForNotifications, NOTIFICATION_CHANNEL, showMessage } from './push';

/** Prepares what must be there before any screen, then puts the app on screen. */
export function registerApp(): void {
  setUpStandIns({
    isDemo: !isCurrentStage(Stage.PRODUCTION),
    localBackEnd: localBackEnd(buildSettings.LOCAL_BACK_END),
  });
  keepBootSplash();
  registerFonts();

  // Android shows what arrives in the background by itself.
  setBackgroundMessageHandler((message) => {
    if (PlatformIsIOS) showMessage(message);
  });
  createChannel(NOTIFICATION_CHANNEL);

  EventClientBase.setAddress(ConfigMap.getDefault().urls.eventCollector);
  injectStore(stateStore);
  injectStoreForEvents(stateStore);
  injectStoreForNotifications(stateStore);
  injectStoreForStoreDirectorySagas(stateStore);
  injectStoreToAnalytics(stateStore);

  preloadFirstScreen().catch(captureException);
  registerRootComponent(withUpdates(App));
}
