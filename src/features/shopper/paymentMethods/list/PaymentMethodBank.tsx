/*
 * Draws one bank account as an expandable row in which the state of its deposits decides the text
 * and the buttons. The component keeps no state of its own: it looks up a rule by
 * microdeposit_state, combines it with isDefault, and leaves out what doesn't apply. Each button
 * hands the item back through a callback, so questions and store actions are the parent's concern.
 */
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/webImage';
import { DateTimeLib } from '@/core/i18n/dateTime';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { Glyph } from '@/components/icons/Glyph';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { isBankAccount } from '../model/accountTypeHelpers';
import { formattedHiddenShortCardNumber } from '../model/paymentMethodHelpers';
import { typeNameOf } from '../model/paymentMethodTexts';
import type { PaymentMethodAccount } from '../model/types';
import { ExpandableMethodRow } from './ExpandableMethodRow';
import { PaymentMethodCardButton } from './PaymentMethodCardButton';

type Props = {
  item: PaymentMethodAccount;
  /**
   * Shows the badge and hides the button for making it primary. It also goes along with a removal,
   * so that the parent knows a default is being taken away.
   */
  isDefault: boolean;
  onMakePrimaryButtonPress: (item: PaymentMethodAccount) => void;
  onDeleteButtonPress: (item: PaymentMethodAccount, isDefault: boolean) => void;
  onVerifyButtonPress: (item: PaymentMethodAccount) => void;
};

/**
 * An absent flag counts as no, so a state has to name each button it wants. State 1, for example,
 * sets just a text, and its row opens without a button.
 */
type DepositRules = { text?: TextKey; canVerify?: boolean; canRemove?: boolean; canBePrimary?: boolean };

/** By the state of the two small deposits that prove the owner. */
const rules: Record<number, DepositRules> = {
  0: { canRemove: true, canBePrimary: true },
  1: { text: 'microdepositsPending' },
  2: { text: 'microdepositsUnverified', canVerify: true, canRemove: true },
  3: { text: 'microdepositsVerified' },
  4: { text: 'microdepositsFailed', canRemove: true },
};

/** A saved bank account that opens on a press. */
export function PaymentMethodBank({
  item,
  isDefault,
  onMakePrimaryButtonPress,
  onDeleteButtonPress,
  onVerifyButtonPress,
}: Props) {
  const { colors } = useAppTheme();
  // An account without a state counts as 0: it can be removed and made primary, and has no text. A
  // number outside the table, such as 7, gets an empty rule, hence neither a text nor a button,
  // instead of failing on undefined.
  const rule = rules[item.microdeposit_state ?? 0] ?? {};
  // Guards the logo and the date of adding; an account that isn't a bank account still gets its
  // row, with the bare glyph and no date.
  const isBank = isBankAccount(item);
  return (
    <ExpandableMethodRow
      icon={
        <View style={styles.icon}>
          <Glyph family="FontAwesome" name="institution" size={30} color={colors.grayIcon} />
          {isBank && item.bank_logo_url ? (
            <Image
              testID="payment-method-bank-logo"
              source={item.bank_logo_url}
              accessibilityLabel=""
              contentFit="contain"
              style={[styles.logo, { backgroundColor: colors.card }]}
            />
          ) : null}
        </View>
      }
      title={i18n.t('bankTitle', { accountType: typeNameOf(item) })}
      hasDefaultBadge={isDefault}
      actions={
        <>
          {rule.canVerify ? (
            <PaymentMethodCardButton title={i18n.t('verify')} onPress={() => onVerifyButtonPress(item)} />
          ) : null}
          {rule.canRemove ? (
            <PaymentMethodCardButton
              title={i18n.t('remove')}
              onPress={() => onDeleteButtonPress(item, isDefault)}
            />
          ) : null}
          {rule.canBePrimary && !isDefault ? (
            <PaymentMethodCardButton
              title={i18n.t('makePrimary')}
              onPress={() => onMakePrimaryButtonPress(item)}
            />
          ) : null}
        </>
      }
    >
      <VorplaTextV2 color="info" fsClass="fs-mask" style={styles.number}>
        {formattedHiddenShortCardNumber(item.account_short_id)}
      </VorplaTextV2>
      {rule.text ? (
        <VorplaTextV2 dynamicType="Footnote" color="info">
          {i18n.t(rule.text)}
        </VorplaTextV2>
      ) : null}
      {isBank && item.created_at ? (
        <VorplaTextV2 dynamicType="Footnote" color="info">
          {`Added ${DateTimeLib(item.created_at).format('M/D/YY h:mm A')}`}
        </VorplaTextV2>
      ) : null}
    </ExpandableMethodRow>
  );
}

/**
 * The logo is taken out of the flow and laid over the glyph, which stays in place for accounts
 * without one. Its background, set in the component, hides the glyph behind the transparent parts
 * of an image.
 */
const styles = StyleSheet.create({
  // The glyph is wider than a logo, which would leave its edge in sight.
  icon: { width: 30, alignItems: 'center', overflow: 'hidden' },
  logo: { position: 'absolute', width: 30, height: 30 },
  number: { fontSize: 16 },
});
