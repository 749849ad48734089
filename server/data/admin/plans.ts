/*
 * Describes the paid plans: the banners that invite a customer to join, the benefits of Premium,
 * and two comparisons between the plans. Each topic is written once as a function of say, and the
 * helper topic runs it for English, Spanish and French before inEveryLocale assigns the results to
 * locales. Phrases that occur in several topics are small functions of say, so a benefit is worded
 * alike wherever it is promised.
 */
import { BenefitImageIDs as IDs } from '@/features/paying/plans/model/planConstants';
import type { PlanTopics } from '@/features/paying/plans/model/types';
import { inEveryLocale } from './inEveryLocale';

/**
 * Picks one of three texts. The phrases below take it as an argument because the language differs
 * between the three runs of a topic, so none of them can be a fixed string.
 */
type Say = (en: string, es: string, fr: string) => string;

/** A topic written once, with each of its texts in the three languages. */
const topic = <Name extends keyof PlanTopics>(write: (say: Say) => PlanTopics[Name]) =>
  inEveryLocale(
    write((en) => en),
    write((_en, es) => es),
    write((_en, _es, fr) => fr),
  );

/**
 * Used in the Premium banner, the Premium benefits and the plan comparison. The number of brands
 * is also written out in the first row of orbixBenefits, so a new number has to be changed in both
 * places.
 */
const brands = (say: Say) =>
  say(
    'Pay later at 350+ brands',
    'Paga después en más de 350 marcas',
    'Payez plus tard chez plus de 350 marques',
  );
/**
 * The Lumivo counterpart of the phrase above, for its banner and its list of features.
 */
const anywhere = (say: Say) =>
  say('Pay later almost anywhere', 'Paga después casi en cualquier lugar', 'Payez plus tard presque partout');
const deals = (say: Say) => say('Exclusive deals', 'Ofertas exclusivas', 'Offres exclusives');
/**
 * Names a benefit of Premium and also a row of the orbixBenefits table, where both Premium and
 * Lumivo are checked.
 */
const reschedule = (say: Say) =>
  say('An extra free reschedule', 'Un cambio de fecha gratis más', 'Un report gratuit de plus');
const support = (say: Say) => say('Priority support', 'Atención prioritaria', 'Soutien prioritaire');
/**
 * The one row of orbixBenefits that is checked for Lumivo alone, so it isn't among Premium's
 * features.
 */
const noFees = (say: Say) => say('No service fees', 'Sin cargos por servicio', 'Aucuns frais de service');

/**
 * The name between angle brackets ties each topic to its own type in PlanTopics, so a missing or
 * misspelled field is reported by the compiler. Give it the same name as the key it is stored
 * under. In orbixBenefits each row has one cell per plan, and a cell is either 'checked',
 * 'unchecked' or a text of its own. The Orbix cell of the first row is an object, because it also
 * asks for store logos.
 */
export const planTopics = {
  joinSuscriptionBannerTexts: topic<'joinSuscriptionBannerTexts'>((say) => {
    // Built once per language and used under both lumivo and lumivoCA, so the two banners can't
    // drift apart. To give Canada other words, give lumivoCA an object of its own.
    const lumivo = {
      title: say('Join Lumivo', 'Únete a Lumivo', 'Passez à Lumivo'),
      subTitle: anywhere(say),
    };
    // The last entry invites to both plans at once, so its subtitle promises just "more stores",
    // which holds for either.
    return {
      premium: { title: say('Join Premium', 'Únete a Premium', 'Passez à Premium'), subTitle: brands(say) },
      lumivo,
      lumivoCA: lumivo,
      lumivoAndPremium: {
        title: say('Join Premium or Lumivo', 'Únete a Premium o Lumivo', 'Passez à Premium ou à Lumivo'),
        subTitle: say(
          'Pay later at more stores',
          'Paga después en más tiendas',
          'Payez plus tard dans plus de magasins',
        ),
      },
    };
  }),
  vorplaPremiumBenefits: topic<'vorplaPremiumBenefits'>((say) => [
    {
      id: IDs.PAY_LATER,
      title: brands(say),
      linkText: say('Shop now', 'Comprar', 'Magasiner'),
      cancelText: say(
        'Paying later at Premium brands',
        'Pagar después en marcas Premium',
        'Payer plus tard chez les marques Premium',
      ),
    },
    {
      id: IDs.EXCLUSIVE_DEALS,
      title: deals(say),
      linkText: say('See deals', 'Ver ofertas', 'Voir les offres'),
    },
    {
      id: IDs.EXTRA_RESCHEDULE,
      title: reschedule(say),
      linkText: say('See orders', 'Ver pedidos', 'Voir les commandes'),
    },
    { id: IDs.PRIORITY_SUPPORT, title: support(say), linkText: say('Call us', 'Llámanos', 'Nous appeler') },
  ]),
  whyOrbixData: topic<'whyOrbixData'>((say) => {
    // Premium and Lumivo share this one badge, while Orbix has its own for the lowest price.
    const badge = { text: say('Best value', 'Mejor opción', 'Meilleur choix') };
    // The plans are listed as Orbix, Premium, Lumivo, and Orbix alone has a note. The features
    // should agree with the table in orbixBenefits: a plan that gains one here needs its cell
    // checked there.
    return [
      {
        name: 'Orbix',
        subscriptionType: 'orbix',
        badge: { text: say('Lowest price', 'Menor precio', 'Plus bas prix') },
        features: [
          say(
            'Pay later at Orbix stores',
            'Paga después en las tiendas Orbix',
            'Payez plus tard dans les magasins Orbix',
          ),
          deals(say),
        ],
        note: say('Cancel anytime.', 'Cancela cuando quieras.', 'Annulez en tout temps.'),
      },
      {
        name: 'Premium',
        subscriptionType: 'premium',
        badge,
        features: [brands(say), reschedule(say), support(say)],
      },
      {
        name: 'Lumivo',
        subscriptionType: 'lumivo',
        badge,
        features: [anywhere(say), noFees(say), support(say)],
      },
    ];
  }),
  orbixBenefits: topic<'orbixBenefits'>((say) => [
    {
      title: say('Where you can pay later', 'Dónde pagar después', 'Où payer plus tard'),
      basic: say('Partner stores', 'Tiendas asociadas', 'Magasins partenaires'),
      orbix: { text: say('Orbix stores', 'Tiendas Orbix', 'Magasins Orbix'), hasStoreLogos: true },
      premium: say('350+ brands', 'Más de 350 marcas', 'Plus de 350 marques'),
      lumivo: say('Almost anywhere', 'Casi en todas partes', 'Presque partout'),
    },
    { title: deals(say), basic: 'unchecked', orbix: 'checked', premium: 'checked', lumivo: 'checked' },
    { title: reschedule(say), basic: 'unchecked', orbix: 'unchecked', premium: 'checked', lumivo: 'checked' },
    { title: support(say), basic: 'unchecked', orbix: 'unchecked', premium: 'checked', lumivo: 'checked' },
    { title: noFees(say), basic: 'unchecked', orbix: 'unchecked', premium: 'unchecked', lumivo: 'checked' },
  ]),
};
