/*
 * Draws a fixed list of bureau names as bold text in a row that wraps on narrow screens.
 */
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/**
 * Each name is both the text shown and the React key, so a name must not appear twice. The order
 * here is the order on screen.
 */
const BUREAUS = ['TransUnion', 'Equifax', 'Experian', 'Innovis'];

/** Who is told of a member's payments. */
export function BureauLogos() {
  return (
    <View style={styles.row}>
      {BUREAUS.map((name) => (
        <VorplaTextV2 key={name} dynamicType="Subhead" fontWeight="bold" style={styles.name}>
          {name}
        </VorplaTextV2>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', columnGap: Spacing.EIGTH },
  name: { color: theme.colors.lightTitle, letterSpacing: -0.2 },
});
