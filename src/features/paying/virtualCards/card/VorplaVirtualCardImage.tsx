/*
 * Draws the background of each kind of card: a gradient, two waves, an optional wordmark and the
 * network's logo. `chooseLook` turns the card's flags into a key of `looks`, and the component
 * only draws what that entry holds, so a new design needs an entry and a rule but no new markup.
 * The small round logo is a separate way out that skips the looks entirely.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { ConfigMap } from '@/core/config/configMap';
import { useInstoreVCFeatureEnabled } from '@/core/flags/featureFlags';
import { CardNetworkLogo } from '@/components/logos/CardNetworkLogo';
import { VorplaLogo } from '@/components/logos/VorplaLogo';
import { VorplaWordmark } from '@/components/logos/VorplaWordmark';
import { ColorsV2 } from '@/components/styles/colors';
import { ProgramToken } from '../model/cardConstants';

/**
 * Kept apart from the style props, so `chooseLook` can be called with nothing but what decides the
 * look.
 */
export type Artwork = {
  /**
   * Looked at only if the card is neither single-use nor multi-use.
   */
  programToken?: string;
  /**
   * Wins over `isMultiUseCard` if both are set.
   */
  isSingleUseCard?: boolean;
  isMultiUseCard?: boolean;
  /** Taken by every store, in whatever way. */
  isAnyUsageType?: boolean;
  /**
   * Matters only for a single-use card outside Canada with the in-store feature on; in the other
   * cases the wordmark is there anyway or isn't affected.
   */
  showVorplaLogoOnSUCPlaceholder?: boolean;
  /** The small round logo in place of a card. */
  isSingleUseCardLogo?: boolean;
};

type Props = Artwork & { style?: StyleProp<ViewStyle>; fsClass?: string };

/**
 * The tuple demands at least two colours, which a gradient needs. An entry without `mark` gets no
 * wordmark.
 */
type Look = { colors: readonly [string, string, ...string[]]; wave: string; mark?: string; brand: string };

/**
 * `as const` keeps these as tuples; a plain array wouldn't fit `Look.colors`.
 */
const DARK = [ColorsV2.darkPurple100, ColorsV2.veryDarkPurple] as const;
const LIGHT = [ColorsV2.purpleWhite100, ColorsV2.lilacDarkHightlight] as const;

/**
 * `satisfies` checks each entry against `Look` but keeps the exact keys, which the return type of
 * `chooseLook` is built from.
 */
const looks = {
  singleUse: { colors: LIGHT, wave: ColorsV2.violet100, mark: ColorsV2.darkPurple100, brand: 'visa' },
  /** A store's own logo takes the place of ours. */
  singleUseWithoutLogo: { colors: LIGHT, wave: ColorsV2.violet100, brand: 'visa' },
  singleUseCanada: {
    colors: [ColorsV2.purpleWhite100, ColorsV2.lightRed2],
    wave: ColorsV2.red100,
    mark: ColorsV2.darkPurple100,
    brand: 'visa',
  },
  multiUse: { colors: DARK, wave: ColorsV2.fuschia100, mark: ColorsV2.white100, brand: 'visa' },
  mastercard: { colors: DARK, wave: ColorsV2.red100, mark: ColorsV2.white100, brand: 'mastercard' },
  visa: { colors: DARK, wave: ColorsV2.violet100, mark: ColorsV2.white100, brand: 'visa' },
} satisfies Record<string, Look>;

/**
 * Pure: the flag and the country come in as arguments, so the rules can be tested without
 * rendering. The first match wins, so a multi-use card with the `Target` token gets 'multiUse',
 * not 'mastercard'.
 */
export function chooseLook(card: Artwork, isInStoreOn: boolean, isCanadian: boolean): keyof typeof looks {
  if (card.isSingleUseCard) {
    // Comes before the logo rule, so a Canadian single-use card has its wordmark whatever its
    // usage type.
    if (isCanadian) return 'singleUseCanada';
    // With the feature on, a card for 'online' use loses the wordmark, since the pill brings a
    // logo of its own. With the feature off that pill isn't drawn, so the wordmark stays.
    const hasLogo = !isInStoreOn || card.isAnyUsageType || card.showVorplaLogoOnSUCPlaceholder;
    return hasLogo ? 'singleUse' : 'singleUseWithoutLogo';
  }
  if (card.isMultiUseCard) return 'multiUse';
  // Any other token, a missing one included, ends up as 'visa'.
  return card.programToken === ProgramToken.Target ? 'mastercard' : 'visa';
}

/** The artwork of a card, without any of its data. It fills the box that `style` gives it. */
export function VorplaVirtualCardImage({ style, fsClass, ...card }: Props) {
  // Stands above the early return so that the hook runs on every render, even for the small logo
  // that doesn't need it.
  const isInStoreOn = useInstoreVCFeatureEnabled();
  if (card.isSingleUseCardLogo) {
    return (
      <View style={[styles.logo, style]} fsClass={fsClass}>
        <VorplaLogo isVorplaOrangeV width={18} height={20} />
      </View>
    );
  }
  // Widened to `Look` because one of the entries has no `mark`, and the optional field must be
  // readable on whichever was chosen.
  const look: Look = looks[chooseLook(card, isInStoreOn, ConfigMap.isUserCA())];
  // `preserveAspectRatio="none"` stretches the 350 by 220 drawing to the box, so the waves reach
  // all edges at any height ratio. The wordmark and the network logo are drawn after them to stay
  // on top.
  return (
    <View style={[styles.card, style]} fsClass={fsClass}>
      <LinearGradient colors={look.colors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.fill} />
      <Svg viewBox="0 0 350 220" preserveAspectRatio="none" style={styles.fill} width="100%" height="100%">
        <Path d="M0 190C110 210 210 130 350 30V220H0Z" fill={look.wave} fillOpacity={0.16} />
        <Path d="M0 216C140 222 240 170 350 96V220H0Z" fill={look.wave} fillOpacity={0.2} />
      </Svg>
      {look.mark && (
        <View style={styles.wordmark}>
          <VorplaWordmark width={92} height={30} color={look.mark} />
        </View>
      )}
      <View style={styles.network}>
        <CardNetworkLogo brand={look.brand} />
      </View>
    </View>
  );
}

/**
 * The card clips its layers to the rounded corners. The logo's radius is half its side, which
 * makes it a circle.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 15, overflow: 'hidden' },
  fill: { ...StyleSheet.absoluteFill },
  wordmark: { position: 'absolute', left: '5%', top: '8%' },
  network: { position: 'absolute', right: '5%', bottom: '8%' },
  logo: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ColorsV2.lilac100,
  },
});
