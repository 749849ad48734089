/*
 * Draws a store or a product's merchant as a round logo, either beside its name or above it.
 * CircularBrandItem settles the name, the picture and the ad's impression address once, then hands
 * them with its own props to one of two layouts. The layout with the logo on top adds a cashback
 * line, a badge on the logo and a long-press menu, but falls back to a plain picture when it has
 * no store or no press handler. Menu entries that lead elsewhere wait until the menu has closed
 * before they act.
 */
import { useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useCashbackEnabled, useStandardizedCircularLogo } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { FocusableMenu } from '@/components/focusMenu/FocusableMenu';
import type { FocusableMenuItemProps } from '@/components/focusMenu/FocusableMenuItem';
import { CashbackIcon } from '@/components/icons/CashbackIcon';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { VorplaOrangeV } from '@/components/logos/VorplaOrangeV';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { ProductStore } from '@/features/stores/products/model/productTypes';
import type { Store } from '../model/types';
import { useIsFavorite } from '../model/useFavoriteStore';
import { roundLogoOf } from '../model/storeHelpers';
import { CashbackLine } from './CashbackChip';
import { ImpressionPixel } from './ImpressionPixel';
import { StoreLogo } from './StoreLogo';
import { tileStyles } from './tileStyles';
import { useSponsorship } from './useSponsorship';

/** The menu has faded by then: a phone drops what opens over a closing one. */
const FOCUSABLE_MENU_TIMEOUT = 350;
/**
 * The cap takes effect once an item is about 95 wide, since 0.76 of that is 72.
 */
const LARGEST_LOGO = 72;

type CircularBrandItemProps = {
  store?: Store;
  /** Used where there is no `store`. */
  productStore?: ProductStore;
  /**
   * Wins over the store's own logo, but gives way to the logo of a sponsorship.
   */
  imageURL?: string;
  /**
   * Replaces any picture with the Vorpla mark; the horizontal layout doesn't look at it.
   */
  isVorplaLogo?: boolean;
  /** The kind of list: it decides which ad the store is shown with. */
  category?: string;
  /**
   * Handed to useSponsorship together with the category.
   */
  index?: number;
  /**
   * Sets the item's width in the layout with the logo on top; 4 when left out.
   */
  storesPerRow?: number;
  hasStoreName?: boolean;
  /**
   * Adds "view offers" to the menu, and the offers badge where there is no cashback to show in its
   * place.
   */
  hasOffers?: boolean;
  /** A small logo left of the name, without badge and menu. */
  isItemHorizontal?: boolean;
  disabled?: boolean;
  /** Without it the item is a picture. */
  onPress?: (store: Store) => void;
  /** The badge on the logo, or "view offers" in the menu. */
  onPressBadge?: (store: Store) => void;
  /** With it a long press opens a menu. */
  onSaveToFavorites?: () => void;
  itemStyle?: StyleProp<ViewStyle>;
  itemTitleStyle?: StyleProp<TextStyle>;
};

/**
 * The props once the name and picture are settled, so that neither layout has to know where they
 * came from.
 */
type Shown = CircularBrandItemProps & { name: string; uri?: string; impressionUrl?: string };

/** How wide an item is when `storesPerRow` of them fill a row. */
const useCircularItemWidth = (storesPerRow = 4) => (useFrameWidth() - 2 * GUTTER) / storesPerRow;

/**
 * The picture is chosen in the order sponsored logo, imageURL, own logo. The name falls back from
 * the store to the product's merchant and then to an empty string.
 */
export function CircularBrandItem(props: CircularBrandItemProps) {
  const { store, productStore, imageURL, isItemHorizontal } = props;
  const { logo, impressionUrl } = useSponsorship(store, props.category, props.index);
  // An empty address is skipped like a missing one, because || is used here and not ??.
  const plainLogo = store?.logo_webp_url || store?.logo_url || productStore?.logo_url;
  const ownLogo = useStandardizedCircularLogo() ? roundLogoOf(store ?? productStore) : plainLogo;
  const shown = {
    ...props,
    name: store?.name ?? productStore?.doing_business_as ?? '',
    uri: logo || imageURL || ownLogo,
    impressionUrl,
  };
  // The layouts are separate components, so the menu state and favorite lookup of the one are not
  // set up for the other.
  return isItemHorizontal ? <LogoBesideName {...shown} /> : <LogoAboveName {...shown} />;
}

/**
 * A press is passed on only when there is both a store and a handler. Without an address the
 * storefront icon fills the 32-wide disc, so StoreLogo's letter appears here only for a picture
 * that fails to load.
 */
function LogoBesideName({ store, name, uri, impressionUrl, disabled, onPress, ...look }: Shown) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      disabled={disabled}
      hitSlop={6}
      onPress={() => store && onPress?.(store)}
      style={[styles.row, look.itemStyle]}
    >
      {uri ? (
        <StoreLogo uri={uri} name={name} size={32} />
      ) : (
        <View style={[styles.disc, styles.noLogo]}>
          <MaterialIcon name="storefront" size={12} color={theme.colors.grayIcon} />
        </View>
      )}
      <VorplaTextV2 dynamicType="Footnote" numberOfLines={1} style={[styles.shrinks, look.itemTitleStyle]}>
        {name}
      </VorplaTextV2>
      {impressionUrl ? <ImpressionPixel uri={impressionUrl} /> : null}
    </TouchableOpacity>
  );
}

