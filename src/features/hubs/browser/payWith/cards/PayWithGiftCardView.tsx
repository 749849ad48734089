/*
 * Holds the bodies of the card sheet: a list of the kinds that can be used, and a view each for
 * gift cards, single-use cards and the lasting card. The gift and single-use views share a
 * pattern: several cards make a list, a press picks one, and its details take the list's place
 * until the back button clears the choice. The cards come from shared hooks and the app's state,
 * while the choice lives in each view and is lost when it unmounts. Further steps, such as
 * cancelling or managing a card, go to the pay context through change.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LinkButton } from '@/components/buttons/LinkButton';
import { Alert } from '@/components/messages/Alert';
import { RetryNote } from '@/components/messages/RetryNote';
import { Spacing } from '@/components/styles/spacing';
import { Skeleton } from '@/components/page/Skeleton';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { useUpdatePurchase } from '@/features/paying/giftCards/model/amountHooks';
import type { GiftCard } from '@/features/paying/giftCards/model/types';
import {
  selectCardDetailsStatus,
  selectHavePurchaseRequestsFailed,
  selectPurchaseRequests,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import {
  getCardDetailsRequest,
  getOnDemandPurchaseRequestsRequest,
  resetDeletePurchaseRequest,
} from '@/features/paying/virtualCards/model/inStoreSlice';
import type { VirtualCardPurchaseRequest } from '@/features/paying/virtualCards/model/types';
import { findCard } from '@/features/paying/amounts/model/useNewCard';
import { useMultiUseCardFace } from '@/features/paying/cardTab/model/useMultiUseCardFace';
import { useVisit } from '../../visitContext';
import { usePayWith } from '../payWithContext';
import { useCanLastingCardPay } from '../useCanLastingCardPay';
import { useOwnCards } from '../useOwnCards';
import { GiftCardPills, PurchaseRequestPills, SingleUseCardPills } from './ActiveAmountPills';
import { HorizontalCardDetailsPills } from './HorizontalCardDetailsPills';
import { HorizontalTitlePills } from './HorizontalTitlePills';
import { useAutofill } from './useAutofill';
import { useCardEvents } from './useCardEvents';

/**
 * Reads the catalogue at each call rather than once while the module loads.
 */
const events = () => GAEventCatalog.OnDemand.WebView;

type TitlesProps = {
  /** Which of the two kinds of virtual cards the shopper has. */
  kind: 'single-use' | 'multi-use';
  /**
   * Drops the note above the pills. The sheet sets it while the keyboard lifts it, when there is
   * less height to spare.
   */
  isShort: boolean;
  onChoose: (view: 'giftCards' | 'singleUseCards' | 'lastingCard') => void;
};

/** What the shopper can pay with at a store that sells gift cards. */
export function PayWithGiftCardView({ kind, isShort, onChoose }: TitlesProps) {
  // The first gift card lends its picture to the whole kind. With no gift cards it is undefined,
  // and the pill has just its title.
  const { giftCards } = useOwnCards();
  const logCard = useCardEvents();
  const { GiftCardsBottomSheet } = events();
  const item = 'gift_cards_bottomsheet';
  // Note, title, event and opened view all hang on this one value, so they can't disagree about
  // which virtual card the shopper has.
  const isLasting = kind === 'multi-use';
  return (
    <>
      {isShort ? null : (
        <Note
          text={i18n.t(
            isLasting
              ? 'payWithGiftCard.activeGCAndPurchaseRequests'
              : 'payWithGiftCard.activeGCAndSingleUseCards',
          )}
        />
      )}
      <HorizontalTitlePills
        pills={[
          {
            pillType: 'gift-card',
            title: i18n.t('payWithGiftCard.giftCards'),
            giftCardLogoUri: giftCards[0]?.display_image,
            onPress: () => {
              logCard(GiftCardsBottomSheet.ViewGiftCardsPress, item);
              onChoose('giftCards');
            },
          },
          {
            pillType: kind,
            title: i18n.t(isLasting ? 'payWithGiftCard.multiUseCard' : 'payWithGiftCard.singleUseCards'),
            onPress: () => {
              logCard(
                isLasting
                  ? GiftCardsBottomSheet.ViewMultiUseCardsPress
                  : GiftCardsBottomSheet.ViewSingleUseCardsPress,
                item,
              );
              onChoose(isLasting ? 'lastingCard' : 'singleUseCards');
            },
          },
        ]}
      />
    </>
  );
}

/** The only card is taken at once. */
const onlyOne = <Card,>(cards: Card[]): Card | undefined => (cards.length === 1 ? cards[0] : undefined);

