/*
 * Ends a browser visit and supplies the question that may come before it. `ask` opens the popup
 * for a store visit and leaves at once otherwise; confirming calls `leave`, which logs the closing
 * and takes the exit that exitOf picks. The caller has to render `question`, or a store visit
 * could never be confirmed.
 */
import { useState } from 'react';
import { StackActions, useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getWebPageVisitedFunnel } from '@/analytics/funnels/funnels';
import { PopupSideBySideModal } from '@/components/popups/PopupSideBySideModal';
import { selectIsBrowserLeft } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { unsetNavigateGoBackFromWebView } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import type { WebBrowserParams } from '../routes';
import { exitOf, isShopping } from '../visit/visitRules';

/** Closing the browser: a visit to a store asks first, since a cart may be lost. */
export function useLeaving(params: WebBrowserParams) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const goesBack = useAppSelector(selectIsBrowserLeft);
  const [isAsking, setAsking] = useState(false);

  // Can be called directly to skip the question, as the view does after closing all tabs. The
  // popup is put away first, since it may be what called.
  const leave = () => {
    setAsking(false);
    GAEventCatalog.StoreDirectory.WebPageClosed(getWebPageVisitedFunnel(), params.storeId);
    const exit = exitOf(params, goesBack);
    if (exit === 'stores') navigation.navigate('StoreDirectory', { scrollUp: true });
    else if (exit === 'top') navigation.dispatch(StackActions.popToTop());
    else {
      // Without navigateToLastScreen, the stored go-back mark is cleared before going back, so
      // that it doesn't steer a later visit.
      if (!params.navigateToLastScreen) dispatch(unsetNavigateGoBackFromWebView());
      navigation.goBack();
    }
  };
  const ask = () => (isShopping(params) ? setAsking(true) : leave());

  // Cancelling and pressing the backdrop only hide the popup; the page stays as it was.
  const question = isAsking ? (
    <PopupSideBySideModal
      headerTitle={i18n.t('webView.slidePopUpModal.areYouSure')}
      headerSubtext={i18n.t('webView.slidePopUpModal.loseYourCart')}
      leftButtonTitle={i18n.t('webView.slidePopUpModal.cancel')}
      rightButtonTitle={i18n.t('webView.slidePopUpModal.confirm')}
      rightButtonProps={{ fontWeight: 'bold' }}
      isRightButtonErrorAction
      onLeftButtonPress={() => setAsking(false)}
      onRightButtonPress={leave}
      onBackdropPress={() => setAsking(false)}
      fsClass="fs-unmask"
    />
  ) : null;
  return { leave, ask, question };
}