function LogoAboveName(props: Shown) {
  const { store, name, hasOffers, hasStoreName, disabled, onPress, onPressBadge, onSaveToFavorites } = props;
  const [isMenuOpen, setMenuOpen] = useState(false);
  const isFavorite = useIsFavorite(store);
  // With the flag off the store is treated as having no cashback, which removes the line and lets
  // the offers badge take the place of the cashback one.
  const cashback = useCashbackEnabled() ? store?.cashback_program : null;
  const width = useCircularItemWidth(props.storesPerRow);
  // The logo takes about three quarters of the width: an item 90 wide gets 68.4, rounded to 68,
  // and one 100 wide gets 76, cut to 72.
  const size = Math.min(LARGEST_LOGO, Math.round(width * 0.76));

  // Both the plain and the pressable form use this content. The logo is announced as an image only
  // when no name is written below it; otherwise the name would be read twice.
  const face = (
    <>
      <View
        accessible={!hasStoreName}
        role={hasStoreName ? undefined : 'img'}
        aria-label={hasStoreName ? undefined : props.isVorplaLogo ? 'Vorpla' : name}
      >
        {props.isVorplaLogo ? (
          <View style={[styles.disc, styles.ownLogo, { width: size, height: size }]}>
            <VorplaOrangeV width={size / 2} height={size / 2} />
          </View>
        ) : (
          <StoreLogo uri={props.uri} name={name} size={size} />
        )}
      </View>
      {hasStoreName && (
        <VorplaTextV2
          dynamicType="Caption2"
          numberOfLines={2}
          style={[tileStyles.centred, props.itemTitleStyle]}
        >
          {name}
        </VorplaTextV2>
      )}
      {cashback && <CashbackLine isShort cashback={cashback.cashback_rate} isUpTo={cashback.is_up_to} />}
    </>
  );
  const pixel = props.impressionUrl ? <ImpressionPixel uri={props.impressionUrl} /> : null;
  // All hooks have to stay above this return, since React needs the same hooks in the same order
  // on each render. Below it, store and onPress are known to be set, also inside the callbacks.
  if (!store || !onPress) {
    return (
      <View style={[styles.face, { width }, props.itemStyle]}>
        {face}
        {pixel}
      </View>
    );
  }

  // Builds a menu handler that waits out the closing menu before it calls the action, and does
  // nothing if there is no action. Saving to favorites opens nothing over the menu, so it is
  // passed without this delay.
  const afterMenu = (action?: (store: Store) => void) => () =>
    setTimeout(() => action?.(store), FOCUSABLE_MENU_TIMEOUT);
  const viewOffers = {
    text: i18n.t('circularBrandItem.viewOffers'),
    icon: { icon: 'tag-outline', iconType: 'MaterialCommunityIcons' },
    onPress: afterMenu(onPressBadge),
  } as const;
  const menu: FocusableMenuItemProps[] = [
    {
      text: i18n.t('circularBrandItem.shopNow'),
      icon: { icon: 'shopping-cart', iconType: 'Feather' },
      onPress: afterMenu(onPress),
    },
    ...(hasOffers ? [viewOffers] : []),
    {
      text: i18n.t('circularBrandItem.saveToFavorites'),
      icon: isFavorite
        ? { icon: 'favorite', color: 'secondary' }
        : { icon: 'favorite-border', color: 'default' },
      onPress: onSaveToFavorites,
    },
  ];

  // The badge is a sibling of the menu's pressable, so it takes its own presses; without
  // onPressBadge it does the same as the item. Its left offset is measured from the logo's right
  // edge. With a width of 90 and a logo of 68 that edge is at 79, so the badge starts at 58 and,
  // being 25 wide, reaches 4 past the logo.
  return (
    <View style={[{ width }, props.itemStyle]}>
      <FocusableMenu
        isVisible={isMenuOpen}
        setIsVisible={setMenuOpen}
        menuData={menu}
        menuEnabled={!!onSaveToFavorites}
        width={240}
        disabled={disabled}
        onPress={() => onPress(store)}
        style={styles.face}
      >
        {face}
      </FocusableMenu>
      {(cashback || hasOffers) && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={i18n.t(cashback ? 'stores.cashbackAt' : 'stores.offersAt', { name })}
          disabled={disabled}
          hitSlop={5}
          onPress={() => (onPressBadge ?? onPress)(store)}
          style={[
            styles.disc,
            styles.badge,
            !cashback && styles.offersBadge,
            { left: (width + size) / 2 - 21 },
          ]}
        >
          {cashback ? (
            <CashbackIcon width={25} height={25} />
          ) : (
            <MaterialIcon name="sell" size={12} color={theme.colors.whiteText} />
          )}
        </Pressable>
      )}
      {pixel}
    </View>
  );
}

/**
 * A disc's radius of 100 is more than half of any size used here, so it stays a circle whatever
 * width and height are added to it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH, marginBottom: 12 },
  shrinks: { flexShrink: 1 },
  face: { alignItems: 'center', gap: Spacing.FOUR, paddingHorizontal: Spacing.TWO },
  disc: { borderRadius: 100, alignItems: 'center', justifyContent: 'center' },
  noLogo: { width: 32, height: 32, borderWidth: 1, borderColor: theme.colors.divider },
  ownLogo: { backgroundColor: theme.colors.lilacBackground },
  badge: { position: 'absolute', top: 0, width: 25, height: 25 },
  offersBadge: {
    backgroundColor: theme.colors.highIndicatorAction,
    borderWidth: 2,
    borderColor: theme.colors.card,
  },
});
