/*
 * Gathers the product event setter and a screen tracker that turns one screen name into several
 * events.
 */
import { SetMobileProductEvent } from '../../events/productEvents';
import { type Text, engagementEvent, event, inTurn } from '../event';
import { Events } from '../events';

export const initializeFamily = () => ({ SetMobileProductEvent });

export const screenFamily = () => {
  const ofScreen = (screen?: Text) => ({ screen_name: screen, screen_class: screen });
  const logCardTab = engagementEvent(Events.VIRTUAL_CARD_TAB_VIEWED);
  return {
    trackScreen: inTurn<[screen?: Text]>(
      event('screen_view', ofScreen, { only: 'analytics', tag: false }),
      event((screen) => screen, undefined, { only: 'product' }),
      (screen) => {
        // The match is exact and case-sensitive: 'CardRoot' also logs the card tab view, while
        // 'cardRoot' or undefined logs nothing extra.
        if (screen === 'CardRoot') logCardTab();
      },
    ),
  };
};
