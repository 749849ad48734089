/*
 * Writes the advertisements of the demo shop as data, each with a ground, a drawing and its words
 * in three languages. The compact strings are split into words once, at load, by promo, which
 * trial also uses for its variants. Other code refers to a promo by its key: promoLanguageOf
 * reduces a locale to one of the three languages, and promoPath joins key, size and language into
 * the address of the picture. The words themselves don't travel in that address, so whatever draws
 * the picture has to find them again by key and language.
 */
import type { PromoLook, PromoSize, PromoWords } from '../pages/promoPictures';

/**
 * The one list of languages: the type below, the fields of a promo and the choice by locale all
 * follow from it. A fourth language also needs a text in every promo and a place in the parameters
 * of promo.
 */
export const promoLanguages = ['en', 'es', 'fr'] as const;
export type PromoLanguage = (typeof promoLanguages)[number];

/**
 * Words sit directly beside the look, under 'en', 'es' and 'fr', so a language picked at run time
 * can index the promo.
 */
type Promo = PromoLook & Record<PromoLanguage, PromoWords>;

/** Each language as "title | text | button". */
function promo(
  ground: Promo['ground'],
  drawing: Promo['drawing'],
  ...texts: [en: string, es: string, fr: string]
): Promo {
  // The separator is a bar with a space on both sides, and the order is fixed. A text with only
  // two parts, such as 'Small screens | Phones and watches.', gives no button. The cast is needed
  // because split returns a plain string[]; it also means that the compiler won't notice a missing
  // part or one too many.
  const [en, es, fr] = texts.map((line) => line.split(' | ') as unknown as PromoWords);
  return { ground, drawing, en, es, fr };
}

/**
 * Only the number differs between the trials. The wording is plural in all three languages, so it
 * suits two days or more. The lengths used below, 3, 7 and 14, are the same as those of trialTags
 * in plans.ts.
 */
const trial = (days: number) =>
  promo(
    'gold',
    'crown',
    `${days} days of Premium, free | More stores, more perks. | Try it free`,
    `${days} días de Premium gratis | Más tiendas, más beneficios. | Pruébalo`,
    `${days} jours de Premium gratuits | Plus de magasins et d’avantages. | Essayer`,
  );

