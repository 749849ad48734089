/*
 * Lets an amount be picked from a store's fixed values or typed into one of two money fields, and
 * reports it to the parent in cents. All forms share the state `shown`, which follows both the
 * amount given by props and the edits made here. Edits update that state and call the parent at
 * once, while a given amount is reported by an effect after the render. With a store, its values
 * decide between list and typed field, and its limits shape the hint.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { BaseButton } from '@/components/buttons/BaseButton';
import { CircularProcessIndicatorIcon } from '@/components/icons/CircularProcessIndicatorIcon';
import { TextInput, type TextInputProps } from '@/components/inputs/TextInput';
import { CurrencyTextInput } from '@/components/money/CurrencyTextInput';
import { isSignBehind, SignBehind } from '@/components/money/SignBehind';
import { Select } from '@/components/select/Select';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { caculateAvailableSpendingPowerLimitPercentageByMerchant } from '@/features/paying/spendingPower/model/spendingPowerHelpers';
import { useStanding } from '@/features/paying/spendingPower/model/useStanding';
import { currencySymbolOf } from '../model/giftCardHelpers';
import { selectMerchantGiftCardDetails } from '../model/giftCardSelectors';
import type { Denomination } from '../model/types';
import { amountHint, denominationsOnSale, type MerchantLimits } from '../model/amountRules';

type MerchantLimit = Parameters<typeof caculateAvailableSpendingPowerLimitPercentageByMerchant>[0];

/**
 * The props picked from TextInputProps travel on as `field`. The list takes only `disabled` and
 * `errorMessage` from them and has a label of its own.
 */
type Props = Pick<
  TextInputProps,
  'label' | 'errorMessage' | 'disabled' | 'onFocus' | 'onBlur' | 'autoFocus'
