/*
 * Types the referral screens for navigation throughout the app and places their stack inside
 * `Account`, with `ReferContacts` as its first screen.
 */
import type { Inside, RouteRow } from '@/navigation/routes/types';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      UserReferral: Inside;

      // In `UserReferral`
      ReferContacts: undefined;
      ReferTerms: undefined;
    }
  }
}

export const routes = [
  { name: 'UserReferral', in: ['Account'], stack: { first: 'ReferContacts' } },
] satisfies RouteRow[];
