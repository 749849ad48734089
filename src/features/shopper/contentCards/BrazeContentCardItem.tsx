/*
 * Draws one marketing card and handles its press. Width comes from the frame and height from the
 * picture's aspect ratio, unless the caller sets them. ClassicCard lays out a picture with texts;
 * other types are drawn as a bare picture. A press is first logged to the engagement platform and
 * to analytics, and then its link goes either to the games catalogue on Android or to the caller's
 * onPress.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { captureException } from '@/platform/crashReporting';
import { phonePlatform } from '@/platform/device';
import { logContentCardClicked, logCustomEvent } from '@/platform/engagement';
import { buildSettings } from '@/core/config/buildSettings';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectShopperId } from '@/core/store/shopperSelectors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BRAZE_CUSTOM_EVENTS } from '@/analytics/events/brazeEvents';
import { lightRainbowColors } from '@/components/styles/gradients';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { ContentCard } from './model/contentCardHelpers';
import { CallToAction, CardPicture, hex, useCardWidth } from './cardParts';

type Props = {
  contentCardItem: ContentCard;
  onPress?: (card: ContentCard) => void;
  pressedFrom: string;
  /** From 1. */
  position: number;
  /**
   * Replaces the outer width alone: without customHeight, the height still follows from the width
   * the card would have had.
   */
  customWidth?: number;
  customHeight?: number;
  aboveTheFold?: boolean;
  isMultiCard?: boolean;
  isLumivo?: boolean;
};

/**
 * An empty setting must fall back too, hence "||". The press handler looks for this text inside
 * the card's url, and every url contains the empty string.
 */
const GAMES_CATALOG = buildSettings.ADJOE_CATALOG_URL || 'games.vorpla.example/catalog';

/** A marketing card: a picture with texts beside it ("Classic"), or a picture alone. */
export function BrazeContentCardItem({
  contentCardItem: card,
  onPress,
  pressedFrom,
  position,
  customWidth,
  customHeight,
  aboveTheFold,
  isMultiCard,
  isLumivo,
}: Props) {
  const userId = useAppSelector(selectShopperId);
  const isGuest = useIsAGuestUser();
  const dispatch = useAppDispatch();
  const width = useCardWidth(isMultiCard);
  // A picture twice as wide as high has a ratio of 2, so a card 340 wide becomes 170 high. A
  // missing or zero ratio counts as 1 and gives a square.
  const height = width / (card.imageAspectRatio || 1);
  // Also decides the spoken name. A classic card with a title is read by its own texts, while
  // others need a label on the button, because CardPicture gives its image an empty one.
  const isClassic = card.type === 'Classic';

  // The games module is loaded at the press, so cards that never lead there don't load it. The
  // user ID must be resolved before the catalogue opens.
  async function openGames(url: string): Promise<void> {
    const games = await import('@/features/rewards/earn/model/adjoe');
    await games.openCatalogueOf(url, await games.resolveUserID(isGuest, userId), dispatch);
  }

  // Without onPress the card does nothing at all, not even for a games link. With it, both logs
  // are written before the url is looked at, so a press on a card without a link still counts.
  const press = () => {
    if (!onPress) return;
    const { id, cardName, storeId, categoryCode, url } = card;
    // Taken once, so that both logs carry the same time.
    const now = new Date().toUTCString();
    logContentCardClicked(id);
    logCustomEvent(BRAZE_CUSTOM_EVENTS.CONTENT_CARD_PRESSED, {
      id,
      position,
      pressed_from: pressedFrom,
      card_name: cardName,
      store_id: storeId,
      user_id: userId ?? '',
      created_at: now,
      category_code: categoryCode,
    });
    GAEventCatalog.ContentCards.ContentCardPressed(
      position,
      pressedFrom,
      cardName,
      Number(storeId),
      now,
      categoryCode,
    );
    if (!url) return;
    // The press doesn't wait for openGames, so a failed import or ID lookup is caught here and
    // reported instead of becoming an unhandled rejection.
    if (phonePlatform === 'android' && url.includes(GAMES_CATALOG)) openGames(url).catch(captureException);
    else onPress(card);
  };

  return (
    <Pressable
      testID="content-card"
      accessibilityRole="button"
      accessibilityLabel={
        isClassic && card.title ? undefined : [card.title || card.cardName, card.description].join(' ').trim()
      }
      onPress={press}
      style={[{ width: customWidth ?? width, height: customHeight ?? height }, isLumivo && styles.inFrame]}
    >
      {isLumivo && (
        <LinearGradient colors={lightRainbowColors} style={[StyleSheet.absoluteFill, styles.rounded]} />
      )}
      {isClassic ? (
        <ClassicCard card={card} height={height} aboveTheFold={aboveTheFold} />
      ) : (
        <CardPicture
          source={card.image}
          aboveTheFold={aboveTheFold}
          contentFit="fill"
          style={styles.picture}
        />
      )}
    </Pressable>
  );
}

