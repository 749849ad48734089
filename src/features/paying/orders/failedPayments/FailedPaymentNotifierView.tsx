/*
 * Draws a red box that says a payment failed, with a text button for paying. The count decides
 * whether a second line appears and how it is worded, and the caller decides what paying means.
 * Analytics hears of the display and of the press.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BaseButton } from '@/components/buttons/BaseButton';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/**
 * Leaving the count out is the same as giving 0: the title and the button stay, and the line below
 * the title goes.
 */
type FailedPaymentNotifierViewProps = { numberOfFailedPayments?: number; onPress: () => void };

/** Counts the payments that failed, and offers to pay them. */
export function FailedPaymentNotifierView({
  numberOfFailedPayments: count = 0,
  onPress,
}: FailedPaymentNotifierViewProps) {
  const { colors } = useAppTheme();
  // Runs once per mount, so a count that changes later isn't reported as a new display.
  useEffect(() => {
    GAEventCatalog.FailedPaymentNotifier.Displayed();
  }, []);
  // Chooses the wording for one payment or for several; the number itself isn't passed to the
  // text. A count of 1 takes the single form and 3 the multiple one. A count of 0 also lands on
  // the multiple form here, but the check for count > 0 below keeps it from being drawn.
  const subTitle =
    count === 1
      ? 'failedPaymentNotifierView.singleFailedSubtitle'
      : 'failedPaymentNotifierView.multipleFailedSubtitle';
  return (
    <View style={styles.box}>
      <View style={styles.row}>
        <MaterialIcon name="error-outline" size={25} color={colors.errorAction} />
        <View style={styles.texts}>
          <VorplaTextV2 dynamicType="Headline" style={[styles.title, { color: colors.textV2 }]}>
            {i18n.t('failedPaymentNotifierView.failedPayment')}
          </VorplaTextV2>
          {count > 0 ? (
            <VorplaTextV2 dynamicType="Subhead" style={{ color: colors.subTextV2 }}>
              {i18n.t(subTitle)}
            </VorplaTextV2>
          ) : null}
        </View>
      </View>
      <BaseButton
        type="text"
        text={i18n.t('failedPaymentNotifierView.button')}
        onPress={() => {
          // Reported before onPress runs, so the press is counted even if the action throws or
          // leads away from this screen.
          GAEventCatalog.FailedPaymentNotifier.PayNowPressed();
          onPress();
        }}
        style={styles.button}
      />
    </View>
  );
}

/**
 * The box has no padding at its bottom because the button brings its own margin there.
 */
const styles = StyleSheet.create({
  box: {
    marginHorizontal: Spacing.SIXTEEN,
    marginVertical: Spacing.EIGTH,
    padding: Spacing.TWENTYFOUR,
    paddingBottom: 0,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ColorsV2.red100,
    backgroundColor: ColorsV2.redTransparent8,
  },
  row: { flexDirection: 'row' },
  texts: { flex: 1, marginLeft: Spacing.EIGTH, marginRight: Spacing.TWENTYFOUR },
  title: { marginBottom: Spacing.EIGTH },
  button: { alignSelf: 'flex-end', marginBottom: Spacing.SIXTEEN },
});
