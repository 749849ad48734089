/*
 * Draws horizontally scrolling rows of what the shopper can already pay with: single-use cards,
 * amounts on the lasting card, and gift cards. The three rows share the scroller, the amount text
 * and the divider, and differ in which amount they show and which actions they offer. They keep no
 * state; a press hands the whole item back to the caller, which does the using or cancelling.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CardPicture } from '@/features/paying/giftCards/common/CardPicture';
import type { GiftCard } from '@/features/paying/giftCards/model/types';
import type { PurchaseRequest, VirtualCardPurchaseRequest } from '@/features/paying/virtualCards/model/types';
import { PillButton } from './HorizontalTitlePills';
import { SmallCard } from './SmallCard';

/**
 * The fs-mask class has the session recorder mask the row, as it shows the shopper's own amounts.
 */
const Row = ({ children }: { children: ReactNode }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    fsClass="fs-mask"
    contentContainerStyle={styles.row}
  >
    {children}
  </ScrollView>
);

const Amount = ({ text }: { text: string }) => (
  <VorplaTextV2 dynamicType="Subhead" fontWeight="medium" style={styles.amount}>
    {text}
  </VorplaTextV2>
);
const Divider = () => <View style={styles.divider} />;

type CancelProps = { amount: string; onPress: () => void };
/**
 * The title is the same on every pill, so the amount goes along in `of` to say which one the
 * button belongs to.
 */
const CancelButton = ({ amount, onPress }: CancelProps) => (
  <PillButton
    title={i18n.t('payWithCard.cancelButton')}
    of={amount}
    color={theme.colors.errorAction}
    onPress={onPress}
  />
);

type SingleUseProps = {
  cards: VirtualCardPurchaseRequest[];
  onUse: (card: VirtualCardPurchaseRequest) => void;
  onCancel: (card: VirtualCardPurchaseRequest) => void;
};

/** By the amounts that they were approved for. */
export const SingleUseCardPills = ({ cards, onUse, onCancel }: SingleUseProps) => (
  <Row>
    {cards.map((card) => {
      // The approved amount, whatever has been spent since: a card approved for 10000 cents goes
      // on showing 10000.
      const amount = i18n.formatCents(card.purchase_request.original_amount_in_cents);
      return (
        <View key={card.purchase_request.uuid} style={styles.card}>
          <View style={styles.top}>
            <SmallCard type="single-use" />
            <Amount text={amount} />
          </View>
          <View style={styles.bottom}>
            <CancelButton amount={amount} onPress={() => onCancel(card)} />
            <Divider />
            <PillButton title={i18n.t('payWithCard.useButton')} of={amount} onPress={() => onUse(card)} />
          </View>
        </View>
      );
    })}
  </Row>
);

/**
 * There is no onUse here, unlike for the other two kinds: these amounts belong to one card and can
 * only be cancelled from this row.
 */
type AmountsProps = { amounts: PurchaseRequest[]; onCancel: (amount: PurchaseRequest) => void };

/** What is left of the amounts on the lasting card. */
export const PurchaseRequestPills = ({ amounts, onCancel }: AmountsProps) => (
  <Row>
    {amounts.map((request) => {
      // The remaining amount, so 10000 cents with 4000 spent shows as 6000. A missing value is
      // shown as zero.
      const amount = i18n.formatCents(request.available_amount_in_cents ?? 0);
      return (
        <View key={request.uuid} style={[styles.box, styles.request]}>
          <Amount text={amount} />
          <Divider />
          <CancelButton amount={amount} onPress={() => onCancel(request)} />
        </View>
      );
    })}
  </Row>
);

type GiftCardsProps = { cards: GiftCard[]; onUse: (card: GiftCard) => void };

export const GiftCardPills = ({ cards, onUse }: GiftCardsProps) => (
  <Row>
    {cards.map((card) => {
      // Gift card amounts come in whole currency units, while formatCents takes cents. Rounding is
      // needed because of floating point: 19.99 * 100 gives 1998.9999999999998, which becomes
      // 1999.
      const amount = i18n.formatCents(Math.round(Number(card.amount) * 100));
      return (
        <View key={card.uuid} style={[styles.box, styles.bordered]}>
          <CardPicture source={card.display_image} width={30} />
          <Amount text={amount} />
          <Divider />
          <PillButton title={i18n.t('payWithGiftCard.useButton')} of={amount} onPress={() => onUse(card)} />
        </View>
      );
    })}
  </Row>
);

/**
 * The box style holds the layout that amounts and gift cards share, and request or bordered adds
 * the fill or the outline. Single-use cards have a fixed width instead, with the buttons in a
 * second line.
 */
const styles = StyleSheet.create({
  row: { gap: Spacing.EIGTH, paddingHorizontal: Spacing.SIXTEEN },
  card: { width: 200, borderRadius: 5, backgroundColor: ColorsV2.blackTransparent10 },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    padding: Spacing.EIGTH,
    borderBottomWidth: 1,
    borderColor: theme.colors.dividerV2,
  },
  bottom: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    paddingHorizontal: Spacing.EIGTH + Spacing.FOUR,
    borderRadius: 5,
  },
  request: { backgroundColor: theme.colors.card },
  bordered: { borderWidth: 1, borderColor: theme.colors.borderLight },
  amount: { fontVariant: ['tabular-nums'] },
  divider: { width: 1, height: 20, backgroundColor: theme.colors.dividerV2 },
});
