/*
 * Turns a fee's code and description into a label and a tooltip, and picks the date that goes with
 * it. A table maps codes to translation keys, and translated words replace the description only
 * where it is the standard one for that code. Rebates skip the table, and a code without an entry
 * keeps its description and gets an empty tooltip.
 */
import { ConfigMap } from '@/core/config/configMap';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { FeeCodes, FeeDescriptions } from '../model/orderConstants';
import type { FeeRebate, PaymentFee } from '../model/types';

/**
 * `standard` is compared with the incoming description; `label` and `tooltip` are translation
 * keys, not finished text.
 */
type Kind = { standard: string; label: TextKey; tooltip: TextKey };

/**
 * Shared by the charged and the free reschedule, so both read the same; FeeAmount tells them apart
 * by the price.
 */
const rescheduled: Kind = {
  standard: FeeDescriptions.PAYMENT_RESCHEDULED,
  label: 'rescheduleFee',
  tooltip: 'otherFeesPaymentSchedule.toolTip.rescheduledFee',
};

/**
 * Partial, because a code may have no entry; a lookup can give undefined and the caller has to
 * handle it.
 */
const kinds: Partial<Record<number, Kind>> = {
  [FeeCodes.LatePaymentFee]: {
    standard: FeeDescriptions.PAYMENT_LATE,
    label: 'latePaymentFee',
    tooltip: 'otherFeesPaymentSchedule.toolTip.latePaymentFee',
  },
  [FeeCodes.FailedPaymentFee]: {
    standard: FeeDescriptions.PAYMENT_FAILED,
    label: 'failedPaymentFee',
    tooltip: 'otherFeesPaymentSchedule.toolTip.failedPaymentFee',
  },
  [FeeCodes.LateSaverFee]: {
    standard: FeeDescriptions.LATE_SAVER_FEE,
    label: 'lateSaverFee',
    tooltip: 'otherFeesPaymentSchedule.toolTip.lateSaverFee',
  },
  [FeeCodes.PreferenceFee]: {
    standard: FeeDescriptions.CONVENIENCE_FEE,
    label: 'convenienceFee',
    tooltip: 'otherFeesPaymentSchedule.toolTip.convenienceFee',
  },
  [FeeCodes.RescheduledFee]: rescheduled,
  [FeeCodes.FreeRescheduledFee]: rescheduled,
  [FeeCodes.ServiceFee]: {
    standard: FeeDescriptions.SERVICE_FEE,
    label: 'serviceFee',
    tooltip: 'otherFeesPaymentSchedule.toolTip.serviceFeeV2',
  },
};

/** A fee, or one that came back and has no kind. */
export type AnyFee = FeeRebate & Partial<PaymentFee>;

/** The words of a fee. Descriptions that aren't the back end's standard ones are shown as they come. */
export function describeFeeLine(
  fee: AnyFee,
  isFeeRebate: boolean,
  isLateSaverFeeOn: boolean,
): { label: string; tooltip: string } {
  const { description } = fee;
  if (isFeeRebate) {
    const isStandard = description === FeeDescriptions.SERVICE_FEE_REBATE;
    return { label: isStandard ? i18n.t('orderPaymentDetails.feeRebate') : description, tooltip: '' };
  }
  // With the switch off, a late saver fee is treated like an unknown code: its own description, no
  // tooltip.
  const isKnown = fee.code !== FeeCodes.LateSaverFee || isLateSaverFeeOn;
  // A fee without a code is looked up as 0, which finds no kind.
  const kind = isKnown ? kinds[fee.code ?? 0] : undefined;
  if (!kind) return { label: description, tooltip: '' };

  const isStandard = description === kind.standard;
  // Canada changes only the label of a standard late fee. A late fee described as "March fee"
  // keeps that name there, and its tooltip is filled with "march fee".
  const isCanadian = kind.label === 'latePaymentFee' && ConfigMap.isUserCA();
  const name = isStandard ? i18n.t(isCanadian ? 'latePaymentFeeCA' : kind.label) : description;
  const isPreferenceFee = fee.code === FeeCodes.PreferenceFee;
  return {
    // The asterisk stands for what the tooltip tells.
    label: isPreferenceFee && isStandard ? `${name}*` : name,
    tooltip: i18n.t(kind.tooltip, { feeName: name.toLowerCase() }),
  };
}

/** A late fee shows until when it could be waived; every other one, when it was charged. */
export const dateOfFee = (fee: AnyFee, isFeeRebate: boolean): string =>
  !isFeeRebate && fee.code === FeeCodes.LatePaymentFee ? (fee.fee_waive_date ?? '') : fee.created_at;
