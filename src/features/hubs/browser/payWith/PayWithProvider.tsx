/*
 * Turns a press on the pay button into an outcome and carries it out, and shares the resulting
 * state with everything below it through context. A press runs at once or is kept as due until the
 * data has arrived and the browser is in focus; either way it goes through decide, which asks
 * payPress for the outcome, and then follow, which acts on it. Panels and sheets are held in one
 * reducer, and follow changes them through it. Other outcomes navigate, open the sign-in sheet or
 * show a message.
 */
import { type ReactNode, useReducer, useState } from 'react';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { dismissKeyboard } from '@/platform/keyboard';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { setToastMessage } from '@/components/snackBar/snackBarSlice';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { resetPurchaseView } from '@/features/paying/giftCards/model/giftCardActions';
import { useUpdatePurchase } from '@/features/paying/giftCards/model/amountHooks';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { useSignInSheet } from '@/features/shopper/signIn/signInFirst/useSignInSheet';
import type { PaymentMethodsParams } from '@/features/shopper/paymentMethods/model/routeTypes';
import { openSubscriptionModal } from '@/features/paying/storePress/model/planGateRules';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { useStackNavigation } from '@/navigation/routes/hooks';
import { useVisit } from '../visitContext';
import { loggedForm } from '../model/addressHelpers';
import { nothingOpen, panelReducer } from '../model/panelState';
import { type PayOutcome, payPress } from './payPress';
import { PayWithContextProvider } from './payWithContext';
import { useActivatedCard } from './useActivatedCard';
import { useIsPayDataAwaited } from './useIsPayDataAwaited';
import { useLeftPanel } from './useLeftPanel';
import { usePayCheckout } from './usePayCheckout';
import { usePayData } from './usePayData';
import { usePayFacts } from './usePayFacts';

