import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/webImage';
import { CategoryIcon } from './offerIcons';

type Props = { logoUrl?: string; category?: string; size: number; contentFit?: 'contain' | 'cover' };

/** A round logo, or the category's icon for who has none. */
export function OfferLogo({ logoUrl, category = '', size, contentFit = 'contain' }: Props) {
  const round = { width: size, height: size, borderRadius: size / 2 };
  if (logoUrl) {
    return <Image source={logoUrl} accessibilityLabel="" contentFit={contentFit} style={round} />;
  }
  return (
    <View style={[round, styles.centred]}>
      <CategoryIcon category={category} size={size * 0.75} />
    </View>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
