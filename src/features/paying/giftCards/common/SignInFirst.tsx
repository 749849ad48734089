/*
 * Puts an offer to sign in where something needs an account. The offer can stand by itself inside
 * a page, or `ForAccountHolders` wraps a whole screen and shows either its children or the offer
 * on a closable page of its own.
 */
import type { ReactNode } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { Gift } from '@/components/illustrations/Gift';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { useSignInSheetOpen } from '@/features/shopper/login/model/useSignInSheetOpen';
import { SignInSheet } from '@/features/shopper/login/signInFirst/SignInSheet';
import { closeAction } from '../model/headerActions';

/** In place of what only a shopper with an account can have. */
export function SignInFirst() {
  // The sheet is mounted only while this is true: the button sets it, and closing the sheet clears
  // it.
  const [isOpen, setOpen] = useSignInSheetOpen();
  return (
    <>
      <EmptyState
        picture={<Gift width={180} />}
        title={i18n.t('giftCards.signIn.title')}
        text={i18n.t('giftCards.signIn.text')}
        action={{ title: i18n.t('giftCards.signIn.button'), onPress: () => setOpen(true) }}
      />
      {isOpen && <SignInSheet from={LoginWithBottomSheetFrom.ACCOUNT} onClose={() => setOpen(false)} />}
    </>
  );
}

/** Around a screen that buys. */
export function ForAccountHolders({ children }: { children: ReactNode }) {
  // This hook has to stay above the early return. Below it, the number of hooks would change once
  // the shopper is signed in, which React doesn't allow.
  const navigation = useNavigation();
  if (useIsStandardUser()) return children;
  return (
    <Page header={{ actionRight: closeAction(navigation.goBack) }}>
      <SignInFirst />
    </Page>
  );
}
