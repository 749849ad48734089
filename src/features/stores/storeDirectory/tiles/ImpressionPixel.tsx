import { StyleSheet } from 'react-native';
import { Image } from '@/platform/webImage';

/** Loading it tells the ad partner that an ad was shown. */
export function ImpressionPixel({ uri }: { uri: string }) {
  return (
    <Image
      source={uri}
      cachePolicy="none"
      accessibilityLabel=""
      testID="impression-pixel"
      style={styles.pixel}
    />
  );
}

const styles = StyleSheet.create({ pixel: { position: 'absolute', width: 1, height: 1, opacity: 0 } });
