/*
 * Checks which paths, bodies and headers the giveaway calls hand to a mocked HTTP client.
 */
import { get, post } from '@/core/http/client';
import { getGiveaway, optInGiveaway } from './giveawayApi';

// `get` resolves with a `data` object so that `getGiveaway` has an answer to read.
jest.mock('@/core/http/client', () => ({
  get: jest.fn(async () => ({ data: {} })),
  post: jest.fn(async () => ({})),
}));

const GIVEAWAYS = '/v3/tracking/marketing-giveaways';

// An id with slashes must stay one segment, and without an id the slug's path is used.
test.each([
  [7, `${GIVEAWAYS}/7/opt-ins`],
  ['../7?', `${GIVEAWAYS}/..%2F7%3F/opt-ins`],
  [undefined, `${GIVEAWAYS}/slugs/fall%2F26/opt-ins/ava`],
])('opting in with the id %s goes to %s', async (id, path) => {
  await optInGiveaway('ava', 'fall/26', id);
  expect(post).toHaveBeenLastCalledWith(path, {
    user_uuid: 'ava',
    opt_in_time_utc: expect.stringMatching(/^\d{4}-.*Z$/),
  });
});

// Without a variant the header must be absent.
test.each([
  [undefined, { 'Include-Slugs': 'current' }],
  ['b', { 'Include-Slugs': 'current', 'ab-variant': 'b' }],
])('a giveaway is asked for with the variant %s', async (variant, headers) => {
  await getGiveaway(7, variant);
  expect(get).toHaveBeenLastCalledWith(`${GIVEAWAYS}/7`, { headers });
});
