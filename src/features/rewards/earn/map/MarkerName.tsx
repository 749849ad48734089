import { StyleSheet, View } from 'react-native';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

const around = [
  [-2, 0],
  [2, 0],
  [0, -2],
  [0, 2],
  [-1, -1],
  [-1, 1],
  [1, -1],
  [1, 1],
] as const;

/** Readable on any map: phones draw one shadow a text at most, so the outline is the text itself, moved about. */
export function MarkerName({ name }: { name: string }) {
  const text = { dynamicType: 'Caption2', fontWeight: 'bold', numberOfLines: 1 } as const;
  return (
    <View style={styles.box}>
      {around.map(([left, top]) => (
        <VorplaTextV2
          key={`${left} ${top}`}
          {...text}
          aria-hidden
          style={[styles.text, styles.outline, { left, top }]}
        >
          {name}
        </VorplaTextV2>
      ))}
      <VorplaTextV2 {...text} style={styles.text}>
        {name}
      </VorplaTextV2>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { minHeight: 20, padding: 2 },
  text: { maxWidth: 62 },
  outline: { position: 'absolute', margin: 2, color: theme.colors.whiteText },
});
