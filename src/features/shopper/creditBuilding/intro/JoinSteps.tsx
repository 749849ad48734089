/*
 * Draws the three steps to joining from statuses worked out elsewhere. The caller supplies one
 * press handler for each step and the text of the identity step, the part in which the two intro
 * pages differ.
 */
import { StyleSheet, View } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import type { IconName } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { OnboardStep } from '../common/OnboardStep';
import { STATUS_DONE, STATUS_LOCKED } from '../vorplaUpConstants';
import type { stepsOf } from './stepHelpers';

/**
 * Taken from the helper's return type, so a step added there must get a handler here too.
 */
type Steps = ReturnType<typeof stepsOf>;
type Props = { steps: Steps; identityText: TextKey; onPress: Record<keyof Steps, () => void> };

export function JoinSteps({ steps, identityText, onPress }: Props) {
  const step = (name: keyof Steps, text: TextKey, icon: IconName) => {
    const status = steps[name];
    // Done and locked override the step's own icon; 'active' and 'next' keep it.
    const iconName = status === STATUS_DONE ? 'check' : status === STATUS_LOCKED ? 'lock' : icon;
    return <OnboardStep status={status} text={i18n.t(text)} iconName={iconName} onPress={onPress[name]} />;
  };
  const methodText = ConfigMap.isUserUS()
    ? 'stepsToJoin.connectCheckingAccount'
    : 'stepsToJoin.connectBankAccountOrDebitcardText';
  return (
    <View style={styles.steps}>
      {step('order', 'stepsToJoin.payOffOneOrderText', 'payments')}
      {step('method', methodText, 'share')}
      {step('identity', identityText, 'info')}
    </View>
  );
}

const styles = StyleSheet.create({ steps: { gap: Spacing.EIGTH } });
