import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import axios, { AxiosError } from 'axios';
import {
  captureException,
  captureMessage,
  logCrashLine,
  sendCrashReports,
  setCrashAttributes,
  setCrashUser,
} from './crashReporting';
import { type PartnerCall, setUpStandIns } from './standIn';

/**
 * The factory below hands out this very object, so a later change to a field is seen by the next
 * `readBuildSettings()`. Jest lifts `jest.mock` above the constants and lets its factory use outer
 * names only if they begin with "mock".
 */
const mockSettings = { STAGE: 'PRODUCTION', SENTRY_DSN: '' };
jest.mock('./buildSettings', () => ({ readBuildSettings: () => mockSettings }));

const calls = () => (globalThis as unknown as { partnerCalls: PartnerCall[] }).partnerCalls;

beforeEach(() => {
  // Silenced but still noted: the first test searches these calls for secrets too.
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  setUpStandIns({ isDemo: true, localBackEnd: '' });
});

/**
 * The adapter takes the place of the network. The error carries a secret in every part of the
 * exchange: query, request body, request header, answer and cookie.
 */
async function refusedRequest(): Promise<AxiosError> {
  const adapter = async (config: object) => {
    const data = { code: 'card_declined', pan: '4242424242424242' };
    const response = { status: 402, statusText: '', data, headers: { 'set-cookie': 'sess-secret' }, config };
    throw new AxiosError('Request failed', 'ERR', config as never, {}, response as never);
  };
  // The refusal is turned into a plain result, and an unexpected success into a failure.
  return axios
    .post(
      'https://pay.example/v1/cards?token=query-secret',
      { pin: 'body-secret' },
      { adapter, headers: { Authorization: 'Bearer head-secret' } },
    )
    .then(
      () => Promise.reject(new Error('was not refused')),
      (error: AxiosError) => error,
    );
}

test('an HTTP error is reported by method, path, status and code only, wherever it sits', async () => {
  const error = await refusedRequest();
  const stripped = { method: 'POST', path: '/v1/cards', status: 402, code: 'card_declined' };

  captureException(error);
  expect(calls().at(-1)?.details).toEqual({ error: stripped });

  // The same exchange sits in two more places: as the cause of another error, and as a bare answer
  // in a list.
  captureException(new Error('Paying failed', { cause: error }), { extra: { answers: [error.response] } });
  expect(calls().at(-1)?.details).toMatchObject({
    error: { message: 'Paying failed', cause: stripped },
    extra: { answers: [stripped] },
  });

  // Both exits are searched. The check for "card_declined" proves that there was something to
  // search.
  const everything = JSON.stringify([calls(), jest.mocked(console.warn).mock.calls]);
  expect(everything).toContain('card_declined');
  expect(everything).not.toMatch(/secret|4242/);
});

// In the first row the comma after the fragment goes too. Apostrophe and brackets stay in a path,
// yet don't end a query. In the last two rows the part after "verify-email/" or "reset-pin/" is
// replaced, up to the next slash.
test.each([
  ['https://shop.example/reset?code=123456#now,', 'https://shop.example/reset'],
  ["https://shop.example/?name=O'Hara&code=123456", 'https://shop.example/'],
  ["https://shop.example/kid's(1)?code=123456", "https://shop.example/kid's(1)"],
  ['https://shop.example/verify-email/123456/done', 'https://shop.example/verify-email/hidden/done'],
  ['/reset-pin/123456', '/reset-pin/hidden'],
])('a message with %s loses what may be a token', (address, shown) => {
  captureMessage(`No page at ${address} today`);
  expect(calls().at(-1)?.details).toEqual({ text: `No page at ${shown} today` });
});

describe('with a service that collects reports', () => {
  const received: string[] = [];
  let service: Server;
  beforeAll(async () => {
    // The package tidies up every few seconds, which would keep the test from ending.
    jest.spyOn(globalThis, 'setInterval').mockReturnValue(undefined as never);
    service = createServer(async (request, response) => {
      received.push(await text(request));
      response.end('{}');
    });
    // Port 0 lets the system pick a free one, so the DSN can be put together only after this.
    await new Promise<void>((resolve) => service.listen(0, resolve));
    // The phone's own, which tests lack.
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
      const { status } = await axios.post(String(address), options?.body);
      return new Response('', { status });
    });
    mockSettings.SENTRY_DSN = `http://key@localhost:${(service.address() as AddressInfo).port}/1`;
  });
  afterAll(() => {
    service.close();
    // Connections kept alive could otherwise hold up the end of the run.
    service.closeAllConnections();
  });

  /** The first one waits until the package is loaded. */
  const arrival = async (mark: string) => {
    for (let tries = 0; tries < 2000; tries++) {
      const envelope = received.find((text) => text.includes(mark));
      // An envelope is made of lines: its header, the header of the item, then the report itself
      // at index 2.
      if (envelope) return JSON.parse(envelope.split('\n')[2]) as object;
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
    throw new Error(`No report came with ${mark}`);
  };

  test('it gets what is cleaned and nothing else, and only while the shopper agrees', async () => {
    setCrashUser('41');
    setCrashAttributes({ Region: 'US', page: 'https://shop.example/?token=tag-secret' });
    logCrashLine('Opened https://shop.example/reset?code=line-secret');
    captureException(await refusedRequest(), { extra: { link: 'https://shop.example/#extra-secret' } });
    // Nobody has agreed or refused yet, so the report waits.
    expect(received).toEqual([]);

    sendCrashReports(true);
    const report = await arrival('"link"');
    expect(report).toMatchObject({
      environment: 'PRODUCTION',
      user: { id: '41' },
      tags: { Region: 'US', page: 'https://shop.example/' },
      extra: {
        error: { method: 'POST', path: '/v1/cards', status: 402, code: 'card_declined' },
        lines: ['Opened https://shop.example/reset'],
      },
    });

    // A refusal drops reports instead of keeping them. Once the later message has arrived, the one
    // made in between would have shown up as well.
    sendCrashReports(false);
    captureMessage('Not to be told');
    sendCrashReports(true);
    captureMessage('To be told');
    await arrival('To be told');
    expect(received.join()).not.toMatch(/secret|4242|Not to be told/);
  });
});
