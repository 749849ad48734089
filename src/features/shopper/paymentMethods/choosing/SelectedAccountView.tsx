/*
 * Shows an account as an icon for its kind and a button with its shortened number, or nothing
 * without an account. It holds no state: the press goes to the parent, and the texts for screen
 * readers come from there too.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ArrowButton } from '@/components/buttons/ArrowButton';
import { Glyph } from '@/components/icons/Glyph';
import { useAppTheme } from '@/components/styles/theme';
import { isBankAccount } from '../model/accountTypeHelpers';
import { formattedHiddenShortCardNumber } from '../model/paymentMethodHelpers';
import type { PaymentMethodAccount } from '../model/types';

type Props = {
  /**
   * Null and undefined are both accepted, so a parent can pass a default that may not exist.
   */
  account?: PaymentMethodAccount | null;
  press?: () => void;
  arrowButtonStyle?: StyleProp<ViewStyle>;
  hideAccountIcon?: boolean;
  /** What it is chosen for, for screen readers. */
  purpose?: string;
  /** What a press does, for screen readers. */
  accessibilityHint?: string;
};

/** The chosen method in one line: "•••• 4417". */
export function SelectedAccountView({
  account,
  press,
  arrowButtonStyle,
  hideAccountIcon = false,
  purpose,
  accessibilityHint,
}: Props) {
  const { colors } = useAppTheme();
  if (!account) return null;
  // Also ends the spoken label: a purpose of "First payment" gives "First payment, •••• 4417".
  // Without a purpose no label is set, and the title has to speak for itself.
  const title = formattedHiddenShortCardNumber(account.account_short_id);
  return (
    <View style={styles.row}>
      {hideAccountIcon ? null : (
        <Glyph
          family="FontAwesome"
          name={isBankAccount(account) ? 'institution' : 'credit-card'}
          size={16}
          color={colors.grayIcon}
        />
      )}
      <ArrowButton
        type="forward"
        fsClass="fs-exclude"
        title={title}
        accessibilityLabel={purpose && `${purpose}, ${title}`}
        accessibilityHint={accessibilityHint}
        textStyle={styles.text}
        style={arrowButtonStyle}
        onPress={press}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 13, lineHeight: 18 },
});
