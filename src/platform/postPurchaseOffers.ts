/*
 * Imitates two partners that show offers after a purchase. Placements report their progress
 * through `roktEventEmitter`, whose listeners are shared by the module; the thanks widget talks to
 * its caller through the callbacks in its options. Both record the call first and go no further
 * outside the demo.
 */
import { captureException } from './crashReporting';
import { uuidv4 } from './crypto';
import { isDemo, record, showDemoSheet } from './standIn';

export type PlacementEvent = { event: string; placementId: string; viewName: string };
type PlacementCallback = { callbackValue: string };

/**
 * Ties each channel to its value, so that `addListener` and `emit` are checked against the same
 * pair.
 */
type Channels = { RoktEvents: PlacementEvent; RoktCallback: PlacementCallback };
type Listener = { channel: string; callback: (value: never) => void };

let listeners: Listener[] = [];

function emit<Channel extends keyof Channels>(channel: Channel, value: Channels[Channel]): void {
  // `filter` makes a new list, so one that is removed by another listener during this round is
  // still called.
  listeners
    .filter((listener) => listener.channel === channel)
    .forEach((listener) => {
      // Caught one by one, so a listener that throws doesn't keep the value from the next.
      try {
        (listener.callback as (sent: Channels[Channel]) => void)(value);
      } catch (error) {
        captureException(error);
      }
    });
}

export const roktEventEmitter = {
  addListener<Channel extends keyof Channels>(
    channel: Channel,
    callback: (value: Channels[Channel]) => void,
  ): { remove(): void } {
    const listener: Listener = { channel, callback };
    listeners = [...listeners, listener];
    return {
      remove: () => {
        // Compares the record, not the callback: a callback added twice has two records, and this
        // removes just its own.
        listeners = listeners.filter((other) => other !== listener);
      },
    };
  },
  removeAllListeners(channel: string): void {
    listeners = listeners.filter((listener) => listener.channel !== channel);
  },
};

/** Offers of other companies after a purchase. Without the partner nothing is drawn, and nothing reported in production. */
export const placements = {
  execute(viewName: string, _attributes: Record<string, string>): void {
    record('postPurchaseOffers', 'execute', { viewName });
    if (!isDemo()) return;
    const placementId = uuidv4();
    // Lets `execute` return first, so listeners added right after it in the same turn still hear
    // all three, in this order.
    setTimeout(() => {
      emit('RoktCallback', { callbackValue: 'onLoad' });
      emit('RoktEvents', { event: 'PlacementReady', placementId, viewName });
      emit('RoktEvents', { event: 'PlacementInteractive', placementId, viewName });
    }, 0);
  },
};

export function openThanksWidget(options: {
  statusText: string;
  partnerId: string;
  email: string;
  traceId: string;
  onPersonalInformationRequest(): { email: string; firstName: string };
  onDisplay(): void;
  customerLocation: { country: 'US'; postcode: string };
}): void {
  // The e-mail address and the postcode are left out of the record.
  record('postPurchaseOffers', 'openThanksWidget', {
    partnerId: options.partnerId,
    traceId: options.traceId,
  });
  if (!isDemo()) return;
  try {
    const { firstName } = options.onPersonalInformationRequest();
    // An empty first name makes the second line falsy, and `filter` drops it with its line break.
    const title = [options.statusText, firstName && `A thank-you gift for ${firstName}`]
      .filter(Boolean)
      .join('\n');
    void showDemoSheet({ title, choices: [{ label: 'Choose a gift', answer: true }] });
    // Told at once, without waiting for a choice in the sheet.
    options.onDisplay();
  } catch (error) {
    captureException(error);
  }
}
