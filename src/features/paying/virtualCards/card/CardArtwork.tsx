import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Artwork, VorplaVirtualCardImage } from './VorplaVirtualCardImage';

type Props = Artwork & { width?: `${number}%`; children?: ReactNode };

/** A card's artwork in the proportions of a payment card. The children lie over it. */
export function CardArtwork({ width = '100%', children, ...artwork }: Props) {
  return (
    <View style={[styles.box, { width }]} fsClass="fs-mask">
      <VorplaVirtualCardImage {...artwork} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignSelf: 'center', aspectRatio: 1 / 0.63 } });
