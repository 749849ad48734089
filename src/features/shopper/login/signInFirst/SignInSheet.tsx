/*
 * Puts the sign-in flow in a sheet that is loaded on demand, and reports to analytics when it
 * closes.
 */
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { lazySheet } from '@/components/page/lazySheet';
import type { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';

const LoginWithBottomSheet = lazySheet(
  () => import('../sheet/LoginWithBottomSheet').then((module) => module.LoginWithBottomSheet),
  (sheet) => sheet.onClose(),
);

type Props = {
  from: LoginWithBottomSheetFrom;
  onClose: () => void;
  shouldWaitForAddCardSuccess?: boolean;
  onCardAdded?: () => void;
};

/** Signing in without leaving the account's screens. Open for as long as it is mounted. */
export function SignInSheet({ from, onClose, shouldWaitForAddCardSuccess, onCardAdded }: Props) {
  // Visibility is fixed at true, so the host closes the sheet by unmounting it in onClose. A host
  // that ignored onClose would leave it standing.
  return (
    <LoginWithBottomSheet
      isVisible
      isFrom={from}
      shouldWaitForAddCardSuccess={shouldWaitForAddCardSuccess}
      onCardAdded={onCardAdded}
      onClose={() => {
        // Comes before onClose, which may unmount this component.
        GAEventCatalog.SimpleSignup.SimpleSignupModalClosed('simple_signup_modal', 'simple_signup');
        onClose();
      }}
    />
  );
}
