import { useAccountTabRelocationEnabled } from '@/core/flags/featureFlags';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { useSignInSheet } from '@/features/shopper/signIn/signInFirst/useSignInSheet';
import { StreakAndPowerBanner } from '@/features/rewards/paymentStreaks/banner/StreakAndPowerBanner';
import { sectionStyles } from './sectionStyles';

/** Where the account is reached from the header, the header tells the spending power too. */
export function SpendingPowerSlot() {
  const signIn = useSignInSheet({
    from: LoginWithBottomSheetFrom.GET_START_SPENDING_POWER_BANNER,
    shouldWaitForAddCardSuccess: true,
  });
  if (useAccountTabRelocationEnabled()) return null;
  return (
    <>
      <StreakAndPowerBanner style={sectionStyles.card} onSignIn={signIn.open} />
      {signIn.sheet}
    </>
  );
}
