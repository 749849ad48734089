import type { PreferenceFee } from '@/features/shopper/paymentMethods/model/types';
import { getFeeDescriptionHelper } from '../feeHelpers';
import { FeeCodes } from '../orderConstants';

/** What an account calls the fee for paying with it, translated where that is the usual name. */
export const nameCardFee = ({ amount_in_cents, front_end_description: description }: PreferenceFee): string =>
  getFeeDescriptionHelper({ code: FeeCodes.PreferenceFee, description, amount_in_cents, created_at: '' });
