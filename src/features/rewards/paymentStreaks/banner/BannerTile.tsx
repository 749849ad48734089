/*
 * Lays out one banner tile: a picture, a label and whatever figure the caller passes as children.
 * The content is built once and then wrapped according to whether the tile can be pressed.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = {
  picture: ReactNode;
  label: string;
  /** The figure: under the label, or at the far end of a wide tile. */
  children: ReactNode;
  isWide?: boolean;
  /** Without it the tile only tells. */
  onPress?: () => void;
  testID: string;
};

export function BannerTile({ picture, label, children, isWide, onPress, testID }: Props) {
  const content = (
    <>
      {picture}
      <View style={[styles.texts, isWide && styles.wide]}>
        <VorplaTextV2 dynamicType={isWide ? 'Subhead' : 'Caption1'}>{label}</VorplaTextV2>
        {children}
      </View>
    </>
  );
  // Without a handler a plain view is used, so the tile has neither press feedback nor a button
  // role. Both wrappers carry the same test ID and style, so tests and layout don't depend on
  // which one is drawn.
  return onPress ? (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      testID={testID}
      onPress={onPress}
      style={styles.tile}
    >
      {content}
    </TouchableOpacity>
  ) : (
    <View testID={testID} style={styles.tile}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    padding: Spacing.EIGTH + Spacing.FOUR,
  },
  texts: { flex: 1 },
  wide: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
