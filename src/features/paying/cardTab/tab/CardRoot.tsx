/*
 * Picks what the card tab shows and carries the steps that lead a shopper to a card. Facts about
 * the shopper go through `cardContentOf`, whose one answer selects the card, the card list, the
 * activation, the introduction, or a loading and failure page. Signing in, adding a payment method
 * and activating end in a refresh, a navigation or a store request, and new facts then change the
 * content. State that has to survive such a change is held in `CardRoot`, above the views that
 * come and go.
 */
import { useEffect, useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { runAfterInteractions } from '@/platform/interactions';
import { useEnableAddCardBottomSheet, useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { setIsFirstPurchaseRequestMade } from '@/core/storage/appStorage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Alert } from '@/components/messages/Alert';
import { Page } from '@/components/page/Page';
import { setIsBottomsheetLoginViewOpenOnVcTab } from '@/features/shopper/auth/model/steps/loginWithBottomsheetSlice';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { onboardCardRequest } from '@/features/paying/virtualCards/model/inStoreActions';
import { selectIsOnBoarding } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { useSignInSheet } from '@/features/shopper/signIn/signInFirst/useSignInSheet';
import { isBankAccount } from '@/features/shopper/paymentMethods/model/accountTypeHelpers';
import { AddCardSheet } from '@/features/shopper/paymentMethods/addCard/AddCardSheet';
import { InStoreLoadingSkeleton } from '@/features/paying/virtualCards/card/InStoreLoadingSkeleton';
import { NavigationService } from '@/navigation/routes/service';
import { useCardTokens } from '../model/useCardTokens';
import { useDisclosureConsentMode } from '../model/useDisclosureConsentMode';
import {
  ActivationPanel,
  OnboardingVirtualCardIntro,
  VCOnDemandIntroView,
} from '../introduction/activationIntros';
import { VorplaCardIntroduction } from '../introduction/VorplaCardIntroduction';
import { useCardFee } from '../multiUse/useCardFee';
import { cardContentOf, type CardFacts } from '../model/cardTabHelpers';
import { selectKnownPaymentCards, useCardFacts } from '../model/useCardFacts';
import { useCardRefresh } from './useCardRefresh';
import { InStoreView } from './InStoreView';
import { InStoreViewV2 } from './InStoreViewV2';

/** The card tab's screen. What it shows is decided by `cardContentOf`. */
export function CardRoot() {
  const facts = useCardFacts();
  const refresh = useCardRefresh(facts);
  const content = cardContentOf(facts);
  const steps = useStepsToCard(refresh);
  // The activation's view goes while the card loads. When it comes back without one, it has to say so.
  const [wasActivated, setWasActivated] = useState(false);
  // Setting state while rendering is allowed here because the condition ends itself: the next pass
  // finds `wasActivated` false. Without the reset, an activation that had worked would count as a
  // failed one if its view ever came back.
  if (wasActivated && facts.hasCard) setWasActivated(false);
  return (
    <>
      {content === 'card' && <InStoreView facts={facts} onRefresh={refresh} />}
      {content === 'cardList' && <InStoreViewV2 onRefresh={refresh} />}
      {content === 'activation' && <Activation wasTried={wasActivated} onTry={() => setWasActivated(true)} />}
      {content === 'introduction' && <Introduction facts={facts} {...steps.actions} onRefresh={refresh} />}
      {(content === 'loading' || content === 'failed') && (
        <Page
          isLoading={content === 'loading'}
          skeleton={<InStoreLoadingSkeleton />}
          hasFailed
          failedText={i18n.t('cardScreen.notLoaded')}
          onRetry={refresh}
        />
      )}
      {steps.sheets}
    </>
  );
}

/** Signing in and adding a payment card. Their sheets outlast the introduction, which goes as soon as they have worked. */
function useStepsToCard(refresh: () => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const hasLateSaverTexts = useLateSaverFeeUI();
  const hasSheet = useEnableAddCardBottomSheet();
  const { isCharged, method } = useCardFee();
  const [isAddingCard, setIsAddingCard] = useState(false);

  // Waits for running interactions, such as a closing sheet, to finish before it navigates. Both
  // the sign-in sheet and the card sheet end here.
  const waitForCard = () =>
    void runAfterInteractions(() => navigation.navigate('AddingCardFromVCLoadingView'));
  const signIn = useSignInSheet({
    from: LoginWithBottomSheetFrom.VC,
    shouldWaitForAddCardSuccess: true,
    onCardAdded: waitForCard,
  });
  // Mirrors the sheet's state in the store. The cleanup runs when the sheet closes and also when
  // the screen unmounts, so the flag can't stay true after the sheet is gone.
  useEffect(() => {
    if (!signIn.isOpen) return undefined;
    dispatch(setIsBottomsheetLoginViewOpenOnVcTab(true));
    return () => void dispatch(setIsBottomsheetLoginViewOpenOnVcTab(false));
  }, [dispatch, signIn.isOpen]);

  // Runs for the full add-card screen only. `goBack` comes first to leave that screen, so that the
  // scheduled payments page opens on top of the card tab and not on top of the form. That page is
  // opened if the fee is charged and the method isn't a bank account; having no method at all
  // counts as not a bank account.
  const onSuccess = () => {
    NavigationService.goBack();
    refresh();
    GAEventCatalog.InStore.VirtualCard.PaymentMethodAdded();
    if (isCharged && !(method && isBankAccount(method)))
      navigation.navigate('ScheduledPaymentsPaymentMethod');
  };
  // There are three ways to add a card. Without the late saver texts it is the add-card screen,
  // which gets `onSuccess`. With them it is the sheet if that is enabled, and otherwise the
  // payment methods page, told to open its setup at once.
  const onAddCard = () => {
    if (!hasLateSaverTexts) {
      navigation.navigate('AddCardStack', {
        screen: 'AddCard',
        params: { navigatingFrom: 'virtual-card', onSuccess },
      });
    } else if (hasSheet) setIsAddingCard(true);
    else navigation.navigate('PaymentMethods', { openSetupPaymentMethod: true });
  };

  return {
    actions: { onAddCard, onSignIn: signIn.open },
    sheets: (
      <>
        {signIn.sheet}
        <AddCardSheet
          paymentBottomSheetOpen={isAddingCard}
          setPaymentBottomSheetOpen={setIsAddingCard}
          onAddCardSuccess={() => {
            // The sheet is closed before the navigation is queued, so it doesn't stay open over
            // the loading view.
            setIsAddingCard(false);
            waitForCard();
          }}
        />
      </>
    ),
  };
}

type IntroductionProps = {
  facts: CardFacts;
  onAddCard: () => void;
  onSignIn: () => void;
  onRefresh: () => void;
};

/**
 * Maps facts and actions onto the introduction's props. `onAddCard` and `onSignIn` come from
 * `useStepsToCard`, which renders their sheets outside this component.
 */
function Introduction({ facts, onAddCard, onSignIn, onRefresh }: IntroductionProps) {
  const navigation = useNavigation();
  const { programToken } = useCardTokens();
  const paymentCards = useAppSelector(selectKnownPaymentCards);
  return (
    <Page>
      <VorplaCardIntroduction
        underwriting={facts.underwriting}
        paymentCards={paymentCards}
        programToken={programToken}
        numberOfFailedPayments={facts.failedPayments}
        userSentToCollections={facts.isInCollections}
        underwritingStatePaymentMethodFixCallback={onAddCard}
        setShowSignInSignUpModal={onSignIn}
        onDeniedCallback={() => {
          // With no screen to go back to, the shopper is sent to the shop. The refresh follows
          // either way, so the tab has newer facts on the next visit.
          if (navigation.canGoBack()) navigation.goBack();
          else navigation.navigate('Shop');
          onRefresh();
          GAEventCatalog.InStore.VirtualCard.Denied();
        }}
        clickPlaidIdentityBanner={() =>
          navigation.navigate('StoreDirectory', { scrollUp: true, clickPlaidIdentityBanner: true })
        }
      />
    </Page>
  );
}

/**
 * Has two layouts with the same `activate` behind them: in consent mode the button sits in the
 * page's foot, otherwise it is part of the introduction.
 */
function Activation({ wasTried, onTry }: { wasTried: boolean; onTry: () => void }) {
  const dispatch = useAppDispatch();
  const { programToken, vcToken } = useCardTokens();
  const isConsentMode = useDisclosureConsentMode();
  const isActivating = useAppSelector(selectIsOnBoarding);
  const advice = useFailureAdvice();
  const activate = () => {
    // A second press during a running activation is dropped, so only one request is sent at a
    // time.
    if (isActivating) return;
    // Recorded in the parent, because this component is unmounted while the card loads and would
    // forget the attempt.
    onTry();
    dispatch(onboardCardRequest(vcToken, programToken, true, undefined, true));
    if (isConsentMode) setIsFirstPurchaseRequestMade('no').catch(captureException);
  };
  // An attempt that is over while this view is still shown has brought no card, since a card would
  // have replaced the view. Before the first press `wasTried` is false and nothing appears.
  const failure = wasTried && !isActivating && (
    <Alert color="error" title={i18n.t('cardScreen.notActivated')} subTitle={advice} />
  );
  return isConsentMode ? (
    <Page foot={<ActivationPanel onPress={activate} isActivating={isActivating} />}>
      <VCOnDemandIntroView programToken={programToken} />
      {failure}
    </Page>
  ) : (
    <Page>
      <OnboardingVirtualCardIntro
        programToken={programToken}
        onPress={activate}
        isActivating={isActivating}
      />
      {failure}
    </Page>
  );
}
