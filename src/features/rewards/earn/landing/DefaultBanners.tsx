/*
 * Draws the pressable banners that stand in for a row of offers when there is nothing to put in
 * it. Both exported banners hand their content to the shared `Banner`, which supplies the press,
 * the dimming while pressed and the gradient rim. They hold no state and decide nothing about
 * where a press leads: the caller passes that as `onPress`.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { i18n } from '@/core/i18n/i18n';
import { GUTTER } from '@/components/page/frame';
import {
  gasOffersDefaultBannerGradient,
  topOffersDefaultBannerGradient,
} from '@/components/styles/gradients';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { GasOfferIcon, OtherOfferIcon, RestaurantOfferIcon, StoreOfferIcon } from '../cards/offerIcons';

type Props = { onPress: () => void };

/** In the place of a row of offers where there are none: the way to look elsewhere. */
function Banner({ isUpright, onPress, children }: Props & { isUpright?: boolean; children: ReactNode }) {
  // The gradient serves as a border: it lies under the content, and its padding of 1 leaves a thin
  // rim that the content's own background doesn't cover. Content without a background would show
  // the gradient over the whole banner. Upright runs from the bottom (y 1) to the top (y 0),
  // otherwise from left to right.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.banner, pressed && styles.pressed]}
    >
      <LinearGradient
        colors={isUpright ? gasOffersDefaultBannerGradient : topOffersDefaultBannerGradient}
        start={isUpright ? { x: 0, y: 1 } : { x: 0, y: 0 }}
        end={isUpright ? { x: 0, y: 0 } : { x: 1, y: 0 }}
        style={styles.edge}
      >
        {children}
      </LinearGradient>
    </Pressable>
  );
}

/**
 * Looks like a button but is a plain view, as the press belongs to the `Pressable` around the
 * whole banner. A second pressable here would take the touches that land on it.
 */
const SearchLabel = () => (
  <View style={styles.label}>
    <VorplaTextV2 dynamicType="Footnote" fontWeight="medium" color="contrast">
      {i18n.t('noNearbyOffers.searchALocationCTA')}
    </VorplaTextV2>
  </View>
);

type TopProps = Props & { title?: string; text?: string };

/**
 * The defaults are worked out on each render in which the prop is undefined, so they use the
 * translations loaded by then. `OfferSections` passes its own words when the location is unknown
 * and relies on the defaults when only the top offers are empty.
 */
export const TopOffersDefaultBanner = ({
  onPress,
  title = i18n.t('lookingForOffers'),
  text = i18n.t('searchDifferentLocation'),
}: TopProps) => (
  <Banner onPress={onPress}>
    <View style={styles.tall}>
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Title3" fontWeight="bold">
          {title}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Footnote" fontWeight="normal">
          {text}
        </VorplaTextV2>
        <View style={styles.apart}>
          <SearchLabel />
        </View>
      </View>
      <View style={styles.pictures}>
        <StoreOfferIcon width={54} height={54} />
        <RestaurantOfferIcon width={66} height={66} />
        <OtherOfferIcon width={52} height={52} />
      </View>
    </View>
  </Banner>
);

/**
 * The space after the category name is part of the value handed to the translation, so a title
 * that adds its own space after the placeholder would show two.
 */
export const GasOffersDefaultBanner = ({ onPress }: Props) => (
  <Banner isUpright onPress={onPress}>
    <View style={styles.row}>
      <View style={styles.badge}>
        <GasOfferIcon width={26} height={26} />
      </View>
      <VorplaTextV2 dynamicType="Subhead" fontWeight="bold" style={styles.title}>
        {i18n.t('noNearbyOffers.title', { category: `${i18n.t('offersOfKind.GAS')} ` })}
      </VorplaTextV2>
      <SearchLabel />
    </View>
  </Banner>
);

const { backgroundSecondary, backgroundDarkPurple, lilacBackground, warningAction } = theme.colors;

/**
 * The inner radius of 9 is the rim's radius of 10 less its padding of 1, which keeps the two
 * curves parallel, so change the three together. The badge is a circle because its radius of 21 is
 * half of 42, and its icon of 26 leaves 8 on each side.
 */
const styles = StyleSheet.create({
  banner: { marginHorizontal: GUTTER, marginBottom: Spacing.SIXTEEN },
  pressed: { opacity: 0.7 },
  edge: { padding: 1, borderRadius: 10 },
  tall: {
    minHeight: 178,
    flexDirection: 'row',
    gap: Spacing.SIXTEEN,
    padding: Spacing.SIXTEEN,
    borderRadius: 9,
    backgroundColor: lilacBackground,
  },
  texts: { flex: 1, justifyContent: 'center', gap: Spacing.FOUR },
  apart: { alignItems: 'flex-start', marginTop: 20 },
  pictures: { alignItems: 'center', justifyContent: 'center' },
  row: {
    minHeight: 68,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    paddingHorizontal: Spacing.EIGTH,
    paddingVertical: Spacing.EIGTH,
    borderRadius: 9,
    backgroundColor: backgroundSecondary,
  },
  badge: {
    width: 42,
    height: 42,
    borderRadius: 21,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: warningAction,
  },
  title: { flex: 1 },
  label: {
    paddingHorizontal: Spacing.SIXTEEN,
    paddingVertical: Spacing.EIGTH,
    borderRadius: 100,
    backgroundColor: backgroundDarkPurple,
  },
});
