/*
 * Serves the prize draws of the demo: their texts in three languages, their periods, last winners
 * and each shopper's progress. A giveaway is put together on request from its id, with dates
 * worked out at that moment. What a shopper has done lives in one participation record, and the
 * status and the number of entries are derived from it together with the shopper's orders, never
 * stored. The helpers for markup stand above the texts because those are built while the module
 * loads.
 */
import type {
  GiveawayContent,
  GiveawaySubscriptionsStatus,
  GiveawayWinner,
  MarketingGiveaway,
} from '@/features/rewards/earn/model/giveawayTypes';
import { OrderStatus } from '../orderBook';
import { perShopper } from '../perShopper';
import type { Shopper } from '../state';
import { dueInDays, timeText } from '../time';

/**
 * Joined with an empty separator, since an array put straight into a template would show commas
 * between the items.
 */
const steps = (items: string[]) =>
  `<ul class="main-ul">${items.map((item) => `<li><span>${item}</span></li>`).join('')}</ul>`;

/**
 * For texts that don't depend on whether the shopper has a plan: the same markup goes under all
 * three keys that the app may pick from.
 */
const forEverybody = (html: string) => ({ subscribed: html, eligible: html, non_eligible: html });

/**
 * Midnight UTC on the first day of a month, with 0 for the current one.
 */
const startOfMonth = (monthsFromNow: number) => {
  const now = new Date();
  // Date.UTC carries surplus months into the next year, so December needs no case of its own:
  // month 11 plus 1 gives the first of January.
  return timeText(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + monthsFromNow, 1));
};

/**
 * One giveaway is running, one starts in six days and lasts thirty, and one ended three days ago.
 * They are functions so that a server that runs for weeks doesn't keep the dates of its start.
 */
const periods: Record<string, () => [start: string, end: string]> = {
  // As its terms say.
  '1': () => [startOfMonth(0), startOfMonth(1)],
  '2': () => [dueInDays(6), dueInDays(36)],
  '3': () => [dueInDays(-45), dueInDays(-3)],
};

/** Only for members of a programme that no demo shopper is in. */
export const closedGiveaway = '4';

/**
 * What a translation has to supply. The two fields left out depend on the giveaway's id and the
 * language of its picture, and giveawayNamed adds them.
 */
type Texts = Omit<GiveawayContent, 'giveaway_id' | 'image_url'>;

/**
 * The complete set, on which the other languages build. The percent-marked dates in the terms are
 * passed on as they stand; nothing here fills them in.
 */
const english: Texts = {
  title: 'Win a weekend away',
  body: 'Two nights for two, wherever you like.',
  winners_title: 'Last month’s winners',
  terms_title: 'Terms',
  terms:
    '<p>No purchase necessary. One winner is drawn from all entries made from %FIRST_DATE_CURRENT_MONTH% to %LAST_DATE_CURRENT_MONTH%. Open to residents of the US and Canada who are 18 or older. <a href="https://www.vorpla.example/pages/legal/rewards">Read all terms</a></p>',
  entry_count_text: 'Your entries',
  entry_count_incomplete_text: 'Waiting for you',
  step1_title: 'Get our emails',
  step1_subtitle: 'Offers, and news of the draw',
  step1_modal_title: 'Get our emails?',
  step1_modal_body: 'We’ll write about offers and the draw. You can stop it at any time.',
  step1_modal_left_cta: 'Not now',
  step1_modal_right_cta: 'Subscribe',
  step1_braze_event: 'giveaway_email_step',
  step2_title: 'Get our texts',
  step2_subtitle: 'We text the winner first',
  step2_modal_title: 'Get our texts?',
  step2_modal_body: 'Up to four texts a month to your phone number. Reply STOP to end them.',
  step2_modal_left_cta: 'Not now',
  step2_modal_right_cta: 'Subscribe',
  step2_braze_event: 'giveaway_sms_step',
  step3_title: 'Make a purchase',
  step3_subtitle: 'Not needed, but it adds entries',
  step3_braze_event: 'giveaway_purchase_step',
  step3_deep_link: 'vrpl://shop.vorpla.example/top-brands',
  cta_incomplete_text: 'Finish steps 1 and 2',
  cta_ready_text: 'Enter the draw',
  cta_email_sent_text: 'Confirm in your email',
  how_to_enter_complete: {
    subscribed: '<h2>You’re in</h2><p>Your plan doubles your entries. Good luck!</p>',
    eligible: '<h2>You’re in</h2><p>Join a plan to double your entries.</p>',
    non_eligible: '<h2>You’re in</h2><p>Good luck! Each purchase adds more entries.</p>',
  },
  how_to_enter_not_complete: forEverybody(
    `<h2>How to enter</h2>${steps(['Subscribe to our emails and texts.', 'Press the button below.'])}`,
  ),
  subscription_join_cta_text: 'See the plans',
  subscription_join_text_link: 'vrpl://subscriptions/signup',
  earn_tab_cta_text: 'More ways to earn',
  earn_tab_text_link: 'vrpl://earn',
};

