/*
 * Shows a success sheet whose text is worked out from the promo slice. The outer component
 * remembers whether the animation has played, and the content within it keeps the text that it
 * first drew. Swiping down, the close icon and the button all call `onClose`; hiding the sheet is
 * then up to the caller, through `isVisible`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VectorAnimation } from '@/platform/animation';
import { i18n } from '@/core/i18n/i18n';
import type { RootState } from '@/core/store/rootReducer';
import { useAppSelector } from '@/core/store/hooks';
import successAnimation from '@/assets/animations/success.json';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { ModalHost } from '@/components/modals/ModalHost';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { PageButton } from '@/components/page/PageButton';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

export type RedeemCodeSuccessProps = { isVisible: boolean; onClose: () => void };

/**
 * An amount goes before words, and the code's amount before that of a rewarded action. Zero and
 * negative amounts count as none: 0 from the code and 500 from the action tell of 500, while 1000
 * from the code hides the 500. Without an amount the service's message is used, then the action's,
 * then the standard line; empty texts are passed over.
 */
function selectSuccessText({ vorplaSpendPromoSlice }: RootState): string {
  const { amount, frontendMessaging, recentActionWithEvidence: action } = vorplaSpendPromoSlice;
  const cents = Math.max(amount, 0) || Math.max(action?.spend_amount ?? 0, 0);
  if (cents) return i18n.t('redeemCodeSuccess.spendApplied', { amount: i18n.formatCents(cents) });
  return frontendMessaging || action?.message || i18n.t('redeemCodeSuccess.promoCodeApplied');
}

/** A code was redeemed, or something that the shopper did has been rewarded. */
export function RedeemCodeSuccess({ isVisible, onClose }: RedeemCodeSuccessProps) {
  // Held out here so that content mounted anew shows the still icon instead of playing again.
  // Nothing sets it back, so the animation returns only with a new `RedeemCodeSuccess`.
  const [hasPlayed, setPlayed] = useState(false);
  return (
    // Neither the backdrop nor the back button closes it.
    <ModalHost isVisible={isVisible} animationOutTiming={300}>
      <Content onClose={onClose} hasPlayed={hasPlayed} onPlayed={() => setPlayed(true)} />
    </ModalHost>
  );
}

type ContentProps = { onClose: () => void; hasPlayed: boolean; onPlayed: () => void };

function Content({ onClose, hasPlayed, onPlayed }: ContentProps) {
  // Follows the slice on every change, but `useState` below takes only the value of the first
  // draw. A new text therefore needs newly mounted content.
  const newest = useAppSelector(selectSuccessText);
  // The state may already hold the next outcome while this one slides away.
  const [text] = useState(newest);
  // A failed animation counts as played, so the still icon takes its place instead of a gap above
  // the text.
  return (
    <SliceUpModal
      onSwipeDown={onClose}
      actionRight={{ type: 'icon', icon: 'close', iconSize: 26, onPress: onClose, style: styles.close }}
      bottomUpperChildren={<PageButton title={i18n.t('redeemCodeSuccess.letsGo')} onPress={onClose} />}
      bottomUpperChildrenStyle={styles.foot}
    >
      <View style={styles.body}>
        {hasPlayed ? (
          <SuccessIcon />
        ) : (
          <VectorAnimation
            source={successAnimation}
            autoPlay
            loop={false}
            onFinish={onPlayed}
            onFailure={onPlayed}
            style={styles.animation}
          />
        )}
        <VorplaTextV2 dynamicType="Body" fontWeight="normal" role="status" style={styles.text}>
          {text}
        </VorplaTextV2>
      </View>
    </SliceUpModal>
  );
}

const styles = StyleSheet.create({
  close: { minWidth: 44, minHeight: 44, alignItems: 'flex-end' },
  body: { alignItems: 'center', paddingTop: Spacing.TWENTYFOUR, paddingHorizontal: Spacing.SIXTEEN },
  animation: { width: 90, height: 90 },
  text: { textAlign: 'center', marginVertical: Spacing.THIRTYTWO },
  foot: { padding: Spacing.SIXTEEN },
});
