/*
 * Pins down how the API functions read an answer that lacks its data. Each case replaces the back
 * end's answer with a fixed body, calls one function and compares what it returns. Lists and
 * optional records become empty values, while a record that the app can't do without makes the
 * call reject. The last two tests go on into the store, where null and a field left out mean
 * different things.
 */
import { answerWith } from '@/testing/brokenLine';
import { startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import * as products from '@/features/stores/products/model/productsApi';
import { getCMSContent } from './cms/cmsContentApi';
import { getStoresSuccess } from './storeDirectoryActions';
import * as api from './storeDirectoryApi';
import { selectShopStores } from './storeDirectorySelectors';
import { getRemoteConfigV2Request } from './storeDirectorySlice';

/**
 * One app serves all the cases, so what one test puts into the store is still there for the next.
 */
let app: TestStore;
beforeAll(async () => {
  app = await startTestStore();
});
afterAll(() => app.stop());

/**
 * The replacement matches any path. It is taken back in `finally`, because some cases expect `ask`
 * to reject and the next one would otherwise get this body too.
 */
const answered = async (body: unknown, ask: () => Promise<unknown>) => {
  const mend = answerWith(/./, body);
  return ask().finally(mend);
};
/**
 * The paging fields without any rows, shared by the cases that check that paging survives.
 */
const page = { page: 1, total_pages: 0 };

// Each row holds a name, the call, the body that is sent and the value that must be read from it.
test.each<[string, () => Promise<unknown>, unknown, unknown]>([
  ['stores', () => api.fetchFeaturedStoresV4(false), { results: null }, []],
  ['recommended stores', api.getRecommendedStores, undefined, []],
  ['top brands', () => api.fetchShopOurTopBrands(false), null, { stores: [] }],
  ['categories', api.getCategoryStores, [{ Category: {}, Stores: null }], [{ Category: {}, Stores: [] }]],
  ['cohorts', api.getCohortGroups, null, []],
  ['the older flags', api.getRemoteConfig, null, {}],
  ['notices', api.getNotifications, null, []],
  ['tier alerts', api.getSubscriptionAlertId, undefined, []],
  ['a visit that pays nothing', () => api.fetchAffiliateSession('m'), undefined, undefined],
  ['banners', () => getCMSContent('shop-view', 'en-US'), null, []],
  [
    'products',
    () => products.getPaginatedMarketPlaceProducts({}),
    { ...page, rows: null },
    { ...page, rows: [] },
  ],
  [
    'a product that nobody sells',
    () => products.getProduct(1),
    { id: 1, title: 'Mug', brand: null },
    { id: 1, title: 'Mug', brand: '', collections: [], product_stores: [] },
  ],
  ['collections', () => products.getMarketPlaceProductCollections({}), null, []],
  ['saved products', products.getSavedItemIds, { data: null }, {}],
  ['lists of saved products', products.getPaginatedWishlists, page, { ...page, wishlist_groups: [] }],
])('%s: nothing sent is nothing there', async (_, ask, sent, read) => {
  expect(await answered(sent, ask)).toEqual(read);
});

test.each<[string, () => Promise<unknown>, unknown]>([
  ['a store', () => api.getMerchant('m'), null],
  ['the card decision', api.fetchUnderwriting, undefined],
  ['flags', () => api.getRemoteConfigV2({ feature_flags: [] }), { feature_flag_list: null }],
])('%s: nothing sent is a failure', async (_, ask, sent) => {
  await expect(answered(sent, ask)).rejects.toThrow('The answer has no record');
});

test('a flag that is answered with null is off and answered; one that is left out keeps its value', async () => {
  const names = ['mobile_5697_asf', 'prodmarket_2279_cb'] as const;
  const flags = () => app.store.getState().storeDirectorySlice;
  // Both flags are asked for each time, whatever the answer holds. Both must reach "done", also
  // the one that the answer leaves out, or its readers would go on waiting.
  const ask = async (feature_flag_list: object) => {
    const mend = answerWith(/feature-flags/, { feature_flag_list });
    app.store.dispatch(
      getRemoteConfigV2Request({ featureFlags: names.map((name) => ({ type: 'general', name })) }),
    );
    await waitForState(app, () =>
      names.every((name) => flags().remoteConfigsV2FetchingStatus[name] === 'done'),
    );
    mend();
  };
  await ask({ [names[0]]: true, [names[1]]: true });
  // The first flag goes from true to false by its null. The second is missing from this answer and
  // stays true from the one before.
  await ask({ [names[0]]: null });
  expect(flags().remoteConfigsV2).toEqual({ [names[0]]: false, [names[1]]: true });
});

test('a store loses what is answered with null, and keeps what a shorter list leaves out', async () => {
  // The id stays 9000, so each call adds to what the store already knows about the same shop, and
  // the merged record is returned.
  const learn = async (store: object) => {
    const stores = await answered({ results: [{ id: 9000, ...store }] }, () =>
      api.fetchFeaturedStoresV4(false),
    );
    app.store.dispatch(getStoresSuccess(stores as never));
    return selectShopStores(app.store.getState())[9000];
  };
  const cashback_program = { cashback_rate: 5 };
  await learn({ name: 'Fern', offer: '10% off', cashback_program });
  // `offer` was "10% off" and is cleared by null; `cashback_program` isn't mentioned and keeps its
  // rate of 5.
  expect(await learn({ name: 'Fern', offer: null })).toMatchObject({ cashback_program, offer: undefined });
  // Now the null is sent for the programme itself, so the value that outlived the previous answer
  // goes.
  expect((await learn({ name: 'Fern', cashback_program: null })).cashback_program).toBeUndefined();
});
