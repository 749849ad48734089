/*
 * Draws a round badge for a payment method, with the logo of the bank or card if there is a URL
 * and a glyph otherwise.
 */
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/webImage';
import { Glyph } from '@/components/icons/Glyph';
import { useAppTheme } from '@/components/styles/theme';
import { isBankAccount } from '../model/accountTypeHelpers';
import type { PaymentMethodAccount } from '../model/types';

/** The round picture of a payment method: its logo, or a glyph for its kind. */
export function PaymentMethodIcon({
  selectedPaymentMethod,
}: {
  /**
   * May be missing. The logo is then undefined as well, and the badge falls back to a glyph.
   */
  selectedPaymentMethod?: PaymentMethodAccount;
}) {
  const { colors } = useAppTheme();
  const isBank = isBankAccount(selectedPaymentMethod);
  // Banks and cards keep their logo in different fields, so the kind has to be settled first. A
  // missing or empty URL counts as no logo.
  const logo = isBank ? selectedPaymentMethod?.bank_logo_url : selectedPaymentMethod?.card_logo_url;
  return (
    <View style={[styles.badge, { backgroundColor: colors.backgroundGrayTransparent }]}>
      {logo ? (
        <Image
          testID="payment-method-icon-image"
          source={logo}
          accessibilityLabel=""
          contentFit="contain"
          style={styles.logo}
        />
      ) : (
        <View testID="payment-method-icon-default">
          <Glyph
            family="FontAwesome"
            name={isBank ? 'institution' : 'credit-card'}
            size={18}
            color={colors.grayIcon}
          />
        </View>
      )}
    </View>
  );
}

/**
 * A radius of 25 is more than half of 45, so the badge is a full circle. The logo of 38 leaves 3.5
 * free on each side.
 */
const styles = StyleSheet.create({
  badge: {
    width: 45,
    height: 45,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
  },
  logo: { width: 38, height: 38, borderRadius: 20 },
});
