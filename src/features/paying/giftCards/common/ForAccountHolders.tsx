import type { ReactNode } from 'react';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { EmptyPaymentMethods } from '@/components/illustrations/EmptyPaymentMethods';
import { Gift } from '@/components/illustrations/Gift';
import { backAction } from '@/components/modals/headerActions';
import { EmptyState } from '@/components/page/EmptyState';
import { Page } from '@/components/page/Page';
import { navigateToAddCard } from '@/features/shopper/paymentMethods/model/addPaymentMethodRoutes';
import {
  selectAreMethodsRefreshing,
  selectHasNoPaymentMethod,
} from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { SignInFirst, SignInOffer } from '@/features/shopper/signIn/signInFirst/SignInFirst';

const offer = () => ({
  picture: <Gift width={180} />,
  title: i18n.t('giftCards.signIn.title'),
  text: i18n.t('giftCards.signIn.text'),
});

/** In place of the cards that only a shopper with an account can have. */
export const GiftCardsOffer = () => <SignInOffer {...offer()} />;

/** Without a way to pay there is no spending power either, and no amount could be bought. */
function PaymentMethodFirst({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const hasNone = useAppSelector(selectHasNoPaymentMethod);
  // After a first card was added, the list is loaded again.
  const isRefreshing = useAppSelector(selectAreMethodsRefreshing);
  if (!hasNone) return children;
  return (
    <Page header={{ actionLeft: backAction(navigation.goBack) }} isLoading={isRefreshing}>
      <EmptyState
        picture={<EmptyPaymentMethods width={180} />}
        title={i18n.t('noPaymentMethodsHeadingLabel')}
        text={i18n.t('noPaymentMethoSubtitle')}
        action={{ title: i18n.t('addCardButtonLabel'), onPress: () => navigateToAddCard() }}
      />
    </Page>
  );
}

/** Around a screen that buys: who lacks an account, or a way to pay, is led to it first. */
export const ForAccountHolders = ({ children }: { children: ReactNode }) => (
  <SignInFirst {...offer()}>
    <PaymentMethodFirst>{children}</PaymentMethodFirst>
  </SignInFirst>
);
