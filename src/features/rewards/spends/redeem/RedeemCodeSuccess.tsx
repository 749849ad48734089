/*
 * Shows a sheet that tells of a success, with a text taken from the promo slice. The same sheet
 * serves a redeemed code and a rewarded action, so the selector looks at the code's result first
 * and at the action second.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import type { RootState } from '@/core/store/rootReducer';
import { useAppSelector } from '@/core/store/hooks';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { PageButton } from '@/components/page/PageButton';
import { Sheet } from '@/components/page/Sheet';
import { Spacing } from '@/components/styles/spacing';
import { CenteredText } from '@/components/text/CenteredText';

export type RedeemCodeSuccessProps = { isVisible: boolean; onClose: () => void };

function selectSuccessText({ vorplaSpendPromoSlice }: RootState): string {
  const { amount, frontendMessaging, recentActionWithEvidence: action } = vorplaSpendPromoSlice;
  // The code's amount wins when it is above 0. With 0 from the code and 250 from the action, 250
  // is shown; negative amounts count as 0 and never appear.
  const cents = Math.max(amount, 0) || Math.max(action?.spend_amount ?? 0, 0);
  if (cents) return i18n.t('redeemCodeSuccess.spendApplied', { amount: i18n.formatCents(cents) });
  // `||` rather than `??`, so that an empty message also falls through to the next text.
  return frontendMessaging || action?.message || i18n.t('redeemCodeSuccess.promoCodeApplied');
}

/** A code was redeemed, or something that the shopper did has been rewarded. */
export function RedeemCodeSuccess({ isVisible, onClose }: RedeemCodeSuccessProps) {
  return (
    <Sheet
      isVisible={isVisible}
      title={i18n.t('success')}
      isTitleHidden
      onClose={onClose}
      foot={<PageButton title={i18n.t('redeemCodeSuccess.letsGo')} onPress={onClose} />}
    >
      <SuccessIcon isAnimated />
      <Outcome />
    </Sheet>
  );
}

function Outcome() {
  // Still follows the state, but only its first value is used: `useState` ignores its argument
  // after the first render. Clearing the slice on closing therefore doesn't change the text in
  // view.
  const newest = useAppSelector(selectSuccessText);
  // The state may already hold the next outcome while this one slides away.
  const [text] = useState(newest);
  return (
    <CenteredText role="status" style={styles.text}>
      {text}
    </CenteredText>
  );
}

const styles = StyleSheet.create({ text: { marginBottom: Spacing.SIXTEEN } });
