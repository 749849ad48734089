/*
 * Turns the outcome of a change into the content of the success step. Callers pass the methods
 * concerned, and small helpers map each to the placeholders that a text expects. The texts are
 * translated at the time of the call, so the content holds finished strings. Nothing here sends a
 * request or touches the sheet's state.
 */
import { i18n } from '@/core/i18n/i18n';
import type { RemovalRefusal } from '../paymentMethodActions';
import { nameScheme } from '../paymentMethodTexts';
import type { DefaultKind } from '../types';
import type { SheetFlow } from './flowIdConstants';
import type { DefaultChanges, NamedMethod, SuccessContent } from './sheetMachine';

/**
 * An empty card name falls through to the institution as well, which `??` would not do.
 */
const nameOf = (method: NamedMethod) => method.card_name || method.institution_name || '';
const plain = (method: NamedMethod) => ({
  institutionName: nameOf(method),
  shortId: method.account_short_id,
});
const asCard = (method: NamedMethod) => ({ cardType: nameOf(method), shortId: method.account_short_id });
/**
 * The placeholders differ from those of `asScheduled`, so both objects can be spread into one text
 * without overwriting each other.
 */
const asDown = (method: NamedMethod) => ({
  institutionNameDownPayment: nameOf(method),
  shortIdDownPayment: method.account_short_id,
});
const asScheduled = (method: NamedMethod) => ({
  institutionNameSchedulePayment: nameOf(method),
  shortIdSchedulePayment: method.account_short_id,
});

/**
 * A default that is undefined gets no line, while a scheduled `null` gets the text that says
 * nothing is set to pay.
 */
function linesOf({ down, scheduled }: DefaultChanges): SuccessContent['info'] {
  return {
    downPayment: down && i18n.t('setNewDefaultBottomSheet.downPaymentInfo', asDown(down)),
    scheduledPayment:
      scheduled === null
        ? i18n.t('setNewDefaultBottomSheet.noScheduledPayments')
        : scheduled && i18n.t('setNewDefaultBottomSheet.scheduledPaymentInfo', asScheduled(scheduled)),
  };
}

/** The first design shows no lines: its heading names the methods. */
function headingOf({ down, scheduled }: DefaultChanges, isLateSaver: boolean): string {
  // A scheduled `null` is falsy and doesn't count here: with a down default the next case names
  // that one alone, and without one the general heading at the end is used.
  if (!isLateSaver && down && scheduled) {
    const both = { ...asDown(down), ...asScheduled(scheduled) };
    return i18n.t('setNewDefaultBottomSheet.downandSchedulePaymentUpdateSuccess', both);
  }
  if (!isLateSaver && down) return i18n.t('setNewDefaultBottomSheet.downPaymentUpdateSuccess', plain(down));
  if (!isLateSaver && scheduled) {
    return i18n.t('setNewDefaultBottomSheet.shcedulePaymentUpdateSuccess', plain(scheduled));
  }
  // Here `null` does count as a change, so a new down default together with a cleared scheduled
  // one gets the heading for both.
  return down && scheduled !== undefined
    ? i18n.t('setNewDefaultBottomSheet.downandSchedulePaymentUpdateSuccessLateSaver')
    : i18n.t('setNewDefaultBottomSheet.defaultPaymentUpdateSuccessLateSaver');
}

/** `failed`: the default that was to change as well, and didn't. */
export const defaultsChanged = (
  done: DefaultChanges,
  isLateSaver: boolean,
  failed?: DefaultKind,
): SuccessContent => ({
  heading: headingOf(done, isLateSaver),
  info: linesOf(done),
  alertText: failed && i18n.t(`setNewDefaultBottomSheet.unchanged.${failed}`),
});

export const downDefaultReplaced = (down: NamedMethod): SuccessContent => ({
  heading: i18n.t('setNewDefaultBottomSheet.defaultDownPaymentRemoved', asDown(down)),
  info: linesOf({ down }),
});

/** Another method has taken over from `old`, which was then to be deleted. */
export function replacedAndDeleted(
  done: DefaultChanges,
  old: NamedMethod,
  refusal?: RemovalRefusal,
): SuccessContent {
  // The new defaults stand whether or not the deletion worked, so their lines are shown in both
  // cases.
  const info = linesOf(done);
  // No refusal means that the old method is gone.
  if (!refusal) return { heading: i18n.t('successBottomSheet.defaultCardDeleted', asCard(old)), info };
  return {
    heading: i18n.t('setNewDefaultBottomSheet.defaultDownPaymentReplacementFailed', asCard(old)),
    alertText:
      refusal === 'default'
        ? i18n.t('successBottomSheet.deleteCardOpenDefaultError')
        : i18n.t('setNewDefaultBottomSheet.defaultDownPaymentReplacementFailedAlert', asCard(old)),
    info,
  };
}

export const methodDeleted = (method: NamedMethod): SuccessContent => ({
  heading: i18n.t('successBottomSheet.cardDeleted', asCard(method)),
});

/**
 * The scheduled default went with the method, hence the explicit `null` for the line about
 * scheduled payments.
 */
export const scheduledDefaultDeleted = (method: NamedMethod): SuccessContent => ({
  heading: i18n.t('deleteAccountBottomSheet.defaultScheduledPaymentDeleted', asDown(method)),
  info: linesOf({ scheduled: null }),
});

type SavedCard = { scheme: string; shortId: string; isEdit: boolean; isFirstDefault: boolean };

export function cardSaved({ scheme, shortId, isEdit, isFirstDefault }: SavedCard): SuccessContent {
  // This only matters for a new card: with `isEdit` and `isFirstDefault` both true, the next line
  // still picks `cardSuccessfullyUpdated`.
  const added = isFirstDefault ? 'defaultCardAdded' : 'cardAdddedSuccess';
  const key = isEdit ? 'cardSuccessfullyUpdated' : added;
  // Trimming removes the outer space that a blank value at either end of the text would leave.
  return {
    heading: i18n.t(`successBottomSheet.${key}`, { cardType: nameScheme(scheme), shortId }).trim(),
    isCardAddition: true,
  };
}

export const firstBankLinked = (bank: NamedMethod): SuccessContent => ({
  heading: i18n.t('AddBankBottomSheet.successSheet.headingDefaultScheduledPayment', plain(bank)),
});

/**
 * Also supplies the heading for `bankOffered`, so a change to this text shows in both places.
 */
export const bankReady = (bank: NamedMethod): SuccessContent => ({
  heading: i18n.t('AddBankBottomSheet.verificationSuccessSheet.heading', plain(bank)),
});

/** A bank account that can pay now, and doesn't yet. */
export function bankOffered(bank: NamedMethod, flow: SheetFlow): SuccessContent {
  // In these two flows the heading already speaks of the scheduled payments, so the bank is passed
  // with the scheduled placeholders.
  if (flow === 'set-new-default' || flow === 'add-new-payment-method') {
    return {
      heading: i18n.t('setNewDefaultBottomSheet.scheduledPaymentInfo', asScheduled(bank)),
      subHeading: i18n.t('AddBankBottomSheet.successSheet.plaidSuccessSubHeading'),
      offered: bank,
    };
  }
  // Asked in the remaining flows except `scheduled_payment_actions`, which offers the bank without
  // the question.
  const question = i18n.t('AddBankBottomSheet.successSheet.nonDefaultPlaidSubHeading');
  return {
    ...bankReady(bank),
    subHeading: flow === 'scheduled_payment_actions' ? '' : question,
    offered: bank,
  };
}
