import type { ReactNode } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { useSignInSheet } from './useSignInSheet';

type Offer = {
  /** What they would get. */
  title: string;
  text?: string;
  picture?: ReactNode;
};

type Props = Offer & {
  /** The stack draws it. */
  hasHeader?: boolean;
  children: ReactNode;
};

/** In place of what only a shopper with an account can have. */
export function SignInOffer(offer: Offer) {
  const signIn = useSignInSheet({ from: LoginWithBottomSheetFrom.ACCOUNT });
  return (
    <>
      <EmptyState {...offer} action={{ title: i18n.t('signInFirst'), onPress: signIn.open }} />
      {signIn.sheet}
    </>
  );
}

/** Around a screen that needs an account: whoever has none is offered one in its place. */
export function SignInFirst({ hasHeader, children, ...offer }: Props) {
  const navigation = useNavigation();
  if (useIsStandardUser()) return children;
  return (
    <Page
      header={
        hasHeader
          ? undefined
          : { actionLeft: { type: 'icon', icon: 'chevron-left', iconSize: 32, onPress: navigation.goBack } }
      }
    >
      <SignInOffer {...offer} />
    </Page>
  );
}