/** What the marketing team advertises. Cards and banners name one of these. */
export const promos = {
  payInFour: promo(
    'violet',
    'bags',
    'Love it now, pay in 4 | Four payments over six weeks. | Start shopping',
    'Llévatelo hoy, paga en 4 | Cuatro pagos en seis semanas. | Comprar',
    'Craquez, payez en 4 versements | Sur six semaines. | Magasiner',
  ),
  weekend: promo(
    'forest',
    'camp',
    'Made for a weekend away | Tents, packs and jackets. | Gear up',
    'Escápate el fin de semana | Carpas, mochilas y chamarras. | Equípate',
    'Partez pour la fin de semaine | Tentes, sacs et manteaux. | S’équiper',
  ),
  cozy: promo(
    'sunset',
    'home',
    'Make it cozy at home | Lamps, throws and stoneware. | Shop home',
    'Un hogar más acogedor | Lámparas, mantas y cerámica. | Ver hogar',
    'Un chez-soi tout confort | Lampes, jetés et céramique. | Voir la maison',
  ),
  sound: promo(
    'sky',
    'headphones',
    'Turn it up for less | Headphones, speakers and more. | Shop tech',
    'Súbele al volumen | Audífonos, bocinas y más. | Ver tecnología',
    'Montez le son pour moins cher | Écouteurs, enceintes et plus. | Voir la techno',
  ),
  style: promo(
    'rose',
    'sneaker',
    'New season, new look | Fresh styles from stores you love. | Shop fashion',
    'Nueva temporada, nuevo look | Lo último de tus tiendas. | Ver moda',
    'Nouvelle saison, nouveau look | Les nouveautés de vos magasins. | Voir la mode',
  ),
  gadgets: promo(
    'sky',
    'watch',
    'Small screens | Phones and watches.',
    'Pantallas pequeñas | Teléfonos y relojes.',
    'Petits écrans | Téléphones et montres.',
  ),
  friend: promo(
    'rose',
    'gift',
    'Bring a friend | You both get a credit. | Invite',
    'Invita a alguien | Los dos reciben un crédito. | Invitar',
    'Invitez un proche | Un crédit pour vous deux. | Inviter',
  ),
  payEarly: promo(
    'mint',
    'calendar',
    'Pay early, anytime | Any payment, with no fee.',
    'Paga antes cuando quieras | Cualquier pago, sin cargo.',
    'Payez d’avance en tout temps | Tout versement, sans frais.',
  ),
  reminders: promo(
    'sky',
    'calendar',
    'Turn on notifications | Never miss a due date.',
    'Activa las notificaciones | No olvides ningún vencimiento.',
    'Activez les notifications | Ne manquez aucune échéance.',
  ),
  credit: promo(
    'mint',
    'gauge',
    'Build your credit | Payments on time count. | See how',
    'Construye tu crédito | Pagar a tiempo cuenta. | Ver cómo',
    'Bâtissez votre crédit | Payer à temps, ça compte. | Voir comment',
  ),
  limit: promo(
    'sky',
    'gauge',
    'Raise your limit | Pay on time, and link a bank.',
    'Aumenta tu límite | Paga a tiempo y vincula un banco.',
    'Haussez votre limite | Payez à temps et liez un compte.',
  ),
  spend: promo(
    'violet',
    'coins',
    'Use your credit | It comes off your next order.',
    'Usa tu crédito | Se descuenta de tu próximo pedido.',
    'Utilisez votre crédit | Il réduit votre prochain achat.',
  ),
  earn: promo(
    'forest',
    'coins',
    'Three ways to earn | Shop, dine and refuel.',
    'Tres formas de ganar | Compra, come y carga gasolina.',
    'Trois façons de gagner | Achats, restos et essence.',
  ),
  giveaway: promo(
    'sunset',
    'gift',
    'Win a weekend | Three steps to enter.',
    'Gana un fin de semana | Participa en tres pasos.',
    'Gagnez une escapade | Participez en trois étapes.',
  ),
  points: promo(
    'violet',
    'coins',
    'Pay on time, get points | Turn them into credit.',
    'Paga a tiempo y suma puntos | Conviértelos en crédito.',
    'Payez à temps, gagnez des points | Changez-les en crédit.',
  ),
  lumivo: promo(
    'violet',
    'card',
    'Your card goes far | Pay in 4 almost anywhere.',
    'Tu tarjeta llega lejos | Paga en 4 casi en todas partes.',
    'Votre carte va loin | Payez en quatre fois presque partout.',
  ),
  card: promo(
    'sunset',
    'card',
    'One card, so many stores | Pay in 4 online and in person. | See your card',
    'Una tarjeta, muchas tiendas | Paga en 4 donde compres. | Ver tu tarjeta',
    'Une carte, tant de magasins | En ligne comme sur place. | Voir ma carte',
  ),
  premium: promo(
    'gold',
    'crown',
    'Shop more with Premium | More stores, more perks. | Join Premium',
    'Compra más con Premium | Más tiendas, más beneficios. | Únete',
    'Magasinez plus avec Premium | Plus de magasins et d’avantages. | Adhérer',
  ),
  perks: promo(
    'gold',
    'crown',
    'Your Premium perks | Make the most of your plan. | See perks',
    'Tus beneficios Premium | Aprovecha tu plan al máximo. | Ver beneficios',
    'Vos avantages Premium | Profitez de votre forfait. | Les voir',
  ),
  premiumYear: promo(
    'gold',
    'crown',
    'A year of Premium, in four | More stores, more perks. | Join Premium',
    'Un año de Premium, en 4 pagos | Más tiendas, más beneficios. | Únete',
    'Un an de Premium, en quatre fois | Plus de magasins et d’avantages. | Adhérer',
  ),
  trial3: trial(3),
  trial7: trial(7),
  trial14: trial(14),
};

/**
 * Taken from the keys, so a name that isn't in promos fails to compile. The key is also part of
 * the picture's address, and renaming one changes that address.
 */
export type PromoName = keyof typeof promos;

/**
 * Compares only the start of the locale, with case: 'es-US' gives 'es' and 'fr-CA' gives 'fr'. A
 * locale that starts with none of the three, or an empty one, falls back to English.
 */
export const promoLanguageOf = (locale: string): PromoLanguage =>
  promoLanguages.find((language) => locale.startsWith(language)) ?? 'en';

/**
 * English is used when the caller passes no language, so localized pages have to hand over the
 * result of promoLanguageOf. For 'weekend' in French the address starts with
 * /pages/images/promos/weekend/ and ends in /fr.svg, with the size between them.
 */
export const promoPath = (name: PromoName, size: PromoSize, language: PromoLanguage = 'en') =>
  `/pages/images/promos/${name}/${size}/${language}.svg`;
