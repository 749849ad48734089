/*
 * Draws the multi-use card in its frame with a menu of up to three rows beneath it. Remote flags
 * decide how the first two rows read and whether help opens a page or a problem report. The lock
 * row and its dialog both come from `useCardLock`, while `useIsLockOffered` decides whether the
 * row is shown.
 */
import { View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Row } from '@/components/page/Row';
import { SettingsOption } from '@/components/page/SettingsOption';
import { isPayInOneVCPaymentPlan } from '@/features/paying/inStore/model/virtualCardHelpers';
import { selectRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useMultiUseCardFace } from '../model/useMultiUseCardFace';
import { useCardLock, useIsLockOffered } from '../lock/useCardLock';
import { useReportAProblem } from '../model/useReportAProblem';
import { MultiUseCardFrame } from './MultiUseCardFrame';

/** The lasting card with its menu: how it is paid, help, and the lock. */
export function VCContainerCardView({ openedFrom }: { openedFrom: string }) {
  const navigation = useNavigation();
  const face = useMultiUseCardFace();
  // May be missing, hence the optional access below. The menu then shows the approval title and
  // the problem report.
  const flags = useAppSelector(selectRemoteConfig);
  const isPayInOne = useAppSelector((state) => isPayInOneVCPaymentPlan(state.inStoreSlice.vcPaymentPlans));
  const isLockOffered = useIsLockOffered();
  // The dialog is split off because the remaining props are spread onto the lock row. It is drawn
  // outside the row's condition, so it doesn't vanish with the row.
  const { modal, ...lock } = useCardLock(openedFrom);
  const report = useReportAProblem();

  // Both variants of the first row lead here, so the click is logged whichever title is shown.
  const openPlans = () => {
    GAEventCatalog.InStore.VirtualCard.PaymentPlansClicked();
    navigation.navigate('VCPaymentPlans');
  };
  // Follows the payment plans title in the same row, so a change of plan shows there without
  // opening the page.
  const plan = i18n.t(isPayInOne ? 'vcContainer.payInOneSelected' : 'vcContainer.payInFourSelected');

  return (
    <MultiUseCardFrame face={face}>
      <View>
        {flags?.mobile_1254_pay_in_full ? (
          <Row icon="payments" title={`${i18n.t('vcContainer.paymentPlans')} ${plan}`} onPress={openPlans} />
        ) : (
          <Row
            icon="security"
            title={i18n.t('vcSettingsView.approvalAssistToggleTitle')}
            onPress={openPlans}
          />
        )}
        {flags?.mobile_1591_how_to_shop_virtual_card ? (
          <Row
            icon="error-outline"
            title={i18n.t('help')}
            onPress={() => navigation.navigate('VirtualCardCHelps')}
          />
        ) : (
          <Row icon="error-outline" title={i18n.t('vcContainer.reportAProblem')} onPress={report} />
        )}
        {isLockOffered && (
          <SettingsOption icon="lock-open" title={i18n.t('vcSettingsView.lockCardTitle')} {...lock} />
        )}
        {modal}
      </View>
    </MultiUseCardFrame>
  );
}
