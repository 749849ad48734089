/*
 * Shows one of two Apple buttons depending on the wallet state: one starts adding the card, the
 * other opens the wallet. Both are platform buttons inside a touchable that carries the label and
 * the press.
 */
import { Pressable, StyleSheet, TouchableOpacity } from 'react-native';
import { BuyWithAppleButton, openAppleWallet, PushToWalletButton } from '@/platform/wallet';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import type { WalletCardState } from '../model/useWalletCardState';

type Props = {
  addToApplePay: () => void;
  status: WalletCardState;
  lastFour?: string;
};

/** Adds a card to the wallet, or opens the wallet at it. */
export function AppleWalletButtonV2({ addToApplePay, status, lastFour }: Props) {
  // The platform buttons get their width in points, 40 less than the frame: a frame of 390 gives
  // 350.
  const width = useFrameWidth() - 40;
  const { colors } = useAppTheme();
  if (status === 'addToWallet') {
    return (
      <TouchableOpacity
        style={styles.button}
        accessibilityRole="button"
        accessibilityLabel={i18n.t('walletButton.addApple')}
        onPress={addToApplePay}
      >
        <PushToWalletButton style={{ width, height: 50 }} />
      </TouchableOpacity>
    );
  }
  // The opening is logged first, on each press. `lastFour` is optional, and the wallet is asked to
  // open only when there is one to pass on.
  const open = () => {
    GAEventCatalog.InStore.ApplePay.OpeningAppleWallet();
    if (lastFour) openAppleWallet(lastFour);
  };
  return (
    <Pressable
      style={[styles.button, styles.framed, { borderColor: colors.border }]}
      accessibilityRole="button"
      accessibilityLabel={i18n.t('walletButton.openApple')}
      onPress={open}
    >
      <BuyWithAppleButton style={{ width, height: 40 }} />
    </Pressable>
  );
}

/**
 * `overflow` clips the platform button to the rounded corners of the frame, which would otherwise
 * be covered by its square ones.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'center', marginTop: Spacing.SIXTEEN },
  framed: { borderWidth: StyleSheet.hairlineWidth, borderRadius: 8, overflow: 'hidden' },
});