/**
 * Event names and links come from the English set, as they are the same in every language. A text
 * added only there also shows up here in English, and the type check doesn't complain about it.
 */
const spanish: Texts = {
  ...english,
  title: 'Gana un fin de semana',
  body: 'Dos noches para dos, donde tú quieras.',
  winners_title: 'Ganadores del mes pasado',
  terms_title: 'Términos',
  terms:
    '<p>No se requiere compra. Se sortea un premio entre todas las participaciones del %FIRST_DATE_CURRENT_MONTH% al %LAST_DATE_CURRENT_MONTH%. Solo para residentes de EE. UU. y Canadá mayores de 18 años. <a href="https://www.vorpla.example/pages/legal/rewards">Lee todos los términos</a></p>',
  entry_count_text: 'Tus participaciones',
  entry_count_incomplete_text: 'Te esperan',
  step1_title: 'Recibe nuestros correos',
  step1_subtitle: 'Ofertas y noticias del sorteo',
  step1_modal_title: '¿Recibir nuestros correos?',
  step1_modal_body: 'Te escribiremos sobre ofertas y el sorteo. Puedes cancelarlo cuando quieras.',
  step1_modal_left_cta: 'Ahora no',
  step1_modal_right_cta: 'Suscribirme',
  step2_title: 'Recibe nuestros mensajes',
  step2_subtitle: 'Avisamos primero por mensaje',
  step2_modal_title: '¿Recibir nuestros mensajes?',
  step2_modal_body: 'Hasta cuatro mensajes al mes. Responde STOP para cancelar.',
  step2_modal_left_cta: 'Ahora no',
  step2_modal_right_cta: 'Suscribirme',
  step3_title: 'Haz una compra',
  step3_subtitle: 'No es necesario, pero suma participaciones',
  cta_incomplete_text: 'Completa los pasos 1 y 2',
  cta_ready_text: 'Participar en el sorteo',
  cta_email_sent_text: 'Confirma en tu correo',
  how_to_enter_complete: {
    subscribed: '<h2>Ya participas</h2><p>Tu plan duplica tus participaciones. ¡Suerte!</p>',
    eligible: '<h2>Ya participas</h2><p>Únete a un plan para duplicar tus participaciones.</p>',
    non_eligible: '<h2>Ya participas</h2><p>¡Suerte! Cada compra suma participaciones.</p>',
  },
  how_to_enter_not_complete: forEverybody(
    `<h2>Cómo participar</h2>${steps(['Suscríbete a los correos y mensajes.', 'Presiona el botón de abajo.'])}`,
  ),
  subscription_join_cta_text: 'Ver los planes',
  earn_tab_cta_text: 'Más formas de ganar',
};

/**
 * Laid over the English set in the same way as the Spanish one, so event names and links need
 * changing in one place only.
 */
const french: Texts = {
  ...english,
  title: 'Gagnez une escapade',
  body: 'Deux nuits pour deux, où bon vous semble.',
  winners_title: 'Gagnants du mois dernier',
  terms_title: 'Modalités',
  terms:
    '<p>Aucun achat requis. Un gagnant est tiré parmi toutes les participations du %FIRST_DATE_CURRENT_MONTH% au %LAST_DATE_CURRENT_MONTH%. Réservé aux résidents du Canada et des États-Unis âgés de 18 ans ou plus. <a href="https://www.vorpla.example/pages/legal/rewards">Lire toutes les modalités</a></p>',
  entry_count_text: 'Vos participations',
  entry_count_incomplete_text: 'En attente',
  step1_title: 'Recevez nos courriels',
  step1_subtitle: 'Des offres et des nouvelles du tirage',
  step1_modal_title: 'Recevoir nos courriels?',
  step1_modal_body:
    'Nous vous écrirons au sujet des offres et du tirage. Vous pouvez vous désabonner en tout temps.',
  step1_modal_left_cta: 'Pas maintenant',
  step1_modal_right_cta: 'M’abonner',
  step2_title: 'Recevez nos textos',
  step2_subtitle: 'Le gagnant est prévenu par texto',
  step2_modal_title: 'Recevoir nos textos?',
  step2_modal_body: 'Jusqu’à quatre textos par mois. Répondez ARRET pour y mettre fin.',
  step2_modal_left_cta: 'Pas maintenant',
  step2_modal_right_cta: 'M’abonner',
  step3_title: 'Faites un achat',
  step3_subtitle: 'Facultatif, mais il ajoute des participations',
  cta_incomplete_text: 'Terminez les étapes 1 et 2',
  cta_ready_text: 'Participer au tirage',
  cta_email_sent_text: 'Confirmez par courriel',
  how_to_enter_complete: {
    subscribed: '<h2>C’est fait</h2><p>Votre forfait double vos participations. Bonne chance!</p>',
    eligible: '<h2>C’est fait</h2><p>Joignez un forfait pour doubler vos participations.</p>',
    non_eligible: '<h2>C’est fait</h2><p>Bonne chance! Chaque achat ajoute des participations.</p>',
  },
  how_to_enter_not_complete: forEverybody(
    `<h2>Comment participer</h2>${steps(['Abonnez-vous aux courriels et aux textos.', 'Appuyez sur le bouton ci-dessous.'])}`,
  ),
  subscription_join_cta_text: 'Voir les forfaits',
  earn_tab_cta_text: 'D’autres façons de gagner',
};