/** Decides how the shopper pays on the page in front, and knows what is open over it. */
export function PayWithProvider({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const stack = useStackNavigation<'WebBrowser'>();
  const isFocused = useIsFocused();
  const { currentTab, currentPage } = useCurrentTabAndPage();
  const { merchant, url } = useVisit();
  const [open, change] = useReducer(panelReducer, nothingOpen);
  const signIn = useSignInSheet({ from: LoginWithBottomSheetFrom.WEBVIEW });
  // Passed to usePayFacts so that the facts take account of a failure the shopper has been told
  // about. Nothing here sets it back to false.
  const [isToldOfFailure, setToldOfFailure] = useState(false);
  const facts = usePayFacts(open.sheet, isToldOfFailure);
  const isDataAwaited = useIsPayDataAwaited();
  const { merchantLimit, reloadCards } = usePayData();
  const advice = useFailureAdvice();
  const activateCard = useActivatedCard(facts);
  const updatePurchase = useUpdatePurchase();
  const checkout = usePayCheckout({ change, showsLastingCard: facts.showsLastingCard });

  // An error while logging is reported and goes no further, so the press is still followed.
  const logPress = () => {
    try {
      GAEventCatalog.OnDemand.WebView.PayWithVorplaPressed(
        currentTab,
        'od_shopping',
        currentPage,
        'pay_with_vorpla_btn',
        loggedForm(url),
        merchant?.id ?? 0,
      );
    } catch (error) {
      captureException(error);
    }
  };

  // A press that waits: for the shopper's cards, or for the way to pay that is being added.
  const [isPressDue, setPressDue] = useState(false);

  const press = () => {
    dismissKeyboard();
    // Cards that couldn't be loaded get another try with each press.
    if (facts.hasAccount && facts.haveCardsFailed) reloadCards();
    // Only a shopper with an account has cards to wait for. Anyone else goes straight to decide,
    // even while data is awaited.
    if (facts.hasAccount && (isDataAwaited || facts.haveCardsFailed)) setPressDue(true);
    else decide();
  };

  const decide = () => {
    const outcome = payPress(facts);
    // activateCard comes first in the condition below, so it is called for each outcome that gets
    // past the door, not only for noCard. Swapping the operands would leave the other outcomes
    // without that call.
    if (!stopsAtTheDoor.includes(outcome)) {
      // Who lacks only the card has it in a moment.
      if (activateCard() && outcome === 'noCard' && facts.takesCards) {
        // The press is put off and decided again later. Returning before logPress keeps it from
        // being counted now and once more on the second run.
        setPressDue(true);
        return;
      }
      logPress();
    }
    follow(outcome);
  };

  const follow = (outcome: PayOutcome) => {
    const setUp = (params: PaymentMethodsParams) => ({
      screen: 'PaymentMethods' as const,
      params: {
        openSetupPaymentMethod: true,
        redirectToPreviousScreenOnSuccess: true,
        isInWebViewModalFlow: true,
        checkForCreditLimitBeforeRedirecting: true,
        ...params,
      },
    });
    switch (outcome) {
      case 'signIn':
        return signIn.open();
      case 'joinPlan':
        return openSubscriptionModal(facts.gate, navigation, merchant);
      case 'setUpMethod':
        // replace takes the browser off the stack, so there is no page to come back to and no
        // press to resume. setUpMethodAndReturn navigates instead, which keeps this provider
        // mounted.
        return stack.replace(
          'PaymentMethodsStack',
          setUp({ successButtonText: i18n.t('seeMySpendingPower') }),
        );
      case 'setUpMethodAndReturn':
        return navigation.navigate(
          'PaymentMethodsStack',
          setUp({
            // Marks a press as due from the other screen. It is decided once the browser is in
            // focus again and the new data is in, so the shopper needn't press twice.
            onSuccessAction: () => setPressDue(true),
            successButtonText: i18n.t('webView.backToMerchant', { merchantName: merchant?.name ?? '' }),
          }),
        );
      case 'askForAmount':
        return change({ start: { name: 'pay', asksForAmount: true } });
      case 'chooseMethod':
        // The purchase view is reset before the new one is set. The other way round, the reset
        // would undo the choice of view.
        dispatch(resetPurchaseView());
        updatePurchase({ view: 'select_giftCard_or_virtualCard' });
        return change({ start: { name: 'buyGiftCard' } });
      case 'notLoaded':
        setToldOfFailure(true);
        if (facts.haveMethodsFailed) reloadCards();
        return dispatch(setToastMessage(`${i18n.t('webView.cardsNotLoaded')} ${advice}`));
      case 'closeSheet':
        return change({ close: 'all' });
      case 'giftCards':
      case 'singleUseCards':
      case 'lastingCard':
        return change({ sheet: outcome });
      // The outcomes left over are also panel names. For example, verifyId becomes a start with
      // the name verifyId, which OpenPanel then draws.
      default:
        return change({ start: { name: outcome } });
    }
  };

  // The flag is cleared before decide, since decide may set it again while a card is being made.
  // In reverse order that new wait would be lost.
  useWhenTrue(isFocused && isPressDue && !isDataAwaited, () => {
    setPressDue(false);
    decide();
  });
  // Who goes elsewhere meanwhile doesn't want to be asked on the way back.
  useWhenTrue(!isFocused, () => setPressDue(false));

  useLeftPanel((panel) => change({ start: panel }));

  return (
    <PayWithContextProvider
      value={{
        ...open,
        ...checkout,
        press,
        isPressDue,
        change,
        merchantLimit,
        signInSheet: signIn.sheet,
        closePanel: () => change({ close: 'panel' }),
        showPaymentPlans: () => change({ show: { name: 'paymentPlans' } }),
        showSpendingPower: () => change({ show: { name: 'spendingPower' } }),
        hasPaymentPlans: facts.hasLastingCard,
      }}
    >
      {children}
    </PayWithContextProvider>
  );
}

/** Who is turned away here has neither a card made nor a press counted. */
const stopsAtTheDoor: PayOutcome[] = ['notEligible', 'signIn', 'verifyId', 'payInFourUnavailable'];
