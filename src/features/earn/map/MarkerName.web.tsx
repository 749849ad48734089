import { StyleSheet, type TextStyle } from 'react-native';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** The browser outlines a text by several shadows, which costs far less than copies of it. */
export const MarkerName = ({ name }: { name: string }) => (
  <VorplaTextV2 dynamicType="Caption2" fontWeight="bold" numberOfLines={1} style={[styles.name, outline]}>
    {name}
  </VorplaTextV2>
);

const outline = {
  textShadow: ['2px 0', '-2px 0', '0 2px', '0 -2px', '1px 1px', '1px -1px', '-1px 1px', '-1px -1px']
    .map((shift) => `${shift} ${theme.colors.whiteText}`)
    .join(),
} as TextStyle;

const styles = StyleSheet.create({ name: { maxWidth: 66, minHeight: 20, paddingHorizontal: 2 } });
