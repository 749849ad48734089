import { DeepLinkedStoreAppTypes, DeepLinkedStoreTypes } from '../routes/deepLinkURL';

type StoreType = (typeof DeepLinkedStoreTypes)[keyof typeof DeepLinkedStoreTypes];
type StoreAppType = (typeof DeepLinkedStoreAppTypes)[keyof typeof DeepLinkedStoreAppTypes];

const kebab = (key: string) => key.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);

const typeBySlug = new Map<string, StoreType>(
  Object.entries(DeepLinkedStoreTypes).map(([key, code]) => [
    key === 'shopCanada' ? 'canadian-stores' : kebab(key),
    code,
  ]),
);

const appTypeByQuery = new Map<string, StoreAppType>(
  Object.entries(DeepLinkedStoreAppTypes).map(([, value]) => [
    value === 'inAppExclusive' ? 'inappexclusive' : kebab(value),
    value,
  ]),
);

/** A parameter counts only when the link names it once and gives it a value. */
function queryOf(link: string, name: string): string | undefined {
  const { search } = new URL(link);
  const given = search
    .slice(1)
    .split('&')
    .filter((pair) => pair === name || pair.startsWith(`${name}=`));
  if (given.length !== 1 || !given[0].includes('=')) return undefined;
  return new URLSearchParams(search).get(name) ?? undefined;
}

function orNothing<T>(read: () => T): T | undefined {
  try {
    return read();
  } catch {
    // Not an address at all: whoever sent it, there is nothing to read.
    return undefined;
  }
}

export function storeDeepLinkToStoreTypeCode(link: string): StoreType | undefined {
  return typeBySlug.get(new URL(link).pathname.replaceAll('/', '').toLowerCase());
}

export function appDeepLinkToAppCode(link: string): StoreAppType | undefined {
  return appTypeByQuery.get(queryOf(link, 'type') ?? '');
}

export function parseRescheduleURL({ pathname }: { pathname: string }): {
  orderID: string;
  paymentID: string;
} {
  const parts = pathname.split('/');
  return parts.length === 5 ? { orderID: parts[3], paymentID: parts[4] } : { orderID: '', paymentID: '' };
}

export function parsePurchaseAmountInCents(link: string): number | null {
  const amount = Number.parseInt(orNothing(() => queryOf(link, 'amount')) ?? '', 10);
  return Number.isNaN(amount) ? null : amount;
}

export function parseMerchantUUIDForPR(link: string): string | undefined {
  return orNothing(() => queryOf(link, 'merchant_uuid'));
}

export function purchaseAmountUrlOpensCheckout(link: string): boolean {
  return orNothing(() => queryOf(link, 'type')) === 'checkout';
}

export function parseGiftCardFlow(link: string): boolean {
  return orNothing(() => queryOf(link, 'flow')) === 'giftcard';
}

export function parseGiveawayDeepLink(link: string): { giveawayId?: number; abVariant?: string } | null {
  return (
    orNothing(() => {
      const { pathname } = new URL(link);
      const id = Number(pathname.slice(pathname.lastIndexOf('/') + 1));
      return { giveawayId: Number.isNaN(id) ? undefined : id, abVariant: queryOf(link, 'ab_variant') };
    }) ?? null
  );
}
