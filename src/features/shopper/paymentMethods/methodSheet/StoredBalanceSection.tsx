/*
 * Shows the stored balance with a switch to pay from it, and a button to load more. The balance
 * and whether it is applied come from the shared `choice`, so the switch and the method rows of
 * the sheet act on one state. The inner component covers the time before the balance is known,
 * with a placeholder or a note to retry.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { phaseOf } from '@/core/store/requestStatus';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { Alert } from '@/components/messages/Alert';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { RetryNote } from '@/components/messages/RetryNote';
import { Bone, Skeleton } from '@/components/page/Skeleton';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { ToggleSwitch } from '@/components/toggle/ToggleSwitch';
import { getVorplaBalanceRequest } from '../model/paymentMethodActions';
import type { MethodChoice } from './useMethodChoice';

/** The shopper's own money: it pays all, or a part beside another method. */
export function StoredBalanceSection({ choice, onLoadNow }: { choice: MethodChoice; onLoadNow: () => void }) {
  const { isBalanceApplied, isCovered, account } = choice;
  // The alert at the end needs all three conditions: the balance is applied, it doesn't cover the
  // payment, and no account is chosen for the rest. Picking an account or switching the balance
  // off makes it go.
  return (
    <View style={styles.column} testID="stored-balance">
      <View style={styles.row}>
        <VorplaTextV2 dynamicType="Callout" fontWeight="bold">
          {i18n.t('selectPaymentMethodBottomSheet.vorplaBalance')}
        </VorplaTextV2>
        <Chip
          chipType={CHIP_TYPE.CHIP_LABEL_GREEN}
          chipTextSize="xSmall"
          textTransform="none"
          content={i18n.t('selectPaymentMethodBottomSheet.instantProcessing')}
        />
      </View>
      <VorplaTextV2 dynamicType="Footnote" color="info">
        {i18n.t('selectPaymentMethodBottomSheet.vorplaBalanceSubHeading')}
      </VorplaTextV2>
      <AvailableBalance choice={choice} />
      <VorplaButtonsV2
        buttonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
        buttonSize="small"
        leftIcon="add"
        leftIconSize={20}
        title={i18n.t('vorplaBalanceView.addMoney')}
        onPress={onLoadNow}
        containerStyle={styles.load}
      />
      {isBalanceApplied && !isCovered && !account ? (
        <Alert color="info" subTitle={i18n.t('selectPaymentMethodBottomSheet.selectAnotherPayment')} />
      ) : null}
    </View>
  );
}

/**
 * Doesn't request the balance when it appears; just the retry button does. The first load has to
 * be started elsewhere, or the placeholder stays.
 */
function AvailableBalance({
  choice: { balance, isBalanceApplied, switchBalance },
}: {
  choice: MethodChoice;
}) {
  const dispatch = useAppDispatch();
  const advice = useFailureAdvice();
  const status = useAppSelector((state) => state.paymentMethodManagement.vorplaBalanceStatus);
  // The status matters just while there is no balance. If a later refresh fails, the figure
  // already held stays on screen with its switch.
  if (!balance) {
    // Any phase but a failed one shows the placeholder, also when nothing has been requested yet.
    return phaseOf(status, balance) === 'failed' ? (
      <RetryNote
        text={`${i18n.t('vorplaBalanceView.notLoaded')} ${advice}`}
        onRetry={() => dispatch(getVorplaBalanceRequest())}
      />
    ) : (
      <Skeleton>
        <Bone height={Spacing.FORTY} />
      </Skeleton>
    );
  }
  // Kept in cents for both uses: formatCents takes cents, and the switch is locked at zero or
  // below. A balance of 1 cent can already be applied.
  const cents = balance.available_balance_in_cents;
  return (
    <View style={[styles.row, styles.ends]}>
      <VorplaTextV2 dynamicType="Subhead">
        {i18n.t('selectPaymentMethodBottomSheet.vorplaBalanceAvailable', { amount: i18n.formatCents(cents) })}
      </VorplaTextV2>
      <ToggleSwitch
        initialValue={isBalanceApplied}
        value={isBalanceApplied}
        disabled={cents <= 0}
        onValueChange={switchBalance}
        accessibilityLabel={i18n.t('selectPaymentMethodBottomSheet.useVorplaBalance')}
        testID="use-stored-balance"
      />
    </View>
  );
}

/**
 * Rows wrap, so the chip moves below the title on narrow screens or with large type. The minimum
 * height of `ends` equals that of the placeholder, which keeps the section from jumping when the
 * balance arrives.
 */
const styles = StyleSheet.create({
  column: { gap: Spacing.FOUR },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.EIGTH },
  load: { alignSelf: 'flex-start' },
  ends: { justifyContent: 'space-between', alignContent: 'center', minHeight: Spacing.FORTY },
});
