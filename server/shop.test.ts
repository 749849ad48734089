/*
 * Drives the server through the test client, as a guest or as one of the seeded shoppers, and
 * checks what the app relies on. The expected figures, such as 18 jackets or store 5, rest on the
 * seeded data, so a change of seeds can break a test without a change in the routes.
 */
import { phones } from './data/phones';
import { serverForTests } from './testClient';

const { device, signIn } = serverForTests();

/** What the app asks for when it opens, as a guest and as a member. */
const homeCalls = [
  '/store-directory/v4/stores?store-type=inappexclusive&locale=en-US&is-active=true',
  '/store-directory/v4/stores?store-type=deals_of_the_week&locale=en-US',
  '/store-directory/v4/stores?store-type=long_term_lending&locale=en-US',
  '/store-directory/v4/stores?only-popular-searches=true&limit=20',
  '/store-directory/v4/stores?only-offers=true&limit=10&page=1',
  '/store-directory/v4/stores?only-cashback=true&limit=10&page=1',
  '/store-directory/v4/stores/featured',
  '/store-directory/v4/stores/gift-cards',
];

test('guests see the shop with pictures that load; a member’s data stays closed to them', async () => {
  const guest = device();
  await guest.post('/v5/shopper/auth/authenticate-guest');
  // A set, since a store can come up in several lists and its picture need be loaded just once.
  const pictures = new Set<string>();
  for (const path of homeCalls) {
    const { data } = await guest.get(path);
    // An empty list would give no pictures to check and pass unnoticed.
    expect(data.results.length).toBeGreaterThan(0);
    for (const store of data.results) pictures.add(store.logo_url);
  }
  const products = (await guest.get('/product-directory/v1/products?page=1&limit=60')).data;
  expect(products.rows).toHaveLength(60);
  for (const product of products.rows) pictures.add(product.image_url);
  for (const picture of pictures) {
    const { status, headers } = await guest.get(new URL(picture).pathname);
    // The address is compared with itself so that a failure shows which picture it was.
    expect([picture, status, headers['content-type']]).toEqual([picture, 200, 'image/svg+xml']);
  }
  for (const path of [
    '/v2/shopper/profile',
    '/v3/users/payment-methods',
    '/v2/users/me/orders',
    '/v1/shopper/vorpla-up',
  ])
    expect((await guest.get(path)).status).toBe(403);
});

test('products follow the filters, and the counts follow the products', async () => {
  const shopper = device();
  const base = '/product-directory/v1';
  const query = 'search-term=jacket&genders=women';
  const { data } = await shopper.get(
    `${base}/products?${query}&sort-by=price&sort-direction=desc&page=1&limit=2`,
  );
  // 18 matches at 2 a page make 9 pages; the brand count below has to come to the same 18.
  expect(data).toMatchObject({ page: 1, total_pages: 9 });
  expect(data.rows.every((one: { title: string }) => one.title.includes('Jacket'))).toBe(true);
  const counts = (await shopper.get(`${base}/aggregates/brand?${query}`)).data.aggregations.top_brands
    .buckets;
  expect(counts).toEqual([{ key: 'Northfold', doc_count: 18 }]);
});

test('a favourite stays one, and a store may be closed to a shopper', async () => {
  const dan = await signIn(phones.dan);
  expect((await dan.put('/store-directory/v4/stores/5/favorite', { is_favorite: true })).status).toBe(204);
  const { results } = (await dan.get('/store-directory/v4/stores/favorites')).data;
  expect(results.map((store: { id: number }) => store.id)).toEqual([5]);

  // Dan finds the store by search, yet its own address answers 404: the merchant route hides a
  // 'regulars' store from a shopper without orders, and the search doesn't apply that rule.
  const search = await dan.get('/store-directory/v4/stores?search-term=ridgeway');
  const path = `/store-directory/v4/merchants/${search.data.results[0].merchant_uuid}`;
  const ava = await signIn(phones.ava);
  expect([(await dan.get(path)).status, (await ava.get(path)).status]).toEqual([404, 200]);
});

