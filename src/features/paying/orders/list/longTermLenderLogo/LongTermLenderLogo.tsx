/*
 * Looks up the logo for a lender and a page and draws it as an image, or draws nothing when the
 * lookup finds none.
 */
import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { determineLenderLogo } from './lenderLogos';

type LongTermLenderLogoProps = { lenderID: string; sourcePage?: string; style?: StyleProp<ImageStyle> };

/** The partner that holds the loan. */
export function LongTermLenderLogo({ lenderID, sourcePage, style }: LongTermLenderLogoProps) {
  // The page picks the picture and also ends the `testID`, as in `-source-orders`.
  const logo = determineLenderLogo(lenderID, sourcePage);
  if (!logo) return null;
  return (
    <Image
      source={logo.logoPNG}
      accessibilityLabel={logo.accesibilityText}
      resizeMode="contain"
      style={style}
      testID={`long-term-lender-${lenderID}-logo${sourcePage ? `-source-${sourcePage}` : ''}`}
    />
  );
}
