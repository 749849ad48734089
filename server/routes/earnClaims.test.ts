/*
 * Tests claims and receipts against the server through its HTTP routes. Each test signs in through
 * begin, which searches for offers around a fixed place and returns helpers that address them by
 * store name. The steps within a test build on each other, because claims and the day's count add
 * up.
 */
import type { EarnOfferMap } from '@/features/rewards/earn/model/types';
import { phones } from '../data/phones';
import { serverForTests } from '../testClient';

const server = serverForTests();
const PARTNER = '/rewards/v1/upside';
const here = { latitude: 37.7749, longitude: -122.4194, source: 'GEO_IP' };

async function begin() {
  const ava = await server.signIn(phones.ava);
  const search = { location: here, user_location: here, radius: 8000, offerCategories: [] };
  const { data: offers } = await ava.post(`${PARTNER}/offers`, search);
  const at = (name: string): EarnOfferMap =>
    offers.find(({ location }: EarnOfferMap) => location.name === name);
  // Gives the error code if the answer has one, else the status, so that one expectation can cover
  // both success and refusal.
  const claim = async (name: string) => {
    const { uuid, location } = at(name);
    const answer = await ava.post(`${PARTNER}/offers/claim`, {
      offer_uuid: uuid,
      location_uuid: location.uuid,
    });
    return answer.data.error_code ?? answer.status;
  };
  return { ava, at, claim };
}

test('a claim is refused for its own reason', async () => {
  const { ava, at, claim } = await begin();
  // Gone Gas is in the search results but can't be claimed. That answer has no error code, so the
  // status is compared.
  expect(await claim('Gone Gas')).toBe(404);
  expect(await claim('Busy Diner')).toBe('DAILY_SITE_LIMIT_REACHED');
  expect(await claim('Lantern Noodles')).toBe('OFFER_CATEGORY_ALREADY_ACCEPTED');
  // Two were claimed before.
  for (const name of ['Juniper Fuel', 'Halfway Pumps', 'Tidewater Gas']) {
    // The second claim finds the first one still open and returns it without counting again.
    // Deleting closes the claim but doesn't give the day's count back, so these three and the two
    // from before reach the limit of five.
    expect(await claim(name)).toBe(200);
    expect(await claim(name)).toBe(200);
    await ava.del(`${PARTNER}/offers/${at(name).uuid}`);
  }
  // The sixth new claim of the day. The limit is tested before the category, so this reason wins
  // whatever is still open.
  expect(await claim('Fern & Basket')).toBe('DAILY_GLOBAL_LIMIT_REACHED');
});

test('a receipt counts once, and only if it is a picture in a whole form', async () => {
  const { ava, at, claim } = await begin();
  await claim('Juniper Fuel');
  // The order of fields is the order of the parts in the form, which is what the first case below
  // turns round.
  const send = async (bytes: number[], fields = ['offer_uuid', 'image_format', 'image']) => {
    const parts: Record<string, string | File> = {
      offer_uuid: at('Juniper Fuel').uuid,
      image_format: 'png',
      image: new File([new Uint8Array(bytes)], 'receipt.png', { type: 'image/png' }),
    };
    const form = new FormData();
    for (const field of fields) form.append(field, parts[field] as string);
    const answer = await ava.call('POST', `${PARTNER}/offers/check-in/receipt`, form, {
      'Content-Type': 'multipart/form-data',
    });
    return answer.data.error_code ?? answer.status;
  };
  const png = [0x89, 0x50, 0x4e, 0x47, 0x0d];
  expect(await send(png, ['image', 'offer_uuid', 'image_format'])).toBe('FORM_INCOMPLETE');
  // The type and name still say PNG, but the first bytes don't. Neither refusal uses up the claim,
  // so the good picture after them is accepted.
  expect(await send([1, 2, 3, 4])).toBe('RECEIPT_UNREADABLE');
  expect(await send(png)).toBe(200);
  expect(await send(png)).toBe('ALREADY_CHECKED_IN');
  const { data } = await ava.get('/rewards/v1/earnings?limit=20&only_pending=true&page=1');
  // Four uploads must leave exactly one reward: the refused ones and the repeat pay nothing.
  const rewards = data.rows.filter((row: { merchant_name: string }) => row.merchant_name === 'Juniper Fuel');
  expect(rewards).toEqual([expect.objectContaining({ commission_amount_in_cents: 250 })]);
});
