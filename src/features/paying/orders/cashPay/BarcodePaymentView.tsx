/*
 * Draws the barcode for a payment at the till, with its number and a note on the fee, and below it
 * a section that unfolds into three steps. The barcode and the fee come from the caller as data;
 * the only state here is whether the steps are unfolded. From the steps the shopper can look for a
 * store or open the longer guide, which gets the same fee data.
 */
import { useState } from 'react';
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { Barcode } from '@/platform/barcode';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { StepView } from '@/components/layout/StepView';
import { Divider } from '@/components/modals/Divider';
import { useFrameWidth } from '@/components/page/frame';
import { Collapse } from '@/components/select/Collapse';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { CashPayEligibility, PaymentBarcode } from '@/features/paying/virtualCards/model/types';
import { logCashEvent } from './logCashEvent';
import { useFindAStore } from './useFindAStore';
import { PayWithCashDisclosure } from './PayWithCashDisclosure';

/**
 * Both are required, so the caller has to wait until the barcode has been made and the eligibility
 * is known before it renders this view.
 */
type Props = { barcodeData: PaymentBarcode; cashPayData: CashPayEligibility };

/** What the cashier scans, and how paying at the till works. */
export function BarcodePaymentView({ barcodeData, cashPayData }: Props) {
  const { colors } = useAppTheme();
  // The width of the page's frame, from which the barcode is sized, so that the bars are drawn
  // anew when it changes.
  const width = useFrameWidth();
  const { navigate } = useNavigation();
  // Shared by the link inside the first step, which is a nested Text so that it flows and wraps
  // with the sentence around it.
  const findAStore = useFindAStore();
  // Folded at first. Collapse gets the opposite of this flag, so the flag has to be flipped here
  // for a press on the header to show.
  const [isExplained, setIsExplained] = useState(false);
  // One value feeds both the bars and the digits printed below them, so the two can't differ. It
  // is encoded as CODE128, which takes letters as well as digits.
  const { account_number: number } = barcodeData;
  // The flag picks the wording and the amount just fills it in. With the flag set and 150 cents,
  // the text with a fee gets 150 formatted as money; without the flag the other text is used,
  // whatever the amount. A missing amount is formatted as 0 cents.
  const { charge_at_pos: hasTillFee, pos_fee_amount_in_cents: tillFee } = cashPayData;
  // The width follows the frame: 372 gives 0.9 * 300 = 270. A frame of 72 or less would leave no
  // width for the bars. The height is fixed for each platform.
  const barcodeSize = { width: 0.9 * (width - 72), height: Platform.OS === 'android' ? 40 : 60 };

  return (
    <>
      <View style={[styles.panel, { borderColor: colors.borderLight }]} testID="cash-barcode">
        <VorplaTextV2 dynamicType="Subhead">{i18n.t('payWithCash.askCashier')}</VorplaTextV2>
        <Divider style={styles.divider} />
        <View style={styles.row}>
          <View style={styles.logo} aria-hidden>
            <MaterialIcon name="local-atm" size={28} color={colors.action} />
          </View>
          <View style={styles.barcode}>
            <View fsClass="fs-exclude" nativeID="__FS_NATIVEID">
              <Barcode
                value={number}
                format="CODE128"
                background={colors.backgroundSecondary}
                foregroundColor={colors.textV2}
                style={barcodeSize}
              />
            </View>
            <VorplaTextV2 dynamicType="Caption2" style={styles.centred} testID="cash-barcode-number">
              {number}
            </VorplaTextV2>
          </View>
        </View>
        <VorplaTextV2 dynamicType="Caption1" color="info" style={styles.fee}>
          {i18n.t(hasTillFee ? 'payWithCash.barcodeDisclaimerFee' : 'payWithCash.barcodeDisclaimerNoFee', {
            feeAmount: i18n.formatCents(tillFee ?? 0),
          })}
        </VorplaTextV2>
        <PayWithCashDisclosure style={styles.disclosure} />
      </View>
      <Collapse
        collapseHeaderProps={{
          headerTitle: i18n.t('payInStoreOrderTotal.dropDownTitle'),
          headerTitleProps: { dynamicType: 'Subhead' },
          headerTitleStyle: { color: colors.texts.links },
        }}
        isCollapsed={!isExplained}
        disableToggle
        onPress={() => {
          logCashEvent(isExplained ? 'MaximizeHowToPayButtonClicked' : 'MinimizeHowToPayButtonClicked');
          // Takes the value of the current render, and the next render passes the new one on to
          // Collapse and to this handler.
          setIsExplained(!isExplained);
        }}
        contentContainerStyle={styles.steps}
        content={
          <>
            <StepView
              step={1}
              title={i18n.t('payWithCash.howToPayInStore.step1.title')}
              description={
                <VorplaTextV2 dynamicType="Body">
                  {i18n.t('payWithCash.howToPayInStore.step1.part1')}
                  <Text accessibilityRole="link" style={{ color: colors.action }} onPress={findAStore}>
                    {i18n.t('payWithCash.howToPayInStore.step1.part2')}
                  </Text>
                  {i18n.t('payWithCash.howToPayInStore.step1.part3')}
                </VorplaTextV2>
              }
            />
            <StepView
              step={2}
              title={i18n.t('payWithCash.howToPayInStore.step2.title')}
              description={i18n.t('payWithCash.howToPayInStore.step2.description')}
              descriptionProps={{ dynamicType: 'Body' }}
            />
            <StepView
              step={3}
              title={i18n.t('payWithCash.howToPayInStore.step3.title')}
              description={i18n.t('payWithCash.howToPayInStore.step3.description')}
              descriptionProps={{ dynamicType: 'Body' }}
            />
            <Pressable
              accessibilityRole="button"
              onPress={() => {
                // The guide words its second page by the fee, so the data goes along as a route
                // parameter. Without it the guide would show the text for no fee.
                navigate('CashPayOnboarding', { cashPayData });
                logCashEvent('LearnMoreButtonClicked');
              }}
              style={[styles.learnMore, { backgroundColor: colors.actionTransparent }]}
            >
              <MaterialIcon name="help-outline" size={32} color={colors.action} />
              <View style={styles.texts}>
                <VorplaTextV2 dynamicType="Subhead">
                  {i18n.t('payWithCash.howToPayInStore.learnMore')}
                </VorplaTextV2>
                <VorplaTextV2 dynamicType="Caption1">
                  {i18n.t('payWithCash.howToPayInStore.viewStepByStepGuide')}
                </VorplaTextV2>
              </View>
              <MaterialIcon name="arrow-forward" size={24} color={colors.action} />
            </Pressable>
          </>
        }
      />
    </>
  );
}

/**
 * The barcode's column gets nine tenths of the row and the icon one, the same share that
 * barcodeSize takes of its width. Change the two together, or the bars may outgrow their column.
 * The icon's box has a height of its own, in which the icon is centred.
 */
const styles = StyleSheet.create({
  panel: { borderWidth: 1, borderRadius: 10, padding: Spacing.SIXTEEN, marginVertical: Spacing.EIGTH },
  divider: { marginVertical: Spacing.EIGTH + Spacing.FOUR },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  logo: { flex: 1, height: 60, justifyContent: 'center' },
  barcode: { flex: 9, alignItems: 'center', gap: Spacing.FOUR },
  centred: { textAlign: 'center' },
  fee: { marginTop: Spacing.EIGTH + Spacing.FOUR },
  disclosure: { marginTop: Spacing.EIGTH, marginHorizontal: 0 },
  steps: { paddingTop: Spacing.EIGTH },
  learnMore: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    padding: Spacing.SIXTEEN,
    borderRadius: 10,
    marginBottom: Spacing.SIXTEEN,
  },
  texts: { flex: 1 },
});
