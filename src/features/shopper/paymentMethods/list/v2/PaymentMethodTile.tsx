/*
 * Draws a payment method as a bordered button with a logo or glyph, texts and a chevron; without
 * an account it draws an add tile instead. The role flags choose the title and the texts, and the
 * account supplies the number, expiry and logo. Small helpers build those parts, of which
 * ExpiryWarning is shared with the plainer row design. All input comes through props and the
 * theme.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Image } from '@/platform/webImage';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme, useColor } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { MicrodepositState } from '../../model/paymentMethodEnums';
import {
  CardExpirationStatus,
  checkCardExpirationStatus,
  formattedCardExpirationDate,
  formattedHiddenShortCardNumber,
  isBankPMAccount,
  isCardAccount,
} from '../../model/paymentMethodHelpers';
import type { PaymentMethodAccount } from '../../model/types';

/**
 * The flags aren't exclusive in the type. Where several are set, the order of the tests in titleOf
 * decides the title.
 */
type PaymentMethodTileProps = {
  /** Without one the tile offers to add a method. */
  selectedAccount?: PaymentMethodAccount | null;
  isDefaultFirstPaymentAccount?: boolean;
  isDefaultScheduledPaymentAccount?: boolean;
  /**
   * Makes a filled tile show the issuer's name instead of the role title, and is what lets its
   * description appear.
   */
  isOtherPaymentMethods?: boolean;
  isCardList?: boolean;
  isBankList?: boolean;
  /**
   * Appears only while there is no account.
   */
  subtitle?: string;
  /**
   * A string gets the standard small style, anything else is rendered as passed. A filled tile
   * shows it only among the other methods, an empty one in any role.
   */
  description?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
};

/**
 * The first match wins: a tile marked as first default and as card list gets the down payment
 * title. Without a matching flag the title is empty.
 */
function titleOf(tile: PaymentMethodTileProps): string {
  if (tile.isDefaultFirstPaymentAccount) return i18n.t('AddCardBottomSheet.downPayment');
  if (tile.isDefaultScheduledPaymentAccount) return i18n.t('schedPayment');
  if (tile.isCardList) return i18n.t('paymentMethodsList.paymentMethods.selectPaymentMethodsModal.card');
  return tile.isBankList ? i18n.t('bankAccount') : '';
}

/** "Debit card •••• 4417 · 03/2027". */
function describeAccount(account: PaymentMethodAccount): string {
  const { account_type: type, account_short_id: digits } = account;
  // Built from the type code at run time, which the compiler can't check against the known keys;
  // hence the cast.
  const typeKey = `paymentMethodsList.paymentMethods.paymentType${type.code}` as TextKey;
  // The name sent with the account type stands in when there is no translation for its code.
  const accountType = i18n.t(typeKey, { defaultValue: type.name });
  // No institution is named here, and trim removes any space that its absence leaves at the ends.
  const title = i18n.t('cardTitlePayment', { accountInstitution: '', accountType }).trim();
  const number = isBankPMAccount(account)
    ? formattedHiddenShortCardNumber(digits)
    : i18n.t('cardDescV2', { accountShortID: digits });
  // Worked out for bank accounts as well, but the next step uses it only when isCardAccount holds.
  const expires = formattedCardExpirationDate(account.expiration_month, account.expiration_year);
  return `${title} ${number}${isCardAccount(account) ? i18n.t('cardTitlePaymentExpires', { expires }) : ''}`;
}

/**
 * Warns about a card that has expired or is about to, and renders nothing for a bank account,
 * whatever its status.
 */
export function ExpiryWarning({ account }: { account: PaymentMethodAccount }) {
  const status = checkCardExpirationStatus(account);
  if (isBankPMAccount(account) || status === CardExpirationStatus.Valid) return null;
  // Valid has already returned, so each remaining status other than Expired gets the 'expireOn'
  // text in the warning colour.
  const isExpired = status === CardExpirationStatus.Expired;
  return (
    <VorplaTextV2 dynamicType="Footnote" color={isExpired ? 'error' : 'warning'} fsClass="fs-mask">
      {i18n.t(isExpired ? 'expired' : 'expireOn')}
    </VorplaTextV2>
  );
}

