import { useStore } from 'react-redux';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useNativePurchaseRequestViewEnabled } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import {
  selectCheckoutUrl,
  selectCheckoutUrlStatus,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import { setUserSeenPurchaseRequestCheckout } from '@/features/paying/virtualCards/model/inStoreSlice';
import { selectCheckoutTotal } from '@/features/paying/checkout/model/checkoutSelectors';
import type { NativeCheckoutParams, WebCheckoutParams } from '@/features/paying/checkout/routes';
import type { OpenedFrom } from './types';

type Kind = 'multiUse' | 'singleUse';

type Opening = {
  /** For analytics. */
  from: OpenedFrom;
  /** What the app's own checkout is told, and what the service's page is. Both learn the amount here. */
  native: Omit<NativeCheckoutParams, 'purchaseRequestAmount'>;
  web: Omit<WebCheckoutParams, 'purchaseRequestAmount'>;
};

const isWaiting = (state: RootState, kind: Kind): boolean =>
  selectCheckoutUrlStatus(state, kind === 'singleUse') === 'success' &&
  !!selectCheckoutUrl(state, kind === 'singleUse');

/** Opens the checkout that was just created. Several screens watch for it: the one in front takes it, once. */
export function useOpenCheckout(kind: Kind, { from, native, web }: Opening): void {
  const store = useStore<RootState>();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isNative = useNativePurchaseRequestViewEnabled();
  const isReady = useAppSelector((state) => isWaiting(state, kind));

  useWhenTrue(isReady && isFocused, () => {
    // Another watcher of this screen may have taken it since the drawing.
    if (!isWaiting(store.getState(), kind)) return;
    store.dispatch(setUserSeenPurchaseRequestCheckout());
    const purchaseRequestAmount = selectCheckoutTotal(store.getState()) ?? 0;
    if (isNative) navigation.navigate('PurchaseRequestCheckoutView', { ...native, purchaseRequestAmount });
    else
      navigation.navigate('PurchaseRequestCheckoutWebView', {
        ...web,
        purchaseRequestAmount,
        ...(kind === 'singleUse' && { isOverrideOnDemandV2CheckoutUrl: true }),
      });
    GAEventCatalog.VCOnDemand.VCScreen.OpenCheckout(from);
  });
}