/**
 * Used both for the limit the app is told and for the count in entriesOf, so the two agree. A
 * shopper who has entered and has three orders, one of them cancelled, has 2 + 1 = 3 entries; 120
 * orders still give 100.
 */
export const MAX_ENTRIES = 100;

export const slugOf = (id: string) => `weekend-${id}`;

/**
 * Gives undefined for an id without a period, which includes the closed giveaway. The variant is
 * passed through as asked, and a blank one is answered as A.
 */
export function giveawayNamed(id: string, abVariant: string): MarketingGiveaway | undefined {
  // Asks for own keys only. A plain lookup of an id such as "toString" would find the method that
  // every object inherits and call it as if it were a period.
  if (!Object.hasOwn(periods, id)) return undefined;
  const [start, end] = periods[id]();
  // The variant's change stands after the texts so that it wins over their body. B differs from A
  // in nothing but that field.
  const contentIn = (texts: Texts, language: string): GiveawayContent => ({
    ...texts,
    ...(abVariant === 'B' && { body: '' }),
    giveaway_id: Number(id),
    image_url: `/pages/images/promos/giveaway/medium/${language}.svg`,
  });
  // Content is keyed by locale, not by language: both English locales get the same texts and
  // picture, while Spanish is offered for the US and French for Canada.
  return {
    start_time_utc: start,
    end_time_utc: end,
    ab_variant: abVariant || 'A',
    giveaway_slugs: [{ slug: slugOf(id), max_entries: MAX_ENTRIES }],
    giveaway_config: {
      'en-US': contentIn(english, 'en'),
      'en-CA': contentIn(english, 'en'),
      'es-US': contentIn(spanish, 'es'),
      'fr-CA': contentIn(french, 'fr'),
      global: {
        subscribed_cohorts: ['vorpla_premium_member', 'vorpla_lumivo_member'],
        eligible_cohorts: ['vorpla_premium_preview', 'vorpla_lumivo_preview'],
      },
    },
  };
}

/**
 * Each pair is the name and the quote, in that order. Ids count from 1, and only the first winner
 * has a picture.
 */
export const winners: GiveawayWinner[] = [
  ['Maya R.', 'Two nights by the lake, and I almost deleted the email!'],
  ['Jon T.', 'I never win anything. Now I do.'],
].map(([external_identifier, quote_text], i) => ({
  id: i + 1,
  quote_text,
  image_url: i === 0 ? '/pages/images/avatars/hiker.svg' : '',
  external_identifier,
  winner_type: 'Weekend away',
}));

/**
 * The two subscriptions hold for all giveaways at once, whereas entering is recorded for each.
 * Someone subscribed for giveaway 1 is therefore ready for giveaway 2 as well.
 */
interface Participation {
  hasEmails: boolean;
  hasTexts: boolean;
  /** Ids of giveaways. */
  entered: Set<string>;
}

/**
 * The starting record is made by a function so that each one gets a Set of its own. Ids go in as
 * strings, since a Set wouldn't match the number 1 with "1".
 */
export const participationOf = perShopper((): Participation => ({
  hasEmails: false,
  hasTexts: false,
  entered: new Set(),
}));

/**
 * Cancelled orders don't count, so cancelling one also takes back the entry it brought.
 */
const purchasesOf = ({ orders }: Shopper) =>
  orders.filter((order) => order.current_order_status_code !== OrderStatus.cancelled).length;

export function subscriptionsOf(shopper: Shopper, id: string): GiveawaySubscriptionsStatus {
  const { hasEmails, hasTexts, entered } = participationOf(shopper);
  // Both subscriptions are needed for "ready"; a purchase plays no part, in keeping with the
  // terms. This is only the status before entering, and the next step replaces it for a giveaway
  // already entered, even if a subscription has ended since.
  let overall_status: GiveawaySubscriptionsStatus['overall_status'] =
    hasEmails && hasTexts ? 'ready' : 'incomplete';
  // Entering is confirmed by e-mail. Whoever has confirmed their address already needn't.
  if (entered.has(id)) overall_status = shopper.emailVerified ? 'complete' : 'email_sent';
  // The status follows the address: an entry with an unconfirmed one reads "email_sent", and
  // becomes "complete" once emailVerified is set, without any change to the participation.
  return {
    is_email_subscribed: hasEmails,
    is_sms_subscribed: hasTexts,
    has_purchase_order: purchasesOf(shopper) > 0,
    overall_status,
  };
}

/** One for entering, and one for each purchase. */
export const entriesOf = (shopper: Shopper, id: string) =>
  Math.min(MAX_ENTRIES, purchasesOf(shopper) + Number(participationOf(shopper).entered.has(id)));
