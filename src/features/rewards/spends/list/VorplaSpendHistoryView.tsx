/*
 * Builds the page where shoppers see their spends, and decides what is loaded for whom. Loading
 * follows focus, and the same `refresh` is handed to the page content for loading by hand. A
 * standard user gets `OwnSpends`, which reads from the store and passes the route params on:
 * `promo` and `isPending` to the list, `perk` to a sheet of its own. Everybody else gets the guest
 * content. The guest flag and the standard user flag are asked separately, so the loading requests
 * no spends for a shopper for whom neither is set.
 */
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { logCustomEvent } from '@/platform/engagement';
import { ConfigMap } from '@/core/config/configMap';
import { useIsAGuestUser, useIsShowEarnTabEnabled, useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { BRAZE_CUSTOM_EVENTS } from '@/analytics/events/brazeEvents';
import type { HeaderBarProps } from '@/components/modals/HeaderBar';
import { backAction, iconAction } from '@/components/modals/headerActions';
import { Page } from '@/components/page/Page';
import { useVCEndpointStatus } from '@/features/paying/virtualCards/model/useVCEndpointStatus';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { getUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { selectUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useLoadReferral } from '@/features/rewards/referrals/model/useLoadReferral';
import { selectUserReferralAmount } from '@/features/rewards/referrals/model/userReferralSelectors';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { SpendsOfGuest } from './SpendsOfGuest';
import { VorplaSpendDetailsModal } from '../details/VorplaSpendDetailsModal';
import { sortSpendsByPendingStatus } from '../earningsFilterHelpers';
import { VorplaSpendHistoryListView } from './VorplaSpendHistoryListView';
import { SPEND_DETAILS_STATUS_KEY } from '../model/spendConstants';
import { selectVorplaSpends, selectVorplaSpendsEarning } from '../model/spendSelectors';
import { spendDay } from '../spendTexts';
import { useSpendBanners } from '../useSpendBanners';
import {
  getGuestSpendSummaryRequest,
  getVorplaSpendsEarningRequest,
  getVorplaSpendsRequest,
} from '../model/vorplaSpendActions';
import {
  clearPromoCode,
  getRecentActionWithEvidenceRequest,
  getTotalVorplaSpendRequest,
} from '../model/vorplaSpendPromoSlice';

/** What the shopper has earned, where it counts, until when, and what comes next. */
export function VorplaSpendHistoryView() {
  const navigation = useStackNavigation<'VorplaSpendHistory'>();
  const hasAccount = useIsStandardUser();
  const { refresh } = useSpendLoading();
  useShopperFacts();
  // Tied to the mount, not to focus: coming back to a page that stayed mounted loads again but
  // logs no second view.
  useEffect(() => logCustomEvent(BRAZE_CUSTOM_EVENTS.VORPLA_SPEND_PAGE_VIEWED), []);

  const header = {
    title: i18n.t('vorplaSpend.title'),
    actionLeft: backAction(navigation.goBack),
    actionRight: iconAction(
      'info-outline',
      () => navigation.push('VorplaSpendLearnMore'),
      i18n.t('aboutVorplaSpend'),
    ),
  };
  if (hasAccount) return <OwnSpends header={header} refresh={refresh} />;
  return (
    <Page header={header} onRefresh={refresh}>
      <SpendsOfGuest />
    </Page>
  );
}

/**
 * A component of its own, so that its hooks, the loading of referrals among them, run for a
 * standard user only. A condition around them inside the page would break React's rule that hooks
 * run in the same order at every render.
 */
function OwnSpends({ header, refresh }: { header: HeaderBarProps; refresh: () => void }) {
  const navigation = useStackNavigation<'VorplaSpendHistory'>();
  // `promo` is set to undefined when the shopper leaves the code. Were it kept, a link with the
  // same code would leave the list's `promoCode` prop unchanged, FIRST after FIRST. `setParams`
  // merges, so `perk` and `isPending` survive that clearing.
  const { promo, perk, isPending } = useRouteParams<'VorplaSpendHistory'>();
  const hasEarnTab = useIsShowEarnTabEnabled();
  const spends = useAppSelector(selectVorplaSpends);
  const earnings = useAppSelector(selectVorplaSpendsEarning);
  const userReferralAmount = useAppSelector(selectUserReferralAmount);
  const { onBannerPress } = useSpendBanners();
  useLoadReferral();
  return (
    <>
      <VorplaSpendHistoryListView
        header={header}
        spends={sortSpendsByPendingStatus(spends)}
        earnings={earnings}
        userReferralAmount={userReferralAmount}
        onRedeemPress={() => navigation.navigate('RedeemCode')}
        onEarnSpendPress={() =>
          hasEarnTab
            ? navigation.navigate('EarnTab', { screen: 'EarnPage' })
            : navigation.navigate('EarnVorplaSpend')
        }
        onBannerPress={onBannerPress}
        promoCode={promo}
        onPromoCodeLeft={() => navigation.setParams({ promo: undefined })}
        startsWithPending={isPending}
        onRefresh={refresh}
      />
      <PerkSheet perk={perk} />
    </>
  );
}

/** Loads at every show: the shopper may have spent or earned something elsewhere. */
function useSpendLoading() {
  const dispatch = useAppDispatch();
  const queries = useQueryClient();
  const isGuest = useIsAGuestUser();
  const hasAccount = useIsStandardUser();
  // The store requests are dispatched without waiting for one another, so their results can arrive
  // in any order. The function gets a new identity when either flag changes, and the focus effect
  // below depends on that.
  const refresh = useCallback(() => {
    if (isGuest) dispatch(getGuestSpendSummaryRequest());
    if (!hasAccount) return;
    dispatch(getVorplaSpendsEarningRequest());
    dispatch(getVorplaSpendsRequest());
    dispatch(getTotalVorplaSpendRequest());
    // These rewards live in the query cache, which the dispatches above don't touch. Invalidating
    // marks each query whose key starts with this one as stale, and those in use are fetched again
    // at once.
    void queries.invalidateQueries({ queryKey: ['vorpla-spend-rewards-infinite'] });
  }, [dispatch, queries, isGuest, hasAccount]);

  // `useCallback` is needed here: with a new function at each render the effect would run after
  // each render, and the store changes that it causes would start it again. As it stands, it runs
  // at focus, and on a focused page also when a flag changes, then with the requests that suit the
  // new flags.
  useFocusEffect(
    useCallback(() => {
      refresh();
      // What follows belongs to showing the page and is left out of `refresh`, so refreshing by
      // hand neither clears the promo code nor asks for the recent action.
      if (!hasAccount) return;
      // Else the success sheet would show the amount of an earlier promo code in place of the recent action's.
      dispatch(clearPromoCode());
      dispatch(getRecentActionWithEvidenceRequest());
    }, [refresh, dispatch, hasAccount]),
  );
  return { refresh };
}

/** What a press on a store asks for. */
function useShopperFacts() {
  const dispatch = useAppDispatch();
  const isGuest = useIsAGuestUser();
  const cards = useVCEndpointStatus();
  const profile = useAppSelector(selectProfile);
  const underwriting = useAppSelector(selectUnderwriting);
  // An effect event reads the current values without making them dependencies. The checks are
  // therefore made once, at mount, and a profile or a card status that changes later doesn't start
  // them again.
  const load = useEffectEvent(() => {
    // A profile already in the store isn't requested again, and a guest's is not requested at all.
    if (!profile && !isGuest) dispatch(getProfile());
    if (!underwriting && cards === 'legacy') dispatch(getUnderwriting());
  });
  useEffect(() => load(), []);
}

/**
 * Starts with a slash because it is appended to `mediaURL` as it stands.
 */
const PERK_LOGO = '/images/spend-source-type/lumivo-logo.png';

/** Tells of a plan's perk that has just been credited, once. */
function PerkSheet({ perk }: { perk?: { value: number } }) {
  // Holds the perk object that was closed last and is compared by identity, not by value. Closing
  // the sheet for one `{ value: 500 }` keeps it closed while the params hold that object; a later
  // navigation with a new `{ value: 500 }` opens it again. This is kept in component state, so a
  // fresh mount forgets it.
  const [seen, setSeen] = useState<typeof perk>();
  const row = (key: string, label: string, value: string) => ({ key, label, value });
  // The modal is rendered even without a perk, only not visible, which is why the amount needs its
  // fallback of 0.
  return (
    <VorplaSpendDetailsModal
      isVisible={Boolean(perk) && perk !== seen}
      onModalClose={() => setSeen(perk)}
      title={i18n.t('vorplaSpend.subscriptionBenefit')}
      logo={ConfigMap.getCurrent().urls.mediaURL + PERK_LOGO}
      spendAmount={i18n.formatCents(perk?.value ?? 0)}
      details={[
        row('date', i18n.t('vorplaSpend.details.date'), spendDay()),
        row(
          SPEND_DETAILS_STATUS_KEY,
          i18n.t('vorplaSpend.details.status'),
          i18n.t('vorplaSpend.details.availableToUse'),
        ),
        row('earned_at', i18n.t('vorplaSpend.details.earnedAt'), i18n.t('vorplaSpend.details.lumivoPerk')),
      ]}
    />
  );
}
