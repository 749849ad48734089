/*
 * Lets the shopper pick between paying in four and paying in one, inside a sheet. The stored plan
 * is read from the store, a pick is kept locally on top of it, and confirming hands the selected
 * plan to the caller, which sends the request. Loading and failure come back in as props. The
 * failure message is exported for use outside this sheet as well.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LinkButton } from '@/components/buttons/LinkButton';
import { RadioBox } from '@/components/inputs/RadioBox';
import { Alert } from '@/components/messages/Alert';
import { Divider } from '@/components/modals/Divider';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useOnMount } from '@/components/hooks/useOnMount';
import { ViewHeading } from '@/components/layout/ViewHeading';
import {
  selectCardPaymentPlans,
  selectHasPurchaseRequests,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import type { PaymentPlanRequest } from '@/features/paying/virtualCards/model/inStoreSlice';
import { isPayInOneVCPaymentPlan } from '@/features/paying/virtualCards/model/virtualCardHelpers';
import type { OpenedFrom } from '../model/types';

/**
 * Taken from the request's type, so a plan added there reaches the pickers too.
 */
export type PlanName = PaymentPlanRequest['enabledPlan'];

type ViewProps = {
  /**
   * Gets the selected plan, which may still need the shopper's agreement before it is sent.
   */
  onConfirmPress: (plan: PlanName) => void;
  onLearnMorePress: () => void;
  /**
   * Covers the time a change is under way, and keeps the confirm button from being greyed out
   * meanwhile.
   */
  confirmButtonIsLoading?: boolean;
  /** The last change was refused. */
  hasFailed?: boolean;
  openedFrom: OpenedFrom;
};

export function VCOnDemandPaymentPlansModal({
  isVisible,
  onModalClose,
  ...view
}: ViewProps & { isVisible: boolean; onModalClose: () => void }) {
  // The sheet is given the heading as a hidden title, because the view inside shows the same words
  // itself.
  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t('vcOnDemandPaymentPlanModal.heading')}
      isTitleHidden
      onClose={onModalClose}
    >
      <VCOnDemandPaymentPlansView {...view} />
    </Sheet>
  );
}

function VCOnDemandPaymentPlansView({
  onConfirmPress,
  onLearnMorePress,
  confirmButtonIsLoading,
  hasFailed,
  openedFrom,
}: ViewProps) {
  const events = GAEventCatalog.VCOnDemand.PaymentPlanModal;
  const preferences = useAppSelector(selectCardPaymentPlans);
  // The lock works one way: with amounts present, a shopper on pay in four can't pick pay in one,
  // but one already on pay in one may still go back.
  const hasAmounts = useAppSelector(selectHasPurchaseRequests);
  // Whatever the helper doesn't recognise as paying in one counts as pay in four.
  const stored: PlanName = isPayInOneVCPaymentPlan(preferences) ? 'pay-in-one' : 'pay-in-four';
  // A choice holds until the stored plan is heard anew.
  const [choice, setChoice] = useState<{ plan: PlanName; over: typeof preferences }>();
  // Compared by reference, so the selector must return the same array until the preferences really
  // change. Say pay in four is stored and pay in one is picked: the pick shows while the array is
  // the same, and a new array drops it, whatever plan that holds. A refused change that leaves the
  // array alone keeps the pick, ready to be confirmed again.
  const selected = choice?.over === preferences ? choice.plan : stored;
  // Approved amounts were promised in instalments.
  const isLocked = stored !== 'pay-in-one' && hasAmounts;
  useOnMount(() => events.ModalViwed(openedFrom));

  const choose = (plan: PlanName) => {
    // The chosen event function is called detached from events, so neither may rely on this.
    // Pressing the option already selected is recorded as well.
    (plan === 'pay-in-one' ? events.PayIn1Selected : events.PayIn4Selected)(openedFrom);
    // Remembers the preferences the pick was made against; a new array then outdates it without an
    // effect to reset the state.
    setChoice({ plan, over: preferences });
  };

  // Confirm is disabled when the selection equals the stored plan, as there is nothing to change.
  // Loading lifts that, so if the new preferences arrive before the status settles, the button
  // still shows its progress.
  return (
    <>
      <ViewHeading
        title={i18n.t('vcOnDemandPaymentPlanModal.heading')}
        text={i18n.t('vcOnDemandPaymentPlanModal.subHeading')}
      />
      <View role="radiogroup" aria-label={i18n.t('vcOnDemandPaymentPlanModal.heading')} style={styles.box}>
        <RadioBox
          title={i18n.t('vcOnDemandPaymentPlanModal.payIn4')}
          subtitle={i18n.t('vcOnDemandPaymentPlanModal.payIn4SubText')}
          isSelected={selected === 'pay-in-four'}
          onPress={() => choose('pay-in-four')}
          containerStyle={styles.option}
        />
        <Divider style={styles.divider} />
        <RadioBox
          title={i18n.t('vcOnDemandPaymentPlanModal.payIn1')}
          titleProps={isLocked ? { color: 'disabled' } : undefined}
          subtitle={i18n.t(
            isLocked
              ? 'vcOnDemandPaymentPlanModal.payIn1DisabledSubText'
              : 'vcOnDemandPaymentPlanModal.payIn1SubText',
          )}
          isSelected={selected === 'pay-in-one'}
          onPress={() => choose('pay-in-one')}
          disabled={isLocked}
          disableContainer={isLocked}
          hideDisabledCircle
          containerStyle={styles.option}
        />
      </View>
      <View style={styles.learnMore}>
        <LinkButton title={i18n.t('vcOnDemandPaymentPlanModal.learnMore.part1')} onPress={onLearnMorePress} />
        <VorplaTextV2 dynamicType="Body" color="info">
          {i18n.t('vcOnDemandPaymentPlanModal.learnMore.part2')}
        </VorplaTextV2>
      </View>
      {hasFailed && <PlanChangeFailure />}
      <PageButton
        title={i18n.t('vcOnDemandPaymentPlanModal.confirmBtn')}
        disabled={selected === stored && !confirmButtonIsLoading}
        isLoading={confirmButtonIsLoading}
        onPress={() => onConfirmPress(selected)}
      />
    </>
  );
}

/**
 * Joins the fixed failure text with the advice from the hook into one alert. It doesn't check any
 * status itself; callers render it only when a change has failed.
 */
export function PlanChangeFailure() {
  const advice = useFailureAdvice();
  return <Alert color="error" subTitle={`${i18n.t('vcOnDemandPaymentPlanModal.failed')} ${advice}`} />;
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: 8, borderColor: theme.colors.borderLight },
  option: { padding: Spacing.SIXTEEN, marginVertical: Spacing.EIGTH },
  divider: { marginVertical: 0 },
  learnMore: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: Spacing.FOUR,
  },
});
