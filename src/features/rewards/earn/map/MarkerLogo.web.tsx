import { StyleSheet, View, type ViewStyle } from 'react-native';
import { theme } from '@/components/styles/theme';

/** As a background: an image with round corners costs the browser a clipping each, and a map has hundreds. */
export function MarkerLogo({ uri }: { uri: string; onLoadEnd?: () => void }) {
  const address = uri.replace(/["\\\n]/g, encodeURIComponent);
  const picture = { backgroundImage: `url("${address}")`, backgroundSize: 'cover' } as ViewStyle;
  return <View style={[styles.logo, picture]} />;
}

const styles = StyleSheet.create({
  logo: { width: 24, height: 24, borderRadius: 12, backgroundColor: theme.colors.whiteText },
});
