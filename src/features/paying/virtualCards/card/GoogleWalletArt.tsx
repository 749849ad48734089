/*
 * Draws the look of the Google Wallet button: icon and translated label on a black pill. It
 * handles no press itself; `AndroidWalletButtonV2` wraps it for that.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { WalletIcon } from '@/components/logos/WalletIcon';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** The button that the wallet asks for, in the shopper's language. */
export function GoogleWalletArt() {
  // Translations differ in length, so the label stays on one line and shrinks to fit.
  return (
    <View style={styles.button}>
      <WalletIcon />
      <VorplaTextV2 dynamicType="Body" color="contrast" numberOfLines={1} adjustsFontSizeToFit>
        {i18n.t('walletButton.add')}
      </VorplaTextV2>
    </View>
  );
}

/**
 * The radius of 25 is half the height of 50, which makes the ends fully round; change the two
 * together.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.EIGTH,
    height: 50,
    paddingHorizontal: Spacing.SIXTEEN,
    borderRadius: 25,
    backgroundColor: ColorsV2.black100,
  },
});
