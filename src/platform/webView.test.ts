/*
 * Checks what the browser's web view relies on: `originOf` names the origin of a source, and
 * `readMessage` yields a message's text only for the right frame and origin.
 */
import { originOf, readMessage } from './webView/messages';

const APP = 'https://app.example.com/orders?tab=1';
/**
 * Another sender below is an empty object too, so only identity tells the two apart.
 */
const frame = {};
const uri = (address: string) => ({ uri: address });

// Null means that there is no usable origin; the text 'null' is the origin of HTML whose `baseUrl`
// isn't the app's.
test.each([
  ['a page of the app', uri('/pages/checkout'), 'https://app.example.com'],
  ['a page of another origin', uri('https://pay.example.org/x'), 'https://pay.example.org'],
  ['a script', uri('javascript:alert(document.cookie)'), null],
  ['a page made of data', uri('data:text/html,<script>alert(1)</script>'), null],
  ['no address', uri('https://'), null],
  ['HTML', { html: '<p>Hi</p>' }, 'null'],
  ['HTML of another site', { html: '<p>Hi</p>', baseUrl: 'https://pay.example.org' }, 'null'],
  ['HTML of the app', { html: '<p>Hi</p>', baseUrl: 'https://app.example.com' }, 'https://app.example.com'],
])('the origin of %s', (_, source, origin) => expect(originOf(source, APP)).toBe(origin));

// Origins must match whole: the look-alike begins with the expected address and is still turned
// down.
test.each([
  ['the page itself', { source: frame, origin: 'https://pay.example.org', data: 'done' }, 'done'],
  ['another frame of its origin', { source: {}, origin: 'https://pay.example.org', data: 'done' }, null],
  ['a page that it led to', { source: frame, origin: 'https://evil.example.net', data: 'done' }, null],
  ['a look-alike', { source: frame, origin: 'https://pay.example.org.evil.net', data: 'done' }, null],
  [
    'a page that posts no text',
    { source: frame, origin: 'https://pay.example.org', data: { done: 1 } },
    null,
  ],
])('a message of %s', (_, event, text) => {
  expect(readMessage(event as unknown as MessageEvent, frame, 'https://pay.example.org')).toBe(text);
});

// Here sender and frame are both null, so comparing them alone would let the message through.
test('nothing counts before there is a frame', () => {
  expect(
    readMessage(
      { source: null, origin: 'https://pay.example.org', data: 'x' },
      null,
      'https://pay.example.org',
    ),
  ).toBe(null);
});
