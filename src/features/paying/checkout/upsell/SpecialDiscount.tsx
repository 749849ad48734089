/*
 * Shows a modal that congratulates the shopper on a discount, with a gift, confetti, and the old
 * and new totals. Whether it has been seen is kept in the checkout session and not in the
 * component, so a remount within the same session doesn't bring it back. Each way of closing
 * dispatches the same action, and the modal goes away once the session says it was shown.
 */
import { View, StyleSheet } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import Svg, { Rect } from 'react-native-svg';
import { i18n } from '@/core/i18n/i18n';
import { BackAndForth } from '@/components/containers/BackAndForth';
import { Gift } from '@/components/illustrations/Gift';
import { Palette } from '@/components/illustrations/palette';
import { FocusModal } from '@/components/modals/FocusModal';
import { closeAction } from '@/components/modals/headerActions';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { markSpecialDiscountAsShown } from '../model/checkoutActions';
import { useCheckoutSession, useCheckoutState } from '../flow/checkoutSession';
import { withoutZeroCents } from '../money/formatHelpers';
import { useFormatMoney } from '../money/useFormatMoney';

/**
 * Pieces take these colours in turn, so adding or removing one needs no other change.
 */
const CONFETTI = [Palette.violet, Palette.orange, Palette.pink, Palette.green, Palette.lavender];

/**
 * Positions come from the index, not from random numbers, so a new render leaves each piece where
 * it was. The remainders scatter the pieces while keeping their origins within the 280 by 130 view
 * box: x runs from 8 to 271 and y from 8 to 119. Piece 3 gets x = 8 + 309 % 264 = 53, y = 8 + 141
 * % 112 = 37 and a turn of 201 degrees.
 */
function Confetti() {
  // With reduced motion both ends of the animation have opacity 1, so the confetti stays visible
  // but doesn't blink.
  const isStill = useReducedMotion();
  return (
    <BackAndForth
      from={{ opacity: 1 }}
      to={{ opacity: isStill ? 1 : 0.3 }}
      duration={700}
      style={StyleSheet.absoluteFill}
    >
      <Svg width="100%" height="100%" viewBox="0 0 280 130" aria-hidden>
        {Array.from({ length: 26 }, (_, i) => (
          <Rect
            key={i}
            width={9}
            height={4}
            rx={1}
            fill={CONFETTI[i % CONFETTI.length]}
            transform={`translate(${8 + ((i * 103) % 264)} ${8 + ((i * 47) % 112)}) rotate(${i * 67})`}
          />
        ))}
      </Svg>
    </BackAndForth>
  );
}

/**
 * The total is the one before the discount, as it is struck through and the discount is subtracted
 * here. 10000 and 1500 cents show 10000 crossed out and 8500 beside it. Passing an already reduced
 * total would take the discount off twice. Neither amount is checked, so the caller must render
 * this only when there is a discount.
 */
type Props = { discountAmountInCents: number; totalAmountInCents: number };

/** Congratulates once a checkout, when the plan's discount has come off the order. */
export function SpecialDiscount({ discountAmountInCents, totalAmountInCents }: Props) {
  const { dispatch } = useCheckoutSession();
  const money = useFormatMoney();
  // This hook is the last one, so returning here keeps the order of hooks the same whether or not
  // the modal is shown.
  if (useCheckoutState().specialDiscountShown) return null;
  // Shared by the header button, the backdrop and the main button. A new way to close must use it
  // too, or the modal would stay open.
  const close = () => dispatch(markSpecialDiscountAsShown());
  return (
    <FocusModal
      headerTitle={i18n.t('checkout.discountTitle')}
      headerTitleProps={{ dynamicType: 'Title2' }}
      headerRightButtonProps={closeAction(close, { iconSize: 22 })}
      onBackdropPress={close}
      stackedButtonsProps={{
        primaryAction: true,
        primaryActionTitle: i18n.t('checkout.awesome'),
        primaryAccessibilityLabel: i18n.t('checkout.awesome'),
        primaryButtonOnPress: close,
      }}
    >
      <View style={styles.body}>
        <View style={styles.picture}>
          <Confetti />
          <Gift width={150} />
        </View>
        <VorplaTextV2 dynamicType="Body" style={styles.text}>
          {i18n.t('checkout.discountText', { amount: withoutZeroCents(money(discountAmountInCents)) })}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" style={styles.text}>
          {i18n.t('checkout.newTotal')}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Title3" style={styles.text}>
          <VorplaTextV2 dynamicType="Body" color="info" style={styles.struck}>
            {money(totalAmountInCents)}
          </VorplaTextV2>{' '}
          {money(totalAmountInCents - discountAmountInCents)}
        </VorplaTextV2>
      </View>
    </FocusModal>
  );
}

/**
 * The struck style is on a text nested within the price line, so the old and new totals sit on one
 * line and only the old one is crossed out.
 */
const styles = StyleSheet.create({
  body: { gap: Spacing.EIGTH, paddingHorizontal: Spacing.TWENTYFOUR },
  picture: { alignItems: 'center' },
  text: { textAlign: 'center' },
  struck: { textDecorationLine: 'line-through' },
});
