import { useIsFocused } from '@react-navigation/native';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { LoginWithBottomSheet } from '@/features/shopper/login/sheet/LoginWithBottomSheet';
import { PayWithGiftCardBottomSheet } from './cards/PayWithGiftCardBottomSheet';
import { OpenPanel } from './OpenPanel';
import { usePayWith } from './payWithContext';

/** All that a press on "Pay with" can open. It stands between the page and the browser's foot. */
export function PayWithPanels() {
  const { panel, panelKey, sheet, sheetKey, closePanel } = usePayWith();
  // A checkout and other screens lie over the browser, and a panel would lie over them.
  const isFocused = useIsFocused();
  return (
    <>
      {sheet ? <PayWithGiftCardBottomSheet key={sheetKey} sheet={sheet} /> : null}
      {panel && isFocused ? <OpenPanel key={panelKey} panel={panel} /> : null}
      <LoginWithBottomSheet
        isVisible={panel?.name === 'signIn'}
        isFrom={LoginWithBottomSheetFrom.WEBVIEW}
        onClose={closePanel}
      />
    </>
  );
}
