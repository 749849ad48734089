import { useState } from 'react';
import { useAccountTabRelocationEnabled } from '@/core/flags/featureFlags';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { SignInSheet } from '@/features/shopper/login/signInFirst/SignInSheet';
import { StreakAndPowerBanner } from '@/features/rewards/paymentStreakManagement/banner/StreakAndPowerBanner';
import { sectionStyles } from './sectionStyles';

/** Where the account is reached from the header, the header tells the spending power too. */
export function SpendingPowerSlot() {
  const [isSigningIn, setSigningIn] = useState(false);
  if (useAccountTabRelocationEnabled()) return null;
  return (
    <>
      <StreakAndPowerBanner style={sectionStyles.card} onSignIn={() => setSigningIn(true)} />
      {isSigningIn ? (
        <SignInSheet
          shouldWaitForAddCardSuccess
          from={LoginWithBottomSheetFrom.GET_START_SPENDING_POWER_BANNER}
          onClose={() => setSigningIn(false)}
        />
      ) : null}
    </>
  );
}
