/*
 * Invites a guest to sign in, with a picture, a text and a button that opens the sign-in sheet.
 */
import { i18n } from '@/core/i18n/i18n';
import { EmptyOrders } from '@/components/illustrations/EmptyOrders';
import { EmptyState } from '@/components/page/EmptyState';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { useSignInSheet } from '@/features/shopper/signIn/signInFirst/useSignInSheet';

/** In place of the list for somebody who hasn't signed in. */
export function GuestOrders() {
  // The hook gives both the function that opens the sheet and the sheet itself, which has to be
  // rendered below for open to show anything.
  const signIn = useSignInSheet({ from: LoginWithBottomSheetFrom.ORDERS });
  return (
    <>
      <EmptyState
        picture={<EmptyOrders width={180} />}
        title={i18n.t('ordersList.guest')}
        action={{ title: i18n.t('accountPage.signInBanner.button'), onPress: signIn.open }}
      />
      {signIn.sheet}
    </>
  );
}
