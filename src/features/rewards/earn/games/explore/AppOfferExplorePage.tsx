/*
 * Lists the campaigns under two tabs, all of them or only those begun, and opens the details
 * screen with the one that is pressed. useShownCampaigns joins the campaigns from the route with
 * the newest fetched ones and reports loading, failure and reload, from which the page picks what
 * stands in for an empty list. isGameOffers from the route goes to the header, the empty text and
 * the cards in progress; it does not filter the campaigns.
 */
import { useState } from 'react';
import { FlatList, Pressable, RefreshControl, StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import type { PlaytimeCampaign } from '@/platform/playtime';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { LoadingView } from '@/components/containers/LoadingView';
import { Gift } from '@/components/illustrations/Gift';
import { EmptyState } from '@/components/page/EmptyState';
import { GUTTER } from '@/components/page/frame';
import { PageFrame } from '@/components/page/PageFrame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectIsProfileMissing } from '@/features/shopper/profile/model/profileSelectors';
import { useRouteParams } from '@/navigation/routes/hooks';
import {
  campaignId,
  campaignKey,
  type CampaignTab,
  DEFAULT_IS_GAME_OFFERS,
  isBegun,
  TAB_LIST,
} from '../campaigns';
import { LargeOfferCard } from '../cards/LargeOfferCard';
import { useGameCampaigns } from '../useGameCampaigns';
import { Header } from './Header';
import { InProgressAppCard } from './InProgressAppCard';

/**
 * Looked up by the values of TAB_LIST to give the capitalised endings of the translation keys.
 */
const tabNames = { explore: 'Explore', inProgress: 'InProgress' } as const;

/** The campaigns that the page was handed, in their newest state; without any, all that there are. */
function useShownCampaigns(given?: PlaytimeCampaign[]) {
  const dispatch = useAppDispatch();
  const { data, isError, isRefetching, refetch } = useGameCampaigns();
  const isProfileMissing = useAppSelector(selectIsProfileMissing);
  // Campaigns without an id are left out, as they would all land on the same key. If an id occurs
  // twice, the later campaign wins.
  const newest = new Map(data?.filter(campaignId).map((campaign) => [campaignId(campaign), campaign]));
  // The list from the route sets which campaigns show and in what order; fetched data only
  // replaces those with the same id. Given A and B, and fetched a newer B and a C, the result is A
  // and the newer B. An empty given list stays empty, since only a missing one falls back to the
  // data.
  const campaigns = given?.map((campaign) => newest.get(campaignId(campaign)) ?? campaign) ?? data;
  // hasFailed only says that there is no list, so it is also true during loading, and callers have
  // to test isLoading first. An empty array counts as a list: neither loading nor failed. A
  // missing profile ends the loading state too, so the page offers a retry instead of waiting.
  return {
    campaigns: campaigns ?? [],
    isLoading: !campaigns && !isError && !isProfileMissing,
    hasFailed: !campaigns,
    isRefreshing: isRefetching,
    // With neither data nor a profile it requests the profile; in all other cases it fetches the
    // campaigns again. The void drops the result, so the function fits a press or refresh handler.
    reload: () => void (data || !isProfileMissing ? refetch() : dispatch(getProfile())),
  };
}

/**
 * Holds no state: the page owns the chosen tab, because the list below depends on it as well.
 */
function Tabs({ tab, onChange }: { tab: CampaignTab; onChange: (tab: CampaignTab) => void }) {
  return (
    <View
      role="tablist"
      aria-label={i18n.t('appOfferExplorePage.accessibility.tabsLabel')}
      style={styles.bar}
    >
      {Object.values(TAB_LIST).map((one) => {
        const isChosen = one === tab;
        const label = i18n.t(`appOfferExplorePage.tabs.${tabNames[one]}`);
        return (
          <Pressable
            key={one}
            testID={`tab-${one}`}
            role="tab"
            aria-selected={isChosen}
            accessibilityHint={i18n.t(
              `appOfferExplorePage.accessibility.${isChosen ? 'active' : 'inactive'}TabHint`,
              { tab: label },
            )}
            onPress={() => onChange(one)}
            style={[styles.tab, isChosen && styles.chosen]}
          >
            <VorplaTextV2
              dynamicType="Subhead"
              fontWeight="medium"
              color={isChosen ? 'secondary' : 'disabled'}
            >
              {label}
            </VorplaTextV2>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * Chooses the texts by kind of offer and tab: games on the inProgress tab read
 * inProgressGames.title and inProgressGames.subtitle. The const assertions keep the key parts as
 * literals for the translation lookup.
 */
function NothingHere({ tab, isGameOffers }: { tab: CampaignTab; isGameOffers: boolean }) {
  const kind = isGameOffers
    ? ({ explore: 'exploreGameOffers', inProgress: 'inProgressGames' } as const)
    : ({ explore: 'exploreAppOffers', inProgress: 'inProgressApps' } as const);
  return (
    <EmptyState
      picture={<Gift width={180} />}
      title={i18n.t(`appOfferExplorePage.${kind[tab]}.title`)}
      text={i18n.t(`appOfferExplorePage.${kind[tab]}.subtitle`)}
    />
  );
}

/** All games or apps on offer, and those that the shopper has begun. */
export function AppOfferExplorePage() {
  const navigation = useNavigation();
  const advice = useFailureAdvice();
  // Both the params and each field in them may be missing; without campaigns the page shows
  // everything that was fetched.
  const { isGameOffers = DEFAULT_IS_GAME_OFFERS, campaigns: given } =
    useRouteParams<'AppOfferExplorePage'>() ?? {};
  const { campaigns, isLoading, hasFailed, isRefreshing, reload } = useShownCampaigns(given);
  const [tab, setTab] = useState<CampaignTab>(TAB_LIST.explore);
  const isExploring = tab === TAB_LIST.explore;
  // Filtered anew on each render, so a campaign that has begun joins the second tab as soon as
  // newer data says so.
  const shown = isExploring ? campaigns : campaigns.filter(isBegun);

  // Reaches the screen only through ListEmptyComponent, so a list with entries stays visible
  // whatever the state of the fetch. The order of the checks counts, since hasFailed is true while
  // loading as well.
  let standIn = <NothingHere tab={tab} isGameOffers={isGameOffers} />;
  if (isLoading) {
    standIn = <LoadingView title={i18n.t('appOfferExplorePage.loading')} containerStyle={styles.loading} />;
  } else if (hasFailed) {
    standIn = (
      <EmptyState
        title={i18n.t('appOfferExplorePage.error.title')}
        text={advice}
        action={{ title: i18n.t('appOfferExplorePage.error.retry'), onPress: reload }}
      />
    );
  }

  return (
    <PageFrame>
      <Header isGameOffers={isGameOffers} onClose={() => navigation.goBack()} />
      <Tabs tab={tab} onChange={setTab} />
      <FlatList
        key={tab}
        data={shown}
        keyExtractor={campaignKey}
        renderItem={({ item }) => {
          // Passes the whole campaign, not an id, because AdjoeDetails shows what it finds in its
          // params.
          const open = () => navigation.navigate('AdjoeDetails', { adjoeGame: item });
          return (
            <View role="listitem">
              {isExploring ? (
                <LargeOfferCard
                  campaign={item}
                  onPress={open}
                  imageHeight={174}
                  showDetailedRewards
                  showGoldBorder
                />
              ) : (
                <InProgressAppCard campaign={item} onPress={open} isGameOffers={isGameOffers} />
              )}
            </View>
          );
        }}
        ListEmptyComponent={standIn}
        role={shown.length ? 'list' : undefined}
        aria-label={i18n.t('appOfferExplorePage.accessibility.campaignsList')}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={reload} />}
        showsVerticalScrollIndicator={false}
        initialNumToRender={4}
        maxToRenderPerBatch={2}
        windowSize={5}
        contentContainerStyle={styles.list}
      />
    </PageFrame>
  );
}

/**
 * flexGrow on the list's content lets it fill the height when there is little in it, which gives
 * the loading view with its flex of 1 room to stretch.
 */
const styles = StyleSheet.create({
  loading: { flex: 1 },
  bar: {
    flexDirection: 'row',
    height: 44,
    marginBottom: Spacing.EIGTH,
    borderBottomWidth: 1,
    borderColor: theme.colors.borderLight,
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  chosen: { borderBottomWidth: 2, borderColor: theme.colors.action },
  list: {
    flexGrow: 1,
    gap: Spacing.EIGTH + Spacing.FOUR,
    paddingHorizontal: GUTTER,
    paddingTop: Spacing.EIGTH,
    paddingBottom: Spacing.TWENTYFOUR,
  },
});
