/*
 * Fills the shared `PayLaterResultModal` for a failed pay-later attempt: a themed badge with a
 * cross and translated failure texts, while visibility and closing stay with the caller. The badge
 * is hidden from screen readers, since title and text carry the message.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { useAppTheme } from '@/components/styles/theme';
import { PayLaterResultModal } from './PayLaterResultModal';

type PayLaterFailureModalProps = { isVisible: boolean; onClose: () => void };

export function PayLaterFailureModal({ isVisible, onClose }: PayLaterFailureModalProps) {
  const { colors } = useAppTheme();
  return (
    <PayLaterResultModal
      isVisible={isVisible}
      mark={
        <View style={[styles.badge, { backgroundColor: colors.errorDarkBackground }]} aria-hidden>
          <MaterialIcon name="close" size={48} color={colors.errorAction} />
        </View>
      }
      title={i18n.t('payLater.payLaterFailedTitle')}
      text={i18n.t('payLater.payLaterFailedDescription')}
      onClose={onClose}
    />
  );
}

/**
 * The radius is half of the 90-point side, which turns the square into a circle.
 */
const styles = StyleSheet.create({
  badge: {
    width: 90,
    height: 90,
    borderRadius: 45,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
