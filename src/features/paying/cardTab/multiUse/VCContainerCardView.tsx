/*
 * Shows the lasting card with a menu below it whose rows depend on feature questions and on the
 * lock being offered. Both versions of the plans row open the same screen and differ in icon and
 * title. The last-but-one row leads to the help screen, or straight to the fraud report where
 * there is no help.
 */
import { View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { selectHasCardHelp, selectHasCardPaidInFull } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Row } from '@/components/page/Row';
import { SettingsOption } from '@/components/page/SettingsOption';
import { selectIsPayInOne } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { useMultiUseCardFace } from '../model/useMultiUseCardFace';
import { useCardLock, useIsLockOffered } from '../lock/useCardLock';
import { useReportAProblem } from '../model/useReportAProblem';
import { MultiUseCardFrame } from './MultiUseCardFrame';

/** The lasting card with its menu: how it is paid, help, and the lock. */
export function VCContainerCardView({ openedFrom }: { openedFrom: string }) {
  const navigation = useNavigation();
  const face = useMultiUseCardFace();
  const hasPayInFull = useAppSelector(selectHasCardPaidInFull);
  const hasHelp = useAppSelector(selectHasCardHelp);
  const isPayInOne = useAppSelector(selectIsPayInOne);
  const isLockOffered = useIsLockOffered();
  // The modal is split off because the remaining fields are spread as props onto the lock's row.
  // It is rendered next to that row, not inside it. The hook runs even if no lock is offered,
  // since hooks can't be called conditionally.
  const { modal, ...lock } = useCardLock(openedFrom);
  const report = useReportAProblem();

  const openPlans = () => {
    GAEventCatalog.InStore.VirtualCard.PaymentPlansClicked();
    navigation.navigate('VCPaymentPlans');
  };
  // Shown only in the title of the pay-in-full row; the other version doesn't name a plan.
  const plan = i18n.t(isPayInOne ? 'vcContainer.payInOneSelected' : 'vcContainer.payInFourSelected');

  return (
    <MultiUseCardFrame face={face}>
      <View>
        {hasPayInFull ? (
          <Row icon="payments" title={`${i18n.t('vcContainer.paymentPlans')} ${plan}`} onPress={openPlans} />
        ) : (
          <Row
            icon="security"
            title={i18n.t('vcSettingsView.approvalAssistToggleTitle')}
            onPress={openPlans}
          />
        )}
        {hasHelp ? (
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
