/*
 * Tells the shopper that a change to a payment method went through and offers the next step.
 * Heading, texts and buttons come from the props, and the view keeps no state of its own. Whether
 * `onSetDefaultScheduledPayment` is passed decides the ending: with it there are two answers,
 * without it a single done button. The summary of what pays from now on also depends on a feature
 * flag.
 */
import { StyleSheet, View } from 'react-native';
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { Alert } from '@/components/messages/Alert';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = {
  heading?: string;
  subHeading?: string;
  /**
   * Title of the single button. It isn't shown when `onSetDefaultScheduledPayment` is given,
   * though it is still required.
   */
  buttonText: string;
  alertText?: string;
  /** What pays from now on, in words. */
  downAndScheduledPaymentInfo?: { downPayment?: string; scheduledPayment?: string };
  /**
   * Belongs to the done button. The button that sets the default has its own flag,
   * `isUpdatingDefaultScheduledPayment`.
   */
  isLoading?: boolean;
  isUpdatingDefaultScheduledPayment?: boolean;
  onDonePress: () => void;
  /** Offers to pay the later instalments with the new account. */
  onSetDefaultScheduledPayment?: () => void;
  /**
   * Called by the "not now" button alone, so it never runs when `onSetDefaultScheduledPayment` is
   * missing.
   */
  onDismiss: () => void;
};

/** A payment method was added, verified, removed or made the default. */
export function PaymentMethodSuccessBottomSheetView({
  heading,
  subHeading,
  buttonText,
  alertText,
  downAndScheduledPaymentInfo: info,
  isLoading = false,
  isUpdatingDefaultScheduledPayment = false,
  onDonePress,
  onSetDefaultScheduledPayment,
  onDismiss,
}: Props) {
  const { colors } = useAppTheme();
  // Without this flag the summary stays hidden, even if the parent passes
  // `downAndScheduledPaymentInfo`.
  const hasInfo = useLateSaverFeeUI();
  // Parts without a text are dropped before drawing, so the index used for the dividing line
  // counts visible parts only. With just `scheduledPayment` given, that part has index 0 and gets
  // no line above it. With neither, the list is empty and the box is left out.
  const parts = [
    { label: i18n.t('setNewDefaultBottomSheet.downPayments'), text: info?.downPayment },
    { label: i18n.t('setNewDefaultBottomSheet.scheduledPayments'), text: info?.scheduledPayment },
  ].filter(({ text }) => text);

  // An empty heading falls back to 'Success' just as a missing one does, because of `||`.
  return (
    <View fsClass="fs-mask" style={styles.view}>
      <SuccessIcon />
      <VorplaTextV2 dynamicType="Headline" accessibilityRole="header" style={styles.centred}>
        {heading || 'Success'}
      </VorplaTextV2>
      {subHeading ? (
        <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.centred}>
          {subHeading}
        </VorplaTextV2>
      ) : null}
      {hasInfo && parts.length ? (
        <View fsClass="fs-mask" style={[styles.box, { borderColor: colors.borderLight }]}>
          {parts.map(({ label, text }, index) => (
            <View
              key={label}
              style={[styles.part, index > 0 && styles.line, { borderColor: colors.borderLight }]}
            >
              <VorplaTextV2 dynamicType="Footnote" color="info">
                {label}
              </VorplaTextV2>
              <VorplaTextV2 dynamicType="Callout">{text}</VorplaTextV2>
            </View>
          ))}
        </View>
      ) : null}
      {alertText ? <Alert color="info" title={alertText} /> : null}
      {onSetDefaultScheduledPayment ? (
        <>
          <PageButton
            title={i18n.t('AddBankBottomSheet.successSheet.setAsDefaultButton')}
            isLoading={isUpdatingDefaultScheduledPayment}
            onPress={onSetDefaultScheduledPayment}
          />
          <PageButton
            kind="quiet"
            title={i18n.t('AddBankBottomSheet.successSheet.notNowButton')}
            onPress={onDismiss}
          />
        </>
      ) : (
        <PageButton title={buttonText} isLoading={isLoading} onPress={onDonePress} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { alignItems: 'center', gap: Spacing.SIXTEEN },
  centred: { textAlign: 'center' },
  box: { alignSelf: 'stretch', borderWidth: 1, borderRadius: 10 },
  part: { padding: Spacing.TWENTYFOUR, gap: Spacing.FOUR },
  line: { borderTopWidth: 1 },
});
