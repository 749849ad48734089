/*
 * Lets the shopper pick a product category from a horizontal row, drawn as tabs or, behind a
 * feature flag, as pills with icons. The selection isn't kept here: it comes in through the props,
 * and a press only reports to the caller, who must pass the new id back before the display
 * changes. With the flag on and a category selected, a breadcrumb with a link back takes the place
 * of the row. Labels follow the shopper's language, while icons are looked up by the English name.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { markChosen } from '@/platform/chosen';
import { useProductCategoryIconsEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BaseButton } from '@/components/buttons/BaseButton';
import { BedroomBabyIcon } from '@/components/icons/BedroomBabyIcon';
import { Glyph } from '@/components/icons/Glyph';
import { HealthAndBeautyIcon } from '@/components/icons/HealthAndBeautyIcon';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { productCategoryName } from '../model/productHelpers';
import type { ProductCategory } from '../model/productTypes';

const { colors } = theme;

type DrawIcon = (color: string) => ReactNode;
/**
 * Binds the icon's name now and leaves the colour until render, because an item's colour depends
 * on whether it is selected.
 */
const community = (name: string): DrawIcon =>
  function drawIcon(color) {
    return <Glyph family="MaterialCommunityIcons" name={name} size={22} color={color} />;
  };

/** By a category's English name. One that isn't here has its label alone. */
export const productCategoryIconMap: Record<string, DrawIcon | undefined> = {
  Electronics: community('gamepad-variant-outline'),
  'Health & Beauty': (color) => <HealthAndBeautyIcon size={22} color={color} />,
  'Apparel & Accessories': community('tshirt-crew-outline'),
  Home: community('sofa-outline'),
  'Sports & Outdoors': community('hiking'),
  Kids: (color) => <BedroomBabyIcon size={22} color={color} />,
  'Toys & Hobbies': (color) => <MaterialIcon name="toys" size={22} color={color} />,
  Entertainment: community('drama-masks'),
  Pets: community('paw'),
  'Food & Drink': community('food'),
  Automotive: community('car-outline'),
};

/**
 * Shared by both item components, so that the row can swap one for the other without changing what
 * it passes.
 */
type ItemProps = { category: ProductCategory; isSelected: boolean; onPress: () => void };

export function ProductCategoryItem({ category, isSelected, onPress }: ItemProps) {
  return (
    <Pressable
      accessibilityRole="button"
      {...markChosen('button', isSelected)}
      onPress={onPress}
      style={[styles.tab, isSelected && styles.selectedTab]}
    >
      <VorplaTextV2 dynamicType="Subhead" color={isSelected ? 'secondary' : 'info'}>
        {productCategoryName(category)}
      </VorplaTextV2>
    </Pressable>
  );
}

/**
 * The icon is looked up by `category.category`, not by the translated label, which would miss the
 * map in Spanish or French. The optional call draws nothing for a category without an icon.
 */
export function ProductCategoryItemWithIcon({ category, isSelected, onPress }: ItemProps) {
  return (
    <Pressable
      accessibilityRole="button"
      {...markChosen('button', isSelected)}
      onPress={onPress}
      style={[styles.pill, isSelected && styles.selectedPill]}
    >
      <VorplaTextV2 dynamicType="Subhead" color={isSelected ? 'contrast' : 'primary'}>
        {productCategoryName(category)}
      </VorplaTextV2>
      {productCategoryIconMap[category.category]?.(isSelected ? colors.background : colors.action)}
    </Pressable>
  );
}

type Props = {
  categoriesList: ProductCategory[];
  /**
   * Undefined means that nothing is selected. An id of 0 would still count as a selection.
   */
  selectedCategoryID?: number;
  selectedCategoryName?: string;
  /**
   * Gets the name in the shopper's language, so it suits display but not a lookup in
   * `productCategoryIconMap`.
   */
  onCategorySelected?: (categoryId: number, categoryName: string) => void;
  onCategoryClosed?: (categoryId: number) => void;
};

/** As wide as the frame: it brings its own gutter. */
export function ProductSearchWithCategories({
  categoriesList,
  selectedCategoryID,
  selectedCategoryName,
  onCategorySelected,
  onCategoryClosed,
}: Props) {
  // Both hooks stay above the early return below, since React needs the same hooks in the same
  // order on each render.
  const hasIcons = useProductCategoryIconsEnabled();
  const { currentPage } = useCurrentTabAndPage();

  if (hasIcons && selectedCategoryID !== undefined) {
    return (
      <View style={styles.breadcrumb}>
        <BaseButton
          isLink
          text={i18n.t('storeDirectory.category.allCategories')}
          onPress={() => onCategoryClosed?.(selectedCategoryID)}
          style={styles.crumb}
        />
        <MaterialIcon name="chevron-right" size={24} color={colors.action} />
        <VorplaTextV2 dynamicType="Body" numberOfLines={1} style={styles.chosen}>
          {selectedCategoryName}
        </VorplaTextV2>
      </View>
    );
  }

  // A press on the selected category closes it, and a press on another selects it. With 3
  // selected, pressing 3 calls `onCategoryClosed(3)` and pressing 5 calls `onCategorySelected`
  // with 5 and its label. With icons on, the row is only drawn while nothing is selected, so
  // closing happens through the breadcrumb instead.
  const press = (category: ProductCategory) => {
    if (category.id === selectedCategoryID) return onCategoryClosed?.(category.id);
    if (!onCategorySelected) return;
    // Comes after the check for a handler, so a press that selects nothing isn't counted. Closing
    // a category isn't counted either.
    GAEventCatalog.Products.Categories.ProductCategorySelected({ currentPage, categoryId: category.id });
    onCategorySelected(category.id, productCategoryName(category));
  };
  // Both candidates are defined at module level, so a new render keeps the mounted items. A
  // component created in here would be a new type each time and remount the row.
  const Item = hasIcons ? ProductCategoryItemWithIcon : ProductCategoryItem;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      contentContainerStyle={hasIcons && styles.pills}
    >
      {categoriesList.map((category) => (
        <Item
          key={category.id}
          category={category}
          isSelected={category.id === selectedCategoryID}
          onPress={() => press(category)}
        />
      ))}
    </ScrollView>
  );
}

/**
 * `flexGrow: 0` keeps the row from stretching down its column, as a ScrollView otherwise would.
 * `flexShrink: 1` on the breadcrumb's name lets a long one be cut off within the line instead of
 * running past the edge.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, marginBottom: Spacing.EIGTH },
  pills: { gap: Spacing.EIGTH, paddingHorizontal: GUTTER },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    height: 44,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: colors.lilacBackground,
  },
  selectedPill: { backgroundColor: colors.action },
  tab: {
    height: 44,
    justifyContent: 'center',
    paddingHorizontal: GUTTER,
    borderBottomWidth: 2,
    borderColor: colors.borderLight,
  },
  selectedTab: { borderColor: colors.action },
  breadcrumb: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.FOUR,
    marginHorizontal: GUTTER,
    marginBottom: Spacing.EIGTH,
  },
  crumb: { minHeight: 44 },
  chosen: { flexShrink: 1 },
});
