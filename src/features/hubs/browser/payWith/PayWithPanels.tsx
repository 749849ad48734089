import { PayWithGiftCardBottomSheet } from './cards/PayWithGiftCardBottomSheet';
import { OpenPanel } from './OpenPanel';
import { usePayWith } from './payWithContext';

/** All that a press on "Pay with" can open. It stands between the page and the browser's foot. */
export function PayWithPanels() {
  const { panel, panelKey, sheet, sheetKey, signInSheet } = usePayWith();
  return (
    <>
      {sheet ? <PayWithGiftCardBottomSheet key={`sheet ${sheetKey}`} sheet={sheet} /> : null}
      {panel ? <OpenPanel key={`panel ${panelKey}`} panel={panel} /> : null}
      {signInSheet}
    </>
  );
}
