/*
 * Returns the handlers that open the sheet from the page, and opens it unasked when the route
 * params call for it. Each way in comes down to sheet.open with a flow and its first step, plus an
 * account where one is concerned. Params are cleared after use, which also readies the effect for
 * the next request.
 */
import { useEffect, useEffectEvent } from 'react';
import { runAfterInteractions } from '@/platform/interactions';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { selectPaymentCards } from '../model/paymentMethodSelectors';
import type { PaymentMethodAccount } from '../model/types';
import type { ManagementSheetHandle } from '../model/managementSheet/useManagementSheet';

/** The ways into the sheet that both designs of the page have, those that its route asks for among them. */
export function useSheetEntries(sheet: ManagementSheetHandle) {
  const { openSetupPaymentMethod, openSetupDownPayments, openSetupBankAccount } =
    useRouteParams<'PaymentMethods'>();
  const navigation = useStackNavigation<'PaymentMethods'>();
  const hasCard = useAppSelector(selectPaymentCards).length > 0;
  const events = GAEventCatalog.PaymentMethodManagementV2;

  // Logs the press as well, and a route request for setup that reaches this function is logged the
  // same way.
  const setUp = (kind: 'card' | 'bank') => {
    events.SetupPaymentMethodPressed();
    sheet.open('setup-payment-method', kind === 'bank' ? 'add-first-bank' : 'add-first-card');
  };

  const isAsked = Boolean(openSetupPaymentMethod || openSetupDownPayments || openSetupBankAccount);
  // If several params are set, one wins: bank account first, then down payments, then general
  // setup, which begins with a card.
  const openAsked = useEffectEvent(() => {
    if (openSetupBankAccount) sheet.open('setup-payment-method', 'add-first-bank');
    else if (openSetupDownPayments) sheet.open('add-new-payment-method', 'add-card');
    else setUp('card');
    // Used up, so that the next sender opens the sheet again, and a reload doesn't.
    navigation.setParams({
      openSetupPaymentMethod: undefined,
      openSetupDownPayments: undefined,
      openSetupBankAccount: undefined,
    });
  });
  // Runs when isAsked changes, not on each render. Clearing the params turns it false, so a later
  // request turns it true and opens the sheet again.
  useEffect(() => (isAsked ? runAfterInteractions(() => openAsked()) : undefined), [isAsked]);

  return {
    setUp,
    // The first card goes through the setup flow, further ones through the flow for adding.
    addCard: () =>
      hasCard
        ? sheet.open('add-new-payment-method', 'add-card')
        : sheet.open('setup-payment-method', 'add-first-card'),
    setNewDefault() {
      events.SetNewDefaultPressed();
      sheet.open('set-new-default', 'set-default');
      if (sheet.isLateSaver) GAEventCatalog.LateSaverFee.SetNewDefaultModal.ModalShown();
    },
    /** For a list of methods. */
    unverifiedBank: {
      // Both handlers use the same flow and differ in the step: one to verify now, one to show
      // that the deposit is pending.
      onOpenBankVerificationModal: (bank: PaymentMethodAccount) =>
        sheet.open('verify-bank-account', 'verify-bank', bank),
      onPendingAccountPress: (bank: PaymentMethodAccount) =>
        sheet.open('verify-bank-account', 'microdeposit-pending', bank),
    },
  };
}
