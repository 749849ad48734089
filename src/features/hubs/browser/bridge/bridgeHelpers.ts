import { ConfigMap } from '@/core/config/configMap';
import { isRecord } from '@/core/utils/isRecord';
import { isUnder } from '@/core/utils/links';
import {
  COHORT_REFRESH_REQUIRED,
  GIFTCARD_CHECKOUT_PURCHASE_COMPLETE,
  GIFTCARD_CHECKOUT_PURCHASE_IN_PROGRESS,
} from '@/features/paying/giftCards/model/giftCardConstants';
import { SubscriptionTypes } from '@/features/paying/checkout/model/checkoutConstants';
import { originOf } from '../autofill/siteHelpers';
import { readAmount } from './amountHelpers';
import {
  DOM_VALIDATION_PREFIX,
  EXTRACTED_PREFIX,
  FOCUS_CHANGED,
  IN_AMAZON_CARD_DETAIL_IFRAME,
  SHOPIFY_BLOCKED,
  SHOPIFY_EXISTS,
  SHOPIFY_SHOWN,
  type WebViewBridgeMessage,
} from './bridgeConstants';

const words = [
  IN_AMAZON_CARD_DETAIL_IFRAME,
  FOCUS_CHANGED,
  SHOPIFY_EXISTS,
  SHOPIFY_BLOCKED,
  SHOPIFY_SHOWN,
  GIFTCARD_CHECKOUT_PURCHASE_IN_PROGRESS,
  GIFTCARD_CHECKOUT_PURCHASE_COMPLETE,
  COHORT_REFRESH_REQUIRED,
] as const;

export type BridgeWord = (typeof words)[number];

export type DOMValidationResult = { valid: boolean; missing: string[]; details: Record<string, boolean> };

export type ExtractionError = {
  key: string;
  selector: string;
  errorType: 'ELEMENT_NOT_FOUND' | 'SELECTOR_ERROR';
  errorMessage: string;
};

export type BridgeMessage =
  | { kind: 'word'; word: BridgeWord }
  | { kind: 'extractedText'; key: string; value: string }
  | { kind: 'domValidation'; result: DOMValidationResult }
  | { kind: 'extractedHtml'; data: Record<string, string | null>; errors: ExtractionError[] }
  | { kind: 'extractionFailed'; message: string }
  | { kind: 'autofillCompleted' | 'cardFormOpen' }
  | { kind: 'cartValue'; cents: number }
  | { kind: 'injectionFailed'; errorType: string }
  | { kind: 'inputFocused'; inputId: string; inputName?: string }
  | { kind: 'planCheckout'; productName: string; status: string; reason?: number }
  /** JSON that means nothing to the app. */
  | { kind: 'ignored' }
  /** No JSON at all: a script's own exception, as a rule. */
  | { kind: 'unreadable' };

/** Markup of a page's parts is long, but nothing has a use for more than this. */
const LONGEST = 2_000_000;

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    // The callers tell a text that is no JSON by its missing value.
    return undefined;
  }
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

function readValidation(value: unknown): DOMValidationResult {
  if (!isRecord(value)) return { valid: false, missing: ['parsing'], details: {} };
  const details = Object.entries(isRecord(value.details) ? value.details : {});
  return {
    valid: value.valid === true,
    missing: Array.isArray(value.missing) ? value.missing.map(String) : [],
    details: Object.fromEntries(details.map(([name, isThere]) => [name, isThere === true])),
  };
}

/** Rounded up, but 19.99 is 1999 cents, though 19.99 × 100 is a hair off. */
const toCents = (amount: number) => Math.ceil(Number((amount * 100).toFixed(4)));

/** What a page says that something costs, as a number or as it is written there. */
function readCents(value: unknown): number {
  const amount = typeof value === 'string' ? readAmount(value) : Number(value);
  const cents = typeof value === 'boolean' ? NaN : toCents(amount);
  return Number.isSafeInteger(cents) ? cents : 0;
}

function readRecord(record: Record<string, unknown>): BridgeMessage {
  const { type, data, errors, cartValue, jsInjectionErrorType, inputId, productName, reason } = record;
  if (type === 'EXTRACTED_HTML' && isRecord(data)) {
    return {
      kind: 'extractedHtml',
      data: Object.fromEntries(Object.entries(data).map(([key, markup]) => [key, textOf(markup) ?? null])),
      errors: Array.isArray(errors) ? (errors.filter(isRecord) as ExtractionError[]) : [],
    };
  }
  if (type === 'ERROR') return { kind: 'extractionFailed', message: textOf(record.message) ?? '' };
  if (record.autofillCompleted) return { kind: 'autofillCompleted' };
  if (record.shouldAutofillCardDetails) return { kind: 'cardFormOpen' };
  const cents = readCents(cartValue ?? 0);
  if (cents > 0) return { kind: 'cartValue', cents };
  if (jsInjectionErrorType) return { kind: 'injectionFailed', errorType: String(jsInjectionErrorType) };
  if (typeof inputId === 'string')
    return { kind: 'inputFocused', inputId, inputName: textOf(record.inputName) };
  if (productName === SubscriptionTypes.LUMIVO || productName === SubscriptionTypes.PREMIUM) {
    const status = textOf(record.status) ?? '';
    return {
      kind: 'planCheckout',
      productName,
      status,
      reason: typeof reason === 'number' ? reason : undefined,
    };
  }
  return { kind: 'ignored' };
}

/** Only the service's own checkout may say these. */
const isOfService = (message: BridgeMessage) =>
  message.kind === 'planCheckout' || (message.kind === 'word' && message.word === COHORT_REFRESH_REQUIRED);

/** A message, if its sender may say it: the page in front, and nobody else's frame in it. */
export function receiveMessage(
  text: WebViewBridgeMessage,
  sender: string,
  page: string,
): BridgeMessage | null {
  if (originOf(sender) === null || originOf(sender) !== originOf(page)) return null;
  const message = readBridgeMessage(text);
  return isOfService(message) && !isUnder(page, ConfigMap.getCurrent().urls.checkout) ? null : message;
}

/**
 * What a page in the in-app browser has said. Any page can say any of it: whoever acts on a message checks first whose page
 * it came from.
 */
export function readBridgeMessage(text: WebViewBridgeMessage): BridgeMessage {
  if (text.length > LONGEST) return { kind: 'ignored' };
  const word = words.find((one) => one === text);
  if (word) return { kind: 'word', word };
  if (text.startsWith(EXTRACTED_PREFIX)) {
    const [key, value = ''] = text.slice(EXTRACTED_PREFIX.length).split(':');
    return { kind: 'extractedText', key, value };
  }
  if (text.startsWith(DOM_VALIDATION_PREFIX)) {
    return { kind: 'domValidation', result: readValidation(parse(text.slice(DOM_VALIDATION_PREFIX.length))) };
  }
  const value = parse(text);
  if (value === undefined) return { kind: 'unreadable' };
  return isRecord(value) ? readRecord(value) : { kind: 'ignored' };
}
