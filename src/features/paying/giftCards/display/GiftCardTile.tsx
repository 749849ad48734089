/*
 * Draws a gift card as one row with its picture, store name and amount, and for US users the day
 * of purchase. The isGifted flag changes the amount's label and value, puts a chip at the end of
 * the row and decides the type that is logged. With an onPress the row is a button that logs an
 * event and then calls the handler; without one it is a plain view with the same content.
 */
import { View, StyleSheet, Pressable } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Chip } from '@/components/messages/Chip';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CardPicture } from '../common/CardPicture';
import { shownValueOf } from '../model/giftCardHelpers';
import { shownDay } from '../sharing/giftDayHelpers';
import type { GiftCard } from '../model/types';

type Props = { giftCard: GiftCard; isGifted?: boolean; currentPage?: string; onPress?: () => void };

export function GiftCardTile({ giftCard, isGifted = false, currentPage, onPress }: Props) {
  const { merchant_doing_business_as: merchantName, creation_time: time } = giftCard;
  // On a frame narrower than 360 the picture shrinks from 84 to 60, which leaves 24 more for the
  // texts. At exactly 360 it keeps its full width.
  const isNarrow = useFrameWidth() < 360;
  const content = (
    <>
      <CardPicture source={giftCard.display_image} width={isNarrow ? 60 : 84} />
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Callout" fontWeight="bold">
          {merchantName}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Footnote">
          {i18n.t('gcTile.fact', {
            name: i18n.t(isGifted ? 'sharingGC.giftAmount' : 'gcTile.balance'),
            value: shownValueOf(giftCard, isGifted),
          })}
        </VorplaTextV2>
        {ConfigMap.isUserUS() && !!time && (
          <VorplaTextV2 testID="purchase-date-giftcard" dynamicType="Footnote" color="info">
            {i18n.t('gcTile.fact', { name: i18n.t('purchased'), value: shownDay(time) })}
          </VorplaTextV2>
        )}
      </View>
      {isGifted ? (
        <Chip
          content={i18n.t('sharingGC.gifted')}
          chipType="filter_label_secondary_grayText"
          chipTextSize="medium"
        />
      ) : (
        onPress && <MaterialIcon name="chevron-right" size={24} color={theme.colors.grayIcon} />
      )}
    </>
  );
  // Without a handler there is no button role, no pressed style and no chevron, so the row doesn't
  // look or read as something to press.
  if (!onPress) {
    return (
      <View fsClass="fs-unmask" style={styles.row}>
        {content}
      </View>
    );
  }
  // Being gifted outranks the card's own state in the event: a gifted card that is used is logged
  // as gifted, not as used. The event goes out before the handler runs.
  const press = () => {
    const ownType = giftCard.available ? 'available' : 'used';
    GAEventCatalog.GiftCards.SelectedGiftCardPressed({
      merchantName,
      current_page: currentPage,
      giftCardType: isGifted ? 'gifted' : ownType,
    });
    onPress();
  };
  return (
    <Pressable
      role="button"
      fsClass="fs-unmask"
      onPress={press}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderColor: theme.colors.divider,
  },
  texts: { flex: 1, gap: Spacing.TWO },
  pressed: { opacity: 0.6 },
});
