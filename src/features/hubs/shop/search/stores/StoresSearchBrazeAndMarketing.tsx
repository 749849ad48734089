/*
 * Draws the promotional content that goes with one store list: an optional Lumivo banner, and
 * under it a carousel of content cards. The cards come from the Redux state and are narrowed down
 * by the list's `code`; the banner depends on `storeType` and the preview flag instead, so either
 * can appear without the other. With neither, the fragment is empty and takes up no room. A card
 * press only writes an address to the state, and nothing here navigates by itself.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { LumivoIcon } from '@/components/icons/LumivoIcon';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { BrazeContentCards } from '@/features/shopper/contentCards/BrazeContentCards';
import { checkIfNavigateToContentCard } from '@/features/shopper/contentCards/model/contentCardHelpers';
import { selectContentCards } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { splitCategoryContentCardData } from '@/features/stores/storeDirectory/model/storeListHelpers';
import { setDeepLinkUrl } from '@/navigation/routes/deepLinkSlice';
import { useLumivo, useOpenLumivo } from '../../model/useLumivo';

/**
 * The whole banner is one button, so a press on the icon, the name or the text below them all
 * leads to the same place.
 */
function ShopLumivoPreviewBanner() {
  const openLumivo = useOpenLumivo();
  return (
    <Pressable accessibilityRole="button" onPress={openLumivo} style={styles.banner}>
      <View style={styles.row}>
        <LumivoIcon iconSize="medium" containerStyle={styles.icon} />
        <VorplaTextV2 dynamicType="Title2" style={styles.name}>
          {i18n.t('lumivo').toLowerCase()}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Subhead" color="secondary">
          {i18n.t('learnMore')}
        </VorplaTextV2>
        <MaterialIcon name="arrow-forward" size={16} color={theme.colors.action} />
      </View>
      <VorplaTextV2 dynamicType="Footnote" color="info">
        {i18n.t('lumivoShopBanner')}
      </VorplaTextV2>
    </Pressable>
  );
}

/** What marketing has placed on one list of stores. */
export function StoresSearchBrazeAndMarketing({ code, storeType }: { code: string; storeType?: string }) {
  const dispatch = useAppDispatch();
  const { isPreview } = useLumivo();
  const all = useAppSelector(selectContentCards);
  // The result is read by position: both card lists first, then their scroll flags in the same
  // order.
  const [small, medium, smallScrolls, mediumScrolls] = splitCategoryContentCardData(all, code);
  // Medium cards win over small ones and the two are never mixed; the scroll flag has to come from
  // the same size as the cards. With one medium and three small cards, only the medium one is
  // shown, using `mediumScrolls`.
  const [cards, autoScroll] = medium.length > 0 ? [medium, mediumScrolls] : [small, smallScrolls];
  return (
    <>
      {storeType === 'inappexclusive' && isPreview && <ShopLumivoPreviewBanner />}
      {cards.length > 0 && (
        <BrazeContentCards
          contentCards={cards}
          autoScroll={autoScroll}
          pressedFrom="content-cards-category-small"
          onPress={(card) => {
            // Cards that fail this check do nothing further in this handler, so `card.url` is
            // passed on just for those that pass.
            if (checkIfNavigateToContentCard(card)) dispatch(setDeepLinkUrl(card.url));
          }}
          containerStyle={styles.cards}
        />
      )}
    </>
  );
}

/**
 * `name` takes the free width of the row, which pushes the "learn more" text and the arrow to the
 * far edge.
 */
const styles = StyleSheet.create({
  banner: { marginHorizontal: GUTTER, marginVertical: Spacing.EIGTH },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.FOUR },
  icon: { marginLeft: -Spacing.EIGTH },
  name: { flex: 1 },
  cards: { marginBottom: Spacing.EIGTH },
});
