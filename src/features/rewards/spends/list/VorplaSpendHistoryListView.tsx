/*
 * Shows credit, history and pending rewards as tabs of one list. The rows come from the props and
 * the pending query, the loading and failure flags from the store and that query, and all three
 * are brought to one shape, so the page can show the current tab without caring which it is.
 * useEarnedRows keeps the filter and hands back both cards and pills. CodeSheets sits beside the
 * list and handles codes and reward news. Without earnings, the tabs, the summary and the code
 * sheets are left out.
 */
import { useReducer, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { LinkButton } from '@/components/buttons/LinkButton';
import type { HeaderBarProps } from '@/components/modals/HeaderBar';
import { GUTTER } from '@/components/page/frame';
import { LeadingFact } from '@/components/page/LeadingFact';
import { ListPage } from '@/components/page/Page';
import { Row } from '@/components/page/Row';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { PlacementCards } from '@/features/shopper/contentCards/PlacementCards';
import { VorplaSpendEarning } from '../details/VorplaSpendEarning';
import { VorplaSpendPendingCancelled } from '../details/VorplaSpendPendingCancelled';
import { filterEarningsV2, filterReducer } from '../earningsFilterHelpers';
import { RedeemCode } from '../redeem/RedeemCode';
import { RedeemCodeSuccess } from '../redeem/RedeemCodeSuccess';
import { loadMore, useGetPendingVorplaSpendInfinite, useShouldShowPendingTab } from '../rewardQueries';
import type { SpendTab } from '../model/spendConstants';
import { selectSpendDisclaimers } from '../spendDisclaimerHelpers';
import type { RewardEarning, Spend, SpendGroup, SpendTransaction } from '../model/types';
import type { PressedCard } from '../useSpendBanners';
import { hideActionEvidenceModal } from '../model/vorplaSpendPromoSlice';
import { NoSpends } from './NoSpends';
import { SpendFilters, SpendTabs } from './SpendTabs';
import { VorplaSpendHistory } from './VorplaSpendHistory';
import { VorplaSpendSummary } from './VorplaSpendSummary';

type VorplaSpendHistoryListViewProps = {
  header?: HeaderBarProps;
  /** The history, in its order. */
  spends?: SpendTransaction[];
  /** What can be spent. Without it the list is the history alone. */
  earnings?: Spend[];
  /**
   * Zero is shown as an amount; undefined leaves the line out.
   */
  totalSpendsInCents?: number;
  /** What a friend who joins is worth. */
  userReferralAmount?: number;
  /**
   * The row for entering a code appears when this is given.
   */
  onRedeemPress?: () => void;
  onEarnSpendPress?: () => void;
  /**
   * Without it the banners are left out of the earned rows.
   */
  onBannerPress?: (card: PressedCard) => void;
  /** A code to begin with. */
  promoCode?: string;
  /** It was redeemed, or its sheet closed: take the code away. */
  onPromoCodeLeft?: () => void;
  /** Opens on what is on its way, where there is something. */
  startsWithPending?: boolean;
  /**
   * Serves pulling down, the retry after a failure, the cards, and the moment after a code was
   * redeemed.
   */
  onRefresh?: () => void;
};

/** The shopper's credits: what they have and where it counts, what became of the rest, and what is on its way. */
export function VorplaSpendHistoryListView(props: VorplaSpendHistoryListViewProps) {
  // earnings gets no default here, because its absence has a meaning of its own: an empty array
  // still brings the tabs into play, undefined doesn't.
  const { header, spends = [], earnings, totalSpendsInCents, onRedeemPress, onRefresh } = props;
  const state = useAppSelector(({ vorplaSpend }) => vorplaSpend);
  const earnedSoFar = useAppSelector(({ vorplaSpendPromoSlice }) => vorplaSpendPromoSlice.totalSpend);
  // Asked for whichever tab is open, since its data decides whether there is a pending tab at all.
  const pending = useGetPendingVorplaSpendInfinite();
  const isPendingShown = useShouldShowPendingTab(pending.data);
  // Stays undefined until a tab is pressed. Until then the first tab is worked out on each render,
  // so it can still become "pending" when that data arrives late; after a press the choice stands.
  const [chosenTab, setTab] = useState<SpendTab>();
  const firstTab = props.startsWithPending && isPendingShown ? 'pending' : earnings ? 'earned' : 'history';
  const tab = chosenTab ?? firstTab;
  const earned = useEarnedRows(props);

  // The status fields are strings despite their names. Rows that are already there count as
  // loaded, so a refresh doesn't replace them with a loading state.
  const isWaiting = (status: string, rows: unknown[]) => rows.length === 0 && status !== 'done';
  // History keys count from the end: three entries get 3, 2, 1, and when a new one is put in front
  // it gets 4 and the others keep theirs, so their rows aren't taken for different ones. History
  // counts as loading just where earnings are given, as a list of history alone has no such wait.
  const lists = {
    earned: {
      rows: earned.rows,
      isLoading: isWaiting(state.isAvailableFetching, earnings ?? []),
      hasFailed: state.hasAvailableFailed,
    },
    history: {
      rows: spends.map((item, i) => ({
        key: `${item.created_at} ${spends.length - i}`,
        row: <VorplaSpendHistory item={item} />,
      })),
      isLoading: Boolean(earnings) && isWaiting(state.isUnavailableFetching, spends),
      hasFailed: state.hasHistoryFailed,
    },
    pending: {
      rows: rewardRows(pending.data ?? []),
      isLoading: pending.isPending || pending.isFetchingNextPage,
      hasFailed: pending.isError,
    },
  };
  const list = lists[tab];
  // A failed list is no longer waited for, or its error would stay hidden behind the loading
  // state. isFirstLoad builds on this: with earnings loaded but empty, it goes on until the
  // history has arrived or failed.
  const isWaitingFor = ({ isLoading, hasFailed }: typeof list) => isLoading && !hasFailed;
  // Without credit, the history tells whether there ever was any.
  const isFirstLoad =
    Boolean(earnings) &&
    (isWaitingFor(lists.earned) ||
      (!lists.earned.hasFailed && earnings?.length === 0 && isWaitingFor(lists.history)));
  const hadAny = [earnings ?? [], spends, pending.data ?? []].some(({ length }) => length > 0);
  const hasAnyFailed = Object.values(lists).some(({ hasFailed }) => hasFailed);
  // Each condition guards the words for a newcomer. Past credit shows in the rows or in the total
  // earned so far, and after a failure an empty list proves nothing. An earnedSoFar that isn't
  // exactly 0, such as one not known yet, also rules it out.
  const isNew = Boolean(earnings) && !hadAny && earnedSoFar === 0 && !hasAnyFailed && !isPendingShown;

  // During the first load both the top and the rows are held back, so tabs and summary don't
  // appear and then change. Reaching the end loads more on the pending tab alone, the one list
  // here that comes in pages.
  return (
    <>
      <ListPage
        header={header}
        isLoading={isFirstLoad || isWaitingFor(list)}
        hasFailed={list.hasFailed}
        failedText={i18n.t('vorplaSpend.notLoaded')}
        onRetry={onRefresh}
        onRefresh={onRefresh}
        data={isFirstLoad ? [] : list.rows}
        keyExtractor={({ key }) => key}
        renderItem={({ item }) => <View style={tab !== 'history' && styles.row}>{item.row}</View>}
        onEndReached={tab === 'pending' ? () => loadMore(pending) : undefined}
        top={
          isFirstLoad ? undefined : (
            <View style={styles.top}>
              {earnings && !isNew && state.isTotalAvailableKnown ? (
                <VorplaSpendSummary onEarnSpendPress={props.onEarnSpendPress} />
              ) : null}
              {totalSpendsInCents === undefined ? null : (
                <LeadingFact
                  label={i18n.t('vorplaSpend.summary.ready')}
                  value={i18n.formatCents(totalSpendsInCents)}
                />
              )}
              {onRedeemPress ? (
                <Row icon="redeem" title={i18n.t('vorplaSpend.redeemLink')} onPress={onRedeemPress} />
              ) : null}
              {earnings && !isNew ? (
                <SpendTabs
                  tabs={isPendingShown ? ['earned', 'history', 'pending'] : ['earned', 'history']}
                  tab={tab}
                  onChange={setTab}
                />
              ) : null}
              {tab === 'earned' ? earned.filters : null}
              {tab === 'pending' ? <AboutPending /> : null}
            </View>
          )
        }
        empty={<NoSpends tab={tab} isNew={isNew} onEarnSpendPress={props.onEarnSpendPress} />}
      />
      {earnings ? <CodeSheets {...props} /> : null}
    </>
  );
}

/** The cards of what can be spent, with the choice between them. Other news comes after them. */
function useEarnedRows({
  earnings = [],
  onBannerPress,
  userReferralAmount = 0,
  onRefresh,
}: VorplaSpendHistoryListViewProps) {
  const disclaimers = useAppSelector(selectSpendDisclaimers);
  // "none" is a placeholder: the first render replaces it below, because chosenFor is still
  // undefined.
  const [{ filter }, choose] = useReducer(filterReducer, { filter: 'none', isInitialized: false });
  // The filter is reset when credit of a kind first appears or is gone: it could hide the new credit.
  const kinds = ['all-stores', 'specific-stores']
    .map((one) => filterEarningsV2(earnings, one).length > 0)
    .join();
  // The kinds that the filter was last initialized for, as a string such as "true,false".
  // Comparing text rather than the earnings means that a new array with the same kinds keeps the
  // shopper's choice.
  const [chosenFor, setChosenFor] = useState<string>();
  // Setting state during render makes React render this component again at once, before its
  // children, so no list with the old filter is seen. The condition is what ends it: after
  // setChosenFor the two are equal.
  if (chosenFor !== kinds) {
    setChosenFor(kinds);
    choose({ type: 'INITIALIZE_FILTER', earnings });
  }

  // The details go with metadata_info, which is set for entries of a single spend; a joined entry
  // has none.
  const card = (item: SpendGroup) => (
    <VorplaSpendEarning
      spendItem={item}
      showMetadataDetailsModal={Boolean(item.metadata_info)}
      spendDetailsModalDisclaimerMap={disclaimers}
      onRefresh={onRefresh}
    />
  );
  // Groups hold at least one spend, so the first token exists. It stays the key as long as that
  // spend leads its group.
  const rows = filterEarningsV2(earnings, filter).map((item) => ({
    key: item.associatedSpends[0].token,
    row: card(item),
  }));
  // Added after credit and not on their own: a lone invitation would make the list non-empty and
  // keep the empty state from showing.
  if (rows.length > 0 && userReferralAmount > 0)
    rows.push({ key: 'invite', row: <InviteRow cents={userReferralAmount} /> });
  // Tested after the invitation was added, but that needs credit too, so the banners still depend
  // on there being some.
  if (rows.length > 0 && onBannerPress)
    rows.push({ key: 'banners', row: <Banners onPress={onBannerPress} /> });
  // The pills are returned as an element because they belong in the page's top, while the filter
  // they change lives here with the rows.
  return {
    rows,
    filters: (
      <SpendFilters
        earnings={earnings}
        filter={filter}
        onChange={(chosen) => choose({ type: 'SET_FILTER', filter: chosen })}
      />
    ),
  };
}

/**
 * The index tells entries of the same date apart. Unlike the history it counts from the start, so
 * further pages at the end leave the earlier keys alone.
 */
const rewardRows = (earnings: RewardEarning[]) =>
  earnings.map((earning, i) => ({
    key: `${earning.date} ${i}`,
    row: <VorplaSpendPendingCancelled spendItem={earning} withModal />,
  }));

/**
 * Two placements share one press handler. pressedFrom names the place for each, in hyphens where
 * the placement has underscores.
 */
function Banners({ onPress }: { onPress: (card: PressedCard) => void }) {
  return (
    <View style={styles.banners}>
      <PlacementCards
        placement="vorpla_spend_medium_top"
        pressedFrom="vorpla-spend-medium-top"
        onPress={onPress}
      />
      <PlacementCards
        placement="vorpla_spend_small_top"
        pressedFrom="vorpla-spend-small-top"
        onPress={onPress}
      />
    </View>
  );
}

/**
 * The amount is formatted before it goes into the translated title, which takes it as a ready
 * text.
 */
function InviteRow({ cents }: { cents: number }) {
  const navigation = useNavigation();
  return (
    <Row
      icon="group-add"
      title={i18n.t('vorplaSpend.invite', { amount: i18n.formatCents(cents) })}
      onPress={() => navigation.navigate('UserReferral')}
    />
  );
}

/**
 * Stands above the pending rows and is the way from them to the list of cancelled cashback.
 */
function AboutPending() {
  const navigation = useNavigation();
  return (
    <View>
      <VorplaTextV2 dynamicType="Footnote" color="info">
        {i18n.t('vorplaSpend.pending.explanation')}
      </VorplaTextV2>
      <LinkButton
        title={i18n.t('vorplaSpend.pending.seeCancelled')}
        onPress={() => navigation.navigate('CancelledVorplaSpend')}
      />
    </View>
  );
}

/** The sheet for a code that a link has brought, and what says that it, or something the shopper did, was rewarded. */
function CodeSheets({
  promoCode,
  onPromoCodeLeft,
  onRefresh,
}: Pick<VorplaSpendHistoryListViewProps, 'promoCode' | 'onPromoCodeLeft' | 'onRefresh'>) {
  const dispatch = useAppDispatch();
  // Remembers a success after the code is gone, since the success sheet waits until promoCode is
  // empty.
  const [isRedeemed, setRedeemed] = useState(false);
  // Used for both ways out of the code sheet. The result is noted first, then the parent is asked
  // to drop the code. If the parent kept it, the prompt would stay and the success sheet would not
  // show.
  const leave = (hasWorked: boolean) => {
    setRedeemed(hasWorked);
    onPromoCodeLeft?.();
  };
  // Undefined while the flag is off, so an action left in the slice isn't announced again after
  // hideActionEvidenceModal.
  const action = useAppSelector(({ vorplaSpendPromoSlice: promo }) =>
    promo.showActionEvidenceModal ? promo.recentActionWithEvidence : undefined,
  );
  // An action with neither an amount nor a message has nothing to tell. An amount of 0 counts as
  // none.
  const hasNews = Boolean(action?.spend_amount || action?.message);
  return (
    <>
      <RedeemCode
        showRedeemPrompt={!!promoCode}
        closeModal={() => leave(false)}
        onSuccess={() => {
          // The refresh comes after the code was given back, so that the list takes in the new
          // credit.
          leave(true);
          onRefresh?.();
        }}
        initialPromoCode={promoCode}
      />
      <RedeemCodeSuccess
        isVisible={!promoCode && (isRedeemed || hasNews)}
        onClose={() => {
          // Either reason alone keeps the sheet visible, so closing it has to clear both: the
          // redeemed code here and the news in the store.
          setRedeemed(false);
          dispatch(hideActionEvidenceModal());
        }}
      />
    </>
  );
}

/**
 * row gives the cards their distance. History lines go without it, as they have padding and a
 * divider of their own.
 */
const styles = StyleSheet.create({
  top: { gap: Spacing.EIGTH, paddingBottom: Spacing.EIGTH + Spacing.FOUR },
  row: { paddingBottom: Spacing.EIGTH },
  // As wide as the app, like all their carousels.
  banners: { marginHorizontal: -GUTTER, gap: Spacing.EIGTH },
});
