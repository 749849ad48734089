import { showAlert } from '@/platform/dialogs';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { openUrl } from '@/core/utils/openUrl';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';

/** The phone number is what the shopper signs in with: it is changed on the website only. */
export function phoneChangeAlert(): void {
  showAlert(`${i18n.t('changePhoneTitle')}?`, `${i18n.t('changePhoneMsg')}?`, [
    { text: i18n.t('no'), style: 'cancel' },
    {
      text: i18n.t('yes'),
      onPress: () => {
        GAEventCatalog.ProfileManagement.PhonePressed();
        openUrl(`${ConfigMap.getCurrent().urls.customerDashboard}/change/phonenumber`);
      },
    },
  ]);
}