export function GiftCardsView() {
  const { change } = usePayWith();
  const { giftCards } = useOwnCards();
  const updatePurchase = useUpdatePurchase();
  const logCard = useCardEvents();
  // The starting value counts on the first render only: one card gives that card, two give
  // undefined and so the list. A card that arrives later isn't picked by itself.
  const [chosen, setChosen] = useState<GiftCard | undefined>(onlyOne(giftCards));
  if (giftCards.length === 0) return <Note text={i18n.t('payWithGiftCard.none')} />;
  if (!chosen) {
    const use = (card: GiftCard) => {
      logCard(events().GiftCardsBottomSheet.UseNowPress, 'gift_cards_bottomsheet');
      setChosen(card);
    };
    return <GiftCardPills cards={giftCards} onUse={use} />;
  }
  // The panel is opened by name alone, so the card travels through the purchase state. That is why
  // its id is set before change asks for 'buyGiftCard'.
  const view = () => {
    logCard(events().GCDetailBottomSheet.ViewGCPress, 'gift_card_detail_bottomsheet');
    updatePurchase({ view: 'confirm_purchase_giftCard', cardId: chosen.uuid });
    change({ show: { name: 'buyGiftCard' } });
  };
  // A card_number that is the word 'Pending' is no number to copy, so a note takes the place of
  // the pills. The link to the card stays in both cases.
  return (
    <>
      {chosen.card_number === 'Pending' ? (
        <Note text={i18n.t('payWithGiftCard.pending')} />
      ) : (
        <HorizontalCardDetailsPills
          key={chosen.uuid}
          cardType="gift-card"
          giftCard={chosen}
          onBackIconPress={giftCards.length > 1 ? () => setChosen(undefined) : undefined}
        />
      )}
      <Links>
        <LinkButton title={i18n.t('payWithGiftCard.viewCard')} onPress={view} />
      </Links>
    </>
  );
}

/**
 * The order of the returns matters. A card that was just made may not be in the list yet, so the
 * awaited check stands before the empty one; otherwise the shopper would read that there are no
 * cards. After those come the list, while no card is settled, and then the details of one.
 */
export function SingleUseCardsView() {
  const { change, newCard, sheet } = usePayWith();
  const { singleUseCards } = useOwnCards();
  const dispatch = useAppDispatch();
  const logCard = useCardEvents();
  const autofill = useAutofill();
  const advice = useFailureAdvice();
  const isListed = !!findCard(singleUseCards, newCard);
  const hasListFailed = useAppSelector(selectHavePurchaseRequestsFailed);
  // True from the start if the context names a new card, and cleared once the list holds it.
  // Nothing sets it to true again, so cancelling that card later doesn't bring the skeleton back.
  const [isAwaited, setAwaited] = useState(!!newCard);
  // Setting state while rendering makes React render again at once, before the skeleton is shown
  // for a card that is already there. The isAwaited check keeps this from looping.
  if (isAwaited && isListed) setAwaited(false);
  // Starting with the new card opens its details as soon as it is listed, even when the shopper
  // has others.
  const [chosenId, setChosenId] = useState(newCard);
  // Only the id is kept and the card is looked up on each render, so it follows updates of the
  // list. If A and B are listed and the chosen A goes away, the lookup fails and B, now the only
  // one, is shown. With two left and no match, the list comes back.
  const card = findCard(singleUseCards, chosenId) ?? onlyOne(singleUseCards);
  const token = card?.purchase_request.issuer_token ?? '';
  // This is about the details of the one card, and its retry note appears below the pills.
  // hasListFailed is about the whole list and is shown only while a new card is awaited, so the
  // two notes retry different requests.
  const hasFailed = useAppSelector((state) => selectCardDetailsStatus(state, token) === 'failure');
  const { SingleUseCardsBottomSheet, SingleUseCardDetailBottomSheet } = events();

  // The page may have moved on because the card was used.
  const { url } = useVisit();
  // The effect doesn't use url; it is a dependency only so that a new address fetches the list
  // again.
  useEffect(() => {
    dispatch(getOnDemandPurchaseRequestsRequest());
  }, [dispatch, url]);
  // Tells a list that has become empty from one that hasn't loaded yet. Going from one card to
  // none closes the sheet; starting with none doesn't.
  const [hadCards, setHadCards] = useState(false);
  if (singleUseCards.length > 0 && !hadCards) setHadCards(true);
  // This view can also be opened inside the gift card sheet. That sheet isn't closed when the last
  // single-use card goes, as the gift cards can still be reached from it.
  useWhenTrue(hadCards && singleUseCards.length === 0 && sheet === 'singleUseCards', () =>
    change({ close: 'sheet' }),
  );

  // The reset is dispatched before the panel opens, so that the panel doesn't start with what an
  // earlier cancellation left in the state. The manage handler keeps the same order.
  const cancel = (one: VirtualCardPurchaseRequest) => {
    logCard(SingleUseCardsBottomSheet.CancelPress, 'single_use_cards_bottomsheet');
    dispatch(resetDeletePurchaseRequest());
    change({ show: { name: 'cancelSingleUseCard', card: one } });
  };
  const help = () => {
    logCard(SingleUseCardDetailBottomSheet.HelpIconPress, 'single_use_card_detail_bottomsheet');
    change({ show: { name: 'aboutSingleUseCard' } });
  };
  if (isAwaited) {
    if (!hasListFailed) return <Skeleton rows={1} />;
    return (
      <RetryNote
        text={`${i18n.t('payWithCard.notLoaded')} ${advice}`}
        onRetry={() => dispatch(getOnDemandPurchaseRequestsRequest())}
        style={styles.note}
      />
    );
  }
  if (singleUseCards.length === 0) return <Note text={i18n.t('payWithCard.none')} />;
  if (!card) {
    const use = ({ virtual_card }: VirtualCardPurchaseRequest) => {
      logCard(SingleUseCardsBottomSheet.UseNowPress, 'single_use_cards_bottomsheet');
      setChosenId(virtual_card.issuer_card_token);
    };
    return <SingleUseCardPills cards={singleUseCards} onUse={use} onCancel={cancel} />;
  }
  const manage = () => {
    logCard(SingleUseCardDetailBottomSheet.ManageCardPress, 'single_use_card_detail_bottomsheet');
    dispatch(resetDeletePurchaseRequest());
    change({ show: { name: 'manageSingleUseCard', card } });
  };
  const amount = i18n.formatCents(card.purchase_request.available_amount_in_cents);
  // The key makes another card remount the pills, so the autofill button starts undone for it. The
  // back button needs more than one card: with a single one, clearing the choice would let onlyOne
  // pick the same card again at once.
  return (
    <>
      <Note text={i18n.t('payWithCard.amount', { amount })} />
      <HorizontalCardDetailsPills
        key={card.purchase_request.uuid}
        cardType="virtual-card"
        isSingleUseCard
        cardPR={card}
        onAutofill={autofill}
        onBackIconPress={singleUseCards.length > 1 ? () => setChosenId(undefined) : undefined}
      />
      {hasFailed ? (
        <RetryNote
          text={`${i18n.t('payWithCard.notLoaded')} ${advice}`}
          onRetry={() => dispatch(getCardDetailsRequest(token))}
          style={styles.note}
        />
      ) : null}
      <CardLinks onManage={manage} onHelp={help} />
    </>
  );
}

