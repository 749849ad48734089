/*
 * Writes the content of the earn tab: the ways to earn, the bonus callouts, the onboarding slides
 * and the fine print of offers. Each piece is a function that takes a say function and calls it
 * with a text in three languages. inLanguages runs that function once per language, with a say
 * that returns just that language's text, and inEveryLocale spreads the three results over four
 * locales. The results are computed once, when the module loads.
 */
import type { EarnTabOnboardingContent } from '@/features/rewards/earn/onboarding/onboardingHelpers';
import type { BonusCallout } from '@/features/rewards/earn/lists/boostHelpers';
import type { FineprintByLocale } from '@/features/rewards/earn/offerDetails/offerTexts';
import type { WaysToEarnItem } from '@/features/rewards/earn/model/types';
import { promoPath } from '../promos';
import { inEveryLocale } from './inEveryLocale';

/**
 * Takes the same text in three languages and returns one of them. Which one is decided by
 * inLanguages, so a writer has to use the say it was given and pass the texts in the order
 * English, Spanish, French.
 */
type Say = (en: string, es: string, fr: string) => string;

/** Written once, with each text in the three languages. */
const inLanguages = <T>(write: (say: Say) => T) =>
  inEveryLocale(
    write((en) => en),
    write((_en, es) => es),
    write((_en, _es, fr) => fr),
  );

/** The link is the same on every phone. */
const way = (
  source: string,
  link: string,
  texts: Pick<WaysToEarnItem, 'title' | 'body' | 'pill' | 'shortcut_title'> & Partial<WaysToEarnItem>,
): WaysToEarnItem => ({
  source,
  open_url_in_web_view: true,
  android_link: link,
  ios_link: link,
  ...texts,
});

/**
 * The two ways offered in both countries. They are a list of their own so that the US list can
 * spread them in and Canada can use them alone. The order in the list is kept in the result.
 */
const waysForBoth = (say: Say) => [
  way('cashback', 'https://shop.vorpla.example/cashback', {
    title: say('Shop with cashback', 'Compra con cash back', 'Magasinez avec remise'),
    body: say(
      'Start at a store here, and part of the price comes back.',
      'Entra a una tienda desde aquí y parte del precio vuelve a ti.',
      'Entrez dans un magasin à partir d’ici, et une partie du prix vous revient.',
    ),
    pill: say('Up to 9% back', 'Hasta 9% de vuelta', 'Jusqu’à 9 % de remise'),
    shortcut_title: say('Shops', 'Tiendas', 'Magasins'),
  }),
  way('referral', 'vrpl://user-referrals', {
    title: say('Invite a friend', 'Invita a un amigo', 'Invitez un ami'),
    body: say(
      'You both get a credit, yours after their first purchase.',
      'Ambos reciben un crédito, el tuyo después de su primera compra.',
      'Vous recevez chacun un crédit, le vôtre après son premier achat.',
    ),
    pill: say('Earn $20', 'Gana $20', 'Gagnez 20 $'),
    shortcut_title: say('Invite', 'Invitar', 'Inviter'),
  }),
];

/**
 * The full US list: the map offers, dining and games come first, then the two shared ways, then
 * the lessons. A text given without say, like 'Gas' or '25¢/gal', is the same in each language.
 */
