/*
 * Shows an invitation to sign in, and above it the amount that is already waiting, if there is
 * one. The amount comes from the store; the button opens the sheet that the sign-in hook supplies.
 */
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Gift } from '@/components/illustrations/Gift';
import { EmptyState } from '@/components/page/EmptyState';
import { LeadingFact } from '@/components/page/LeadingFact';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { useSignInSheet } from '@/features/shopper/signIn/signInFirst/useSignInSheet';
import { selectTotalAvailableSpendsInCents } from '../model/spendSelectors';

/** For those without a full account: what they would have here, and what is waiting for them already. */
export function SpendsOfGuest() {
  const signIn = useSignInSheet({ from: LoginWithBottomSheetFrom.VORPLA_SPEND });
  // In cents. Zero counts as nothing waiting and hides the fact instead of showing an empty
  // amount.
  const waiting = useAppSelector(selectTotalAvailableSpendsInCents);
  // The hook returns the sheet as an element beside its opener, so it has to be rendered here for
  // the button to have a sheet to open.
  return (
    <>
      {waiting ? (
        <LeadingFact label={i18n.t('vorplaSpend.guest.waiting')} value={i18n.formatCents(waiting)} />
      ) : null}
      <EmptyState
        picture={<Gift width={180} />}
        title={i18n.t('vorplaSpend.guest.title')}
        text={i18n.t('vorplaSpend.guest.text')}
        action={{ title: i18n.t('vorplaSpend.guest.button'), onPress: signIn.open }}
      />
      {signIn.sheet}
    </>
  );
}
