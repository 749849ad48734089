import { ColorsV2 } from '../styles/colors';
import { GradientGlyph } from './GradientGlyph';

/** "mini" is 20 square; everything else is 32. */
export const GradientStoreIcon = ({ size = 'mini' }: { size?: string }) => (
  <GradientGlyph
    name="storefront"
    size={size === 'mini' ? 20 : 32}
    colors={[ColorsV2.violet100, ColorsV2.fuschia100]}
  />
);
