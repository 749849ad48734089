/*
 * Shows the cancellation reasons as a radio group and, if `data` carries questions, a single field
 * for the answer. It holds no state: the values come from useCancelReasons, and presses and typing
 * go back through `choose` and `setAnswer`. Until the reasons are loaded, a skeleton or a retry
 * note stands in for them.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { RadioButton } from '@/components/inputs/RadioButton';
import { TextInput } from '@/components/inputs/TextInput';
import { RetryNote } from '@/components/messages/RetryNote';
import { Skeleton } from '@/components/page/Skeleton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { useCancelReasons } from './useCancelReasons';

/**
 * Sets both the field's limit and the counter, so the two agree: after 12 characters the counter
 * reads 12/300.
 */
const LONGEST_ANSWER = 300;

export function CancelReasonList({
  reasons,
  status,
  load,
  chosenId,
  choose,
  answer,
  setAnswer,
  data,
}: ReturnType<typeof useCancelReasons>) {
  // Must come before the next check, which would show the skeleton for a failed load and leave no
  // way to retry.
  if (status === 'error') return <RetryNote text={i18n.t('cancelPlan.reasonsNotLoaded')} onRetry={load} />;
  if (status !== 'done') return <Skeleton />;
  // The whole row is the radio button and RadioButton only draws the mark. The choice is compared
  // by ID but the key is the text, so reasons need distinct texts.
  return (
    <>
      <View accessibilityRole="radiogroup">
        {reasons.map(({ ID, Icon, Reason }) => (
          <TouchableOpacity
            key={Reason}
            accessibilityRole="radio"
            aria-checked={ID === chosenId}
            activeOpacity={0.5}
            onPress={() => choose(ID)}
            style={styles.row}
          >
            <MaterialIcon name={Icon} size={24} color={theme.colors.icons.main} />
            <VorplaTextV2 dynamicType="Subhead" style={styles.text}>
              {Reason}
            </VorplaTextV2>
            <RadioButton isMarkOnly value={ID === chosenId} />
          </TouchableOpacity>
        ))}
      </View>
      {data?.Questions.length ? (
        <TextInput
          label={i18n.t('cancelPlan.answer')}
          multiline
          minHeight={100}
          maxLength={LONGEST_ANSWER}
          value={answer}
          onChangeText={setAnswer}
          helperText={`${answer.length}/${LONGEST_ANSWER}`}
        />
      ) : null}
    </>
  );
}

/**
 * The text takes the width left between the icon and the mark, so a long reason wraps instead of
 * pushing the mark out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingVertical: Spacing.SIXTEEN,
    borderBottomWidth: 1,
    borderColor: theme.colors.divider,
  },
  text: { flex: 1 },
});
