/*
 * Draws one payment method as a pressable row with icon, name, optional lines of text, expiry
 * warning, short number and chevron. Without an account the same row becomes an invitation, and
 * the warning and the number are left out. A pending microdeposit changes colours only; each tap
 * still goes to onPress.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { PaymentMethodIcon } from '../../common/PaymentMethodIcon';
import { MicrodepositState } from '../../model/paymentMethodEnums';
import { formattedHiddenShortCardNumber } from '../../model/paymentMethodHelpers';
import type { PaymentMethodAccount } from '../../model/types';
import { ExpiryWarning } from '../v2/PaymentMethodTile';

type Props = {
  /**
   * Null and undefined both mean that there is no method; null is turned into undefined for the
   * icon.
   */
  selectedAccount?: PaymentMethodAccount | null;
  /** The title while there is no method. */
  invitation?: string;
  description?: string;
  /**
   * Shown below the description in smaller text. Undefined or an empty string adds no line, and
   * the same goes for the description.
   */
  note?: string;
  onPress?: () => void;
};

/** One method as a row, or the invitation to add a missing default. */
export function PaymentMethodTile({
  selectedAccount: account,
  invitation,
  description,
  note,
  onPress,
}: Props) {
  const { colors } = useAppTheme();
  // False when there is no account. A pending row isn't disabled, so onPress has to cope with an
  // account the shopper can't act on yet.
  const isPending = account?.microdeposit_state === MicrodepositState.PendingUserNotAllowedToDoAnything;
  // Applies to the name and number of an existing account; an invitation takes 'secondary'
  // instead.
  const color = isPending ? 'info' : 'default';
  // The name falls back to the invitation through ??, so an account whose display_name is null or
  // undefined shows the invitation too, but keeps its number and warning.
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress}>
      <View fsClass="fs-mask" style={styles.row}>
        <PaymentMethodIcon selectedPaymentMethod={account ?? undefined} />
        <View style={styles.texts}>
          <VorplaTextV2 dynamicType="Subhead" color={account ? color : 'secondary'}>
            {account?.display_name ?? invitation}
          </VorplaTextV2>
          {description ? (
            <VorplaTextV2 dynamicType="Footnote" color="info">
              {description}
            </VorplaTextV2>
          ) : null}
          {note ? (
            <VorplaTextV2 dynamicType="Caption1" color="info">
              {note}
            </VorplaTextV2>
          ) : null}
          {account ? <ExpiryWarning account={account} /> : null}
        </View>
        {account ? (
          <VorplaTextV2 dynamicType="Footnote" color={color}>
            {formattedHiddenShortCardNumber(account.account_short_id)}
          </VorplaTextV2>
        ) : null}
        <MaterialIcon name="chevron-right" size={28} color={isPending ? colors.grayIcon : colors.action} />
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SIXTEEN,
    paddingVertical: Spacing.EIGTH + Spacing.FOUR,
  },
  texts: { flex: 1 },
});
