/*
 * Invites a guest to sign in, with a button that opens the sign-in sheet. The hook supplies both
 * the function that opens the sheet and the sheet itself, which is rendered beside the page; if it
 * were left out, the button would have nothing to show.
 */
import { i18n } from '@/core/i18n/i18n';
import { SavedThings } from '@/components/illustrations/SavedThings';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { useSignInSheet } from '@/features/shopper/signIn/signInFirst/useSignInSheet';

/** A guest has nothing saved, and the back end would refuse to look. */
export function SignInToSave() {
  const signIn = useSignInSheet({ from: LoginWithBottomSheetFrom.ACCOUNT });
  return (
    <>
      <Page>
        <EmptyState
          picture={<SavedThings width={180} />}
          title={i18n.t('wishlist.guestTitle')}
          text={i18n.t('wishlist.signIn')}
          action={{ title: i18n.t('wishlist.signInAction'), onPress: signIn.open }}
        />
      </Page>
      {signIn.sheet}
    </>
  );
}
