/*
 * Draws one store as a card of fixed height: a picture, a logo over the picture's lower edge, the
 * name and, if the store has a cashback program, its rate. A press on the card is first reported
 * to engagement tracking and then handed to the caller. The heart lies over the card beside the
 * pressable area and not inside it, so a press on the heart isn't also a press on the store.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Image } from '@/platform/webImage';
import { useAmazonNavigationEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { CashbackIcon } from '@/components/icons/CashbackIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { tellEngagementOfPress } from '../model/pressEvents';
import { StoreHeart } from '../tiles/FavoriteToggleButton';
import { StoreLogo } from '../tiles/StoreLogo';
import type { Store } from '../model/types';

type Props = {
  store: Store;
  onStorePress?: (store: Store) => void;
  /** Where the card is, as events say it. */
  pressedFrom?: string;
  /**
   * Missing or 0 gives 140, because the fallback goes by truthiness.
   */
  customWidth?: number;
  /**
   * Comes last in the card's styles, so it can override the width and the height too.
   */
  containerStyle?: StyleProp<ViewStyle>;
};

/** A store that pays something back. */
export function CashbackCard({ store, onStorePress, pressedFrom, customWidth, containerStyle }: Props) {
  // The hook has to stay first in the condition: behind the store's field it would be skipped for
  // stores without a WebP picture, and React needs the same hooks on every render. With the flag
  // on and no WebP picture, the ordinary one is used.
  const picture = (useAmazonNavigationEnabled() && store.background_webp_url) || store.background_url;
  const program = store.cashback_program;
  const press = () => {
    tellEngagementOfPress(store, {
      location: pressedFrom,
      store_type: store.store_type,
      source: store._meta?.source,
    });
    onStorePress?.(store);
  };
  // From the search list the heart also says which store it was: "search=Acme-search-stores-list"
  // for a store named Acme. Elsewhere the place is passed on as it is, and a missing one becomes
  // "unknown" below.
  const heartLocation =
    pressedFrom === 'search-stores-list' ? `search=${store.name}-${pressedFrom}` : pressedFrom;

  return (
    <View style={[styles.card, { width: customWidth || 140 }, containerStyle]}>
      <Pressable
        accessibilityRole="button"
        onPress={press}
        style={({ pressed }) => [styles.area, pressed && styles.pressed]}
      >
        <Image
          source={picture || undefined}
          accessibilityLabel=""
          contentFit="cover"
          style={styles.picture}
        />
        <View style={styles.logo}>
          <StoreLogo store={store} size={36} />
        </View>
        <View style={styles.foot}>
          <VorplaTextV2 dynamicType="Footnote" color="primary" numberOfLines={1} maxFontSizeMultiplier={1.2}>
            {store.name}
          </VorplaTextV2>
          {program && (
            <View style={styles.rate}>
              <CashbackIcon width={16} height={16} />
              <VorplaTextV2
                fontWeight="medium"
                numberOfLines={1}
                maxFontSizeMultiplier={1.2}
                style={styles.rateText}
              >
                {i18n.t(program.is_up_to ? 'cashback.upToShort' : 'cashback.back', {
                  cashback: program.cashback_rate,
                })}
              </VorplaTextV2>
            </View>
          )}
        </View>
      </Pressable>
      <StoreHeart store={store} location={heartLocation ?? 'unknown'} style={styles.heart} />
    </View>
  );
}

const { backgroundSecondary, successActionDark } = theme.colors;

/**
 * The logo of 36 has 2 of padding on each side, so it is 40 across and a radius of 20 makes it
 * round. Starting at 60, it reaches to 100 and is halved by the picture's edge at 80; a change to
 * one of these numbers needs the others changed with it.
 */
const styles = StyleSheet.create({
  card: { height: 153, borderRadius: 16, overflow: 'hidden', backgroundColor: backgroundSecondary },
  area: { flex: 1, justifyContent: 'space-between' },
  pressed: { opacity: 0.8 },
  picture: { height: 80 },
  logo: {
    position: 'absolute',
    top: 60,
    left: 12,
    padding: 2,
    borderRadius: 20,
    backgroundColor: backgroundSecondary,
  },
  foot: { gap: Spacing.TWO, paddingHorizontal: Spacing.EIGTH, paddingVertical: Spacing.EIGTH },
  rate: { flexDirection: 'row', alignItems: 'center', gap: Spacing.FOUR },
  rateText: { flexShrink: 1, fontSize: 12, lineHeight: 17, letterSpacing: 0, color: successActionDark },
  heart: { position: 'absolute', top: 0, right: 0 },
});
