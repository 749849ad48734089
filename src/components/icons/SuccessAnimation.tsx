import { StyleSheet } from 'react-native';

import successAnimation from '@/assets/animations/success.json';
import { VectorAnimation } from '@/platform/animation';

/** A file of its own: the animation player only comes with the first success. */
export function SuccessAnimation() {
  return <VectorAnimation source={successAnimation} autoPlay loop style={styles.fill} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
