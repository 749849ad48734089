/*
 * Lays out named pictures in a scrolling grid that wraps to the width it gets.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

interface Props {
  /**
   * The name is also the React key of its cell, so it has to be unique within one grid.
   */
  pictures: { name: string; picture: ReactNode }[];
  /**
   * Any colour given here also turns the names white, so it needs to be dark enough for them.
   */
  backgroundColor?: string;
}

/** Pictures side by side, each over its name. */
export function PictureGrid({ pictures, backgroundColor }: Props) {
  return (
    <ScrollView style={{ backgroundColor }} contentContainerStyle={styles.grid}>
      {pictures.map(({ name, picture }) => (
        <View key={name} style={styles.cell}>
          {picture}
          <Text style={[styles.name, backgroundColor ? styles.onColor : undefined]}>{name}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, padding: 16 },
  cell: { alignItems: 'center', justifyContent: 'flex-end', gap: 6, minWidth: 72 },
  name: { fontSize: 11, color: '#595959' },
  onColor: { color: '#FFFFFF' },
});
