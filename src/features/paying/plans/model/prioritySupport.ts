import { showActionSheet } from '@/platform/dialogs';
import { buildSettings } from '@/core/config/buildSettings';
import { i18n } from '@/core/i18n/i18n';
import { callNumber } from '@/core/utils/callNumber';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { theme } from '@/components/styles/theme';

/** "" where the build has none: then nobody is offered a call. */
export const premiumSupportPhone = buildSettings.PREMIUM_SUPPORT_PHONE ?? '';

/** Asks before it dials. `log` runs if the member calls. */
export async function offerSupportCall(
  log = () => GAEventCatalog.Subscriptions.Settings.PrioritySupportClicked(),
): Promise<void> {
  if (!premiumSupportPhone) return;
  const chosen = await showActionSheet({
    title: premiumSupportPhone,
    options: [i18n.t('vorplaPremiumAccountView.callButtonText'), i18n.t('cancel')],
    cancelIndex: 1,
    tintColor: theme.colors.gradientLeftPurple,
  });
  if (chosen !== 0) return;
  callNumber(premiumSupportPhone);
  log();
}