export function LastingCardView() {
  const { change } = usePayWith();
  const dispatch = useAppDispatch();
  const logCard = useCardEvents();
  const autofill = useAutofill();
  // Without this the card's details can still be copied, but the autofill handler is withheld and
  // the link to request an amount is offered instead, unless the card is locked.
  const canPay = useCanLastingCardPay();
  // A locked card has a warning in place of its pills. The requested amounts and the links below
  // stay, so the shopper can still cancel an amount or manage the card.
  const { isVirtualCardLocked } = useMultiUseCardFace();
  const amounts = useAppSelector(selectPurchaseRequests);
  const { MultiUseCardsBottomSheet } = events();
  const item = 'multi_use_card_bottomsheet';
  return (
    <>
      {isVirtualCardLocked ? (
        <Alert color="warning" subTitle={i18n.t('payWithCard.locked')} containerStyle={styles.note} />
      ) : (
        <HorizontalCardDetailsPills cardType="virtual-card" onAutofill={canPay ? autofill : undefined} />
      )}
      {amounts.length > 0 ? (
        <View>
          <Note text={i18n.t('payWithCard.amounts')} />
          <PurchaseRequestPills
            amounts={amounts}
            onCancel={(amount) => {
              logCard(MultiUseCardsBottomSheet.CancelPrPress, item);
              dispatch(resetDeletePurchaseRequest());
              change({ show: { name: 'cancelAmount', amount } });
            }}
          />
        </View>
      ) : null}
      <CardLinks
        onRequestAmount={
          canPay || isVirtualCardLocked
            ? undefined
            : () => change({ start: { name: 'pay', asksForAmount: true } })
        }
        onManage={() => {
          logCard(MultiUseCardsBottomSheet.ManageCardPress, item);
          change({ show: { name: 'manageLastingCard' } });
        }}
        onHelp={() => {
          logCard(MultiUseCardsBottomSheet.HelpIconPress, item);
          change({ show: { name: 'aboutLastingCard' } });
        }}
      />
    </>
  );
}

const Note = ({ text }: { text: string }) => (
  <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.note}>
    {text}
  </VorplaTextV2>
);

const Links = ({ children }: { children: ReactNode }) => <View style={styles.links}>{children}</View>;

/**
 * The request link appears only when its handler is given. Single-use cards leave it out.
 */
type CardLinksProps = { onRequestAmount?: () => void; onManage: () => void; onHelp: () => void };

const CardLinks = ({ onRequestAmount, onManage, onHelp }: CardLinksProps) => (
  <Links>
    {onRequestAmount ? (
      <LinkButton title={i18n.t('vcOnDemandView.requestAmount')} onPress={onRequestAmount} />
    ) : null}
    <LinkButton title={i18n.t('payWithCard.manage')} onPress={onManage} />
    <LinkButton title={i18n.t('payWithCard.howItWorks')} onPress={onHelp} />
  </Links>
);

const styles = StyleSheet.create({
  note: { marginHorizontal: Spacing.SIXTEEN },
  links: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: Spacing.TWENTYFOUR,
    marginHorizontal: Spacing.SIXTEEN,
  },
});
