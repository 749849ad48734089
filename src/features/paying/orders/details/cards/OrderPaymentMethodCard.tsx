/*
 * Draws the box that tells how an order or a payment will be paid, and lets it be pressed when a
 * handler is given. One of four contents is chosen, in this order: balance, cash in a store, no
 * method, account. The same conditions and the late saver fee flag settle the arrow's colour and
 * whether the note gets a footer.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useCashPayFeature, useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Divider } from '@/components/modals/Divider';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { isPayInStoreOption } from '@/features/shopper/paymentMethods/model/paymentMethodHelpers';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import { AccountContent, BalanceContent, NoMethodContent, PayInStoreContent } from './PaymentMethodContents';

type OrderPaymentMethodCardProps = {
  /** Pays next. */
  currentAccount?: PaymentMethodAccount;
  /** Without it the card is only there to be read. */
  onPress?: () => void;
  /** What the method costs. */
  disclaimerNote?: string;
  /** Cash at a store. */
  alternatePaymentMethod?: { key: string };
  isPaymentFailed?: boolean;
  /** The account can't pay at the moment. */
  paymentDisabled?: boolean;
  /** The stored balance covers everything. */
  isVorplaBalanceAppliedToFullAmount?: boolean;
};

/** How an order, or one payment, will be paid. */
export function OrderPaymentMethodCard({
  currentAccount,
  onPress,
  disclaimerNote,
  alternatePaymentMethod,
  isPaymentFailed = false,
  paymentDisabled = false,
  isVorplaBalanceAppliedToFullAmount: isByBalance = false,
}: OrderPaymentMethodCardProps) {
  const { colors } = useAppTheme();
  const isLateSaverFeeOn = useLateSaverFeeUI();
  const canPayInStore = useCashPayFeature();
  // From here on a disabled account counts as no account, for the content as well as the footer.
  // The border goes by currentAccount instead, so it stays neutral for a disabled one.
  const account = paymentDisabled ? undefined : currentAccount;

  const isInStore = canPayInStore && isPayInStoreOption(alternatePaymentMethod);
  // The balance is the starting value and stays if it covers everything, since each branch below
  // asks for !isByBalance.
  let content = <BalanceContent />;
  let arrowColor: string = colors.action;
  // Cash in a store comes before the check for an account, so it is shown with or without one.
  if (!isByBalance && isInStore) {
    content = <PayInStoreContent account={account} isPaymentFailed={isPaymentFailed} />;
  } else if (!isByBalance && !account) {
    content = <NoMethodContent note={disclaimerNote} />;
    arrowColor = isLateSaverFeeOn ? colors.primary : colors.errorAction;
  } else if (!isByBalance && account) {
    content = <AccountContent account={account} isPaymentFailed={isPaymentFailed} />;
  }
  // With the flag on and no account, NoMethodContent prints the note itself, and a footer would
  // tell it twice. With the flag off it doesn't, so here any note gets the footer.
  const hasFooter = disclaimerNote && (!isLateSaverFeeOn || isInStore || (account && !isByBalance));
  const isNeutral = isLateSaverFeeOn || currentAccount;
  // Without onPress the box also gives up its role, focus and arrow. As accessible is then false,
  // a screen reader reaches the texts inside one by one instead of a single button.
  return (
    <Pressable
      accessibilityRole={onPress ? 'button' : undefined}
      accessible={Boolean(onPress)}
      focusable={Boolean(onPress)}
      disabled={!onPress}
      onPress={onPress}
      fsClass="fs-mask"
      style={[styles.card, { borderColor: isNeutral ? colors.disableBackground : colors.errorAction }]}
      testID="order-payment-method"
    >
      <View style={styles.row}>
        {content}
        {onPress ? <MaterialIcon name="arrow-forward-ios" size={18} color={arrowColor} /> : null}
      </View>
      {hasFooter ? (
        <>
          <Divider style={styles.divider} />
          <VorplaTextV2 dynamicType="Footnote" color="info">
            {disclaimerNote}
          </VorplaTextV2>
        </>
      ) : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: Spacing.SIXTEEN,
    borderWidth: 1,
    borderRadius: 10,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  divider: { marginVertical: Spacing.EIGTH + Spacing.FOUR },
});
