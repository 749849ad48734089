/*
 * Shows the sheet's success texts and decides what the done button does. A next step wins, then
 * leaving the page if the route asks for it, and otherwise the sheet just closes, perhaps followed
 * by an offer. Leaving is a state of its own, so that it can wait for a decision still under way.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { runAfterInteractions } from '@/platform/interactions';
import { selectHasOfferAfterNewCard } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { tell } from '@/core/utils/tell';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { PaymentMethodSuccessBottomSheetView } from '../../common/PaymentMethodSuccessBottomSheetView';
import type { StepProps } from '../../model/managementSheet/useManagementSheet';

/**
 * Upper limit for that wait, after which the shopper leaves even if loading hasn't ended.
 */
const LONGEST_WAIT_MS = 15_000;

/** What came of a change, and the way on: to a choice, back to whoever sent the shopper here, or out of the sheet. */
export function SuccessStep({ sheet, showOffer }: StepProps & { showOffer: () => void }) {
  const params = useRouteParams<'PaymentMethods'>();
  const navigation = useStackNavigation<'PaymentMethods'>();
  const hasOffers = useAppSelector(selectHasOfferAfterNewCard);
  // A new card for first payments has the service decide anew what the shopper may spend.
  const isDeciding = useAppSelector(
    (state) => state.paymentMethodManagementSlice.isAddingPaymentMethod === 'loading',
  );
  const [isLeaving, setIsLeaving] = useState(false);

  // As an effect event it sees the latest sheet and params without being a dependency, so a new
  // render doesn't restart the timer.
  const leave = useEffectEvent(() => {
    sheet.close();
    tell(params.onSuccessAction);
    navigation.goBack();
  });
  const mustWait = isDeciding && !!params.checkForCreditLimitBeforeRedirecting;
  // If loading ends after 4 seconds, mustWait turns false, the cleanup clears the 15 second timer
  // and a new one with 0 ms leaves at once.
  useEffect(() => {
    if (!isLeaving) return undefined;
    const timer = setTimeout(() => leave(), mustWait ? LONGEST_WAIT_MS : 0);
    return () => clearTimeout(timer);
  }, [isLeaving, mustWait]);

  // Has to stay below the hooks, which must run in the same order on every render.
  if (!sheet.success) return null;
  const { info, next, offered, isCardAddition, ...texts } = sheet.success;
  const finish = () => {
    if (next) return sheet.show(next);
    if (params.checkForCreditLimitBeforeRedirecting || params.redirectToPreviousScreenOnSuccess)
      return setIsLeaving(true);
    sheet.close();
    // The offer needs all three: a flag, a success that came from adding a card, and a sheet that
    // was visible when the button was pressed.
    if (hasOffers && isCardAddition && sheet.isVisible) runAfterInteractions(showOffer);
  };

  return (
    <PaymentMethodSuccessBottomSheetView
      {...texts}
      downAndScheduledPaymentInfo={info}
      buttonText={next ? i18n.t('continue') : params.successButtonText || i18n.t('done')}
      isLoading={isLeaving}
      isUpdatingDefaultScheduledPayment={sheet.isBusy}
      onSetDefaultScheduledPayment={offered && (() => sheet.saveDefaults({ scheduled: offered }))}
      onDonePress={finish}
      onDismiss={sheet.close}
    />
  );
}
