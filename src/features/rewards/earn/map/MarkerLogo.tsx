import { Image, StyleSheet } from 'react-native';
import { theme } from '@/components/styles/theme';

/** `onLoadEnd` also tells of a picture that couldn't be had. */
export const MarkerLogo = ({ uri, onLoadEnd }: { uri: string; onLoadEnd?: () => void }) => (
  <Image source={{ uri }} accessibilityLabel="" onLoadEnd={onLoadEnd} style={styles.logo} />
);

const styles = StyleSheet.create({
  logo: { width: 24, height: 24, borderRadius: 12, backgroundColor: theme.colors.whiteText },
});
