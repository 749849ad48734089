/*
 * Draws up to two checkboxes under a card form, each with a note, for making the new card a
 * default. It holds no state of its own: ticks are read from the entry's completed values and
 * written back through its form, so they are submitted along with the card. The caller decides
 * which boxes exist. The fee comes from the store and shows up in the note on scheduled payments.
 */
import { StyleSheet, View } from 'react-native';
import { selectHasCardFee } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { CheckBoxWithInput } from '@/components/inputs/CheckBoxWithInput';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { CARD_FEE_KEY, describeFee } from '../model/paymentMethodTexts';
import type { CardEntry } from './useCardEntry';

type Props = { entry: CardEntry; hasFirst: boolean; hasScheduled: boolean };

/** What the new card is to pay from now on, and what that costs. */
export function DefaultChoices({ entry, hasFirst, hasScheduled }: Props) {
  const { values, form, isBusy } = entry;
  // With the card fee switched off the selector gives null, whatever fee the profile holds.
  const fee = useAppSelector((state) =>
    selectHasCardFee(state) ? selectProfile(state)?.preference_fee : null,
  );
  const feeText = describeFee(CARD_FEE_KEY, fee, 'amount');
  // A box that isn't offered leaves `false` in the list, which is drawn as nothing. The fee joins
  // the scheduled note only while that box is ticked; otherwise the filter drops it and no stray
  // blank remains.
  const choices = [
    hasFirst && {
      key: 'first_payment' as const,
      title: i18n.t('cardForm.useForFirst'),
      note: i18n.t('cardForm.useForFirstNote'),
    },
    hasScheduled && {
      key: 'sched_payment' as const,
      title: i18n.t('cardForm.useForScheduled'),
      note: [i18n.t('cardForm.useForScheduledNote'), values.sched_payment && feeText]
        .filter(Boolean)
        .join(' '),
    },
  ];
  return (
    <View style={styles.column}>
      {choices.map((choice) =>
        choice ? (
          <View key={choice.key}>
            <CheckBoxWithInput
              value={values[choice.key]}
              contentText={choice.title}
              immediateUpdateOnValueChange
              disabled={isBusy}
              onChange={(isTicked) => {
                // A report of the value already held is dropped, so the form changes only on a
                // real switch.
                if (isTicked !== values[choice.key]) form.change({ [choice.key]: isTicked });
              }}
              testID={choice.key}
            />
            <VorplaTextV2 dynamicType="Caption1" color="info" style={styles.note}>
              {choice.note}
            </VorplaTextV2>
          </View>
        ) : null,
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacing.EIGTH },
  // Under the text beside the box.
  note: { marginLeft: Spacing.THIRTYTWO + Spacing.FOUR },
});
