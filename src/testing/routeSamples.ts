import { samples as auth } from '@/features/auth/routeSamples';
import { samples as browser } from '@/features/browser/routeSamples';
import { samples as earn } from '@/features/earn/routeSamples';
import { samples as games } from '@/features/earn/games/routeSamples';
import { samples as giftCards } from '@/features/giftCards/routeSamples';
import { samples as login } from '@/features/login/routeSamples';
import { samples as menu } from '@/features/menu/routeSamples';
import { samples as notifications } from '@/features/notifications/routeSamples';
import { samples as onDemand } from '@/features/onDemand/routeSamples';
import { samples as orders } from '@/features/orderManagementV2/routeSamples';
import { samples as paymentMethods } from '@/features/paymentMethodManagement/routeSamples';
import { samples as paymentStreaks } from '@/features/paymentStreakManagement/routeSamples';
import { samples as purchaseRequestCheckout } from '@/features/purchaseRequestCheckout/routeSamples';
import { samples as spendingPower } from '@/features/spendingPowerManagement/routeSamples';
import { samples as shop } from '@/features/storeDirectory/routeSamples';
import { samples as search } from '@/features/storeDirectory/search/routeSamples';
import { samples as support } from '@/features/support/routeSamples';
import { samples as userReferral } from '@/features/userReferral/routeSamples';
import { samples as virtualCard } from '@/features/virtualCardManagement/routeSamples';
import { samples as joiningPlans } from '@/features/vorplaPremium/joining/routeSamples';
import { samples as managingPlans } from '@/features/vorplaPremium/managing/routeSamples';
import { samples as spends } from '@/features/vorplaSpend/routeSamples';
import { samples as creditBuilding } from '@/features/vorplaUp/routeSamples';
import { samples as wishlist } from '@/features/wishlist/routeSamples';
import type { routeTable } from '@/navigation/routes/routeTable';
import type { ReadBackEnd, RouteName, RouteSamples, Sample } from '@/navigation/routes/types';

/** A property that is missing here is a screen that needs parameters and has no sample in its feature. */
const samples: RouteSamples<typeof routeTable> = {
  ...auth,
  ...browser,
  ...earn,
  ...games,
  ...giftCards,
  ...login,
  ...menu,
  ...notifications,
  ...onDemand,
  ...orders,
  ...paymentMethods,
  ...paymentStreaks,
  ...purchaseRequestCheckout,
  ...spendingPower,
  ...shop,
  ...search,
  ...support,
  ...userReferral,
  ...virtualCard,
  ...joiningPlans,
  ...managingPlans,
  ...spends,
  ...creditBuilding,
  ...wishlist,
};

/** What a check opens that route with. `read` asks the local back end as Ava. */
export async function sampleParams(name: RouteName, read: ReadBackEnd): Promise<object | undefined> {
  const sample = (samples as Partial<Record<RouteName, Sample<object>>>)[name];
  return typeof sample === 'function' ? sample(read) : sample;
}
