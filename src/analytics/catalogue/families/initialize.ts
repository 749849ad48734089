import { SetMobileProductEvent } from '../../events/productEvents';
import { type Text, engagementEvent, event } from '../event';
import { Events } from '../events';

export const initializeFamily = () => ({ SetMobileProductEvent });

export const screenFamily = () => {
  const logView = event('screen_view', (screen?: Text) => ({ screen_name: screen, screen_class: screen }), {
    only: 'analytics',
    tag: false,
  });
  const logCardTab = engagementEvent(Events.VIRTUAL_CARD_TAB_VIEWED);
  return {
    /** The service's own event is named after the screen. */
    trackScreen: (screen: string) => {
      logView(screen);
      event(screen, undefined, { only: 'product' })();
      if (screen === 'CardRoot') logCardTab();
    },
  };
};