> & {
  /** Hears of every amount that is shown. All amounts are cents. */
  setAmount: (cents: number) => void;
  /**
   * Also called without a press, when the store has a single value.
   */
  onSelectDenomination?: (denomination: Denomination) => void;
  startingValue?: number;
  maxAmount?: number;
  currencyCode?: string;
  /** Without one it is a plain money field. */
  merchant?: MerchantLimits & { name: string };
  merchantLimit?: MerchantLimit | null;
  isShowSpendingPower?: boolean;
  hideMandatoryStar?: boolean;
  showClearAmountButton?: boolean;
  /** Dollars are typed first. Else digits move in from the right, as at a till. */
  enableNewFormatting?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * The hook runs first on each render, so the early return doesn't disturb the order of hooks.
 */
function SpendingPower({ limit }: { limit: MerchantLimit }) {
  if (useStanding() !== 'good') return null;
  // `|| 1` draws a share of 0 as 1.
  return (
    <View style={styles.power}>
      <CircularProcessIndicatorIcon
        icon="bolt"
        iconSize="small"
        isNoAnimation
        value={caculateAvailableSpendingPowerLimitPercentageByMerchant(limit) || 1}
      />
      <VorplaTextV2 dynamicType="Caption1" color="info">
        {i18n.formatCents(limit.available_merchant_spending_power)}
      </VorplaTextV2>
    </View>
  );
}

/** A gift card's amount: typed, or picked where the store sells fixed values. */
export function DollarInput({
  setAmount,
  onSelectDenomination,
  startingValue,
  maxAmount,
  currencyCode = 'USD',
  merchant,
  merchantLimit,
  isShowSpendingPower,
  hideMandatoryStar,
  showClearAmountButton,
  enableNewFormatting = false,
  containerStyle,
  ...field
}: Props) {
  const details = useAppSelector(selectMerchantGiftCardDetails);
  // A missing maximum and a maximum of 0 both mean no cap.
  const cap = maxAmount || Number.MAX_SAFE_INTEGER;
  const options = merchant
    ? denominationsOnSale(details.denominations).filter((one) => one.value_in_cents <= cap)
    : [];
  // With one value there is nothing to pick. It becomes the given amount, ahead of
  // `startingValue`, and is shown in a disabled typed field instead of a list.
  const only = options.length === 1 ? options[0] : undefined;
  // A starting value above the cap is cut to it: 1200000 with a cap of 999999 gives 999999.
  // Without one this is 0, which counts below as nothing given.
  const given = only?.value_in_cents ?? Math.min(startingValue || 0, cap);

  // `field` counts the fresh starts of the list and of the newer field, which keep their own values.
  const [shown, setShown] = useState({ cents: given, given, start: given, field: 0 });
  // Adjusts the state during render when the given amount changes. A parent that hands back what
  // was just typed gives an amount equal to `shown.cents`, so `field` stays and the input isn't
  // remounted in the middle of typing. A different amount raises `field` and starts the input
  // afresh. A given 0 is only noted and doesn't wipe what is shown.
  if (shown.given !== given)
    setShown(
      given && given !== shown.cents
        ? { cents: given, given, start: given, field: shown.field + 1 }
        : { ...shown, given },
    );

  // An effect event, so that new callback identities from the parent don't cause another report.
  const reportGiven = useEffectEvent(() => {
    setAmount(given);
    if (only) onSelectDenomination?.(only);
  });
  // The id is a dependency because two stores can each have one value of the same size: the amount
  // stays equal, but the denomination to report is another.
  useEffect(() => {
    if (given) reportGiven();
  }, [given, only?.merchant_uuid]);

  // Leaves `field` and `start` as they are, so an edit doesn't remount the input it came from.
  const change = (cents: number) => {
    setShown((before) => ({ ...before, cents }));
    setAmount(cents);
  };

  // From here on two or more values mean a list. A given 0 becomes undefined, so that nothing is
  // preselected.
  if (options.length > 1) {
    return (
      <View style={containerStyle}>
        <Select
          key={shown.field}
          required
          isExtended
          disabled={field.disabled}
          errorMessage={field.errorMessage}
          label={i18n.t('checkoutGC.newGC.selectAnAmount')}
          items={options.map(({ value_in_cents }) => ({
            label: i18n.formatCents(value_in_cents),
            value: value_in_cents,
          }))}
          initialValue={given || undefined}
          onValueChange={(cents, index) => {
            // `items` is mapped from `options` in the same order, so the index finds the
            // denomination with its own id.
            change(cents);
            onSelectDenomination?.(options[index]);
          }}
        />
      </View>
    );
  }

  // The newer field keeps its own value, so it is emptied by a remount with a start of 0. The
  // older one simply follows `cents`.
  const clear = () => {
    setShown({ cents: 0, given, start: 0, field: shown.field + 1 });
    setAmount(0);
  };
  const currencySymbol = currencySymbolOf(currencyCode);
  const hasSignBehind = isSignBehind(i18n.currentLocale());
  // Where the sign stands behind, SignBehind draws it and the text holds just the number: 2550
  // cents read '25,50' in French.
  const format = hasSignBehind ? '%n' : '%u%n';
  // 0 shows as an empty field, not as a formatted zero.
  const amount = shown.cents ? i18n.formatCents(shown.cents, { unit: currencySymbol, format }) : '';
  const hint = merchant && amountHint(shown.cents, merchant, details);
  // Both typed fields get these. An error message takes the place of the hint, and a store's only
  // value locks the field.
  const common = {
    ...field,
    disabled: field.disabled || !!only,
    mandatory: !hideMandatoryStar,
    returnKeyType: 'done',
    helperText: (!field.errorMessage && hint) || undefined,
    right: (
      <>
        {isShowSpendingPower && merchantLimit && <SpendingPower limit={merchantLimit} />}
        {showClearAmountButton && (
          <BaseButton
            type="icon"
            icon="close"
            iconSize={24}
            accessibilityLabel={i18n.t('giftCards.clearAmount', { label: field.label })}
            onPress={clear}
          />
        )}
      </>
    ),
    containerStyle,
  } as const;

  // The newer field gets only a start value and needs the key to begin again. The older one is
  // controlled: each edit is stripped to its digits and read as cents, so a 3 typed after '$25.00'
  // gives 25003 and shows '$250.03'. With no digits left the amount is 0.
  return enableNewFormatting ? (
    <CurrencyTextInput
      key={shown.field}
      {...common}
      initialValue={shown.start || undefined}
      currencySymbol={currencySymbol}
      maxValue={cap}
      onChange={change}
    />
  ) : (
    <TextInput
      {...common}
      right={
        <>
          {hasSignBehind && <SignBehind sign={currencySymbol} amount={amount} />}
          {common.right}
        </>
      }
      keyboardType="numeric"
      value={amount}
      onChangeText={(text) => change(Math.min(Number(text.replace(/\D/g, '')), cap))}
    />
  );
}

const styles = StyleSheet.create({
  power: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.FOUR,
    paddingLeft: Spacing.EIGTH,
    paddingRight: 12,
    borderLeftWidth: 1,
    borderColor: theme.colors.divider,
  },
});
