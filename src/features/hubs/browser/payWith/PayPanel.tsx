/*
 * Gathers the store, the cart amount, the cards and the plan facts, and hands them to one payment
 * modal, or shows a plan invitation in its place. The amount that the shopper types lives in the
 * pay context as requestedCents, so it outlasts this panel, whereas the wish to start at amount
 * entry is local state. Copying, filling in and leaving for the orders all close the panel;
 * checking out is passed on to the context.
 */
import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useInstoreVCFeatureEnabled } from '@/core/flags/featureFlags';
import { selectHasStorePass } from '@/core/flags/questions';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectCards } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { formatExpirationDate } from '@/features/paying/virtualCards/model/virtualCardHelpers';
import { AffiliateMerchantPaymentModal } from '@/features/paying/amounts/amountEntry/AffiliateMerchantPaymentModal';
import { AMOUNT_ENTRY } from '@/features/paying/amounts/model/panelReducer';
import { useGetIsOrbixRequired } from '@/features/hubs/shop/model/priceQueries';
import { selectKnownPaymentCards } from '@/features/paying/cardTab/model/useCardFacts';
import { useMultiUseCardFace } from '@/features/paying/cardTab/model/useMultiUseCardFace';
import { useCardCategory } from '../autofill/useCardToFill';
import { useVisit } from '../visitContext';
import { useAutofill } from './cards/useAutofill';
import { PlanInvitationPanel, useInvitation } from './PlanInvitationPanel';
import { usePayWith } from './payWithContext';
import { useCanLastingCardPay } from './useCanLastingCardPay';
import { useMustPayFirst, usePayFacts } from './usePayFacts';

/**
 * One array for all renders. A new [] each time would look like a changed value to the selector's
 * users and to the modal.
 */
const none: never[] = [];

/** Paying with the virtual card: the amount, or the card with the amounts that it has. */
export function PayPanel({ asksForAmount = false }: { asksForAmount?: boolean }) {
  const navigation = useNavigation();
  const { merchant, merchantUuid, params, cartCents, resetCartCents } = useVisit();
  const { change, closePanel, checkOut, requestedCents, setRequestedCents } = usePayWith();
  // The prop only sets the starting value. The modal says when it has taken the preset view over,
  // and the state then drops to false, so later renders don't push the shopper back to amount
  // entry. A panel opened under a new key starts afresh.
  const [isAsking, setAsking] = useState(asksForAmount);
  const facts = usePayFacts(undefined);
  const invitation = useInvitation();
  const cards = useAppSelector(selectCards) ?? none;
  // Only a list that is known and empty counts as having no card. While it is undefined the
  // comparison is false, so the virtual card isn't withheld merely because the list is still
  // missing.
  const hasNoPaymentCard = useAppSelector((state) => selectKnownPaymentCards(state)?.length === 0);
  const face = useMultiUseCardFace();
  const hasPass = useAppSelector(selectHasStorePass);
  const isPassRequired = useGetIsOrbixRequired(
    merchantUuid ?? undefined,
    // Lumivo opens every store that the pass does.
    hasPass && !!merchantUuid && !facts.isLumivo,
  ).data;
  const mustPayFirst = useMustPayFirst();
  const canPay = useCanLastingCardPay();
  const fillPage = useAutofill();
  const autofill = canPay ? fillPage : undefined;
  const category = useCardCategory();
  const isOnline = useInstoreVCFeatureEnabled();

  // Outside single-use mode an invitation may always show. In that mode it needs both a single-use
  // card to be had and a gate: with getsSingleUseCard true and no gate, the payment modal is
  // shown.
  const mayInvite = !facts.isSingleUseMode || (facts.getsSingleUseCard && !!facts.gate);
  if (invitation && mayInvite) return <PlanInvitationPanel plan={invitation} onClose={closePanel} />;

  const data = cards[0]?.virtual_card.card_holder_data;
  // Stays undefined unless the lasting card can pay, the page can be filled and the first card's
  // holder data is there. The modal gets its autofill action only then. The function fills the
  // page first and closes the panel last.
  const fillIn =
    autofill &&
    data &&
    (() => {
      GAEventCatalog.AutoFillWebView.CardDetail.AutofillBottomSheetButtonClicked(category);
      autofill(data.pan, formatExpirationDate(data.expiration_date), data.cvv);
      closePanel();
    });
  // Wraps each copy action so that the panel closes after it and the shopper is back at the page,
  // where the copied value is needed.
  const copied = (copy: () => void) => () => {
    copy();
    closePanel();
  };
  return (
    <AffiliateMerchantPaymentModal
      store={merchant}
      onClose={closePanel}
      onContinueCheckout={checkOut}
      onContinueWithoutSubscription={() => change({ start: { name: 'pay', asksForAmount: true } })}
      onAmountChange={setRequestedCents}
      presetAmount={requestedCents}
      presetViewFromParent={isAsking ? AMOUNT_ENTRY : undefined}
      didSetPresetViewFromParent={() => setAsking(false)}
      shouldShowCard={!hasNoPaymentCard && !facts.isPayLaterBlocked}
      isUserActionRequired={mustPayFirst}
      onAddCardToSeeVirtualCard={() => change({ start: { name: 'addCard' } })}
      onPayButtonPressed={() => {
        closePanel();
        navigation.navigate('OrdersList', { scrollUp: true });
      }}
      isOrbixRequiredForPR={isPassRequired}
      onLearnMoreOrbixClick={() => {
        GAEventCatalog.Orbix.OrbixLearnMoreButtonPressed();
        change({ show: { name: 'comparePlans' } });
      }}
      webViewFetchedAmount={cartCents}
      resetWebViewAutofillFetchedAmount={resetCartCents}
      isGiftcardMerchant={!!params.giftCardMerchant}
      usageType={isOnline ? 'online' : ''}
      vorplaCards={cards}
      programToken={face.programToken}
      virtualCardToken={face.vcToken}
      isVirtualCardLocked={face.isVirtualCardLocked}
      isVirtualCardReported={face.isVirtualCardReported}
      onCopyCardNumber={copied(() => {
        face.onCopiedCardNumber();
        if (params.affiliate) GAEventCatalog.Affiliates.UserCopiedCard(params.affiliate.doing_business_as);
      })}
      onAutofill={fillIn}
      onCopySecurityCode={copied(face.onCopiedSecurityCode)}
      onCopyValidThru={copied(face.onCopiedValidThrough)}
    />
  );
}
