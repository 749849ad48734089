/*
 * Draws the questions that come before buying a gift card: for whom it is and, for the shopper's
 * own card, where it will be used. It keeps no state, as the parent passes the chosen answers in
 * and hears of each press through callbacks. `Choice` draws either question as a radio group, and
 * the store's `supported_` flags decide which questions and answers appear. When banner props are
 * given, the heading changes and a subscription banner follows the questions.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { StoreLogo } from '@/features/stores/storeDirectory/tiles/StoreLogo';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { JoinSubscriptionBanner } from '@/features/paying/plans/common/JoinSubscriptionBanner';

/**
 * Only `'myself'` leads to the question of where to shop; a present skips it.
 */
export type BuyingFor = 'myself' | 'someoneElse';
export type ShoppingLocation = 'online' | 'inStore';

/**
 * Each entry holds an icon name and the last part of a key under `checkoutGC.shoppingOptions`. `as
 * const` keeps them exact strings rather than plain `string`, and the keys here are the only
 * values that `Choice` accepts.
 */
const looks = {
  myself: ['shopping-bag', 'mySelf'],
  someoneElse: ['card-giftcard', 'someoneElse'],
  online: ['smartphone', 'online'],
  inStore: ['shopping-cart', 'inStore'],
} as const;

type ChoiceProps<Value> = { title: string; values: Value[]; chosen: Value; onChoose: (value: Value) => void };

/**
 * Generic, so that `onChoose` takes the same type as `values`: a `BuyingFor` answer can't reach
 * the setter of the location. The options appear in the order of `values`, and none is marked if
 * `chosen` isn't among them.
 */
export function Choice<Value extends keyof typeof looks>({
  title,
  values,
  chosen,
  onChoose,
}: ChoiceProps<Value>) {
  return (
    <View role="radiogroup" aria-label={title} style={styles.group}>
      <VorplaTextV2 dynamicType="Subhead" fontWeight="bold">
        {title}
      </VorplaTextV2>
      <View style={styles.options}>
        {values.map((value) => {
          // For `'inStore'` this gives the icon `shopping-cart` and the text
          // `checkoutGC.shoppingOptions.inStore`.
          const [icon, text] = looks[value as keyof typeof looks];
          // One flag sets the state for screen readers, the border and the icon colour, so that
          // they can't disagree.
          const isChosen = value === chosen;
          return (
            <Pressable
              key={value}
              accessibilityRole="radio"
              aria-checked={isChosen}
              onPress={() => onChoose(value)}
              style={[styles.option, isChosen && styles.chosen]}
            >
              <MaterialIcon
                name={icon}
                size={22}
                color={isChosen ? theme.colors.action : theme.colors.grayIcon}
              />
              <VorplaTextV2 dynamicType="Subhead" style={styles.centred}>
                {i18n.t(`checkoutGC.shoppingOptions.${text}`)}
              </VorplaTextV2>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

type Props = {
  merchantGC: Store;
  buyingFor: BuyingFor;
  shoppingLocation: ShoppingLocation;
  onBuyingForSelected: (value: BuyingFor) => void;
  onShoppingLocationSelected: (value: ShoppingLocation) => void;
  /**
   * Its presence alone switches the layout: the logo goes, the heading and its text change, and
   * the how-it-works link and the banner appear.
   */
  subscriptionBannerProps?: { subscriptionType: string; onPress: () => void };
  /**
   * Used only together with the banner; without one, the parent has to offer the explanation
   * itself.
   */
  onHowItWorksPressed: () => void;
};

export function PurchasingGiftCardOptions({
  merchantGC,
  buyingFor,
  shoppingLocation,
  onBuyingForSelected,
  onShoppingLocationSelected,
  subscriptionBannerProps: banner,
  onHowItWorksPressed,
}: Props) {
  // With all three flags set, `'myself'` shows both questions and `'someoneElse'` only the first.
  // A store with sharing alone shows one question with one answer, and a store that sells only
  // online and can't share shows none.
  const { supported_online: online, supported_in_store: inStore, supported_sharing: sharing } = merchantGC;
  return (
    <View fsClass="fs-mask" style={styles.body}>
      <View style={styles.head}>
        {!banner && <StoreLogo store={merchantGC} size={64} />}
        <VorplaTextV2 accessibilityRole="header" dynamicType="Title2" color="primary" style={styles.centred}>
          {banner
            ? i18n.t('checkoutGC.shoppingOptions.useVorplaBuyGC')
            : i18n.t('checkoutGC.shopMerchantName', { merchantLegalName: merchantGC.name })}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Body" color="info" style={styles.centred}>
          {i18n.t(
            banner ? 'checkoutGC.shoppingOptions.purchaseDesc' : 'checkoutGC.shoppingOptions.useVorplaBuyGC',
          )}
        </VorplaTextV2>
        {banner && <BaseButton isLink text={i18n.t('howItWorks')} onPress={onHowItWorksPressed} />}
      </View>
      {sharing && (
        <Choice<BuyingFor>
          title={i18n.t('checkoutGC.shoppingOptions.shoppingFor')}
          values={online || inStore ? ['myself', 'someoneElse'] : ['someoneElse']}
          chosen={buyingFor}
          onChoose={onBuyingForSelected}
        />
      )}
      {online && inStore && buyingFor === 'myself' && (
        <Choice<ShoppingLocation>
          title={i18n.t('checkoutGC.shoppingOptions.whereShopping')}
          values={['online', 'inStore']}
          chosen={shoppingLocation}
          onChoose={onShoppingLocationSelected}
        />
      )}
      {banner && <JoinSubscriptionBanner {...banner} />}
    </View>
  );
}

/**
 * `chosen` changes only colours, as `option` already has a border of the same width, so a press
 * doesn't shift the layout.
 */
const styles = StyleSheet.create({
  body: { gap: Spacing.SIXTEEN },
  head: { alignItems: 'center', gap: Spacing.EIGTH },
  centred: { textAlign: 'center' },
  group: { gap: Spacing.EIGTH },
  options: { flexDirection: 'row', gap: Spacing.EIGTH },
  option: {
    flex: 1,
    alignItems: 'center',
    gap: Spacing.FOUR,
    padding: 10,
    borderRadius: 12,
    borderWidth: 2,
    borderColor: theme.colors.borderLight,
  },
  chosen: { borderColor: theme.colors.action, backgroundColor: theme.colors.actionLightBackground },
});
