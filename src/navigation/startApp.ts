/*
 * Prepares the platform, registers what handles notifications, and hands the one store to the
 * services before the root component is given back. No call is awaited, so the component is
 * returned at once, while work that a call has started may still be going on. Nothing is rendered
 * here: whoever calls gets a component and puts it on screen.
 */
import type { ComponentType } from 'react';
import { keepBootSplash, withUpdates } from '@/platform/app';
import { prepareBackButton } from '@/platform/backButton';
import { EventClientBase } from '@/platform/eventClient';
import { createChannel, setBackgroundMessageHandler } from '@/platform/notifications';
import { prepareKeyboardUse } from '@/platform/keyboardUse';
import { drawRowsWhileScrolling } from '@/platform/lists';
import { ConfigMap } from '@/core/config/configMap';
import { injectStore } from '@/core/http/client';
import { stateStore } from '@/core/store/store';
import { PlatformIsIOS } from '@/core/utils/general';
import { injectStoreToAnalytics } from '@/analytics/events/consentGate';
import { injectStoreForEvents } from '@/analytics/events/MobileProductEvent';
import { loadIconFont } from '@/components/icons/loadIconFont';
import { injectStoreForStoreDirectorySagas } from '@/features/shopper/contentCards/model/contentCards';
import { App } from './App';
import { injectStoreForNotifications, NOTIFICATION_CHANNEL, showMessage } from './push';

/** Joins the services with the store, and answers the app to put on screen. */
export function startApp(): ComponentType {
  keepBootSplash();
  loadIconFont();
  prepareKeyboardUse();
  prepareBackButton();
  drawRowsWhileScrolling();

  // Android shows what arrives in the background by itself.
  setBackgroundMessageHandler((message) => {
    if (PlatformIsIOS) showMessage(message);
  });
  createChannel(NOTIFICATION_CHANNEL);

  // A function and not a string: the current config is looked up when the client calls it, not on
  // this line.
  EventClientBase.setAddress(() => ConfigMap.getCurrent().urls.eventCollector);
  // These five get the same store instance, and get it before the root component is returned for
  // drawing.
  injectStore(stateStore);
  injectStoreForEvents(stateStore);
  injectStoreForNotifications(stateStore);
  injectStoreForStoreDirectorySagas(stateStore);
  injectStoreToAnalytics(stateStore);

  return withUpdates(App);
}