test('an app from another port or a phone nearby may call with its cookies; unknown API addresses are errors', async () => {
  const headers = {
    Origin: 'http://localhost:8081',
    'Access-Control-Request-Method': 'PUT',
    'Access-Control-Request-Headers': 'authorization,x-vorplainc-trk-id',
  };
  const preflight = await device().call('OPTIONS', '/v2/shopper/profile', undefined, headers);
  expect(preflight.status).toBe(204);
  expect(preflight.headers).toMatchObject({
    'access-control-allow-origin': 'http://localhost:8081',
    'access-control-allow-credentials': 'true',
    'access-control-allow-headers': 'authorization,x-vorplainc-trk-id',
  });
  // Even a refusal needs the origin header, or the browser wouldn't let the app read the 403.
  const refused = await device().call('GET', '/v2/shopper/profile', undefined, headers);
  expect([refused.status, refused.headers['access-control-allow-origin']]).toEqual([
    403,
    'http://localhost:8081',
  ]);
  const allowed = async (Origin: string) =>
    (await device().call('GET', '/v2/shopper/profile', undefined, { Origin })).headers[
      'access-control-allow-origin'
    ] !== undefined;
  // The second origin starts like a private address but is a name, so the whole host has to be
  // matched. 'null' is what browsers send for a page without an origin of its own.
  expect(
    await Promise.all(['http://192.168.1.20:8081', 'http://10.evil.example', 'null'].map(allowed)),
  ).toEqual([true, false, false]);
  const unknown = await device().get('/v2/nothing/here');
  expect([unknown.status, unknown.data]).toEqual([404, { error: 'not_found' }]);
});

test('an approved amount comes from the web checkout, and its card can be locked', async () => {
  const shopper = await signIn(phones.ava);
  // Makes a purchase request and pays it at the web checkout, whose answer it returns. The amount
  // decides the outcome below: 3013 fails, 3016 leads to autopay and 3000 is approved.
  const create = async (cents: number) => {
    const { data } = await shopper.post('/v3/api/checkout/create-pr', {
      total_original_currency_amount_in_cents: cents,
      currency_code: 'USD',
      usage_type: 'online',
    });
    return (await shopper.post(`/pages/checkout/${data.uuid}/pay`)).data;
  };
  expect(await create(3013)).toEqual({ messages: ['checkout_process_failed'] });
  expect(await create(3016)).toEqual({ goTo: expect.stringMatching(/\/pages\/checkout\/autopay$/) });
  const { messages } = await create(3000);
  expect(messages[0]).toMatchObject({ event: 'purchase_request_success', cardType: 'single-use' });
  const { data } = await shopper.get(
    `/v2/virtualcard/card/${messages[0].cardToken}?fetchCardHolderData=true`,
  );
  expect(data.virtual_card.card_holder_data.pan).toMatch(/^\d{16}$/);
  // Locking takes the token inside the card's data, not the `cardToken` that its address uses.
  const body = { program_token: '', virtual_card_token: data.virtual_card.vorpla_virtual_card_token };
  await shopper.post('/v2/virtualcard/disable-card', body);
  const locked = await shopper.get(`/v2/virtualcard/card/${messages[0].cardToken}`);
  expect(locked.data.virtual_card).toMatchObject({ state: 'SUSPENDED' });
  expect(locked.data.virtual_card.card_holder_data).toBeUndefined();
});

test.each([
  ['es-US', 'en-US'],
  ['fr-CA', 'en-CA'],
])('offers, plans and games are told in %s, with the same figures', async (own, english) => {
  const guest = device();
  const textsIn = async (locale: string) => {
    const texts: string[] = [];
    for (const path of [
      '/store-directory/v4/stores?only-offers=true&limit=99',
      '/v1/subscription/v1/products?',
      '/partners/playtime-campaigns?',
    ]) {
      const { data } = await guest.get(`${path}&locale=${locale}`);
      // `stringify` serves as a walk through the whole answer: the replacer sees every key at any
      // depth, and the resulting text is thrown away. It must return the value, or the walk
      // wouldn't go deeper.
      JSON.stringify(data, (key, value) => {
        if (['title', 'content', 'Description', 'taskDescription'].includes(key)) texts.push(value);
        return value;
      });
    }
    return texts;
  };
  // "Earn 5%" gives ["5"]. A text without digits gives null, which has to meet null in the other
  // language.
  const figuresOf = (text: string) => text.match(/\d+/g);
  const [told, meant] = [await textsIn(own), await textsIn(english)];
  expect(told.map(figuresOf)).toEqual(meant.map(figuresOf));
  // Texts are paired by place, so both languages must answer in the same order. Whatever is left
  // here is a text that wasn't translated.
  expect(told.filter((text, i) => text === meant[i])).toEqual([]);
  // Guards against passing on empty or nearly empty answers.
  expect(new Set(told).size).toBeGreaterThan(40);
});

it('leaves the words that shoppers wrote as they are, though a seed has the same', async () => {
  const chloe = await signIn(phones.chloe);
  const lists = '/product-directory/v1/wishlists/groups';
  await chloe.post(lists, { name: 'Weekend away' });
  const { data } = await chloe.get(`${lists}?locale=fr-CA`);
  // An array in `toMatchObject` has to match in length, too, so this must be her one list.
  expect(data.wishlist_groups).toMatchObject([{ name: 'Weekend away' }]);
});
