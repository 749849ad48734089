/*
 * Splits the promotions of a store into two boxes, the service's own and the merchant's, and draws
 * each promotion as a row that folds. `OfferList` holds all the state: one string names the open
 * row across both boxes, and a flag for each box says whether it is shown in full. `OfferRow`
 * keeps nothing itself and leaves the body to `StoreActiveOfferContent`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Divider } from '@/components/modals/Divider';
import { Collapse } from '@/components/select/Collapse';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { ProductStore } from '@/features/stores/products/model/productTypes';
import type { Store } from '../model/types';
import { CircularBrandItem } from '../tiles/CircularBrandItem';
import {
  INTIAL_OFFER_COLLAPSE_ITEM_COUNT,
  isCoupon,
  type Promotion,
  promotionId,
  promotionsOf,
} from './offerHelpers';
import { StoreActiveOfferContent } from './StoreActiveOfferContent';

/**
 * Either kind of store will do, and both may be given. For the merchant's name the directory's
 * store goes before the product's.
 */
type Props = {
  selectedStore?: Store;
  selectedProductStore?: ProductStore;
  /** For the logos: see `CircularBrandItem`. */
  category?: string;
  /** The first of the service's own promotions starts open. */
  shouldOpenFirstOffer?: boolean;
  currentPage?: string;
};

type RowProps = { promotion: Promotion; isOpen: boolean; onPress?: () => void; currentPage?: string };

/** Without `onPress` it is always open. */
function OfferRow({ promotion, isOpen, onPress, currentPage }: RowProps) {
  // The arrow is drawn just for a row that can be pressed, so a row that stays open doesn't look
  // foldable.
  const header = (
    <View style={styles.row}>
      <VorplaTextV2
        dynamicType="Callout"
        fontWeight="bold"
        color="primary"
        numberOfLines={2}
        style={styles.fill}
      >
        {promotion.title}
      </VorplaTextV2>
      {onPress && (
        <MaterialIcon name={isOpen ? 'expand-less' : 'expand-more'} size={24} color={theme.colors.text} />
      )}
    </View>
  );
  // The prop that is chosen matters: handed over as `productCoupon`, a promotion is worded as one
  // of the merchant's, while an `activeOffer` is asked whose it is.
  const content = (
    <View style={styles.content}>
      <StoreActiveOfferContent
        {...(isCoupon(promotion) ? { productCoupon: promotion } : { activeOffer: promotion })}
        currentPage={currentPage}
      />
    </View>
  );
  // The row folds by `isOpen` alone. A press merely tells `OfferList`, which can then close
  // another row in the same step.
  return (
    <View>
      <Divider style={styles.divider} />
      {onPress ? (
        <Collapse
          disableToggle
          isCollapsed={!isOpen}
          onPress={onPress}
          headerContent={header}
          content={content}
        />
      ) : (
        <>
          {header}
          {content}
        </>
      )}
    </View>
  );
}

/** All promotions of a store, the service's own first. One is open at a time. It doesn't scroll by itself. */
export function OfferList({ selectedStore: store, selectedProductStore: productStore, ...props }: Props) {
  // Must match the row names built below from box id and position. If the service has no
  // promotion, no row has this name and all start closed. The prop counts at the first drawing; a
  // later change of it doesn't open anything.
  const [openRow, setOpenRow] = useState(props.shouldOpenFirstOffer ? 'vorpla-0' : undefined);
  const [showsAll, setShowsAll] = useState({ vorpla: false, merchant: false });
  // `as const` keeps the ids as literals, which lets them index `showsAll`. Their order is the
  // order on the screen.
  const sections = [
    { id: 'vorpla', name: i18n.t('vorpla'), promotions: promotionsOf(true, store, productStore) },
    {
      id: 'merchant',
      name: store?.name ?? productStore?.doing_business_as,
      promotions: promotionsOf(false, store, productStore),
    },
  ] as const;
  // Counted over both boxes: 1 and 0 make a single promotion, which is drawn open and can't be
  // folded, while 1 and 1 leave both rows foldable.
  const isOnlyOne = sections[0].promotions.length + sections[1].promotions.length === 1;

  return (
    <View style={styles.list}>
      <VorplaTextV2 accessibilityRole="header" dynamicType="Headline" color="primary">
        {i18n.t('offerView.dealsAvailableFrom')}
      </VorplaTextV2>
      {sections.map(({ id, name, promotions }) => {
        // A box without promotions is left out whole, with its logo and name.
        if (!promotions.length) return null;
        // How many rows are held back, which is also the number on the button. With a limit of 3,
        // say, 5 promotions give 2 and a button, while 2 promotions give -1 and none. It doesn't
        // change when the box is shown in full, so the button stays to fold it again.
        const more = promotions.length - INTIAL_OFFER_COLLAPSE_ITEM_COUNT;
        const shown = showsAll[id] ? promotions : promotions.slice(0, INTIAL_OFFER_COLLAPSE_ITEM_COUNT);
        return (
          <View key={id} style={styles.section}>
            <View style={[styles.row, styles.head]}>
              <CircularBrandItem
                store={id === 'merchant' ? store : undefined}
                productStore={productStore}
                isVorplaLogo={id === 'vorpla'}
                category={props.category}
                storesPerRow={6}
                index={0}
              />
              <VorplaTextV2 dynamicType="Subhead" color="primary" style={styles.fill}>
                {name}
              </VorplaTextV2>
            </View>
            {shown.map((promotion, position) => {
              // Positions count from the start of the box, so a row keeps its name when more are
              // shown, and the open one stays open. If it is hidden by showing less, its name is
              // kept and it comes back open.
              const row = `${id}-${position}`;
              return (
                <OfferRow
                  key={promotionId(promotion) || row}
                  promotion={promotion}
                  isOpen={openRow === row}
                  onPress={isOnlyOne ? undefined : () => setOpenRow(openRow === row ? undefined : row)}
                  currentPage={props.currentPage}
                />
              );
            })}
            {more > 0 && (
              <VorplaButtonsV2
                buttonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
                buttonSize="medium"
                title={
                  showsAll[id]
                    ? i18n.t('productMultiStores.showLess')
                    : i18n.t('productMultiStores.showAll', { productStoresCount: more })
                }
                onPress={() => setShowsAll({ ...showsAll, [id]: !showsAll[id] })}
                containerStyle={styles.showAll}
              />
            )}
          </View>
        );
      })}
    </View>
  );
}

/**
 * `head` is applied after `row`, so its smaller set of values wins where both name one, as with
 * `gap`.
 */
const styles = StyleSheet.create({
  list: { gap: 12 },
  section: {
    paddingHorizontal: 12,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: theme.colors.borders.lightGray,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH, minHeight: 48 },
  head: { marginVertical: Spacing.EIGTH, marginLeft: -Spacing.SIX, gap: Spacing.FOUR },
  divider: { marginVertical: 0 },
  fill: { flex: 1 },
  content: { paddingBottom: 12 },
  showAll: { alignSelf: 'stretch', marginBottom: 12 },
});
