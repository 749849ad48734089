/*
 * Draws a tiny card with the logo, lilac for single-use and dark purple for multi-use. It is
 * hidden from screen readers, so the text beside it has to say which card is meant.
 */
import { StyleSheet, View } from 'react-native';
import { VorplaLogo } from '@/components/logos/VorplaLogo';
import { ColorsV2 } from '@/components/styles/colors';

/** One of our cards, as small as a word. */
export const SmallCard = ({ type }: { type: 'single-use' | 'multi-use' }) => (
  <View
    aria-hidden
    style={[
      styles.card,
      { backgroundColor: type === 'single-use' ? ColorsV2.lilac100 : ColorsV2.darkPurple100 },
    ]}
  >
    <VorplaLogo isVorplaOrangeV width={12} height={13} />
  </View>
);

const styles = StyleSheet.create({
  card: { width: 30, height: 20, borderRadius: 5, alignItems: 'center', justifyContent: 'center' },
});
