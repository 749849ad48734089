import type { Remove } from './remove';
import { askLocalBackEnd, record } from './standIn';

/** A marketing card as the engagement service sends it. */
export type ContentCardInput = {
  id: string;
  type: string;
  title?: string;
  cardDescription?: string;
  image?: string;
  url?: string;
  pinned: boolean;
  created: number;
  expiresAt: number;
  clicked: boolean;
  viewed: boolean;
  dismissed: boolean;
  dismissible: boolean;
  openURLInWebView: boolean;
  /** Set by the marketing team: placement, priority, colours and more. */
  extras: Record<string, string>;
};

type CardsCallback = (cards: ContentCardInput[]) => void;

const cardsCallbacks = new Set<CardsCallback>();

/** "" forgets the shopper. */
export function changeUser(id: string): void {
  record('engagement', 'changeUser', { id });
  newestCards = undefined;
}

/** Null: the service doesn't know this device. */
export async function getEngagementDeviceId(): Promise<string | null> {
  return null;
}

export function logCustomEvent(name: string, properties?: Record<string, unknown>): void {
  record('engagement', 'logCustomEvent', { name, ...(properties && { properties }) });
}

/** The value may be an e-mail or an advertising id: only the attribute's name is recorded. */
export function setCustomUserAttribute(name: string, _value: string): void {
  record('engagement', 'setCustomUserAttribute', { name });
}

export function addToCustomUserAttributeArray(name: string, value: string): void {
  record('engagement', 'addToCustomUserAttributeArray', { name, value });
}

/** On iOS the identifier for advertisers; on Android it also allows tracking for advertisements. */
export function setAdvertisingId(_id: string): void {
  record('engagement', 'setAdvertisingId');
}

/** The back end learns of the choice from the service; here it is told directly. */
export function setPushNotificationSubscriptionType(type: 'subscribed' | 'unsubscribed'): void {
  record('engagement', 'setPushNotificationSubscriptionType', { type });
  void askLocalBackEnd('/partners/push-subscription', {
    method: 'PUT',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ subscribed: type === 'subscribed' }),
  });
}

export function requestLocationInitialization(): void {
  record('engagement', 'requestLocationInitialization');
}

export function setLastKnownLocation(_latitude: number, _longitude: number): void {
  record('engagement', 'setLastKnownLocation');
}

/** The newest answer for this shopper, which the service keeps on the phone. */
let newestCards: Promise<ContentCardInput[] | null> | undefined;

function askForCards() {
  // Nothing waits for the cards, and they are asked for amid the many calls of a start.
  newestCards = askLocalBackEnd<ContentCardInput[]>('/partners/content-cards', undefined, 15_000);
  return newestCards;
}

export async function getContentCards(): Promise<ContentCardInput[]> {
  record('engagement', 'getContentCards');
  return (await (newestCards ?? askForCards())) ?? [];
}

/** New cards reach those who listen for updates. */
export function requestContentCardsRefresh(): void {
  record('engagement', 'requestContentCardsRefresh');
  void askForCards().then((cards) => {
    if (cards) [...cardsCallbacks].forEach((report) => report(cards));
  });
}

export function onContentCardsUpdated(callback: CardsCallback): Remove {
  const report: CardsCallback = (cards) => callback(cards);
  cardsCallbacks.add(report);
  return () => {
    cardsCallbacks.delete(report);
  };
}

export function logContentCardImpression(id: string): void {
  record('engagement', 'logContentCardImpression', { id });
}

export function logContentCardClicked(id: string): void {
  record('engagement', 'logContentCardClicked', { id });
}

export function requestBannersRefresh(placementIds: string[]): void {
  record('engagement', 'requestBannersRefresh', { placementIds });
}

/** For the service that sends text messages. */
export function identifyForMessages(_shopper: { phone: string; clientUserId: string }): void {
  record('engagement', 'identifyForMessages');
}
