import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { LoadingDots } from '@/components/containers/LoadingDots';
import { Alert } from '@/components/messages/Alert';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { useFailureAdvice } from '@/core/utils/failureAdvice';

type Props = { obstacle: 'paid' | 'notLoaded' | null; onRetry: () => void };

/** In place of the figures: they are on their way, or there is nothing to pay. */
export function PaymentNotReady({ obstacle, onRetry }: Props) {
  const advice = useFailureAdvice();
  const { colors } = useAppTheme();
  const { goBack } = useNavigation();
  if (!obstacle) {
    return (
      <View style={styles.loading}>
        <LoadingDots size={10} color={colors.action} />
      </View>
    );
  }
  const isPaid = obstacle === 'paid';
  return (
    <Alert
      color={isPaid ? 'info' : 'warning'}
      title={
        isPaid
          ? i18n.t('orderPaymentDetails.alreadyPaid')
          : `${i18n.t('orderPaymentDetails.notLoaded')} ${advice}`
      }
    >
      <BaseButton
        type="text"
        text={i18n.t(isPaid ? 'goBack' : 'tryAgain')}
        onPress={isPaid ? goBack : onRetry}
        style={styles.button}
      />
    </Alert>
  );
}

const styles = StyleSheet.create({
  /** As high as the figures of a payment without fees, so that nothing jumps when they come. */
  loading: { height: 102, justifyContent: 'center' },
  button: { alignSelf: 'center', paddingLeft: Spacing.EIGTH },
});