const waysInUS = (say: Say) => [
  way('upside', 'vrpl://map-offers', {
    title: say('Gas, food and groceries', 'Gasolina, comida y supermercados', 'Essence, restos et épiceries'),
    body: say(
      'Claim an offer on the map, pay at the store, and check in.',
      'Activa una oferta en el mapa, paga en la tienda y confirma tu compra.',
      'Réservez une offre sur la carte, payez au magasin et confirmez.',
    ),
    pill: say('Up to 25¢ a gallon', 'Hasta 25¢ por galón', 'Jusqu’à 25 ¢ le gallon'),
    feature_badge_text: say('Most popular', 'Lo más popular', 'Le plus populaire'),
    shortcut_title: 'Gas',
    shortcut_pill: '25¢/gal',
  }),
  // Only a shortcut: it opens the map by itself.
  way('dining', '', { title: '', body: '', pill: '', shortcut_title: 'Dining' }),
  way('adjoe', 'https://games.vorpla.example/catalog?placement=earn_tab', {
    title: say('Play and earn', 'Juega y gana', 'Jouez et gagnez'),
    body: say(
      'Try new games and earn for the time you play.',
      'Prueba juegos nuevos y gana por el tiempo que juegues.',
      'Essayez de nouveaux jeux et gagnez selon votre temps de jeu.',
    ),
    pill: say('Earn every day', 'Gana todos los días', 'Gagnez chaque jour'),
    shortcut_title: say('Games', 'Juegos', 'Jeux'),
  }),
  ...waysForBoth(say),
  way('lessons', 'vrpl://tallyra', {
    title: say('Learn about money', 'Aprende sobre dinero', 'Apprenez à gérer votre argent'),
    body: say(
      'Short lessons that give you points.',
      'Lecciones cortas que te dan puntos.',
      'De courtes leçons qui vous donnent des points.',
    ),
    pill: say('100 points a lesson', '100 puntos por lección', '100 points par leçon'),
    shortcut_title: say('Lessons', 'Lecciones', 'Leçons'),
  }),
];

/**
 * Also yields a French version of the US list under fr-CA, and an English one under en-CA. Both
 * are replaced in earnTopics.
 */
const ways = inLanguages(waysInUS);
/**
 * Covers the US locales too, but just its en-CA and fr-CA entries are used.
 */
const waysInCanada = inLanguages(waysForBoth);

/**
 * The offer's amount and category aren't known here. The double braces are plain text, not a
 * template of this language, so they reach the app unfilled and must be spelled alike in each
 * translation.
 */
const callout = (say: Say): BonusCallout => {
  // Shared by the details and the list of an offer, while the landing page has a title of its own
  // that names the category as well.
  const title = say(
    '{{offer_amount}} more on your first visit',
    '{{offer_amount}} más en tu primera visita',
    '{{offer_amount}} de plus à votre première visite',
  );
  const subtitle = say(
    'Bonus on {{offer_category}}',
    'Bono en {{offer_category}}',
    'Prime : {{offer_category}}',
  );
  // Spread into all three places, so one change of colour or icon reaches each of them, and
  // is_visible switches them together.
  const look = { is_visible: true, color: '#FFF0D6', icon: 'U+2605' };
  // The landing entry has no subtitle, because its title already holds both the amount and the
  // category.
  return {
    earn_landing: {
      ...look,
      title: say(
        'Bonus: {{offer_amount}} on {{offer_category}}',
        'Bono: {{offer_amount}} en {{offer_category}}',
        'Prime : {{offer_amount}}, {{offer_category}}',
      ),
    },
    upside_offer_details: { ...look, title, subtitle },
    upside_offer_list: { ...look, title, subtitle },
  };
};

/**
 * The slides are listed in the order gas and shopping, how to claim, then games. The last one
 * alone has a tos_cookie, a link and a disclaimer, since it asks the customer to accept the games
 * partner's terms. Move these fields together if that slide changes.
 */
