/*
 * Follows a posted text through the bridge: `readBridgeMessage` sorts it into a kind,
 * `receiveMessage` also weighs the sender against the page in front, and `readAmount` turns a
 * written price into a number. The first table compares whole messages, the second only their
 * kind.
 */
import { ConfigMap } from '@/core/config/configMap';
import { readAmount } from './amountHelpers';
import { type BridgeMessage, readBridgeMessage, receiveMessage } from './bridgeHelpers';

test.each<[string, BridgeMessage]>([
  ['focus_changed', { kind: 'word', word: 'focus_changed' }],
  ['focus_changed ', { kind: 'unreadable' }],
  ['TypeError: field is null', { kind: 'unreadable' }],
  ['EXTRACTED_PRICE:12:30', { kind: 'extractedText', key: 'PRICE', value: '12' }],
  [
    'DOM_VALIDATION:{"valid":true,"missing":[],"details":{"total":true}}',
    { kind: 'domValidation', result: { valid: true, missing: [], details: { total: true } } },
  ],
  [
    'DOM_VALIDATION:oops',
    { kind: 'domValidation', result: { valid: false, missing: ['parsing'], details: {} } },
  ],
  [
    '{"type":"EXTRACTED_HTML","data":{"title":"<b>Mug</b>","price":null}}',
    { kind: 'extractedHtml', data: { title: '<b>Mug</b>', price: null }, errors: [] },
  ],
  [
    '{"type":"ERROR","errorType":"PARSING_ERROR","message":"no"}',
    { kind: 'extractionFailed', message: 'no' },
  ],
  ['{"autofillCompleted":true,"shouldAutofillCardDetails":true}', { kind: 'autofillCompleted' }],
  ['{"shouldAutofillCardDetails":true,"cartValue":3}', { kind: 'cardFormOpen' }],
  ['{"cartValue":1.1}', { kind: 'cartValue', cents: 110 }],
  ['{"cartValue":10.001}', { kind: 'cartValue', cents: 1001 }],
  ['{"cartValue":-5}', { kind: 'ignored' }],
  ['{"jsInjectionErrorType":"card","inputId":"a"}', { kind: 'injectionFailed', errorType: 'card' }],
  ['{"inputId":"","inputName":"email"}', { kind: 'inputFocused', inputId: '', inputName: 'email' }],
  [
    '{"productName":"Vorpla Lumivo","status":"failure","reason":402}',
    { kind: 'planCheckout', productName: 'Vorpla Lumivo', status: 'failure', reason: 402 },
  ],
  ['{"message":"filling"}', { kind: 'ignored' }],
  ['null', { kind: 'ignored' }],
])('a page that posts %s', (text, message) => {
  expect(readBridgeMessage(text)).toEqual(message);
});

const STORE = 'https://www.shoes.example.com';
/**
 * The row for a page beside the checkout needs this address to end in `checkout`; otherwise its
 * `replace` changes nothing and the page would still be the checkout.
 */
const { checkout } = ConfigMap.getCurrent().urls;
const joined = '{"productName":"Vorpla Premium","status":"success"}';

// After the name come the text, the sender and the page in front. Sender and page need only share
// an origin, so `/cart` may speak while `/checkout?a=1` is shown; the sender `null` doesn't parse
// and is refused. Five million characters exceed the limit and are ignored before any parsing,
// whereas the unclosed brackets reach the parser, whose exception is caught.
test.each<[string, string, string, string, BridgeMessage['kind'] | undefined]>([
  ['the page in front', '{"cartValue":5}', `${STORE}/cart`, `${STORE}/checkout?a=1`, 'cartValue'],
  ['a frame of somebody else', '{"cartValue":5}', 'https://ads.example.net', STORE, undefined],
  ['a frame without an address', '{"shouldAutofillCardDetails":true}', 'null', STORE, undefined],
  ['the page before this one', 'focus_changed', 'https://evil.example.net/x', STORE, undefined],
  ['a look-alike', 'focus_changed', `${STORE}.evil.net`, STORE, undefined],
  ['a page over HTTP', 'focus_changed', 'http://www.shoes.example.com', STORE, undefined],
  ['a store that plays the plan’s checkout', joined, STORE, STORE, undefined],
  ['a store that wants the cohorts loaded', 'cohort_refresh_required', STORE, STORE, undefined],
  ['a page beside the checkout', joined, checkout, checkout.replace(/checkout$/, 'stores/x'), undefined],
  ['the plan’s checkout', joined, `${checkout}/plan`, checkout, 'planCheckout'],
  ['a page that posts no end of text', 'x'.repeat(5_000_000), STORE, STORE, 'ignored'],
  ['a page with deep braces', '['.repeat(100_000), STORE, STORE, 'unreadable'],
])('%s', (_, text, sender, page, kind) => {
  // A refused message is null, which `?.` turns into the `undefined` of the table.
  expect(receiveMessage(text, sender, page)?.kind).toBe(kind);
});

// In `$2,000` three digits follow the comma, so they are thousands and not cents; in `45,00 $` two
// follow, so they are cents. `toBe` takes NaN as equal to itself, which the last two rows rely on.
test.each([
  ['$1,049.99', 1049.99],
  ['1 049,99 $', 1049.99],
  ['45,00 $', 45],
  ['1.10', 1.1],
  ['3 items, $45.00', 45],
  ['CAD 12.5', 12.5],
  ['$2,000', 2000],
  ['Free', NaN],
  ['', NaN],
])('%s is %d', (text, amount) => expect(readAmount(text)).toBe(amount));
