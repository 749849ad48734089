/*
 * Checks what `EventClientBase` sends and how it takes failures, with `fetch` replaced by a mock.
 * The client waits 250 ms before each post, on real timers, so a test must settle before it looks
 * at the calls. Address, country, tracking id and session are static and outlast a single test.
 */
import { EventClientBase } from './eventClient';

const answer = (status: number) => ({ ok: status < 400, status }) as Response;
const fetchMock = jest.spyOn(globalThis, 'fetch');
const sent = () => fetchMock.mock.calls.map(([url, init]) => [url, JSON.parse(String(init?.body))]);
/** Events wait until the press that they tell of has been answered. */
const settle = () => new Promise((resolve) => setTimeout(resolve, 300));

// The reset also drops recorded calls and one-time answers left over from the test before. The
// address ends in a slash to show that the posted URLs don't get two.
beforeEach(() => {
  fetchMock.mockReset().mockResolvedValue(answer(204));
  EventClientBase.setAddress(() => 'https://events.example.com/collector/');
  EventClientBase.setCountryCode('CA');
});

it('posts the session and the events, whose own fields win', async () => {
  const client = new EventClientBase('staging', 'shopper_app', EventClientBase.REGION.US, 'ava');
  await client.initializeSession('short', 'long', { brand: 'Acme' }, { os_name: 'iOS' });
  client.postEvents([{ name: 'opened', user_id: 'ben', created_at: new Date(0) }]);
  await settle();
  expect(sent()).toEqual([
    [
      'https://events.example.com/collector/v1/session',
      {
        short_term_id: 'short',
        long_term_id: 'long',
        device: { brand: 'Acme' },
        platform: { os_name: 'iOS' },
      },
    ],
    [
      'https://events.example.com/collector/v1/event',
      [
        expect.objectContaining({
          name: 'opened',
          user_id: 'ben',
          country_code: 'CA',
          created_at: '1970-01-01T00:00:00.000Z',
        }),
      ],
    ],
  ]);
});

// Four calls in order: offline, refused, session, next. Both one-time answers are queued before
// the first `fetch`, as each post waits first, and they are used up in that order. `postEvents`
// swallows its failures, while `initializeSession` rejects with the status in its message.
it('drops events that were refused or never arrived, and reports a refused session', async () => {
  const client = new EventClientBase('staging', 'shopper_app', EventClientBase.REGION.US, '');
  fetchMock.mockRejectedValueOnce(new TypeError('Network request failed'));
  client.postEvents([{ name: 'offline' }]);
  fetchMock.mockResolvedValueOnce(answer(500));
  client.postEvents([{ name: 'refused' }]);
  await settle();
  fetchMock.mockResolvedValueOnce(answer(503));
  await expect(client.initializeSession('short', 'long', {}, {})).rejects.toThrow('503');

  client.postEvents([{ name: 'next' }]);
  await settle();
  expect(fetchMock).toHaveBeenCalledTimes(4);
  expect(sent()[3][1]).toEqual([expect.objectContaining({ name: 'next' })]);
});
