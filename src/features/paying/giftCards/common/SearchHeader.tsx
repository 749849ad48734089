/*
 * Offers a row with a back button and a search field, and apart from it a hook that slows a
 * changing text down. The header keeps no text itself but reports each change through
 * `onChangeText`.
 */
import { useState, useEffect } from 'react';
import { View, StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { BaseButton } from '@/components/buttons/BaseButton';
import { backAction } from '@/components/modals/headerActions';
import { GUTTER } from '@/components/page/frame';
import { SearchBar } from '@/components/search/SearchBar';
import { Spacing } from '@/components/styles/spacing';

type Props = { placeholder: string; autoFocus?: boolean; onChangeText: (text: string) => void };

export function SearchHeader(field: Props) {
  const navigation = useNavigation();
  return (
    <View style={styles.row}>
      <BaseButton {...backAction(navigation.goBack)} />
      <View style={styles.field}>
        <SearchBar isTypeable {...field} />
      </View>
    </View>
  );
}

/** The text as it was when the shopper last paused. */
export function usePausedText(text: string, pauseMs: number): string {
  // The first text is returned at once; only later changes wait.
  const [paused, setPaused] = useState(text);
  useEffect(() => {
    // A new text clears the timer of the one before. With a pause of 300 ms, changes at 0, 100 and
    // 200 ms give a single update, at 500 ms.
    const timer = setTimeout(() => setPaused(text), pauseMs);
    return () => clearTimeout(timer);
  }, [text, pauseMs]);
  return paused;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: GUTTER,
    paddingVertical: Spacing.EIGTH,
  },
  field: { flex: 1 },
});
