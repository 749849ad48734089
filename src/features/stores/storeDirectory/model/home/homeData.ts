import { getShopperProfile } from '@/features/shopper/profile/model/profileApi';
import * as api from '../storeDirectoryApi';

/** Every request of the shop's first load, by the field that its answer fills. */
const requests = {
  recommendedStores: () => api.getRecommendedStores(),
  inAppExclusiveStores: api.getInAppExclusiveStores,
  shopOurTopBrandsStores: api.fetchShopOurTopBrands,
  popularSearchesStores: api.fetchPopularSearchesBrands,
  featuredStores: api.fetchFeaturedStoresV4,
  recentOrdersStores: api.fetchRecentOrdersStores,
  storeTypes: () => api.getStoreTypes(),
  categoryStores: () => api.getCategoryStores(),
  favoriteStores: api.fetchFavoriteStoresV4,
  dealStores: api.getDealStores,
  cashbackStores: api.getCashbackStores,
  dealsofTheWeekStores: api.getDealsofTheWeekStores,
  longTermLendingStores: api.getLongTermLendingStores,
  giftCardStores: api.getGiftCardStores,
  remoteConfigs: () => api.getRemoteConfig(),
  profile: () => getShopperProfile(),
  cohortGroups: () => api.getCohortGroups(),
  cohortGroupTags: () => api.getCohortGroupTags(),
  adminDashRemoteConfig: () => api.getRemoteConfigFromAdminDash(['dailyDealsContentCard']),
};

type Requests = typeof requests;
export type HomeField = keyof Requests;

/** What came. A field whose request failed is missing: what the app holds there is still the best it has. */
export type HomeData = { [Key in HomeField]?: Awaited<ReturnType<Requests[Key]>> };

const homeFields = Object.keys(requests) as HomeField[];

const membersOnly: HomeField[] = ['profile', 'cohortGroups', 'cohortGroupTags'];

type Pending = Partial<Record<HomeField, Promise<unknown>>>;

/** Sends them all at once. None of the answers rejects: a shop with a broken list still shows the others. */
export function askForHomeData(
  isFraudOrBlockListed: boolean,
  isGuest: boolean,
  wanted = homeFields,
): Pending {
  const fields = wanted.filter((field) => !isGuest || !membersOnly.includes(field));
  return Object.fromEntries(
    fields.map((field) => [field, requests[field](isFraudOrBlockListed).catch(() => undefined)]),
  );
}

/** Waits for some of the answers, or for all. */
export async function gather(
  pending: Pending,
  fields = Object.keys(pending) as HomeField[],
): Promise<HomeData> {
  const answers = await Promise.all(fields.map((field) => pending[field]));
  return Object.fromEntries(
    answers.flatMap((answer, i) => (answer === undefined ? [] : [[fields[i], answer]])),
  );
}

export const loadHomeData = (isFraudOrBlockListed = false, isGuest = false, wanted = homeFields) =>
  gather(askForHomeData(isFraudOrBlockListed, isGuest, wanted));
