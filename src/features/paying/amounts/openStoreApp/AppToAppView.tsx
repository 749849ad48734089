/*
 * Shows how to pay in a store's own app and lets the shopper ask for an amount, look at the card
 * or go over to the store. A request is first checked against the facts about shopper and store,
 * which lead to the amount screen, the sign-in, the plans, a sheet for adding a payment method or
 * a refusal. When a checkout is done, its callback returns to this page and opens the sheet with
 * the new card. The page keeps what stands in the way of a request, which sheet is chosen and
 * whether it is open.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useGetsSingleUseCard } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Card } from '@/components/containers/Card';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { Row } from '@/components/page/Row';
import { theme } from '@/components/styles/theme';
import { useOnMount } from '@/components/hooks/useOnMount';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { closeAction } from '@/components/modals/headerActions';
import {
  selectIsPayInOne,
  selectPurchaseRequests,
  selectSingleUseCards,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { calculatePurchaseRequestsTotal } from '@/features/paying/virtualCards/model/virtualCardHelpers';
import { useSignInSheet } from '@/features/shopper/signIn/signInFirst/useSignInSheet';
import { AddCardSheet } from '@/features/shopper/paymentMethods/addCard/AddCardSheet';
import { StoreLogo } from '@/features/stores/storeDirectory/tiles/StoreLogo';
import { getSingleUseCardUsableForMerchant } from '@/features/paying/cardTab/model/manageCardHelpers';
import { useOnSubscriptionPress } from '@/features/paying/plans/model/usePlanPress';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { useRouteParams } from '@/navigation/routes/hooks';
import { answerToRequest, type Refusal } from './appToAppHelpers';
import { AppToAppSteps } from './AppToAppSteps';
import { RefusalDialog } from './RefusalDialog';
import { type CardSheet, StoreCardSheets } from './StoreCardSheets';
import { useOpenStore } from './useOpenStore';
import { useRequestFacts } from './useRequestFacts';

/** Before the shopper goes over to a store's own app: how to pay there, and the card to pay with. */
export function AppToAppView() {
  const params = useRouteParams<'AppToApp'>();
  const { store } = params;
  const storeName = store.name;
  const navigation = useNavigation();
  const { currentTab, currentPage } = useCurrentTabAndPage();
  const events = GAEventCatalog.AppToApp;
  const facts = useRequestFacts(store);
  const openStore = useOpenStore(params);
  const openPlans = useOnSubscriptionPress(navigation);
  const isSingleUse = useGetsSingleUseCard();
  const singleUseCards = useAppSelector(selectSingleUseCards);
  const lastingAmounts = useAppSelector(selectPurchaseRequests);
  // Such a card needs no approval.
  const paysInOne = useAppSelector(selectIsPayInOne) && !isSingleUse;
  // A single-use card counts only if it can be used at this store, and each brings its own
  // approved amount. Amounts on the lasting card aren't filtered by store.
  const amounts = isSingleUse
    ? getSingleUseCardUsableForMerchant(singleUseCards, store.merchant_uuid).map(
        (card) => card.purchase_request,
      )
    : lastingAmounts;

  // Holds at most one thing at a time, so the sheet for a payment method and the refusal can't
  // both be open.
  const [obstacle, setObstacle] = useState<Refusal | 'addMethod'>();
  const signIn = useSignInSheet({ from: LoginWithBottomSheetFrom.APP_TO_APP });
  // Kept apart from whether the sheet is open: closing leaves the content alone, so the sheet
  // doesn't change while it goes away.
  const [sheet, setSheet] = useState<CardSheet>({ show: 'list' });
  const [isSheetOpen, setSheetOpen] = useState(false);
  // Both updates land in the same drawing, so the sheet doesn't open with its former content.
  const show = (next: CardSheet) => {
    setSheet(next);
    setSheetOpen(true);
  };
  // Also given to AddCardSheet as its setter. It ignores the value that it gets, so whatever the
  // sheet reports, the obstacle is cleared.
  const clearObstacle = () => setObstacle(undefined);
  useOnMount(() => events.AppToAppScreenSeen(currentTab, 'AppToApp', storeName, store.id));

  // Handed to the amount screen and called from there. It sets the state of this very page, so the
  // card can appear only while the page stays mounted underneath. A single-use card without a
  // token brings the shopper back but opens no sheet.
  const onCardSuccessfullyCreated = (kind: 'is_single_use_card' | 'is_multi_use_card', token?: string) => {
    // By name: the checkout lies in this stack or over it, whichever checkout it was.
    navigation.navigate('AppToApp', params);
    if (kind === 'is_multi_use_card') show({ show: 'lastingCard' });
    else if (token) show({ show: 'singleUseCard', token });
  };

  // The order of the obstacles is settled in answerToRequest; here each answer only gets its
  // consequence. Without an answer the press does nothing.
  const requestAmount = () => {
    const answer = answerToRequest(facts);
    if (answer === 'plans') openPlans();
    else if (answer === 'signIn') signIn.open();
    else if (answer === 'amount') {
      events.RequestAmountPress(currentTab, currentPage, 'request_amount', store.id);
      navigation.navigate('PreAuthVirtualCardSpendingScreen', { store, onCardSuccessfullyCreated });
    } else if (answer) {
      // A missing payment method can be put right at once, so it isn't counted as "not available".
      // With spending power 0 and a method on file, the answer is `pay_later_unavailable`: it is
      // counted, and the dialog opens.
      if (answer !== 'addMethod') events.NotAvailableModalShown(currentTab, currentPage, answer);
      setObstacle(answer);
    }
  };
  // The sheets can name the page that the event is counted for. The button in the foot calls this
  // through an arrow function, so that nothing a press hands over is taken for a page.
  const takeMeToStore = (page = currentPage) => {
    events.TakeMeToAppPress(currentTab, page, 'take_me_to_amazon', 'store', 0, storeName);
    openStore();
  };
  // Opens the store just as takeMeToStore does, but is counted as adding the card.
  const addCardToAmazon = () => {
    events.AddCardToAmazonPress(currentTab, currentPage, 'add_card_to_amazon', 'store', store.id, storeName);
    openStore();
  };
  // The event goes first, while this is still the current page.
  const close = () => {
    events.AppToAppScreenClose(currentTab, currentPage);
    navigation.goBack();
  };

  // Paying in full with the lasting card works without an approved amount, so an empty list
  // doesn't mean that there is no card.
  const hasCard = paysInOne || amounts.length > 0;
  // The main button follows what the shopper can do next: with a card, go to the store; without
  // one, ask for an amount. The request for another amount is left out where no approval is
  // needed.
  const foot = hasCard ? (
    <>
      <PageButton
        title={i18n.t('openStoreApp.appToApp.addCardOnStore', { storeName })}
        onPress={() => takeMeToStore()}
      />
      {!paysInOne && (
        <PageButton
          kind="secondary"
          title={i18n.t('openStoreApp.appToApp.makeANewRequest')}
          onPress={requestAmount}
        />
      )}
    </>
  ) : (
    <>
      <PageButton title={i18n.t('openStoreApp.appToApp.requestAmount')} onPress={requestAmount} />
      <PageButton
        kind="secondary"
        title={i18n.t('openStoreApp.appToApp.takeMeToStore', { storeName })}
        onPress={() => takeMeToStore()}
      />
    </>
  );

  // The row of the card shows the total of the amounts, or no value when paying in full, where
  // there is nothing to add up; it then opens the card itself in place of the list. The sheets and
  // the dialog stand beside the page, not in it, so they don't scroll with its content.
  return (
    <>
      <Page header={{ actionRight: closeAction(close) }} contentStyle={styles.body} foot={foot}>
        <ViewHeading
          picture={<StoreLogo store={store} size={62} />}
          title={i18n.t('openStoreApp.appToApp.title', { storeName })}
        />
        {hasCard && (
          <Card>
            <Row
              icon="credit-card"
              title={i18n.t('openStoreApp.appToApp.yourCard')}
              value={paysInOne ? undefined : i18n.formatCents(calculatePurchaseRequestsTotal(amounts))}
              onPress={() => show({ show: paysInOne ? 'lastingCard' : 'list' })}
            />
          </Card>
        )}
        <LinearGradient
          colors={[theme.colors.actionLightBackground, theme.colors.lilacDarkHightlight]}
          style={styles.steps}
        >
          <AppToAppSteps />
        </LinearGradient>
      </Page>
      <StoreCardSheets
        sheet={sheet}
        isOpen={isSheetOpen}
        onShow={show}
        setIsOpen={setSheetOpen}
        storeName={storeName}
        isSingleUse={isSingleUse}
        amounts={amounts}
        onAddCardToStore={addCardToAmazon}
        onShop={takeMeToStore}
      />
      {signIn.sheet}
      <AddCardSheet
        paymentBottomSheetOpen={obstacle === 'addMethod'}
        setPaymentBottomSheetOpen={clearObstacle}
      />
      {obstacle && obstacle !== 'addMethod' && (
        <RefusalDialog refusal={obstacle} storeName={storeName} onClose={clearObstacle} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ body: { paddingTop: 0 }, steps: { borderRadius: 16 } });
