import { StyleSheet } from 'react-native';
import { Image } from '@/platform/webImage';
import { MerchantInitialLetterLogo } from '@/components/logos/MerchantInitialLetterLogo';
import { theme } from '@/components/styles/theme';
import { roundLogoOf } from '../model/storeHelpers';

type Props = {
  store?: Parameters<typeof roundLogoOf>[0] & { name?: string };
  /** In place of the store's own logo and name. */
  uri?: string;
  name?: string;
  size: number;
  onLoadEnd?: () => void;
};

/** Round, and the store's first letter where there is no picture or it doesn't load. The name always stands beside it. */
export function StoreLogo({
  store,
  uri = roundLogoOf(store),
  name = store?.name ?? '',
  size,
  onLoadEnd,
}: Props) {
  const letter = (
    <MerchantInitialLetterLogo logoSize={size - 8} storeName={name} textStyle={{ fontSize: size * 0.45 }} />
  );
  if (!uri) return letter;
  return (
    <Image
      key={uri}
      source={uri}
      standIn={letter}
      accessibilityLabel=""
      contentFit="contain"
      onLoadEnd={onLoadEnd}
      style={[styles.logo, { width: size, height: size, borderRadius: size / 2 }]}
    />
  );
}

const styles = StyleSheet.create({
  logo: {
    backgroundColor: theme.colors.actionLightBackground,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.borderTransparent,
  },
});
