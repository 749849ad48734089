/*
 * Draws the logo, the title and the description at the top of the intro page. It holds no state
 * and expects texts that are already translated; the title is marked as a header for screen
 * readers.
 */
import { StyleSheet, View } from 'react-native';
import { VorplaLogo } from '@/components/logos/VorplaLogo';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

export function Header({ title, description }: { title: string; description: string }) {
  return (
    <View style={styles.column}>
      <VorplaLogo isVorplaUp />
      <VorplaTextV2 dynamicType="Title1" accessibilityRole="header">
        {title}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Body">{description}</VorplaTextV2>
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: Spacing.EIGTH } });
