/*
 * Picks the buttons by whether a barcode exists. Before that the main one makes a barcode and
 * finding a store is the quiet one; afterwards finding a store is the main one and the quiet one
 * changes the payment method.
 */
import { i18n } from '@/core/i18n/i18n';
import { PageButton } from '@/components/page/PageButton';
import { logCashEvent } from './logCashEvent';
import type { CashPay } from './useCashPay';
import { useFindAStore } from './useFindAStore';

type Props = { cash: CashPay; onChangeMethodPress: () => void };

/** In place of "confirm": first the barcode, then the way to the till. */
export function CashButtons({ cash, onChangeMethodPress }: Props) {
  const findAStore = useFindAStore();
  // Decided by the barcode alone, so the buttons swap as soon as the parent passes one in, and
  // swap back if it is dropped.
  if (cash.barcode) {
    return (
      <>
        <PageButton title={i18n.t('payWithCash.findAStore')} onPress={findAStore} />
        <PageButton
          kind="quiet"
          title={i18n.t('payWithCash.changePaymentMethod')}
          onPress={() => {
            onChangeMethodPress();
            logCashEvent('ChangePaymentMethodButtonClicked');
          }}
        />
      </>
    );
  }
  return (
    <>
      <PageButton
        title={i18n.t('payWithCash.generateBarcode')}
        isLoading={cash.isMakingBarcode}
        onPress={cash.makeBarcode}
        testID="generate-barcode"
      />
      <PageButton kind="quiet" title={i18n.t('payWithCash.findAStore')} onPress={findAStore} />
    </>
  );
}
