import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';

import { SuccessCheck } from '../illustrations/SuccessCheck';

type Props = {
  /** It pops up: where the success is all that a page has to say. */
  isAnimated?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/** It worked. Every success shows this one. */
export const SuccessIcon = ({ isAnimated, containerStyle }: Props) => (
  <Animated.View
    entering={isAnimated ? ZoomIn.delay(200) : undefined}
    style={[styles.picture, containerStyle]}
  >
    <SuccessCheck height={120} />
  </Animated.View>
);

const styles = StyleSheet.create({ picture: { alignSelf: 'center' } });
