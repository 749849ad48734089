/*
 * Lays content over a violet gradient whose colours shift as a second gradient fades in and out
 * above it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { BackAndForth } from '@/components/containers/BackAndForth';

type Props = { children: ReactNode; style?: StyleProp<ViewStyle> };

/** Two gradients, of which the upper one comes and goes for ever. */
export function GradientBackground({ children, style }: Props) {
  // The order matters: later siblings are drawn on top, so the children must stay last.
  return (
    <View style={[styles.box, style]}>
      <LinearGradient colors={['#6D28D9', '#A855F7']} style={StyleSheet.absoluteFill} />
      <BackAndForth from={{ opacity: 0 }} to={{ opacity: 1 }} duration={2000} style={StyleSheet.absoluteFill}>
        <LinearGradient colors={['#9333EA', '#D946EF']} style={styles.fill} />
      </BackAndForth>
      {children}
    </View>
  );
}

/**
 * flexGrow lets the box fill its parent's free height and still grow with taller content.
 */
const styles = StyleSheet.create({ box: { flexGrow: 1 }, fill: { flex: 1 } });
