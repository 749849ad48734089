/*
 * Draws the step in which a gift card's amount is entered, in two designs around one shared field.
 * The amount, its error and the state of the store's limits arrive in the result of
 * useGiftCardAmount, and edits go back through its `change`, so nothing is kept here. The shared
 * field turns into a retry note or a skeleton while there are no limits to work with. The second
 * design also says where the card can be spent, and draws its links only where their handlers are
 * given.
 */
import type { ComponentProps } from 'react';
import { View, StyleSheet } from 'react-native';
import { selectTakesDollarsFirst } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { LegalText } from '@/components/links/LegalText';
import { RetryNote } from '@/components/messages/RetryNote';
import { Bone, Skeleton } from '@/components/page/Skeleton';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { GiftCardMerchant } from '@/features/stores/storeDirectory/model/storeHelpers';
import { NonRefundableGiftCard } from '../notices/NonRefundableGiftCard';
import { DollarInput } from './DollarInput';
import type { GiftCardAmount } from './useGiftCardAmount';

/**
 * In cents, so $9,999.99. It caps what the field takes in; the store's own limits don't enter
 * here.
 */
const MAX_AMOUNT = 999999;

/**
 * The two picked props reach DollarInput through the rest props of AmountField. The second design
 * hands them on; the first draws its field without them.
 */
type FieldProps = Pick<ComponentProps<typeof DollarInput>, 'merchantLimit' | 'isShowSpendingPower'> & {
  merchant: GiftCardMerchant;
  amount: GiftCardAmount;
};

/** It waits for the store's limits: they decide whether an amount is typed or picked. */
export function AmountField({ merchant, amount, label, ...power }: FieldProps & { label: string }) {
  // Both hooks stand before the early returns, so their order is the same whether limits are
  // loading, failed or known.
  const advice = useFailureAdvice();
  const hasNewFormat = useAppSelector(selectTakesDollarsFirst);
  // Tested before the skeleton, because failed limits aren't known either: in the other order the
  // skeleton would stay and the retry would never show.
  if (amount.haveLimitsFailed)
    return (
      <RetryNote text={`${i18n.t('checkoutGC.limitsNotLoaded')} ${advice}`} onRetry={amount.reloadLimits} />
    );
  // A field drawn now could turn from typed to picked under the shopper's hands once the store's
  // values arrive.
  if (!amount.areLimitsKnown) {
    return (
      <Skeleton>
        <Bone height={64} />
      </Skeleton>
    );
  }
  const { min_value_in_cents: least, max_value_in_cents: most } = merchant;
  // Equal limits leave one possible amount: 2500 and 2500 show $25.00 in a disabled field. Two
  // zeros don't count as a fixed amount.
  const isFixed = least !== 0 && least === most;
  // `amount.change` stores the edit and `amount.cents` brings it back as the starting value.
  // DollarInput takes an amount equal to the one it shows as no change, so this circle doesn't
  // restart the field.
  return (
    <DollarInput
      {...power}
      merchant={merchant}
      label={label}
      setAmount={amount.change}
      startingValue={isFixed ? least : amount.cents}
      disabled={isFixed}
      currencyCode={merchant.currency_code}
      errorMessage={amount.errorMessage}
      maxAmount={MAX_AMOUNT}
      enableNewFormatting={hasNewFormat}
      containerStyle={styles.field}
    />
  );
}

function Heading({ text }: { text: string }) {
  return (
    <VorplaTextV2 accessibilityRole="header" dynamicType="Title2" color="primary">
      {text}
    </VorplaTextV2>
  );
}

/** The first design. */
export function EnterGiftCardAmount({
  merchant,
  amount,
  onTermsAndConditionsClick,
}: FieldProps & { onTermsAndConditionsClick: () => void }) {
  return (
    <View style={styles.panel}>
      <Heading text={i18n.t('checkoutGC.newGC.howMuchTotal')} />
      <VorplaTextV2 dynamicType="Body" color="info">
        {i18n.t('checkoutGC.newGC.orderDesciption.willIssueCheckoutAmount')}{' '}
        {i18n.t('checkoutGC.newGC.orderDesciption.rememberTaxAndShipping')}
      </VorplaTextV2>
      <AmountField merchant={merchant} amount={amount} label={i18n.t('checkoutGC.orderTotal')} />
      <NonRefundableGiftCard terms={amount.terms} onTermsAndConditionsPress={onTermsAndConditionsClick} />
    </View>
  );
}

/**
 * In lower case because the word is put inside a sentence. It is a function, so the translation
 * follows the locale at the time of the call.
 */
export const placeWord = (place: 'online' | 'inStore') =>
  i18n.t(`checkoutGC.shoppingOptions.${place}`).toLowerCase();

/**
 * The in-store flag is tested first, so a store with neither flag reads as online.
 */
function placesOf({ supported_online: online, supported_in_store: inStore }: GiftCardMerchant): string {
  if (!inStore) return placeWord('online');
  if (!online) return placeWord('inStore');
  return i18n.t('checkoutGC.onlineAndInStore', {
    online: placeWord('online'),
    inStore: placeWord('inStore'),
  });
}

type V2Props = FieldProps & { onLearnMorePress?: () => void; onSeeOptionsPress?: () => void };

/**
 * What isn't a handler stays together in `field` and is spread on AmountField, so a prop added to
 * FieldProps gets there without a change here.
 */
export function EnterGiftCardAmountV2({ onLearnMorePress, onSeeOptionsPress, ...field }: V2Props) {
  return (
    <View style={styles.panel}>
      <Heading text={i18n.t('checkoutGC.newGC.enterGiftCardTotal')} />
      <VorplaTextV2 dynamicType="Body" color="info">
        {i18n.t('checkoutGC.shoppingOptions.issueGiftCardForMerchant', {
          merchantLegalName: field.merchant.name,
        })}{' '}
        <VorplaTextV2
          dynamicType="Body"
          color="info"
          fontWeight="bold"
        >{`${placesOf(field.merchant)}. `}</VorplaTextV2>
        {onLearnMorePress && (
          <LegalText dynamicType="Body" parts={[{ text: i18n.t('learnMore'), onPress: onLearnMorePress }]} />
        )}
      </VorplaTextV2>
      <AmountField {...field} label={i18n.t('checkoutGC.giftCardTotal')} />
      {onSeeOptionsPress && (
        <LegalText
          dynamicType="Body"
          parts={[
            `${i18n.t('checkoutGC.newGC.wantToShareGC')} `,
            { text: i18n.t('checkoutGC.newGC.seeOptions'), onPress: onSeeOptionsPress },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: Spacing.EIGTH },
  field: { width: '100%', marginVertical: Spacing.EIGTH },
});
