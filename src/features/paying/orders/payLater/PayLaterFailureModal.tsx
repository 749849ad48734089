/*
 * Fills the shared result sheet for a split that failed or whose outcome isn't known. Both cases
 * keep the same badge colours and differ in icon, title and text.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { useAppTheme } from '@/components/styles/theme';
import { PayLaterResultModal } from './PayLaterResultModal';

type PayLaterFailureModalProps = {
  /**
   * `PayLater` also sets this when a result is to be shown but there is none, which then reads as
   * a plain failure.
   */
  isVisible: boolean;
  /** The order may have been split all the same. */
  isUnknown?: boolean;
  onClose: () => void;
};

export function PayLaterFailureModal({ isVisible, isUnknown = false, onClose }: PayLaterFailureModalProps) {
  const { colors } = useAppTheme();
  return (
    <PayLaterResultModal
      isVisible={isVisible}
      mark={
        <View style={[styles.badge, { backgroundColor: colors.errorDarkBackground }]} aria-hidden>
          <MaterialIcon name={isUnknown ? 'schedule' : 'close'} size={48} color={colors.errorAction} />
        </View>
      }
      title={i18n.t(isUnknown ? 'payLater.payLaterUnknownTitle' : 'payLater.payLaterFailedTitle')}
      text={i18n.t(isUnknown ? 'payLater.payLaterUnknownDescription' : 'payLater.payLaterFailedDescription')}
      onClose={onClose}
    />
  );
}

/**
 * The radius is half of the 90 by 90 box, which makes the badge a circle around the centred icon
 * of 48.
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
