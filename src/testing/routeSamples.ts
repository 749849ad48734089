/*
 * Gathers the features' sample route parameters into one table and looks them up by route name.
 * The objects are spread in turn, so if two of them held the same name, the later one's sample
 * would win. A sample is either a ready object or a function that is handed `read`, and
 * `sampleParams` hides the difference behind one promise. The test that opens the app's screens
 * awaits it just before it navigates to a route.
 */
import { samples as auth } from '@/features/shopper/auth/routeSamples';
import { samples as browser } from '@/features/hubs/browser/routeSamples';
import { samples as earn } from '@/features/rewards/earn/routeSamples';
import { samples as games } from '@/features/rewards/earn/games/routeSamples';
import { samples as giftCards } from '@/features/paying/giftCards/routeSamples';
import { samples as signIn } from '@/features/shopper/signIn/routeSamples';
import { samples as account } from '@/features/hubs/account/routeSamples';
import { samples as notifications } from '@/features/hubs/notifications/routeSamples';
import { samples as amounts } from '@/features/paying/amounts/routeSamples';
import { samples as orders } from '@/features/paying/orders/routeSamples';
import { samples as paymentMethods } from '@/features/shopper/paymentMethods/routeSamples';
import { samples as paymentStreaks } from '@/features/rewards/paymentStreaks/routeSamples';
import { samples as checkout } from '@/features/paying/checkout/routeSamples';
import { samples as spendingPower } from '@/features/paying/spendingPower/routeSamples';
import { samples as shop } from '@/features/hubs/shop/routeSamples';
import { samples as search } from '@/features/hubs/shop/search/routeSamples';
import { samples as support } from '@/features/shopper/support/routeSamples';
import { samples as referrals } from '@/features/rewards/referrals/routeSamples';
import { samples as cardTab } from '@/features/paying/cardTab/routeSamples';
import { samples as joiningPlans } from '@/features/paying/plans/joining/routeSamples';
import { samples as managingPlans } from '@/features/paying/plans/managing/routeSamples';
import { samples as spends } from '@/features/rewards/spends/routeSamples';
import { samples as creditBuilding } from '@/features/shopper/creditBuilding/routeSamples';
import { samples as wishlist } from '@/features/hubs/wishlist/routeSamples';
import type { routeTable } from '@/navigation/routes/routeTable';
import type { ReadBackEnd, RouteName, RouteSamples, Sample } from '@/navigation/routes/types';

/** A property that is missing here is a screen that needs parameters and has no sample in its feature. */
const samples: RouteSamples<typeof routeTable> = {
  ...auth,
  ...browser,
  ...earn,
  ...games,
  ...giftCards,
  ...signIn,
  ...account,
  ...notifications,
  ...amounts,
  ...orders,
  ...paymentMethods,
  ...paymentStreaks,
  ...checkout,
  ...spendingPower,
  ...shop,
  ...search,
  ...support,
  ...referrals,
  ...cardTab,
  ...joiningPlans,
  ...managingPlans,
  ...spends,
  ...creditBuilding,
  ...wishlist,
};

/** What a check opens that route with. `read` asks the local back end as Ava. */
export async function sampleParams(name: RouteName, read: ReadBackEnd): Promise<object | undefined> {
  // The cast lets any route name be looked up, also one that needs no parameters and so has no
  // sample. Such a name gives undefined, which callers have to accept.
  const sample = (samples as Partial<Record<RouteName, Sample<object>>>)[name];
  // A function runs anew on each call, so its parameters can follow what the back end holds at
  // that moment. If it throws or its promise rejects, the caller's await fails.
  return typeof sample === 'function' ? sample(read) : sample;
}
