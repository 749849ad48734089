/*
 * Maps a lender's ID to a bundled picture and the label read out for it. Only Ally's picture
 * depends on the page that asks.
 */
import type { ImageSourcePropType } from 'react-native';

type LenderLogo = { logoPNG: ImageSourcePropType; accesibilityText: string };

export const ALLY_LOGO_CONFIG: LenderLogo = {
  logoPNG: require('./assets/ally-with-financed-text.png'),
  accesibilityText: 'ally logo',
};
export const ALLY_LOGO_ORDER_DETAILS_CONFIG: LenderLogo = {
  logoPNG: require('./assets/ally-with-text-below.png'),
  accesibilityText: 'ally logo',
};
export const BREAD_LOGO_CONFIG: LenderLogo = {
  logoPNG: require('./assets/bread-logo.png'),
  accesibilityText: 'bread logo',
};
export const OPORTUN_LOGO_CONFIG: LenderLogo = {
  logoPNG: require('./assets/oportun-logo.png'),
  accesibilityText: 'oportun logo',
};

/** The list has room for one line only. */
export function determineLenderLogo(lenderID: string, sourcePage?: string): LenderLogo | undefined {
  switch (lenderID) {
    case 'ally':
      // Each page other than 'orders', and a call without a page, gets the picture with the text
      // below.
      return sourcePage === 'orders' ? ALLY_LOGO_CONFIG : ALLY_LOGO_ORDER_DETAILS_CONFIG;
    case 'bread':
      return BREAD_LOGO_CONFIG;
    case 'oportun':
      return OPORTUN_LOGO_CONFIG;
    // The match is exact, so 'Ally' ends here too, and `LongTermLenderLogo` then draws nothing.
    default:
      return undefined;
  }
}
