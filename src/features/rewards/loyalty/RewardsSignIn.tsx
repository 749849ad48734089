import type { ReactNode } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { OnboardingRewards } from '@/components/illustrations/OnboardingRewards';
import { SignInFirst } from '@/features/shopper/signIn/signInFirst/SignInFirst';

/** Only an account collects points. */
export const RewardsSignIn = (props: { hasHeader?: boolean; children: ReactNode }) => (
  <SignInFirst
    picture={<OnboardingRewards width={180} />}
    title={i18n.t('loyalty.onBoardingTitle')}
    text={i18n.t('loyalty.onBoardingCallout.earn')}
    {...props}
  />
);
