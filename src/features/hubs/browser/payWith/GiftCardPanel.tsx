/*
 * Chooses between inviting the shopper to a plan and running the gift card purchase for the
 * store's gift card seller. Visit data supplies the seller, and the facts, invitation and cohort
 * checks settle which of the two is drawn. The purchase flow reports back through callbacks, which
 * close the panel, move on to the virtual card or open the gift card's details.
 */
import { useNavigation } from '@react-navigation/native';
import { ConfigMap } from '@/core/config/configMap';
import { selectHasGiftCardsPaidInFull } from '@/core/flags/questions';
import { useAppSelector } from '@/core/store/hooks';
import { isUserInGiftCardPIF } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { OnlinePurchaseGiftCardFlow } from '@/features/paying/giftCards/online/OnlinePurchaseGiftCardFlow';
import { useVisit } from '../visitContext';
import { PlanInvitationPanel, useInvitation } from './PlanInvitationPanel';
import { usePayWith } from './payWithContext';
import { usePayFacts } from './usePayFacts';

/** Buying a gift card of the store, or looking at one that was bought. */
export function GiftCardPanel() {
  const navigation = useNavigation();
  const { merchant, params } = useVisit();
  const { change, closePanel, merchantLimit } = usePayWith();
  const facts = usePayFacts(undefined);
  const invitation = useInvitation();
  // The config toggle, the flag and the cohort must all agree. If one of them says no, an
  // invitation takes precedence over the purchase below.
  const paysInFull = useAppSelector(
    (state) =>
      ConfigMap.getCurrent().toggles.giftCardPIFEnabled &&
      selectHasGiftCardsPaidInFull(state) &&
      isUserInGiftCardPIF(selectCohorts(state)),
  );
  const seller = params.giftCardMerchant;
  if (!seller) return null;
  if (merchant && invitation && !facts.isSingleUseMode && !paysInFull)
    return <PlanInvitationPanel plan={invitation} onClose={closePanel} />;

  // With amounts already on a ready card, the pay panel is told to ask for a new one. A ready card
  // without amounts, for a shopper who pays in one, leads to the gift card sheet started at the
  // lasting card. In other cases the pay panel chooses its own first view.
  const payWithCard = () => {
    const hasCardReady = facts.showsLastingCard && facts.isLumivo;
    if (hasCardReady && facts.hasAmounts) change({ start: { name: 'pay', asksForAmount: true } });
    else if (hasCardReady && facts.paysInOne) change({ sheet: 'giftCards', startsWith: 'lastingCard' });
    else change({ start: { name: 'pay' } });
  };
  return (
    <OnlinePurchaseGiftCardFlow
      merchant={seller}
      merchantSpendingPowerEnabled={!!merchantLimit}
      onClose={closePanel}
      onDonePress={closePanel}
      onContinueVorplaVirtualCard={payWithCard}
      onSeeOptionsPress={() => {
        closePanel();
        navigation.navigate('CheckoutGiftCardStack', {
          screen: 'CheckoutGiftCardDetails',
          params: { merchant: seller },
        });
      }}
    />
  );
}