const onboarding = (say: Say): EarnTabOnboardingContent => ({
  slides: [
    {
      image: promoPath('earn', 'square'),
      title: say('Earn while you live your life', 'Gana con lo de todos los días', 'Gagnez au quotidien'),
      subtitle: say(
        'Gas, food, groceries and games give you credit to spend in the app.',
        'Gasolina, comida, supermercados y juegos te dan crédito para gastar en la app.',
        'Essence, restos, épiceries et jeux vous donnent des crédits à dépenser dans l’appli.',
      ),
    },
    {
      image: promoPath('card', 'square'),
      title: say('Claim first, then pay', 'Primero activa, luego paga', 'Réservez, puis payez'),
      subtitle: say(
        'Pick an offer, pay at the store as you always do, and check in.',
        'Elige una oferta, paga en la tienda como siempre y confirma tu compra.',
        'Choisissez une offre, payez au magasin comme d’habitude et confirmez.',
      ),
    },
    {
      tos_cookie: 'adjoe_tos',
      image: promoPath('giveaway', 'square'),
      title: say('Earn by playing', 'Gana jugando', 'Gagnez en jouant'),
      subtitle: say(
        'Our games partner counts the time you play and pays you for it.',
        'Nuestro socio de juegos cuenta el tiempo que juegas y te paga por él.',
        'Notre partenaire de jeux compte votre temps de jeu et le récompense.',
      ),
      link: '/pages/legal/games',
      link_text: say(
        'Terms of the games partner',
        'Términos del socio de juegos',
        'Conditions du partenaire de jeux',
      ),
      disclaimer: say(
        'By continuing you accept these terms.',
        'Al continuar, aceptas estos términos.',
        'En continuant, vous acceptez ces conditions.',
      ),
    },
  ],
});

/**
 * Returns a list with one entry per type of offer, each joining the general claim rule to the rule
 * for that type.
 */
const finePrint = (say: Say) => {
  // Opens the text of each type, so it must be true for all of them. A rule for just some types
  // belongs in inStore or gas.
  const claim = say(
    'Claim the offer before you pay, and pay before the time is up. One visit counts once.',
    'Activa la oferta antes de pagar y paga antes de que se acabe el tiempo. Cada visita cuenta una vez.',
    'Réservez l’offre avant de payer, et payez avant la fin du délai. Une visite compte une seule fois.',
  );
  // Used for groceries, restaurants and convenience stores.
  const inStore = say(
    'Taxes, tips, deliveries and gift cards don’t count.',
    'No cuentan los impuestos, las propinas, las entregas ni las tarjetas de regalo.',
    'Les taxes, pourboires, livraisons et cartes-cadeaux ne comptent pas.',
  );
  // Names the gallon limit, so it is kept apart from the in-store rule.
  const gas = say(
    'Counts for up to 50 gallons. Things from the shop don’t count.',
    'Cuenta hasta 50 galones. Lo que compres en la tienda no cuenta.',
    'Valable jusqu’à 50 gallons. Les achats au magasin ne comptent pas.',
  );
  // The keys are the offer types and become offer_type in the result. The combined type follows
  // the gas rule, not the in-store one, so purchases inside the shop are excluded there as well.
  const terms = {
    grocery: inStore,
    restaurant: inStore,
    gas,
    convenience: inStore,
    gas_convenience_combined: gas,
  };
  // Object.entries keeps the order of terms, so grocery comes first. For gas the text is the claim
  // rule, a space, and "Counts for up to 50 gallons. Things from the shop don’t count."
  return Object.entries(terms).map(([offer_type, text]) => ({ offer_type, text: `${claim} ${text}` }));
};

/**
 * For the ways to earn, the US lists are spread first and the Canadian ones written over them. So
 * en-US and es-US get all six ways, and en-CA and fr-CA get two, cashback and referral. Put the
 * other way round, Canada would be offered the US list. For the callouts the locale keys are
 * lowered, so 'en-US' becomes 'en-us', and a lookup with the usual spelling finds nothing.
 */
export const earnTopics = {
  waysToEarn: { ...ways, 'en-CA': waysInCanada['en-CA'], 'fr-CA': waysInCanada['fr-CA'] },
  /** This one's locales are in lower case. */
  earnTabBonusCallout: Object.fromEntries(
    Object.entries(inLanguages(callout)).map(([locale, texts]) => [locale.toLowerCase(), texts]),
  ),
  earnTabOnboardingModal: inLanguages(onboarding),
  upsideOfferFineprintsByType: inLanguages(finePrint) satisfies FineprintByLocale,
};
