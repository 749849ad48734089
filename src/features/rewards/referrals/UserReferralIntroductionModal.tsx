/*
 * Explains in four steps how inviting a friend works, with a button that copies the referral link.
 * The parent owns the visibility and passes in the link and the shopper's own amounts; the
 * friend's amount may come from the store. Copying ends in a toast either way, and the terms are
 * left to the parent to open.
 */
import { setString } from '@/platform/clipboard';
import { captureException } from '@/platform/crashReporting';
import { usePaymentStreakFeature, useWebBankFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BaseButton } from '@/components/buttons/BaseButton';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { StepView } from '@/components/layout/StepView';
import { Divider } from '@/components/modals/Divider';
import { Sheet } from '@/components/page/Sheet';
import { setToastMessage } from '@/components/snackBar/snackBarSlice';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { rewardText } from './model/useInvitation';

type Props = {
  isVisible: boolean;
  /**
   * May be empty, in which case the copy button is disabled.
   */
  referralLink: string;
  /** These two are in cents. */
  userReferralAmount: number;
  /**
   * Used in step 4 only, beside the shopper's own reward.
   */
  referralMinimumPurchaseAmount: number;
  onPressViewTerms: () => void;
  onClose: () => void;
};

/**
 * The common start of the translation keys below; each step adds its number and part.
 */
const steps = 'referralIntro.howReferralWorkSteps';

/** How inviting works, with the link to copy. */
export function UserReferralIntroductionModal({
  isVisible,
  referralLink,
  userReferralAmount,
  referralMinimumPurchaseAmount,
  onPressViewTerms,
  onClose,
}: Props) {
  const dispatch = useAppDispatch();
  const hasStreaks = usePaymentStreakFeature();
  const hasWebBank = useWebBankFeature();
  // Read whether or not streaks are on, since a hook can't be called conditionally.
  const friendsAmount = useAppSelector((state) => state.userReferral.referreeAmountInCents);
  // The property names here and in `friends` are the placeholders of the translations, so they
  // must change together with the texts.
  const own = {
    referralAmount: rewardText(userReferralAmount),
    minimumPurchaseAmount: rewardText(referralMinimumPurchaseAmount),
  };
  // With streaks the friend's reward may differ from the shopper's. If the shopper gets 1000 cents
  // and the store says 1500 for the friend, step 3 names 1500 with streaks and 1000 without, while
  // step 4 names 1000 in both cases.
  const friends = { referralAmount: rewardText(hasStreaks ? friendsAmount : userReferralAmount) };

  // Success is told and logged only after the clipboard has accepted the link.
  async function copy() {
    try {
      await setString(referralLink);
    } catch (error) {
      // The error goes to crash reporting and the shopper is told. The early `return` keeps the
      // success toast and the analytics event from following a failed copy.
      captureException(error);
      dispatch(setToastMessage(i18n.t('referralIntro.copyFailed')));
      return;
    }
    dispatch(setToastMessage(i18n.t('referralIntro.copiedReferralLink')));
    GAEventCatalog.UserReferral.LinkCopiedFromInstruction();
  }

  return (
    <Sheet
      testID="how-referrals-work"
      isVisible={isVisible}
      title={i18n.t('referralIntro.howReferralWork')}
      onClose={onClose}
    >
      <StepView
        step={1}
        title={i18n.t(`${steps}.step1.title`)}
        description={
          <View style={styles.link}>
            <VorplaTextV2 dynamicType="Footnote" color="info">
              {i18n.t(`${steps}.step1.description`)}
            </VorplaTextV2>
            <VorplaTextV2 dynamicType="Footnote" selectable>
              {referralLink}
            </VorplaTextV2>
            <VorplaButtonsV2
              buttonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
              buttonSize="small"
              leftIcon="content-copy"
              leftIconSize={12}
              title={i18n.t('referralIntro.copy')}
              onPress={copy}
              disabled={!referralLink}
              containerStyle={styles.copy}
            />
          </View>
        }
      />
      <StepView
        step={2}
        title={i18n.t(`${steps}.step2.title`)}
        description={i18n.t(`${steps}.step2.description`)}
      />
      <StepView
        step={3}
        title={i18n.t(`${steps}.step3.title`, friends)}
        description={i18n.t(`${steps}.step3.description`, friends)}
      />
      <StepView
        step={4}
        title={i18n.t(`${steps}.step4.title`, own)}
        description={i18n.t(`${steps}.step4.${hasWebBank ? 'webBankDescription' : 'description'}`, own)}
      />
      <Divider style={styles.divider} />
      <BaseButton
        text={i18n.t('referralIntro.viewTerms')}
        style={styles.terms}
        onPress={() => {
          // The parent is told to close this sheet before it is asked for the terms, so it gets
          // both requests in that order from a single press.
          onClose();
          onPressViewTerms();
        }}
      />
    </Sheet>
  );
}

/**
 * `alignSelf` keeps the copy button as wide as its content; in a column it would otherwise
 * stretch. `minHeight` gives the terms button enough height to be tapped easily.
 */
const styles = StyleSheet.create({
  link: { gap: Spacing.EIGTH },
  copy: { alignSelf: 'flex-start' },
  divider: { marginVertical: 0 },
  terms: { minHeight: 44 },
});
