import { useRef, useState } from 'react';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { changeUser, requestBannersRefresh } from '@/platform/engagement';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectShopperId } from '@/core/store/shopperSelectors';
import { tell } from '@/core/utils/tell';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import {
  clearShowCreatePurchaseRequestWebViewModal,
  setShowCreatePurchaseRequestWebViewModal,
  setShowVCPurchaseAmountApprovedWebViewModal,
} from '@/features/hubs/browser/model/webBrowserSlice';
import { useCreateCheckout, useCreationFailed } from '@/features/paying/amounts/model/useCreateCheckout';
import { useOpenCheckout } from '@/features/paying/amounts/model/useOpenCheckout';
import { useReloadLastingCard } from '@/features/paying/amounts/model/useReloadLastingCard';
import { useRouteParams } from '@/navigation/routes/hooks';
import { NavigationService } from '@/navigation/routes/service';
import type { PlanKey } from '../model/types';
import type { JoinEitherParams } from './routes';

/** The screen of one plan, or one on which the shopper chooses. */
export type JoinScreen = PlanKey | 'either';

const UPSELL_PLACEMENT = 'purchase-request-subscription-upsell';
/** The engagement partner needs this long to learn of the new member. */
const BANNERS_AFTER_MS = 1000;

/** The ways out of a join screen, back to whoever opened it. */
export function useLeaveJoin(screen: JoinScreen) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const params: JoinEitherParams & { onContinueWithoutSubscription?: () => void } =
    useRouteParams<'VorplaLumivoOnboardingPageV2'>();
  const shopperId = useAppSelector(selectShopperId);
  const reloadLastingCard = useReloadLastingCard();
  const hasLeft = useRef(false);
  const [isLeaving, setIsLeaving] = useState(false);
  const {
    onJoiningSubscriptionSuccess,
    onJoiningSuccessFromAppToAppFlow,
    purchaseRequestAmount = 0,
  } = params;

  // An opener's callback may have closed the screen already: going back again would close the opener.
  const close = () => {
    if (navigation.isFocused()) navigation.goBack();
  };

  const purchaseRequestOnSuccess = () => {
    dispatch(setShowVCPurchaseAmountApprovedWebViewModal());
    dispatch(clearShowCreatePurchaseRequestWebViewModal());
    NavigationService.goBack();
    reloadLastingCard();
  };

  const checkout = useCheckoutOnTheWay(purchaseRequestOnSuccess, close);
  const goOnToPurchase = () => {
    dispatch(setShowCreatePurchaseRequestWebViewModal());
    if (purchaseRequestAmount > 0 && checkout.canCreate) checkout.start(purchaseRequestAmount);
    else close();
  };

  const handBack = (plan: PlanKey) => {
    const takesOver = onJoiningSuccessFromAppToAppFlow ?? params.onJoiningSuccessFromOrbix;
    const isFirst = screen === 'either' || !onJoiningSubscriptionSuccess;
    if (takesOver && isFirst) {
      tell(takesOver);
      return close();
    }
    if (!onJoiningSubscriptionSuccess) return close();
    tell(() => (screen === 'either' ? onJoiningSubscriptionSuccess(plan) : onJoiningSubscriptionSuccess()));
    return screen === 'premium' ? close() : goOnToPurchase();
  };

  const goOnWithout = params.onContinueWithoutSubscription ?? params.handleGiftCardPIFPress;
  return {
    close,
    isLeaving,
    eventFlow: params.eventFlow,
    /** The opener has a way on without a plan. */
    canContinueWithout: !!goOnWithout,
    continueWithout() {
      close();
      tell(goOnWithout);
    },
    async continueAsMember(plan: PlanKey) {
      if (hasLeft.current) return;
      hasLeft.current = true;
      if (screen === 'premium' && shopperId) {
        setIsLeaving(true);
        changeUser(shopperId);
        await new Promise((resolve) => setTimeout(resolve, BANNERS_AFTER_MS));
        requestBannersRefresh([UPSELL_PLACEMENT]);
      }
      handBack(plan);
      // Should the opener have put its screen on top of this one, the way back mustn't end on a dead button.
      setTimeout(() => {
        hasLeft.current = false;
        setIsLeaving(false);
      }, BANNERS_AFTER_MS);
    },
  };
}

/** Opens a checkout over the join screen, which goes once the checkout has ended, or couldn't be started. */
function useCheckoutOnTheWay(onSuccess: () => void, close: () => void) {
  const { canCreate, createMultiUse } = useCreateCheckout();
  const isUnderWay = useRef(false);
  useOpenCheckout('multiUse', { from: 'webview', native: { onSuccess }, web: { onSuccess } });

  const end = () => {
    if (!isUnderWay.current) return;
    isUnderWay.current = false;
    close();
  };
  useWhenTrue(useIsFocused(), end);
  useWhenTrue(useCreationFailed(), end);
  return {
    canCreate,
    start(cents: number) {
      isUnderWay.current = true;
      createMultiUse(cents);
    },
  };
}
