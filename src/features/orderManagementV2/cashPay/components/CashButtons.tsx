/*
 * Offers two buttons that depend on whether a barcode exists. Before that, making one is the
 * primary action and finding a store the secondary; afterwards finding a store moves up and
 * changing the payment method takes second place.
 */
import { i18n } from '@/core/i18n/i18n';
import { StackedButtons } from '@/components/buttons/StackedButtons';
import { logCashEvent } from '../logCashEvent';
import type { CashPay } from '../useCashPay';
import { useFindAStore } from '../useFindAStore';

type Props = { cash: CashPay; onChangeMethodPress: () => void };

/** In place of "confirm": first the barcode, then the way to the till. */
export function CashButtons({ cash, onChangeMethodPress }: Props) {
  const findAStore = useFindAStore();
  if (cash.barcode) {
    return (
      <StackedButtons
        primaryAction
        primaryActionTitle={i18n.t('payWithCash.findAStore')}
        primaryButtonOnPress={findAStore}
        secondaryAction
        secondaryActionTitle={i18n.t('payWithCash.changePaymentMethod')}
        secondaryButtonOnPress={() => {
          // The only place that calls `onChangeMethodPress`: until there is a barcode, these
          // buttons offer no change of method.
          onChangeMethodPress();
          logCashEvent('ChangePaymentMethodButtonClicked');
        }}
      />
    );
  }
  // `isMakingBarcode` puts the primary button in its loading state.
  return (
    <StackedButtons
      primaryAction
      primaryActionTitle={i18n.t('payWithCash.generateBarcode')}
      primaryActionIsLoading={cash.isMakingBarcode}
      primaryButtonOnPress={cash.makeBarcode}
      primaryButtonTestID="generate-barcode"
      secondaryAction
      secondaryActionTitle={i18n.t('payWithCash.findAStore')}
      secondaryButtonOnPress={findAStore}
    />
  );
}
