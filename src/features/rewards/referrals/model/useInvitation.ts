/*
 * Turns the referral state into what can be sent: a link, a ready text message and a function that
 * opens the share sheet. An empty link means that nothing can be sent yet, and the message is then
 * empty as well. Screens use the link as the sign that inviting is possible.
 */
import { captureException } from '@/platform/crashReporting';
import { share } from '@/platform/share';
import { usePaymentStreakFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserReferralLink } from './userReferralSelectors';

/** Rewards are whole amounts. */
export const rewardText = (cents: number) => i18n.formatCents(cents, { precision: 0 });

/** What friends are sent. There is no invitation before there is a link. */
export function useInvitation() {
  const { referralAmountInCents, referreeAmountInCents, isFriendsRewardKnown } = useAppSelector(
    (state) => state.userReferral,
  );
  const hasStreaks = usePaymentStreakFeature();
  const heldLink = useAppSelector(selectUserReferralLink);
  // Nobody is promised a friend's reward that is still on its way.
  const userReferralLink = hasStreaks && !isFriendsRewardKnown ? '' : heldLink;
  // With streaks on, a shopper's reward of 1000 and a friend's of 500, the message names the 500.
  // If the friend's reward is 0, the shopper's 1000 and the plain message are used.
  const hasOwnReward = hasStreaks && referreeAmountInCents !== 0;
  const amount = rewardText(hasOwnReward ? referreeAmountInCents : referralAmountInCents);
  const key = hasOwnReward ? 'userReferral.referralMesaageDiffAmount' : 'userReferral.referralMessage';

  async function shareLink() {
    if (!userReferralLink) return;
    // The link isn't part of this text, unlike in `textMessage`; it goes separately as `url`.
    const message = i18n.t('userReferral.referralMessageV2', { amount });
    await share({ message, title: i18n.t('userReferral.shareTitle'), url: userReferralLink }).catch(
      captureException,
    );
  }

  return {
    link: userReferralLink,
    textMessage: userReferralLink ? i18n.t(key, { amount, userReferralLink }) : '',
    shareLink,
  };
}