function Description({ children }: { children: ReactNode }) {
  // Elements, null and undefined pass through untouched, so callers can bring their own style or
  // leave the description out.
  if (typeof children !== 'string') return children;
  return (
    <VorplaTextV2 dynamicType="Footnote" color="info">
      {children}
    </VorplaTextV2>
  );
}

/** One payment method as a large button, or the place of one that is missing. */
export function PaymentMethodTile(tile: PaymentMethodTileProps) {
  const { selectedAccount: account, isOtherPaymentMethods, subtitle, description } = tile;
  const { colors } = useAppTheme();
  // useColor is a hook and therefore runs here on each render, not inside the condition at the
  // chevron. The default colour is used only for a pending account among the other methods.
  const chevrons = { default: useColor('default'), secondary: colors.action };
  const isBank = isBankPMAccount(account);
  // A card logo comes first, and a bank logo counts only for a bank account. Because of ||, an
  // empty address falls through like a missing one, and the glyph is drawn.
  const logo = account?.card_logo_url || (isBank && account?.bank_logo_url);
  // The two flags cover empty tiles, where there is no account to tell a bank from a card.
  const hasBankGlyph = isBank || tile.isBankList || tile.isDefaultScheduledPaymentAccount;
  const isPending = account?.microdeposit_state === MicrodepositState.PendingUserNotAllowedToDoAnything;
  const title = titleOf(tile);
  // Among the other methods only the plus icon of an empty tile says "add": screen readers need a label.
  const addLabel = isOtherPaymentMethods && !account && i18n.t(tile.isBankList ? 'plusBank' : 'plusCard');

  const glyph = (
    <VorplaIcon
      testID="payment-method-tile-default-icon"
      iconType="FontAwesome"
      icon={hasBankGlyph ? 'institution' : 'credit-card'}
      variant="standard"
      size="medium"
      iconSize={20}
      color="info"
    />
  );

  // When addLabel is false the label becomes undefined, and screen readers fall back on the texts
  // inside the button. The description has two places: in the text column of a filled tile, and
  // below the whole row of an empty one.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={addLabel || undefined}
      onPress={tile.onPress}
      style={[styles.tile, { borderColor: colors.borderTransparent }, tile.containerStyle]}
    >
      <View fsClass="fs-mask" style={styles.row}>
        {account && logo ? (
          <Image
            testID="payment-method-tile-logo"
            fsClass="fs-exclude"
            source={logo}
            accessibilityLabel=""
            contentFit="contain"
            style={styles.logo}
          />
        ) : (
          glyph
        )}
        {account ? (
          <View style={styles.texts}>
            <VorplaTextV2
              dynamicType="Subhead"
              color="info"
              fsClass={isOtherPaymentMethods ? 'fs-exclude' : 'fs-mask'}
            >
              {isOtherPaymentMethods ? account.issuer_name : title}
            </VorplaTextV2>
            <VorplaTextV2 dynamicType="Subhead" color="info" fsClass="fs-exclude">
              {describeAccount(account)}
            </VorplaTextV2>
            {isOtherPaymentMethods ? <Description>{description}</Description> : null}
            <ExpiryWarning account={account} />
          </View>
        ) : (
          <View style={[styles.texts, isOtherPaymentMethods && styles.padded]}>
            <VorplaTextV2 dynamicType="Subhead" color="info">
              {title}
            </VorplaTextV2>
            {subtitle ? (
              <VorplaTextV2 dynamicType="Body" color="info">
                {subtitle}
              </VorplaTextV2>
            ) : null}
          </View>
        )}
        <MaterialIcon
          name={account ? 'chevron-right' : 'add'}
          size={28}
          color={isOtherPaymentMethods && isPending ? chevrons.default : chevrons.secondary}
        />
      </View>
      {account ? null : <Description>{description}</Description>}
    </TouchableOpacity>
  );
}

/**
 * The logo is 38 wide, so half is 19 and a radius of 20 makes it a full circle.
 */
const styles = StyleSheet.create({
  tile: { padding: Spacing.SIXTEEN, borderWidth: 1, borderRadius: 10, gap: Spacing.EIGTH },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SIXTEEN },
  logo: { width: 38, height: 38, borderRadius: 20 },
  texts: { flex: 1, gap: Spacing.TWO },
  padded: { padding: Spacing.EIGTH },
});
