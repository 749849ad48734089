/*
 * Passes the shopper's id and standing to analytics, attribution, messaging and crash reporting.
 * The id is turned into a string once and used for all of them, so that their records can be
 * matched. The function keeps no state and doesn't check for repeats: it sends everything on each
 * call, and `useAccountChecks` decides when a call is due.
 */
import { setUserId, setUserProperty } from '@/platform/analytics';
import { setCustomerUserId, setUserEmails } from '@/platform/attribution';
import { captureException, setCrashAttributes, setCrashUser } from '@/platform/crashReporting';
import { identifyForMessages } from '@/platform/engagement';
import { ConfigMap } from '@/core/config/configMap';
import * as rules from '@/core/flags/cohortRules';
import { sendAppsflyerID } from '@/analytics/attribution';
import type { ShopperProfile } from '@/features/shopper/profile/model/types';

/**
 * These keys are spread into the user properties below, so renaming one here also renames the
 * property that analytics receives.
 */
type Standing = Record<
  'isVorplaUpEnabled' | 'isVorplaUp' | 'isPremium' | 'isPremiumPreview' | 'isLegacyUser',
  boolean
>;

/** Tells the partners for analytics, attribution, messages and crash reports who is here. */
export function attachUserToAnalytics(
  profile: ShopperProfile,
  standing: Standing,
  tags: rules.Cohorts,
): void {
  const id = String(profile.id);
  const { region } = ConfigMap.getCurrent().meta;
  setUserId(id);
  setCustomerUserId(id);
  // Type 3: the partner's kit sends the address hashed.
  if (profile.email) setUserEmails({ emailsCryptType: 3, emails: [profile.email] });
  // It isn't awaited: a failure is reported, and the calls below go ahead regardless.
  sendAppsflyerID(id).catch(captureException);

  const properties = {
    Region: region,
    has_active_rescheduled_payments: !!profile.has_active_rescheduled_payments,
    ...standing,
    isInVorplaPremiumMemberByAdmin: rules.isInVorplaPremiumMemberByAdmin(tags),
    isInLoyaltyPremiumCohortTag: rules.isInLoyaltyPremiumCohortTag(tags),
    isInPremiumAnnualPayInFullCohortTag: rules.isInPremiumAnnualPayInFullCohortTag(tags),
    isInPremiumMonthlySevenDayTrialCohortTag: rules.isInPremiumMonthlyTrialCohortTag(tags),
    isInPremiumMonthlyThreeDayTrialCohortTag: rules.isInPremiumMonthlyThreeDayTrialCohortTag(tags),
  };
  // Values go out as text, so a flag arrives as 'true' or 'false', and false is sent as well,
  // which overwrites an earlier 'true'.
  for (const [name, value] of Object.entries(properties)) setUserProperty(name, String(value));

  identifyForMessages({ phone: profile.phone ?? '', clientUserId: id });
  setCrashUser(id);
  setCrashAttributes({ Region: region });
}
