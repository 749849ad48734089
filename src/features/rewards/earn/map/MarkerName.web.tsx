import { StyleSheet, type TextStyle } from 'react-native';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** The browser strokes a text under its letters, which costs far less than copies of it. */
export const MarkerName = ({ name }: { name: string }) => (
  <VorplaTextV2 dynamicType="Caption2" fontWeight="bold" numberOfLines={1} style={[styles.name, outline]}>
    {name}
  </VorplaTextV2>
);

const outline = { WebkitTextStroke: `4px ${theme.colors.whiteText}`, paintOrder: 'stroke' } as TextStyle;

const styles = StyleSheet.create({ name: { maxWidth: 66, minHeight: 20, paddingHorizontal: 2 } });
