/*
 * Lists up to three steps towards entering a giveaway, followed by the button that enters. Texts,
 * event names and popup wording come from the giveaway's content, looked up by step number, while
 * the subscription status decides which steps are ticked off. A press either opens a popup or goes
 * straight to `confirm`, which reports the step and then calls the parent's callback. The rows
 * remember just whether their popup is open; completion comes from the parent.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { logCustomEvent } from '@/platform/engagement';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { PopupSideBySideModal } from '@/components/popups/PopupSideBySideModal';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { GiveawayContent, GiveawaySubscriptionsStatus } from '../model/giveawayTypes';
import { optInButtonFor } from './giveawayRules';

type StepProps = {
  /**
   * Limited to these three numbers because it is built into the names of content fields: 2 reads
   * `step2_title`, `step2_subtitle` and `step2_braze_event`.
   */
  stepNumber: 1 | 2 | 3;
  giveawayData: GiveawayContent;
  /**
   * A completed step stays visible, but dimmed, with a check mark and no longer pressable.
   */
  completed: boolean;
  /** It is asked for once more, in the words of the giveaway. */
  requireModal: boolean;
  callback: () => void;
};

function GiveawayStepRow({
  stepNumber,
  giveawayData: content,
  completed,
  requireModal,
  callback,
}: StepProps) {
  // Has to stand above the early return for a missing title, since hooks must run in the same
  // order on every render.
  const [isAsking, setAsking] = useState(false);
  const title = content[`step${stepNumber}_title`];
  const subtitle = content[`step${stepNumber}_subtitle`];
  // The title decides whether a step exists: a giveaway without `step2_title` shows steps 1 and 3,
  // which keep their numbers.
  if (!title) return null;

  // Reached directly from the row when no popup is required, otherwise from the popup's right
  // button. Each analytics call is skipped if the content lacks the name or id it needs, but the
  // callback runs regardless.
  const confirm = () => {
    const event = content[`step${stepNumber}_braze_event`];
    if (event) logCustomEvent(event);
    if (content.giveaway_id) GAEventCatalog.Giveaways.stepClicked(stepNumber, content.giveaway_id);
    callback();
    setAsking(false);
  };
  // Step 3 has no popup fields. `as const` keeps the exact prefix in the type, so that
  // `step1_modal` plus `_title` is checked as a real field of the content.
  const asked = stepNumber === 3 ? undefined : (`step${stepNumber}_modal` as const);

  // The left button and the backdrop close the popup without reporting or calling anything.
  // Missing button texts become empty strings, while a missing heading or body is passed on as it
  // is.
  return (
    <>
      <Pressable
        testID={`giveaway-step-${stepNumber}`}
        accessibilityRole="button"
        disabled={completed}
        onPress={() => (requireModal ? setAsking(true) : confirm())}
        style={({ pressed }) => [styles.step, completed && styles.completed, pressed && styles.pressed]}
      >
        <VorplaTextV2 dynamicType="Body" style={styles.number}>{`${stepNumber}.`}</VorplaTextV2>
        <View style={styles.texts}>
          <VorplaTextV2 dynamicType="Body" fontWeight="medium">
            {title}
          </VorplaTextV2>
          {subtitle ? (
            <VorplaTextV2 dynamicType="Caption1" color="info">
              {subtitle}
            </VorplaTextV2>
          ) : null}
        </View>
        <MaterialIcon
          name={completed ? 'check-circle' : 'chevron-right'}
          size={24}
          color={completed ? colors.successAction : colors.primary}
        />
      </Pressable>
      {isAsking && asked ? (
        <PopupSideBySideModal
          headerTitle={content[`${asked}_title`]}
          headerSubtext={content[`${asked}_body`]}
          leftButtonTitle={content[`${asked}_left_cta`] ?? ''}
          rightButtonTitle={content[`${asked}_right_cta`] ?? ''}
          isLeftButtonErrorAction
          onLeftButtonPress={() => setAsking(false)}
          onRightButtonPress={confirm}
          onBackdropPress={() => setAsking(false)}
        />
      ) : null}
    </>
  );
}

type Props = {
  giveawayData: GiveawayContent;
  subscriptionsStatus: GiveawaySubscriptionsStatus;
  isGuestUser: boolean;
  /**
   * The first three belong to the rows in order, and `ctaCallback` to the button below them.
   */
  callbacks: Record<'step1Callback' | 'step2Callback' | 'step3Callback' | 'ctaCallback', () => void>;
  isLoading: boolean;
};

/** What is to be done, and the button that enters. */
export function GiveawayOptInSteps({
  giveawayData,
  subscriptionsStatus: status,
  isGuestUser,
  callbacks,
  isLoading,
}: Props) {
  // Guests skip the popup and go straight to the callback. Step 3 sets `requireModal` to false
  // after spreading these props; put before the spread, that value would be overwritten.
  const shared = { giveawayData, requireModal: !isGuestUser };
  // The button's look and text depend on the overall status through `optInButtonFor`, not on the
  // ticks of the three rows.
  return (
    <View style={styles.steps}>
      <GiveawayStepRow
        {...shared}
        stepNumber={1}
        completed={status.is_email_subscribed}
        callback={callbacks.step1Callback}
      />
      <GiveawayStepRow
        {...shared}
        stepNumber={2}
        completed={status.is_sms_subscribed}
        callback={callbacks.step2Callback}
      />
      <GiveawayStepRow
        {...shared}
        stepNumber={3}
        completed={status.has_purchase_order}
        requireModal={false}
        callback={callbacks.step3Callback}
      />
      <VorplaButtonsV2
        {...optInButtonFor(status.overall_status, giveawayData)}
        isLoading={isLoading}
        onPress={callbacks.ctaCallback}
        containerStyle={styles.button}
      />
    </View>
  );
}

/**
 * Has to precede `styles`, which uses it while the module loads.
 */
const { colors } = theme;

const styles = StyleSheet.create({
  steps: { gap: Spacing.EIGTH },
  step: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    minHeight: 64,
    paddingHorizontal: Spacing.SIXTEEN,
    paddingVertical: Spacing.EIGTH,
    borderRadius: 12,
    backgroundColor: colors.card,
  },
  completed: { opacity: 0.6 },
  pressed: { opacity: 0.7 },
  number: { minWidth: 20 },
  texts: { flex: 1 },
  button: { alignSelf: 'stretch', marginTop: Spacing.EIGTH },
});
