/*
 * Shows the lasting card with round buttons for copying, plans, the lock and reporting. The texts,
 * the lock state and the copy handler come from the card's face, while the lock's press and modal
 * come from `useCardLock`. Presses go through `logged`, which ties an analytics event to its
 * action.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { type IconName, MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { CenteredText } from '@/components/text/CenteredText';
import { useMultiUseCardFace } from '../model/useMultiUseCardFace';
import { useCardLock, useIsLockOffered } from '../lock/useCardLock';
import { MultiUseCardFrame } from './MultiUseCardFrame';

type Props = { openedFrom: string; onPaymentPlansPress: () => void };

/** The lasting card of a shopper who asks for each amount, with a row of round buttons. */
export function VCOnDemandView({ openedFrom, onPaymentPlansPress }: Props) {
  const navigation = useNavigation();
  const face = useMultiUseCardFace();
  const isLockOffered = useIsLockOffered();
  // Kept whole, as its `disabled` is joined with the face's reported state: a card reported for
  // fraud can't be locked or unlocked from here.
  const lock = useCardLock(openedFrom);
  const events = GAEventCatalog.VCOnDemand.VCScreen;
  // Logs first, so the press counts even if the action then does nothing, as copying does when the
  // card has no number. The event functions are passed without their object, so they must not rely
  // on `this`.
  const logged = (log: (from: string) => void, act: () => void) => () => {
    log(openedFrom);
    act();
  };
  // Only the two tokens go to the report's route. The face also holds functions, which don't
  // belong in navigation params.
  const { programToken, vcToken } = face;

  return (
    <MultiUseCardFrame face={face}>
      <View style={styles.items}>
        <VCOnDemandItemView
          icon="content-copy"
          text={i18n.t('vcOnDemandView.copyNumber')}
          disabled={face.isVirtualCardLocked}
          onPress={logged(events.CopyCardNumberBtnPress, face.onCopiedCardNumber)}
        />
        <VCOnDemandItemView
          icon="payments"
          text={i18n.t('vcOnDemandView.paymentPlan')}
          onPress={logged(events.PaymentPlansBtnPress, onPaymentPlansPress)}
        />
        {isLockOffered && (
          <VCOnDemandItemView
            icon={face.isVirtualCardLocked ? 'lock-open' : 'lock-outline'}
            text={i18n.t(face.isVirtualCardLocked ? 'vcOnDemandView.unlock' : 'vcSettingsView.lockCardTitle')}
            disabled={lock.disabled || face.isVirtualCardReported}
            onPress={logged(events.LockCardBtnPress, lock.onPress)}
          />
        )}
        <VCOnDemandItemView
          icon="error-outline"
          text={i18n.t('vcContainer.reportAProblem')}
          onPress={logged(events.ReportProblemBtnPress, () =>
            navigation.navigate('ReportFraudStepOne', { programToken, vcToken }),
          )}
        />
        {lock.modal}
      </View>
    </MultiUseCardFrame>
  );
}

type ItemProps = { icon: IconName; text: string; onPress: () => void; disabled?: boolean };

/**
 * `disabled` both blocks the press and greys out the icon and text. Left out, it counts as false.
 */
function VCOnDemandItemView({ icon, text, onPress, disabled = false }: ItemProps) {
  return (
    <TouchableOpacity accessibilityRole="button" disabled={disabled} onPress={onPress} style={styles.item}>
      <View style={styles.circle}>
        <MaterialIcon name={icon} size={24} color={disabled ? theme.colors.grayIcon : theme.colors.action} />
      </View>
      <CenteredText type="Caption2" color={disabled ? 'disabled' : 'default'}>
        {text}
      </CenteredText>
    </TouchableOpacity>
  );
}

/**
 * `flex: 1` shares the row equally, whether or not the lock's button is there. With an icon 24
 * wide, the circle measures 24 + 2 × 12 + 2 × 1 = 50, so a radius of 30 is more than half of it
 * and makes it round.
 */
const styles = StyleSheet.create({
  items: { flexDirection: 'row', gap: Spacing.EIGTH, paddingVertical: Spacing.FOUR },
  item: { flex: 1, alignItems: 'center', gap: Spacing.FOUR },
  circle: {
    padding: 12,
    borderRadius: 30,
    borderWidth: 1,
    borderColor: theme.colors.borderLight,
    backgroundColor: theme.colors.card,
  },
});
