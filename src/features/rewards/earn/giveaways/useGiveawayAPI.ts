/*
 * Gathers the queries and changes of a giveaway into one object for the page, and decides what a
 * press does for a guest and for a signed-in shopper. Every change ends in a reload of the status,
 * whether it succeeded or failed, because the back end alone knows how far the shopper is. A
 * successful reload of the status then brings the entries up to date.
 */
import { causeOf } from '@/core/http/failureCause';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { AlertHelper } from '@/core/utils/alertHelper';
import { adviceFor } from '@/core/utils/failureAdvice';
import { GIVEAWAY_EVENTS } from '@/analytics/catalogue/constants';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import {
  isForbiddenError,
  useMarketingGiveaway,
  useMarketingGiveawayEntries,
  useMarketingGiveawayOptIn,
  useMarketingGiveawaySetEmailSubscription,
  useMarketingGiveawaySetSMSSubscription,
  useMarketingGiveawaySubscriptionsStatus,
  useMarketingGiveawayWinners,
} from './giveawayQueries';

type Asked = {
  giveawayId?: number;
  abVariant?: string;
  isGuest: boolean;
  /** Whatever a guest presses leads there. */
  askToSignIn: () => void;
};

/** A giveaway with what the shopper has to do with it. */
export function useGiveawayAPI({ giveawayId, abVariant, isGuest, askToSignIn }: Asked) {
  const userUUID = useAppSelector(selectProfile)?.id;
  const giveaway = useMarketingGiveaway(giveawayId, abVariant);
  const status = useMarketingGiveawaySubscriptionsStatus(giveawayId, isGuest);
  const winners = useMarketingGiveawayWinners(giveawayId);
  const entries = useMarketingGiveawayEntries(giveawayId, isGuest);

  // refetch reports a failure in its result instead of throwing, hence the check. The entries
  // follow the status, so they aren't asked for when that couldn't be loaded.
  const reload = async () => {
    const { isSuccess } = await status.refetch();
    // Entries that can't be loaded count as none.
    if (isSuccess) void entries.refetch();
  };
  // Builds the callbacks for one change, which differ only in the text for a definite failure.
  const outcome = (failure: TextKey) => ({
    onSuccess: () => void reload(),
    onError(error: Error) {
      // "Other" means that the change surely failed, so its own text is shown. With any further
      // cause the outcome is open, as when only the answer got lost, and the alert says so and
      // adds advice.
      const cause = causeOf(error);
      if (cause === 'other') AlertHelper.show('error', i18n.t(failure), '');
      else AlertHelper.show('error', i18n.t('giveaway.error.unconfirmed'), adviceFor(cause));
      // It may have arrived all the same.
      void reload();
    },
  });
  const email = useMarketingGiveawaySetEmailSubscription(outcome('giveaway.error.emailSubscriptionFailed'));
  const sms = useMarketingGiveawaySetSMSSubscription(outcome('giveaway.error.smsSubscriptionFailed'));
  const optIn = useMarketingGiveawayOptIn(outcome('giveaway.error.optInFailed'));

  const askGuest = () => {
    askToSignIn();
    GAEventCatalog.SimpleSignup.SimpleSignupModalShown('simple_signup_modal', 'simple_signup');
  };
  const enter = () => {
    if (!giveawayId) return;
    // An entry count that hasn't loaded costs only the analytics event. The shopper is entered all
    // the same.
    if (entries.data !== undefined) {
      GAEventCatalog.Giveaways.ctaClicked(GIVEAWAY_EVENTS.GIVEAWAY_OPT_IN_CTA, giveawayId, entries.data);
    }
    // Without a profile id there is nobody to enter, and the press sends nothing.
    if (userUUID) void optIn.mutate({ userUUID, giveawayId });
  };

  // giveaway is undefined while it loads and null when there is none. A status loaded earlier
  // hides the error of a later reload, so the steps stay on the page.
  return {
    giveaway: giveaway.data,
    giveawaySubscriptionsStatus: status.data,
    /** Without a status there are no steps to show. */
    statusError: status.data ? null : status.error,
    giveawayWinners: winners.data,
    giveawayEntries: entries.data,
    isLoading: giveaway.isLoading || status.isLoading,
    /** The later of the two answers that the page waits for. */
    loadedAt: Math.max(giveaway.dataUpdatedAt, status.dataUpdatedAt, status.errorUpdatedAt),
    isForbidden: isForbiddenError(giveaway.error),
    hasFailed: giveaway.isError,
    // Asks for the giveaway only. The status has refetchData.
    retry: () => void giveaway.refetch(),
    isRefreshing: status.isRefetching,
    isBusy: status.isFetching || email.isPending || sms.isPending || optIn.isPending,
    refetchData: () => void reload(),
    setEmailSubscription: isGuest ? askGuest : () => void email.mutate(),
    setSMSSubscription: isGuest ? askGuest : () => void sms.mutate(),
    optInGiveawayCallback: isGuest ? askGuest : enter,
  };
}
