/*
 * Pins down how readBridgeMessage turns the text that a page posts into one typed message. Each
 * row pairs a raw text with the message expected, from bare words and prefixed texts to JSON, and
 * text that can't be read must give a message too instead of throwing.
 */
import { type BridgeMessage, readBridgeMessage } from './bridgeHelpers';

// Order counts where keys meet: autofillCompleted wins over shouldAutofillCardDetails, which wins
// over cartValue. Cart values become whole cents, rounded up: 10.001 gives 1001. Yet 1.1 must give
// 110, although 1.1 * 100 is slightly more than 110 in floating point, so a bare Math.ceil would
// fail here with 111.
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
  // toEqual passes over keys whose value is undefined, so a row doesn't notice an extra key
  // without a value.
  expect(readBridgeMessage(text)).toEqual(message);
});
