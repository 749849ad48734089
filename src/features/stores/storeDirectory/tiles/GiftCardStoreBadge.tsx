/*
 * Shows a store as a picture of its gift card with the name below, and lays chips and a heart over
 * it. A press on the card is first reported to engagement tracking, unless the search list does so
 * itself, and then goes to the caller's handler or opens the store's site. The chips and the heart
 * lie outside the card's touchable, so their presses don't count as presses on the card.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Image } from '@/platform/webImage';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { openSite } from '@/navigation/routes/openSite';
import { tellEngagementOfPress } from '../model/pressEvents';
import type { Store } from '../model/types';
import { StoreHeart } from './FavoriteToggleButton';
import { TileChip } from './TileChip';
import { favoriteLocation, markedWebsite } from './tileHelpers';
import { tileStyles } from './tileStyles';
import { usePictureTrace } from './usePictureTrace';

/**
 * Generic so that the handlers get back the caller's own store type, with any fields it adds to
 * Store.
 */
type Props<Merchant> = {
  gitcardStore: Merchant;
  /** Without it a press opens the store's site. */
  onPress?: (store: Merchant) => void;
  /** Without it the tile shows no offer. */
  onGCStoreActiveOfferPress?: (store: Merchant) => void;
  shouldShowFavoriteSwitch?: boolean;
  /** For analytics: where the tile is, its list's category code and title, and what was searched for. */
  pressedFrom?: string;
  /**
   * Goes into the website address when a press opens the site. The engagement event gets the title
   * as its category instead.
   */
  category?: string;
  title?: string;
  search?: string;
};

/**
 * Width divided by height, so a card 160 wide is about 101 high.
 */
const CARD_RATIO = 1.59;

/** A store as its gift card, two to a row. */
export function GiftCardStoreBadge<Merchant extends Store>(props: Props<Merchant>) {
  const { gitcardStore: store, onPress, onGCStoreActiveOfferPress, pressedFrom, category = '' } = props;
  const navigation = useNavigation();
  // The 56 is the room taken off the row before it is halved: a frame 376 wide gives two tiles of
  // 160.
  const width = (useFrameWidth() - 56) / 2;
  const onLoadEnd = usePictureTrace('giftcard_badge_image_loaded', store);

  const press = () => {
    // The search tells of its presses itself.
    if (pressedFrom !== 'search-gift-card-stores-list') {
      // Sent before the handler or the navigation runs, so it covers both ways a press can go.
      tellEngagementOfPress(store, { location: pressedFrom, category: props.title });
    }
    if (onPress) onPress(store);
    else {
      // Only needed for the default action; a caller with its own onPress gets the store with its
      // website unchanged.
      const website = markedWebsite(store.website, category);
      openSite(navigation, { website, displayCardButton: false, storeId: store.id });
    }
  };

  // The chip row uses box-none, so a press between the chips still reaches the card beneath. The
  // offer chip needs both an offer text and a handler, and the in-store chip is held back for
  // users in the US.
  return (
    <View style={{ width }}>
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} onPress={press} style={styles.area}>
        <Image
          source={store.gift_card_image_webp_url || store.gift_card_image_url}
          accessibilityLabel=""
          onLoadEnd={onLoadEnd}
          style={[tileStyles.frame, tileStyles.placeOfPicture, { width, height: width / CARD_RATIO }]}
        />
        <VorplaTextV2 dynamicType="Footnote" color="primary" numberOfLines={2}>
          {store.name}
        </VorplaTextV2>
      </TouchableOpacity>
      <View pointerEvents="box-none" style={tileStyles.chips}>
        {!!store.offer && onGCStoreActiveOfferPress && (
          <TileChip
            text={store.offer}
            numberOfLines={2}
            chipType={CHIP_TYPE.FILTER_LABEL_SECONDARY_PURPLETEXT}
            onPress={() => onGCStoreActiveOfferPress(store)}
          />
        )}
        {store.supported_in_store && !ConfigMap.isUserUS() && (
          <TileChip text={i18n.t('storeDirectory.inStoreBadge')} chipType={CHIP_TYPE.FILTER_LABEL_PRIMARY} />
        )}
      </View>
      {props.shouldShowFavoriteSwitch && (
        <StoreHeart store={store} location={favoriteLocation(props)} style={tileStyles.heart} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ area: { gap: Spacing.SIX } });
