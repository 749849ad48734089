/*
 * Turns the raw marketing cards into flat view data and sorts them into the placements of the app.
 * A raw card is matched to a placement by the location in its extras, then mapped to defaults that
 * a widget can draw, then ordered by priority where the placement asks for it. Priorities that had
 * to be drawn are kept at module level, so repeated calls with the same ids give the same order.
 * The link check at the end works on the mapped card and decides whether its url stays inside the
 * app.
 */
import type { ContentCardInput } from '@/platform/engagement';
import { carries } from '@/navigation/routes/deepLinkURL';

/**
 * Derived from the mapper, so a field added there appears here by itself.
 */
export type ContentCard = ReturnType<typeof mapBrazeContentCard>;

/** A card without a priority keeps the one it drew: a carousel must not reorder when its cards come again. */
const drawnPriorities = new Map<string, number>();

/**
 * Missing, empty and '0' all count as no priority. Any other text goes through `Number`, so '9'
 * gives 9 and sorts before every drawn number.
 */
function priorityOf(id: string, given?: string): number {
  if (given && given !== '0') return Number(given);
  // The draw gives whole numbers from 100 to 999: a random 0.5 becomes 100 + 450 = 550. A number
  // drawn earlier for the id wins, and the map lives as long as the module does.
  const priority = drawnPriorities.get(id) ?? 100 + Math.floor(Math.random() * 900);
  drawnPriorities.set(id, priority);
  return priority;
}

/** Empty colours mean the widget's own. */
export function mapBrazeContentCard(card: ContentCardInput) {
  // Extras are optional on a card and their values are text, so numbers and flags are parsed
  // below.
  const extras: Partial<Record<string, string>> = card.extras ?? {};
  const { location = '', dailyDealsContentCard = '' } = extras;
  // The font sizes use `||` rather than `??` because bad text parses to NaN: 'big' gives 18 for a
  // title, and so does '0'. `isAd` wants exactly 'true'. A daily deals card loses its own title
  // and description. The tests on `location` are case-sensitive: 'shop_small_top' gives 191 / 36,
  // about 5.3 times as wide as high, other locations 191 / 76, about 2.5.
  return {
    id: card.id,
    type: card.type,
    image: card.image ?? '',
    url: card.url ?? '',
    pinned: card.pinned,
    clicked: card.clicked,
    viewed: card.viewed,
    dismissed: card.dismissed,
    dismissible: card.dismissible,
    openURLInWebView: card.openURLInWebView,
    created: card.created,
    expiresAt: card.expiresAt,
    title: dailyDealsContentCard ? '' : (card.title ?? ''),
    description: dailyDealsContentCard ? '' : (card.cardDescription ?? ''),
    cardName: extras.cardName ?? '',
    storeId: extras.storeId ?? '',
    categoryCode: extras.categorycode ?? '',
    storeType: extras.storeType,
    isAd: extras.ad === 'true',
    adText: extras.ad_text ?? '',
    backgroundColor: extras.background_color ?? '',
    titleTextColor: extras.title_text_color ?? '',
    bodyTextColor: extras.body_text_color ?? '',
    ctaBackgroundColor: extras.cta_background_color ?? '',
    ctaTextColor: extras.cta_text_color ?? '',
    ctaText: extras.cta_text ?? '',
    imageSide: extras.image_side ?? 'left',
    titleFontSize: Number(extras.title_font_size) || 18,
    bodyFontSize: Number(extras.body_font_size) || 12,
    slug: extras.slug ?? '',
    dailyDealsContentCard,
    dailyDealsContentCardVariant: extras.dailyDealsContentCardVariant ?? '',
    imageAspectRatio: location.includes('small') ? 191 / 36 : 191 / 76,
    loadImageFast: location.includes('_top') || location.includes('shop_'),
    priority: priorityOf(card.id, extras.priority),
  };
}

/** Where cards are shown, and whether they are sorted by priority there. The order is that of `splitContentCardData`. */
const isSorted = {
  shop_small_top: true,
  shop_small_bottom: true,
  shop_medium_top: true,
  shop_medium_bottom: true,
  vorpla_up_account_medium: true,
  vorpla_up_account_small: true,
  vorpla_up_membership_medium: true,
  vorpla_up_membership_small: true,
  vorpla_spend_medium_top: true,
  vorpla_spend_small_top: true,
  earn_vorpla_spend_medium_top: false,
  earn_vorpla_spend_small_top: false,
  spending_power_medium_top: true,
  user_asks_small_top: true,
  'content-cards-orders-page': false,
  collection_medium_top: true,
  collection_small_top: true,
  premium_medium_top: false,
  premium_small_top: false,
  lumivo_medium_top: false,
  lumivo_small_top: false,
  earn_medium_top: true,
  giveaways_medium_top: true,
  giveaways_small_top: true,
};

/**
 * Taken from the keys above, so a new placement is one new entry there. Its place among the keys
 * shifts the positions of those after it.
 */
export type Placement = keyof typeof isSorted;

export function cardsAt(all: readonly ContentCardInput[], placement: Placement) {
  // The card's location is lower-cased and must then equal the whole key, so keys have to be
  // written in lower case. Cards without a location, or with an unknown one, are dropped.
  const placed = all.filter(({ extras }) => extras?.location?.toLowerCase() === placement);
  const cards = placed.map(mapBrazeContentCard);
  // Sorting in place is fine here because `map` has just made a new array. Equal priorities keep
  // the order in which they came.
  if (isSorted[placement]) cards.sort((one, other) => one.priority - other.priority);
  // One card that asks for autoscroll is enough to turn it on for the whole placement.
  return { cards, autoScroll: placed.some(({ extras }) => extras.autoscroll?.toLowerCase() === 'true') };
}

/**
 * The number of keys at the head of `isSorted` that belong to the shop. The two must change
 * together.
 */
const SHOP_PLACEMENTS = 4;

/** All placements at fixed positions: the shop's four lists, their four flags, then each other list with its flag. */
export function splitContentCardData(all: readonly ContentCardInput[]): (ContentCard[] | boolean)[] {
  // `Object.keys` gives these text keys in the order they are written, and the fixed positions
  // rest on that.
  const placements = (Object.keys(isSorted) as Placement[]).map((placement) => cardsAt(all, placement));
  const shop = placements.slice(0, SHOP_PLACEMENTS);
  // Positions 0 to 3 are the shop's lists and 4 to 7 their flags. From 8 on, the placement with
  // index i has its list at 8 + (i - 4) * 2 and its flag right after.
  return [
    ...shop.map(({ cards }) => cards),
    ...shop.map(({ autoScroll }) => autoScroll),
    ...placements.slice(SHOP_PLACEMENTS).flatMap(({ cards, autoScroll }) => [cards, autoScroll]),
  ];
}

/**
 * Marks that `carries` looks for in a url; one match is enough.
 */
const ownLinks = [
  'virtualCardLink',
  'userReferralLink',
  'storeCategoryLink',
  'appLink',
  'vorplaUpLink',
  'vorplaPremium',
  'rewards',
] as const;

/** Whether the card leads to a screen of the app. */
export const checkIfNavigateToContentCard = ({ url }: Pick<ContentCard, 'url'>): boolean =>
  url.startsWith('vrpl') || ownLinks.some((mark) => carries(url, mark));
