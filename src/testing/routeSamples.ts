import { samples as auth } from '@/features/auth/routeSamples';
import { samples as login } from '@/features/login/routeSamples';
import { samples as menu } from '@/features/menu/routeSamples';
import { samples as orders } from '@/features/orderManagementV2/routeSamples';
import { samples as paymentMethods } from '@/features/paymentMethodManagement/routeSamples';
import type { routeTable } from '@/navigation/routes/routeTable';
import type { ReadBackEnd, RouteName, RouteSamples, Sample } from '@/navigation/routes/types';

/** A property that is missing here is a screen that needs parameters and has no sample in its feature. */
const samples: RouteSamples<typeof routeTable> = {
  ...auth,
  ...login,
  ...menu,
  ...orders,
  ...paymentMethods,
};

/** What a check opens that route with. `read` asks the local back end as Ava. */
export async function sampleParams(name: RouteName, read: ReadBackEnd): Promise<object | undefined> {
  const sample = (samples as Partial<Record<RouteName, Sample<object>>>)[name];
  return typeof sample === 'function' ? sample(read) : sample;
}
