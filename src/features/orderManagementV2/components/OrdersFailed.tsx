/*
 * Shows that loading failed, with advice on what to do and a button to try again. It keeps no
 * state and loads nothing itself: `onRetry` comes from the caller, and OrdersList puts this in its
 * footer, so rows that have already come stay visible above it.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useFailureAdvice } from '@/core/utils/failureAdvice';

/** The list, or its next page, didn't come. */
export function OrdersFailed({ onRetry }: { onRetry: () => void }) {
  // Joined to the fixed sentence below with a space, so both read as one paragraph.
  const advice = useFailureAdvice();
  return (
    <View role="alert" style={styles.block}>
      <VorplaTextV2 dynamicType="Subhead" style={styles.text}>
        {`${i18n.t('ordersList.loadingFailed')} ${advice}`}
      </VorplaTextV2>
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
        buttonSize="medium"
        title={i18n.t('ordersList.tryAgain')}
        onPress={onRetry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: Spacing.SIXTEEN, padding: Spacing.TWENTYFOUR },
  text: { textAlign: 'center' },
});
