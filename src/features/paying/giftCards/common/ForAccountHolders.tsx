import type { ReactNode } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { Gift } from '@/components/illustrations/Gift';
import { SignInFirst, SignInOffer } from '@/features/shopper/signIn/signInFirst/SignInFirst';

const offer = () => ({
  picture: <Gift width={180} />,
  title: i18n.t('giftCards.signIn.title'),
  text: i18n.t('giftCards.signIn.text'),
});

/** In place of the cards that only a shopper with an account can have. */
export const GiftCardsOffer = () => <SignInOffer {...offer()} />;

/** Around a screen that buys. */
export const ForAccountHolders = ({ children }: { children: ReactNode }) => (
  <SignInFirst {...offer()}>{children}</SignInFirst>
);
