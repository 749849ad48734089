/*
 * Lets the shopper enter an amount for a store and tells the screen that opened it which kind of
 * card came of it. The content component and an explainer take turns on the page, while the amount
 * is held here. Checkout results come back through the callbacks registered with useOpenCheckout,
 * for the native and the web checkout alike. Both success paths first call the route's callback
 * and then reload what the new card has changed.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Page } from '@/components/page/Page';
import { getOnDemandPurchaseRequestsRequest } from '@/features/paying/virtualCards/model/inStoreSlice';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { useRouteParams } from '@/navigation/routes/hooks';
import { PreAuthVirtualCardSpendingContent } from '../amountEntry/PreAuthVirtualCardSpendingContent';
import { useCreateCheckout } from '../model/useCreateCheckout';
import { useOpenCheckout } from '../model/useOpenCheckout';
import { useReloadLastingCard } from '../model/useReloadLastingCard';
import { useReloadSpendingPower } from '../model/useReloadSpendingPower';
import { useSingleUseMode } from '../model/useSingleUseMode';
import { MultiUseCardLearnMoreView, SingleUseCardLearnMoreView } from '../explainers/CardLearnMoreViews';

/** The amount for a card that is used in the store's own app. */
export function PreAuthVirtualCardSpendingScreen() {
  // Both are treated as possibly absent: the callback is called with `?.`, and the store's fields
  // have fallbacks.
  const { store, onCardSuccessfullyCreated } = useRouteParams<'PreAuthVirtualCardSpendingScreen'>();
  const dispatch = useAppDispatch();
  const reloadSpendingPower = useReloadSpendingPower();
  const reloadLastingCard = useReloadLastingCard();
  const { currentTab } = useCurrentTabAndPage();
  const isSingleUse = useSingleUseMode();
  const { createMultiUse, isCreating } = useCreateCheckout();
  const [isLearning, setLearning] = useState(false);
  // In cents. It is kept here because the content is unmounted while the explainer shows;
  // `presetAmount` gives it back afterwards.
  const [amount, setAmount] = useState(0);
  const events = GAEventCatalog.AppToApp.EnterOrderTotalScreen;
  // Spread into the events as positional arguments, so the order matters, and `as const` keeps its
  // length and literals for the type check.
  const place = [
    currentTab,
    'amazon_app_to_app_pr',
    'AppToApp',
    isSingleUse ? 'single_use_card' : 'multi_use_card',
  ] as const;

  // Effect events read the current `place`, so the effect below can do without dependencies. It
  // logs the showing on mount and the leaving on unmount, and a change of tab or card mode between
  // them logs neither.
  const logShown = useEffectEvent(() => events.Shown(...place));
  const logBack = useEffectEvent(() => events.Back(...place));
  useEffect(() => {
    logShown();
    return () => logBack();
  }, []);

  // The token goes along so that the opener can tell which single-use card is new. A multi-use
  // card is reported without one.
  const onSingleUseCardCreated = (cardToken: string) => {
    onCardSuccessfullyCreated?.('is_single_use_card', cardToken);
    reloadSpendingPower();
    dispatch(getOnDemandPurchaseRequestsRequest());
  };
  // A missing store is logged with id 0 and an empty name.
  const onSuccess = () => {
    GAEventCatalog.AppToApp.MultiUserCardDetailModalShown(
      currentTab,
      'AppToApp',
      store?.id ?? 0,
      store?.name ?? '',
    );
    onCardSuccessfullyCreated?.('is_multi_use_card');
    reloadLastingCard();
  };
  // A checkout closed with 5000 puts 5000 back as the amount; closed without a figure, it sets the
  // amount to 0.
  const native = { is_from_merchant: true, onClose: (cents = 0) => setAmount(cents) };
  const web = { flow: 'amazon_app_to_app_pr' };
  // Joining from the single-use checkout ends in `onSuccess`, so the opener is told of a multi-use
  // card even though the single-use checkout was open.
  const singleUse = { onSingleUseCardCreated, onJoiningLumivoFromCheckout: onSuccess };
  // Both checkouts are registered on every render, whatever the card mode, since hooks must not be
  // called conditionally.
  useOpenCheckout('singleUse', {
    from: 'webview',
    native: { ...native, ...singleUse },
    web: { ...web, ...singleUse },
  });
  useOpenCheckout('multiUse', {
    from: 'webview',
    native: { ...native, onSuccess },
    web: { ...web, onSuccess },
  });

  const LearnMore = isSingleUse ? SingleUseCardLearnMoreView : MultiUseCardLearnMoreView;
  return (
    <Page fsClass="fs-mask">
      {isLearning ? (
        <LearnMore merchantName={store?.name ?? ''} onContinuePressed={() => setLearning(false)} />
      ) : (
        <PreAuthVirtualCardSpendingContent
          openedFrom="openStoreApp"
          flow="open_store_app"
          usageType="online"
          store={store}
          associatedMerchantUUID={store?.merchant_uuid}
          presetAmount={amount}
          onAmountChange={setAmount}
          buttonIsLoading={isCreating}
          onContinue={createMultiUse}
          onLearnMoreClick={() => {
            setLearning(true);
            events.LearnMorePressed(...place);
          }}
        />
      )}
    </Page>
  );
}
