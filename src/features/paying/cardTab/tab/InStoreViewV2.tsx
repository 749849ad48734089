/*
 * Draws the card screen from the single-use cards in the store and routes each wish for a new card
 * to the right next step. A wish for an online card goes to the store search, while an in-store
 * wish goes to the amount sheet of useAmountRequest, unless an in-store card already exists. In
 * that case a modal comes first, where the shopper either cancels the old card and then enters an
 * amount, or looks at the old card instead. Steps that swap one sheet or modal for another close
 * the first, then wait for running interactions before they open the second.
 */
import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { runAfterInteractions } from '@/platform/interactions';
import { ConfigMap } from '@/core/config/configMap';
import { useAccountTabRelocationEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { checkIfUserIsInVorplaLumivo } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { RetryNote } from '@/components/messages/RetryNote';
import { ToastHost } from '@/components/modals/ToastHost';
import { LeadingFact } from '@/components/page/LeadingFact';
import { Page } from '@/components/page/Page';
import { CenteredText } from '@/components/text/CenteredText';
import {
  selectCards,
  selectHasCardFailed,
  selectPurchaseRequestsStatus,
  selectSingleUseCards,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import type { VirtualCardPurchaseRequest } from '@/features/paying/virtualCards/model/types';
import { useOnLumivoPress } from '@/features/paying/plans/model/usePlanPress';
import { InStoreLoadingSkeleton } from '@/features/paying/virtualCards/card/InStoreLoadingSkeleton';
import { useCardPlacement } from '@/features/paying/virtualCards/model/useCardPlacement';
import { InstoreSUVCExistsModal } from '@/features/paying/virtualCards/singleUse/InstoreSUVCExistsModal';
import { SingleUseCardSheet } from '@/features/paying/virtualCards/singleUse/SingleUseCardSheet';
import { VCOnDemandBottomSheet } from '@/features/paying/virtualCards/singleUse/VCOnDemandBottomSheet';
import {
  type StackItem,
  VirtualCardStackList,
} from '@/features/paying/virtualCards/singleUse/VirtualCardStackList';
import { useShownSpendingPower } from '@/features/paying/spendingPower/model/useStanding';
import { useCancelAmount } from '../model/useCancelAmount';
import { useShopWithCard } from '../model/useShopWithCard';
import { VCContainerCardView } from '../multiUse/VCContainerCardView';
import { useAmountRequest } from './useAmountRequest';
import { useCardRootParams } from './useCardRootParams';

/** The card screen of a shopper whose amounts each get a card of their own. */
export function InStoreViewV2({ onRefresh }: { onRefresh: () => void }) {
  const navigation = useNavigation();
  const place = useCardPlacement();
  const isCanadian = ConfigMap.isUserCA();
  const isAccountMoved = useAccountTabRelocationEnabled();
  const cards = useAppSelector(selectSingleUseCards);
  const status = useAppSelector(selectPurchaseRequestsStatus);
  // The selector reduces the list to a boolean, so a change within the list doesn't redraw the
  // screen as long as some card remains.
  const hasLastingCard = useAppSelector((state) => selectCards(state).length > 0);
  const hasCardFailed = useAppSelector(selectHasCardFailed);
  // Undefined hides the figure at the top of the page, whereas a spending power of 0 is still
  // shown.
  const spendingPower = useShownSpendingPower();
  const advice = useFailureAdvice();
  const openPlan = useOnLumivoPress(navigation);
  const [isMember, mayJoin] = checkIfUserIsInVorplaLumivo(useAppSelector(selectCohorts));
  const shop = useShopWithCard();
  // Holds the state of the amount flow. Its sheets have to be drawn below, or a call to ask would
  // change state with nothing to see.
  const amount = useAmountRequest();
  // Called without a handler for plans, so a route that asks for the payment plans leads to the
  // VCPaymentPlans screen.
  const page = useCardRootParams();
  // Kept apart from its visibility and not cleared on closing, so the sheet stays mounted with its
  // card while it hides.
  const [chosen, setChosen] = useState<VirtualCardPurchaseRequest>();
  const [isChosenShown, setIsChosenShown] = useState(false);
  const [isAskedToReplace, setIsAskedToReplace] = useState(false);
  const events = GAEventCatalog.OnDemand;

  // The first in-store card counts if there are several. It decides whether a new in-store wish
  // needs the modal, and it is the card the modal cancels or shows.
  const inStoreCard = cards.find(({ virtual_card }) => virtual_card.display_usage_type === 'in_store');
  // The usage type replaces the sheet's default of 'any' and later takes the shop button off the
  // new card's sheet.
  const askForInStoreCard = () => amount.ask({ usageType: 'in_store' });
  // The modal closes whatever the outcome, but the amount sheet follows only when the old card is
  // really cancelled. After a failed cancellation the shopper is back on the card screen with the
  // old card still in place.
  const { cancelAmount, isCancelling } = useCancelAmount((isCancelled) => {
    setIsAskedToReplace(false);
    if (isCancelled) runAfterInteractions(askForInStoreCard);
  });
  // The sheet is keyed by the purchase request's uuid, so choosing another card mounts a fresh
  // sheet instead of carrying over the state of the previous one.
  const show = (card: VirtualCardPurchaseRequest) => {
    setChosen(card);
    setIsChosenShown(true);
  };
  const findStore = () => navigation.navigate('VirtualCardStoreSearch', { code: '1', isSearching: false });
  // Shared by the sheet's button and the list's placeholder, so both log the same press. The
  // online choice calls findStore directly and leaves this event out.
  const create = () => {
    events.CreateSingleUseCardPress(...place, 'create_single_use_card_button');
    findStore();
  };

  // Copies the selected array because the push below would otherwise change the one held by the
  // store. Without cards a placeholder takes their place and starts a new card when pressed. Two
  // cards and a shopper who may join outside Canada give three items, the locked one last.
  const items: StackItem[] = cards.length ? [...cards] : ['single-use-ca'];
  if (mayJoin && !isCanadian) items.push('locked-multi-use');
  // A pair of translation keys, first the banner's text and then the button's. The const
  // assertions keep them literal, so the keys built from them can still be checked by type.
  const texts = isCanadian
    ? (['CreateNonReloadableCardDesc', 'createNonReloadableCard'] as const)
    : (['createNewSingleCardDesc', 'createNewSingleCard'] as const);
  const hasLastingCardShown = hasLastingCard && isMember;
  // A failed lasting card matters just to members who have none to look at. With one already
  // loaded, the failure stays unmentioned here.
  const isCardMissing = hasCardFailed && !hasLastingCard && isMember;

  // A failed load fills the page only when there are no cards. If some are left from an earlier
  // load, they stay visible under a note with a retry. The toast host leaves the foot while the
  // chosen card's sheet is open.
  return (
    <>
      <Page
        scrollRef={page}
        isLoading={status === 'initial'}
        skeleton={<InStoreLoadingSkeleton />}
        hasFailed={status === 'failure' && !cards.length}
        failedText={i18n.t('cardScreen.cardsNotLoaded')}
        onRetry={onRefresh}
        onRefresh={onRefresh}
        foot={
          <>
            {hasLastingCardShown && !isChosenShown && <ToastHost />}
            <VCOnDemandBottomSheet
              disableContent={isAccountMoved}
              showBanner={!isAccountMoved}
              bannerText={i18n.t(`vcSingleUseCardBottomSheet.${texts[0]}`)}
              buttonText={i18n.t(`vcSingleUseCardBottomSheet.${texts[1]}`)}
              onPress={create}
              handleOnlinePress={findStore}
              handleInStorePress={() => (inStoreCard ? setIsAskedToReplace(true) : askForInStoreCard())}
            />
          </>
        }
      >
        {spendingPower !== undefined && (
          <LeadingFact label={i18n.t('cardScreen.spendingPower')} value={i18n.formatCents(spendingPower)} />
        )}
        {(status === 'failure' || isCardMissing) && (
          <RetryNote
            text={`${i18n.t(status === 'failure' ? 'cardScreen.cardsNotLoaded' : 'cardScreen.notLoaded')} ${advice}`}
            onRetry={onRefresh}
          />
        )}
        {hasLastingCardShown && <VCContainerCardView openedFrom="VcScreen" />}
        <VirtualCardStackList
          items={items}
          onPlaceholderPress={create}
          onCardPress={(card) => {
            events.SingleUseCardPress(...place, 'single_use_card');
            show(card);
          }}
          onMultiUsePress={() => {
            // Logged before the plan opens, so the event carries the placement the shopper pressed
            // from.
            events.MultiUseCardPress(...place, 'multi_use_card');
            openPlan();
          }}
        />
        {!cards.length && <CenteredText color="info">{i18n.t('cardScreen.noCards')}</CenteredText>}
      </Page>
      {amount.sheets}
      {chosen && (
        <SingleUseCardSheet
          key={chosen.purchase_request.uuid}
          cardPR={chosen}
          isVisible={isChosenShown}
          setIsVisible={setIsChosenShown}
          onShopPress={chosen === inStoreCard ? undefined : shop}
        />
      )}
      <InstoreSUVCExistsModal
        isVisible={isAskedToReplace}
        isLoading={isCancelling}
        onModalClose={() => setIsAskedToReplace(false)}
        onPrimaryButtonPress={() => inStoreCard && cancelAmount(inStoreCard.purchase_request.uuid)}
        onSecondaryButtonPress={() => {
          // Closes the modal first and shows the existing card once interactions have settled, so
          // the two don't overlap.
          setIsAskedToReplace(false);
          if (inStoreCard) runAfterInteractions(() => show(inStoreCard));
        }}
      />
    </>
  );
}
