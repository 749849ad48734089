/*
 * Draws a shopper's cards as a pile or spread out, along with a placeholder and a locked card
 * where the caller's list has them. One pass over the items draws the cards and the placeholder in
 * order, and the locked card is put below them, outside the pile. A toggle switches between the
 * two layouts: each card gets the flag and its index, and the list's bottom margin is worked out
 * from the same flag. Presses go back to the caller, with the card itself where there is one.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { LinkButton } from '@/components/buttons/LinkButton';
import { LumivoIcon } from '@/components/icons/LumivoIcon';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { Column } from '@/components/layout/Column';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { ProgramToken } from '../model/cardConstants';
import type { VirtualCardPurchaseRequest } from '../model/types';
import { formatCardNumber, formatExpirationDate } from '../model/virtualCardHelpers';
import { SingleUseVirtualCard, STACK_STEP } from '../card/SingleUseVirtualCard';
import { CardArtwork } from '../card/CardArtwork';

/** A card, the placeholder of a shopper who has none, or the lasting card that a plan would bring. */
export type StackItem = VirtualCardPurchaseRequest | 'single-use-ca' | 'locked-multi-use';

/**
 * The order of the items is the order on screen, except for the locked card, which comes last
 * wherever it stands in the list.
 */
type Props = {
  items: StackItem[];
  onCardPress: (card: VirtualCardPurchaseRequest) => void;
  onPlaceholderPress: () => void;
  onMultiUsePress: () => void;
};

/** The shopper's cards, one below the other or lying over each other. */
export function VirtualCardStackList({ items, onCardPress, onPlaceholderPress, onMultiUsePress }: Props) {
  const profile = useAppSelector(selectProfile);
  const { height } = useWindowDimensions();
  const [isStacked, setIsStacked] = useState(true);
  // Only real cards are objects; the other items are strings and do not count. Three stacked cards
  // and a placeholder make the margin below 2 * STACK_STEP * height. One card, or none, makes it
  // 0.
  const cardCount = items.filter((item) => typeof item !== 'string').length;
  // The locked card is passed over because it is not drawn in the pile. For two cards followed by
  // it, this is 1. A placeholder does count, so if it stands behind the cards, no card is the last
  // one. With nothing but the locked card it is -1.
  const lastCard = items.findLastIndex((item) => item !== 'locked-multi-use');
  // Cards move over each other without giving up their room.
  const freed = isStacked ? Math.max(0, cardCount - 1) * STACK_STEP * height : 0;

  const draw = (item: StackItem, index: number) => {
    // Drawn after the list instead, so that it neither joins the pile nor lies inside its margin.
    // The indexes of the items behind it stay as they are in the list.
    if (item === 'locked-multi-use') return null;
    if (item === 'single-use-ca') {
      return (
        <SingleUseVirtualCard
          key={item}
          isAnimatedView
          hideCardDetails
          showVorplaLogoOnSUCPlaceholder
          accessibilityLabel={i18n.t('vcSingleUseCardBottomSheet.createNewSingleCard')}
          onPress={onPlaceholderPress}
        />
      );
    }
    const { virtual_card: card, purchase_request: request } = item;
    // May be missing. The card then shows its last four digits in place of the full number, and
    // neither security code nor expiry date.
    const data = card.card_holder_data;
    const isLast = index === lastCard;
    // The full number needs four things together: a shopper for whom isUserCA holds, the last
    // card, loaded holder data and the state ACTIVE. If one fails, only the last digits show. The
    // legal text also belongs to the last card alone, so a pile carries it once at most. Missing
    // names turn into empty strings, so the holder's name never reads "undefined".
    return (
      <SingleUseVirtualCard
        key={request.uuid}
        isAnimatedView
        index={index}
        shouldDisplayAsStack={isStacked}
        cardInfo={item}
        cardHolderName={`${profile?.first_name ?? ''} ${profile?.last_name ?? ''}`}
        cardNumber={data ? formatCardNumber(data.pan) : card.card_last_four}
        securityCode={data?.cvv}
        validThru={data && formatExpirationDate(data.expiration_date)}
        onlyShowLastDigits={!(ConfigMap.isUserCA() && isLast && data && card.state === 'ACTIVE')}
        disableCopyVC
        showSingleUseCardPill
        singleUseValue={request.available_amount_in_cents}
        issuingBank={card.issuer_details?.issuing_bank}
        hideLegalText={!isLast}
        isInstoreSingleUseCard={card.display_usage_type === 'in_store'}
        onPress={() => onCardPress(item)}
      />
    );
  };

  // The toggle needs at least two real cards; a card and a placeholder do not bring it. Its title
  // names what a press will do, so a pile offers to spread.
  return (
    <Column fsClass="fs-mask">
      {cardCount > 1 && (
        <LinkButton
          title={i18n.t(isStacked ? 'virtualCardList.spread' : 'virtualCardList.stack')}
          style={styles.stackButton}
          onPress={() => setIsStacked(!isStacked)}
        />
      )}
      <View style={[styles.cards, { marginBottom: freed }]}>{items.map(draw)}</View>
      {items.includes('locked-multi-use') && <LockedMultiUseCard onPress={onMultiUsePress} />}
    </Column>
  );
}

/**
 * An advertisement and not a card of the shopper's: it takes no card data, and the whole artwork
 * is one button.
 */
function LockedMultiUseCard({ onPress }: { onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" onPress={onPress}>
      <CardArtwork isMultiUseCard programToken={ProgramToken.Visa} width="98%">
        <View style={styles.pill}>
          <LumivoIcon iconSize="small" />
          <VorplaTextV2 dynamicType="Caption1">{i18n.t('virtualCardList.multiUse')}</VorplaTextV2>
        </View>
        <View style={styles.pitch}>
          <MaterialIcon name="lock" size={22} color={theme.colors.whiteText} />
          <VorplaTextV2 dynamicType="Subhead" color="contrast">
            {i18n.t('virtualCardList.unlockMultiUse')}
          </VorplaTextV2>
        </View>
      </CardArtwork>
    </Pressable>
  );
}

/**
 * The pill and the pitch are placed absolutely, so they lie over the artwork and take no room in
 * its layout.
 */
const styles = StyleSheet.create({
  cards: { alignItems: 'center', gap: Spacing.EIGTH },
  stackButton: { alignSelf: 'flex-end' },
  pill: {
    position: 'absolute',
    top: '10%',
    right: Spacing.SIXTEEN,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.FOUR,
    padding: Spacing.FOUR,
    paddingHorizontal: Spacing.EIGTH,
    borderRadius: 30,
    backgroundColor: theme.colors.card,
  },
  pitch: { position: 'absolute', left: '5%', right: '30%', bottom: '10%', gap: Spacing.FOUR },
});
