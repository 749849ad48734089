import { StyleSheet } from 'react-native';
import { Image } from '@/platform/webImage';
import { theme } from '@/components/styles/theme';

const CARD_RATIO = 0.63;

/** A gift card's own picture. The store's name stands beside it, so it has no label. */
export function CardPicture({ source, width }: { source?: string; width: number }) {
  return (
    <Image
      source={source}
      accessibilityLabel=""
      contentFit="cover"
      style={[styles.picture, { width, height: width * CARD_RATIO, borderRadius: Math.max(6, width / 24) }]}
    />
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', backgroundColor: theme.colors.actionLightBackground },
});
