/*
 * Turns one reason into an empty page with its own title, text and, but for `withheld`, a button.
 * The button signs the shopper in, opens the profile sheet or starts a payment.
 */
import { useState } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { EmptyState } from '@/components/page/EmptyState';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { useSignInSheet } from '@/features/shopper/signIn/signInFirst/useSignInSheet';
import { useMakeAPayment } from './model/useMakeAPayment';
import { FinishYourProfileView } from './sheets/FinishYourProfileView';
import { JoinSpendingPowerPicture } from './JoinSpendingPowerPicture';

export type NoPowerReason = 'noAccount' | 'noMethod' | 'overdue' | 'withheld';

/** Why there is no amount to show, with the step that would bring one. */
export function NoPower({ reason }: { reason: NoPowerReason }) {
  const [isAsking, setAsking] = useState(false);
  const signIn = useSignInSheet({ from: LoginWithBottomSheetFrom.GET_START_SPENDING_POWER_BANNER });
  const pay = useMakeAPayment();
  // The texts are looked up by the same key as the action, so a new reason needs an entry here and
  // a title and text in the translations.
  const actions = {
    noAccount: { title: i18n.t('guestUserVcView.cta'), onPress: signIn.open },
    noMethod: { title: i18n.t('getStarted'), onPress: () => setAsking(true) },
    overdue: { title: i18n.t('orderDetails.makeAPayment'), onPress: pay },
    withheld: undefined,
  };
  // The profile sheet also depends on the reason, so it goes away by itself once the reason is no
  // longer `noMethod`, even if nobody closed it.
  return (
    <>
      <EmptyState
        picture={<JoinSpendingPowerPicture width={200} />}
        title={i18n.t(`vorplaSP.none.${reason}.title`)}
        text={i18n.t(`vorplaSP.none.${reason}.text`)}
        action={actions[reason]}
      />
      {isAsking && reason === 'noMethod' && <FinishYourProfileView onClose={() => setAsking(false)} />}
      {signIn.sheet}
    </>
  );
}
