import { useStore } from 'react-redux';
import { useIsFocused } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { useOnMount, useWhenTrue } from '@/components/hooks/useOnMount';
import type { Panel } from '../model/panelState';
import {
  clearShowCreatePurchaseRequestWebViewModal,
  clearShowVCPurchaseAmountApprovedWebViewModal,
  hideSliceUpModal,
} from '../model/webBrowserSlice';

function leftPanelOf({ webBrowserSlice: left }: RootState): Panel | undefined {
  if (left.displayVCPurchaseAmountApprovedModal) return { name: 'amountApproved' };
  if (left.displayCreatePurchaseRequestModal) return { name: 'pay', asksForAmount: true };
  return left.shouldShowSliceUpModal ? { name: 'pay' } : undefined;
}

/** Opens, once, what a screen that lay over this store's page has left to be shown there. */
export function useLeftPanel(open: (panel: Panel) => void): void {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const isFocused = useIsFocused();
  const isLeft = useAppSelector((state) => !!leftPanelOf(state));
  const forget = () => {
    dispatch(clearShowVCPurchaseAmountApprovedWebViewModal());
    dispatch(clearShowCreatePurchaseRequestWebViewModal());
    dispatch(hideSliceUpModal());
  };

  // The same screens are opened from elsewhere, too: what they left before this visit wasn't meant for it.
  useOnMount(forget);
  useWhenTrue(isFocused && isLeft, () => {
    const panel = leftPanelOf(store.getState());
    forget();
    if (panel) open(panel);
  });
}
