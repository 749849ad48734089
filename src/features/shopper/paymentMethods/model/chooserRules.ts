import { i18n } from '@/core/i18n/i18n';
import { DeepSet } from '@/core/utils/deepSet';
import { isBankAccount } from './accountTypeHelpers';
import { PaymentMethodStatus } from './paymentMethodEnums';
import type { PaymentMethodAccount } from './types';

/**
 * What a method is chosen for: nothing yet (there is none), the first instalments, the later ones, all that is left of
 * an order, or the instalments that are being paid now.
 */
export type ChooserType =
  'select' | 'first_payment' | 'sched_payment' | 'change_order_payment_method' | 'change_individual_payment';

/** The list, then what kind of method to add, then how to link a bank account. */
export type ChooserView = 'initial' | 'addPayment' | 'bank';

type Account = PaymentMethodAccount | null | undefined;

export type ChooserAccounts = {
  type: ChooserType;
  banks: PaymentMethodAccount[];
  cards: PaymentMethodAccount[];
  firstDefaultAccount?: Account;
  schedDefaultAccount?: Account;
  /** What pays now. */
  curScheduledAccount?: Account;
  /** The token of an account that is no choice. */
  curAcct?: string;
};

const isForLaterInstalments = (type: ChooserType) =>
  ['sched_payment', 'change_order_payment_method', 'change_individual_payment'].includes(type);

/** An account may be allowed for both kinds of payments: it is listed once. */
export function listChoices({ type, banks, cards, curAcct }: ChooserAccounts): PaymentMethodAccount[] {
  const all = isForLaterInstalments(type) ? [...banks, ...cards] : cards;
  const choices = new DeepSet<PaymentMethodAccount>();
  all.filter(({ token }) => !curAcct || token !== curAcct).forEach((account) => choices.add(account));
  return [...choices];
}

export const canBeChosen = ({ status }: PaymentMethodAccount): boolean =>
  status !== PaymentMethodStatus.VerificationPending;

/** What is marked when the chooser opens. */
export function presetOf(chooser: ChooserAccounts): PaymentMethodAccount | undefined {
  const choices = listChoices(chooser);
  if (!choices.length) return undefined;
  const current = {
    select: undefined,
    first_payment: chooser.firstDefaultAccount,
    sched_payment: chooser.schedDefaultAccount,
    change_order_payment_method: chooser.curScheduledAccount,
    change_individual_payment: chooser.curScheduledAccount,
  }[chooser.type];
  return current ?? choices.find(canBeChosen);
}

/** Whether the chosen card would cost a fee that the bank account of now doesn't. */
export function isMoveToCard(chooser: ChooserAccounts, selected: Account): boolean {
  const { type, curScheduledAccount, schedDefaultAccount, banks, curAcct } = chooser;
  const replaced = banks.find(({ token }) => token === curAcct);
  return (
    isForLaterInstalments(type) &&
    [curScheduledAccount, schedDefaultAccount, replaced].some(isBankAccount) &&
    !isBankAccount(selected)
  );
}

/** The lines under the title. */
export function subtitlesOf(type: ChooserType, view: ChooserView): string[] {
  if (view === 'bank') return [i18n.t('selectBankMethod.heading')];
  const bankOrCard = i18n.t('paymentMethodsList.paymentMethods.selectPaymentMethodsModal.bankOrCardSubtitle');
  if (view === 'addPayment') return [bankOrCard];
  if (type === 'first_payment') return [i18n.t('selPym3Subtitle')];
  if (type === 'sched_payment') {
    return [
      i18n.t('selectPaymentMethodModal.subTitle.selPym2Subtitle.allPaymentWillUpdateUseThisMethod'),
      i18n.t('selectPaymentMethodModal.subTitle.selPym2Subtitle.processingPaymentUnChanged'),
    ];
  }
  return [bankOrCard];
}
