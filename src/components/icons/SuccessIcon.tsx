import { lazy, Suspense } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { captureException } from '@/platform/crashReporting';

import { ColorsV2 } from '../styles/colors';
import { MaterialIcon } from './MaterialIcon';

interface Props {
  /** Plays the success animation, over and over, in place of the tick. */
  isAnimated?: boolean;
  iconSize?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A line that breaks just after a success must not turn it into an error page: the tick says the same. */
const SuccessAnimation = lazy(() =>
  import('./SuccessAnimation').then(
    (module) => ({ default: module.SuccessAnimation }),
    (error: unknown) => {
      captureException(error);
      return { default: () => <SuccessIcon containerStyle={styles.inPlaceOfAnimation} /> };
    },
  ),
);

/** It worked. */
export function SuccessIcon({ isAnimated, iconSize, containerStyle }: Props) {
  if (isAnimated) {
    return (
      <View style={[styles.animation, containerStyle]}>
        <Suspense fallback={null}>
          <SuccessAnimation />
        </Suspense>
      </View>
    );
  }
  return (
    <View style={[styles.circle, containerStyle]}>
      <MaterialIcon name="done" size={iconSize || 48} color={ColorsV2.green100} />
    </View>
  );
}

const styles = StyleSheet.create({
  animation: { width: 300, height: 190, aspectRatio: 1.5 },
  inPlaceOfAnimation: { marginVertical: 'auto' },
  circle: {
    width: 90,
    height: 90,
    borderRadius: 100,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ColorsV2.greenTransparent10,
  },
});
