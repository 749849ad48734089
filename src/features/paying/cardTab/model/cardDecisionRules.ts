/*
 * Turns an underwriting decision into yes-or-no answers about declines, the card and its tab. The
 * decline checks share `denialOf`, while the tab rule reads the status itself and adds config,
 * flags and profile. A missing decision gives false throughout.
 */
import { ConfigMap } from '@/core/config/configMap';
import type { RemoteFlags } from '@/core/flags/flagTypes';
import { hasAmountsOnDemand, hasCardInCanada } from '@/core/flags/questions';
import type { Underwriting } from '@/features/stores/storeDirectory/model/types';

type Decision = Underwriting | null | undefined;
type Flags = RemoteFlags | null | undefined;
type Profile = { country_code?: string } | null | undefined;

/**
 * A denial without a code gives undefined too, so `isVCDeclined` answers false for it, though the
 * tab rule still sees `is_denied`.
 */
const denialOf = (decision: Decision) => {
  const reasons = decision?.decisioning_status?.disqualified_reasons;
  return reasons?.is_denied ? reasons.decline_reason_code : undefined;
};

export const isVCDeclined = (decision: Decision): boolean => !!denialOf(decision);

export const userHasUnpaidRescheduleVCDecline = (decision: Decision): boolean =>
  denialOf(decision) === 'unpaid_user_rescheduled_payment';

export const userHasExceedMaxOpenOrdersVCDecline = (decision: Decision): boolean =>
  denialOf(decision) === 'exceeded_max_open_orders';

/** The shopper's own lock: they can end it. */
export const userHasLockedVCDecline = (decision: Decision): boolean =>
  denialOf(decision) === 'locked_virtual_card';

/** The shopper has a card in a programme. */
export const isUnderwritingBoarded = (decision: Decision): boolean =>
  !!decision?.program_statuses?.some((program) => program.virtual_card_token);

/** Canada has the card where the older flag map says so. */
function checkForUserCountryInProfile(profile: Profile, flags: Flags): boolean {
  // Outside Canada any loaded profile will do, even one without a country: `{}` gives true, null
  // gives false.
  return profile?.country_code === 'CA' ? hasCardInCanada(flags) : !!profile;
}

export function shouldShowVirtualCardTab(
  decision: Decision,
  cardProgrammes: readonly unknown[] | null | undefined,
  virtualCards: readonly unknown[] | null | undefined,
  flags: Flags,
  profile: Profile,
): boolean {
  const status = decision?.decisioning_status;
  if (!status || !ConfigMap.getCurrent().toggles.vorplaCardEnabled) return false;
  if (!checkForUserCountryInProfile(profile, flags)) return false;

  // On-demand amounts need no card beforehand.
  const hasUse = hasAmountsOnDemand(flags) || !!cardProgrammes?.length || !!virtualCards?.length;
  const { need_funding_payment_method: needsFunding, is_denied: isDenied } =
    status.disqualified_reasons ?? {};
  // A refusal with a known reason keeps the tab. Not eligible but denied, with one card, gives
  // true; not eligible with neither reason gives false, whatever cards there are.
  return hasUse && (status.is_eligible || !!needsFunding || !!isDenied);
}
