/*
 * Registers the referral screens and the parameters each one takes. `UserReferral` is a stack that
 * opens on `ReferContacts` and also holds the terms, while the contact list and the reward modal
 * belong to `ProtectedMainStack`. The names in `RootParamList` and in `routes` have to match, or
 * typed navigation and the real screens drift apart.
 */
import { ownHeader } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';

/**
 * Merged into React Navigation's own types, so `navigate` checks these names and parameters
 * throughout the app.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      UserReferral: Inside;

      // In `UserReferral`
      ReferContacts: undefined;
      ReferTerms: undefined;

      // In `ProtectedMainStack`
      /** "email" shows addresses in place of numbers. */
      ContactsList: { contactDetailsOrientation?: string } | undefined;
      /** The reward, in cents. */
      UserReferralModalView: { amount: number };
    }
  }
}

/**
 * `satisfies` checks the rows yet keeps the type of this very list, which `samples` builds on
 * through `typeof routes`. Each `load` imports its screen when called, not when the table is read.
 */
export const routes = [
  { name: 'UserReferral', in: ['Account'], stack: { first: 'ReferContacts' } },
  {
    name: 'ReferContacts',
    in: ['UserReferral'],
    load: () => import('./UserReferralView').then((m) => m.UserReferralView),
    title: 'userReferral.title',
    path: 'invite',
    options: ownHeader,
  },
  {
    name: 'ReferTerms',
    in: ['UserReferral'],
    load: () => import('./UserReferralTermsView').then((m) => m.UserReferralTermsView),
    title: 'userReferral.termsAndConditions.title',
    path: 'invite/terms',
  },
  {
    name: 'ContactsList',
    in: ['ProtectedMainStack'],
    load: () => import('./ContactsList').then((m) => m.ContactsList),
    title: 'contacts',
    options: ownHeader,
  },
  {
    name: 'UserReferralModalView',
    in: ['ProtectedMainStack'],
    load: () => import('./UserReferralModalView').then((m) => m.UserReferralModalView),
    title: 'userReferral.title',
    options: ownHeader,
  },
] satisfies RouteRow[];