/**
 * Sets a square picture on the left and lets the texts fill the rest of the row. Each text is left
 * out when empty, and the button needs its text and both of its colours.
 */
function ClassicCard({
  card,
  height,
  aboveTheFold,
}: {
  card: ContentCard;
  height: number;
  aboveTheFold?: boolean;
}) {
  const { colors } = theme;
  // A button's background colour shrinks the picture and sets it in from the edge: at a height of
  // 100 the square is 70 wide instead of 100.
  const side = card.ctaBackgroundColor ? 0.7 * height : height;
  const hasAdLabel = card.isAd && !!card.adText;
  // Line height grows with the card's own font size and is rounded to a whole number: 15 gives
  // 18.75, so 19.
  const sized = (fontSize: number) => ({ fontSize, lineHeight: Math.round(fontSize * 1.25) });
  return (
    <View style={[styles.classic, { backgroundColor: hex(card.backgroundColor, colors.lilacBackground) }]}>
      <CardPicture
        source={card.image}
        aboveTheFold={aboveTheFold}
        contentFit="contain"
        style={[styles.square, { width: side, height: side }, !!card.ctaBackgroundColor && styles.inset]}
      />
      <View style={styles.texts}>
        {hasAdLabel && (
          <VorplaTextV2 color="contrast" style={styles.ad}>
            {card.adText}
          </VorplaTextV2>
        )}
        {!!card.title && (
          <VorplaTextV2
            dynamicType="Callout"
            fontWeight="bold"
            numberOfLines={2}
            maxFontSizeMultiplier={1.2}
            style={[sized(card.titleFontSize), { color: hex(card.titleTextColor, colors.text) }]}
          >
            {card.title}
          </VorplaTextV2>
        )}
        {!!card.description && (
          <VorplaTextV2
            numberOfLines={2}
            maxFontSizeMultiplier={1.2}
            style={[sized(card.bodyFontSize), { color: hex(card.bodyTextColor, colors.text) }]}
          >
            {card.description}
          </VorplaTextV2>
        )}
        {!!(card.ctaText && card.ctaBackgroundColor && card.ctaTextColor) && (
          <CallToAction
            title={card.ctaText}
            style={[styles.button, { backgroundColor: hex(card.ctaBackgroundColor, colors.primary) }]}
            textStyle={{ color: hex(card.ctaTextColor, colors.whiteText) }}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The frame around a card is the padding of inFrame: the gradient lies behind the whole button,
 * and the content, set in by the padding, leaves its edge showing. In classic, overflow cuts the
 * content off at the rounded corners.
 */
const styles = StyleSheet.create({
  rounded: { borderRadius: 8 },
  inFrame: { padding: Spacing.TWO },
  picture: { flex: 1, borderRadius: 8, backgroundColor: theme.colors.lilacBackground },
  classic: { flex: 1, flexDirection: 'row', alignItems: 'center', borderRadius: 8, overflow: 'hidden' },
  square: { borderRadius: 8, backgroundColor: theme.colors.background },
  inset: { marginLeft: Spacing.SIXTEEN },
  texts: { flex: 1, gap: Spacing.TWO, paddingHorizontal: Spacing.SIXTEEN },
  ad: { fontSize: 9, lineHeight: 12, textAlign: 'right' },
  button: { marginTop: Spacing.SIX },
});
