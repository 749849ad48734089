/*
 * Types the parameters of the credit-building and identity-check screens, and lists the rows that
 * register their two stacks and three of the screens. Both stacks sit side by side in
 * `ProtectedMainStack`. The three screen rows name their stack in `in` and fetch their component
 * through `load`.
 */
import type { AddressSearchParams } from '@/features/menu/address/routeParams';
import { addMethodScreens, bankScreens } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';

/**
 * Merged into the global list by the type checker. A name added here gets typed parameters, but no
 * screen.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Credit building. */
      VorplaUp: Inside;
      PlaidIdentityStack: Inside;

      // In `VorplaUp`
      IntroducingVorplaUp: undefined;
      VorplaUpAccount: undefined;
      VorplaUpMembershipPage: undefined;
      VorplaUpIntro: undefined;
      WelcomeToVorplaUp: undefined;
      ConfirmUpgrade: undefined;
      CreditIncreased: undefined;
      UploadSSN: undefined;
      SelectDefaultPaymentType: undefined;
      SelectDebitCard: undefined;
      SelectAddress: undefined;
      AddressSearchInputForm: AddressSearchParams;
      VerifySSN:
        | {
            /** The number is sent to join the programme, not only for the account. */
            isVorplaUp?: boolean;
            isRequired?: boolean;
            /**
             * A function can't travel in a link, so a screen opened through the `verify-ssn` path
             * has to manage without the callbacks.
             */
            onSuccess?: () => void;
            /** Takes the place of closing. */
            onClose?: () => void;
            /** Swiping back is allowed, and there is no close button. */
            gestureEnabled?: boolean;
            showAppTourAfterThis?: boolean;
          }
        | undefined;

      // In `PlaidIdentityStack`
      IdentityVerificationSuccess: undefined;
      IdentityVerificationFailure: undefined;
    }
  }
}

export const routes = [
  { name: 'VorplaUp', in: ['ProtectedMainStack'], stack: { borrows: [...bankScreens, ...addMethodScreens] } },
  { name: 'PlaidIdentityStack', in: ['ProtectedMainStack'], stack: {} },
  {
    name: 'VerifySSN',
    in: ['VorplaUp'],
    // The import runs when `load` is called, which keeps the form's code out of the start-up work.
    // `then` picks the named export, as the module is not read through a default one.
    load: () => import('./ssn/VerifySSN').then((m) => m.VerifySSN),
    path: 'verify-ssn',
    options: { headerShown: false },
  },
  {
    name: 'IdentityVerificationSuccess',
    in: ['PlaidIdentityStack'],
    // Both result screens come from the same module, so a rename there has to be followed in two
    // rows.
    load: () => import('./identityCheck/resultScreens').then((m) => m.IdentityVerificationSuccess),
    options: { headerShown: false },
  },
  {
    name: 'IdentityVerificationFailure',
    in: ['PlaidIdentityStack'],
    load: () => import('./identityCheck/resultScreens').then((m) => m.IdentityVerificationFailure),
    options: { headerShown: false },
  },
] satisfies RouteRow[];
