/*
 * Guards a screen that needs an account. A standard user gets the children untouched; anyone else
 * gets a page with the offer and a button that opens the sign-in sheet over it. Once the shopper
 * counts as a standard user, the next render swaps page and sheet for the children, with no
 * navigation.
 */
import type { ReactNode } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { useSignInSheetOpen } from '../model/useSignInSheetOpen';
import { SignInSheet } from './SignInSheet';

type Props = {
  /** What they would get. */
  title: string;
  text?: string;
  picture?: ReactNode;
  /** The stack draws it. */
  hasHeader?: boolean;
  children: ReactNode;
};

/** Around a screen that needs an account: whoever has none is offered one in its place. */
export function SignInFirst({ hasHeader, children, ...offer }: Props) {
  const navigation = useNavigation();
  const isStandardUser = useIsStandardUser();
  // May start out open, if a guest was in the middle of signing in when this screen was drawn
  // anew.
  const [isOpen, setOpen] = useSignInSheetOpen();
  // Stays below the hooks, which must run in the same order whichever branch is taken.
  if (isStandardUser) return children;
  return (
    <>
      <Page
        header={
          hasHeader
            ? undefined
            : { actionLeft: { type: 'icon', icon: 'chevron-left', iconSize: 32, onPress: navigation.goBack } }
        }
      >
        <EmptyState {...offer} action={{ title: i18n.t('signInFirst'), onPress: () => setOpen(true) }} />
      </Page>
      {isOpen ? <SignInSheet from={LoginWithBottomSheetFrom.ACCOUNT} onClose={() => setOpen(false)} /> : null}
    </>
  );
}
