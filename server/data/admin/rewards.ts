/*
 * Writes the texts of the rewards: the benefits of each payment streak tier, the messages for
 * streak events, and the small print under a customer's credit. benefitTable combines the benefits
 * with the list of tiers and gives each tier all it has earned so far. eventTexts and smallPrint
 * fix the shape of their topics, so that each language supplies just its words. The tiers and the
 * kinds of spend are imported, so their ids and tags are not repeated here.
 */
import { spendKinds } from '../spends';
import { tiers } from '../streaks';
import { inEveryLocale } from './inEveryLocale';

/**
 * A title with the line below it. In the benefits these come in threes, in the order English,
 * Spanish, French, and are picked by that position.
 */
type Wording = [title: string, subText: string];

/** Each is held from its tier upwards. */
const benefits: { from: number; icon: string; benefitType: string; inCanada: boolean; words: Wording[] }[] = [
  {
    from: 1,
    icon: 'event',
    benefitType: 'reschedule',
    inCanada: true,
    words: [
      ['Flexible dates', 'Move a payment when you need to.'],
      ['Fechas flexibles', 'Cambia la fecha de un pago cuando lo necesites.'],
      ['Dates flexibles', 'Déplacez un versement au besoin.'],
    ],
  },
  {
    from: 2,
    icon: 'group-add',
    benefitType: 'referral',
    inCanada: true,
    words: [
      ['Invite friends', 'You both get a credit, yours after their first order.'],
      ['Invita a tus amigos', 'Ambos reciben un crédito, el tuyo tras su primer pedido.'],
      ['Invitez vos amis', 'Un crédit pour chacun, le vôtre après leur première commande.'],
    ],
  },
  {
    from: 3,
    icon: 'workspace-premium',
    benefitType: 'subscription',
    inCanada: true,
    words: [
      ['Membership offers', 'See the plans available to you.'],
      ['Ofertas de membresía', 'Mira los planes disponibles para ti.'],
      ['Offres d’abonnement', 'Voyez les forfaits qui vous sont offerts.'],
    ],
  },
  {
    from: 4,
    icon: 'money-off',
    benefitType: 'fee',
    inCanada: false,
    words: [
      ['A fee forgiven', 'We waive one failed-payment fee.'],
      ['Un cargo perdonado', 'Te perdonamos un cargo por pago fallido.'],
      ['Des frais annulés', 'Nous annulons une fois les frais de paiement refusé.'],
    ],
  },
  {
    from: 5,
    icon: 'support-agent',
    benefitType: 'support',
    inCanada: true,
    words: [
      ['Priority support', 'Your questions are answered first.'],
      ['Atención prioritaria', 'Respondemos primero tus preguntas.'],
      ['Soutien prioritaire', 'Vos questions passent en premier.'],
    ],
  },
  {
    from: 6,
    icon: 'local-offer',
    benefitType: 'deals',
    inCanada: true,
    words: [
      ['Early deals', 'See new deals before anybody else.'],
      ['Ofertas anticipadas', 'Descubre las ofertas antes que nadie.'],
      ['Aubaines en primeur', 'Voyez les aubaines avant tout le monde.'],
    ],
  },
];

/**
 * In the same order as the words of a benefit. benefitTable uses the position in this list as the
 * language number, so reordering it would put a subheading above benefits in another language.
 */
const subheadings = [
  'Pay on time to climb. Each tier keeps the benefits of those below it.',
  'Paga a tiempo para subir. Cada nivel conserva los beneficios de los anteriores.',
  'Payez à temps pour monter. Chaque niveau garde les avantages des précédents.',
];

/**
 * Takes the benefits as an argument, so one function serves both the full list and the shorter
 * Canadian one. The result has, per locale, a subheading and one entry per tier, keyed by the
 * tier's cohort_tag.
 */
function benefitTable(offered: typeof benefits) {
  // The map gives exactly one table per subheading, which is why it can be taken apart into three
  // names. The tiers are spread next to the subheading, so no cohort_tag may be called
  // 'subheading'.
  const [en, es, fr] = subheadings.map((subheading, language) => ({
    subheading,
    ...Object.fromEntries(
      tiers.map(({ id, cohort_tag }) => {
        // A tier holds each benefit whose "from" is not above its id. With id 3 these are
        // reschedule, referral and subscription. In Canada id 4 gives the same three, because the
        // benefit that starts there isn't offered. The order of the benefits list is kept.
        const benefit = offered
          .filter(({ from }) => from <= id)
          .map(({ icon, benefitType, words }) => ({
            icon,
            benefitType,
            title: words[language][0],
            subText: words[language][1],
          }));
        // The list sits in an object under the name benefit, even when it has several entries or
        // none.
        return [cohort_tag, { benefit }];
      }),
    ),
  }));
  return inEveryLocale(en, es, fr);
}

/**
 * The strings are matched by position, so each language must list them in this order. Two events
 * reuse a text: reset says the same as downgrade, and reset_timer the same as timeout. In English
 * a reset therefore reads "A payment was missed".
 */
const eventTexts = (
  [points_added, paid_late, pending]: string[],
  [upgrade, downgrade, timeout]: string[],
) => ({
  payment_event: { points_added, paid_late, pending },
  tier_change: { upgrade, downgrade, timeout, reset: downgrade, reset_timer: timeout },
});

/** By where the spend or cashback came from. An empty link is the app's own: it moves the credit to the balance. */
const smallPrint = (cashback: string, move: string, confirmed: string, gas: string, learnMore: string) => {
  // Label and link are optional and become empty strings. Pending cashback leaves out both and so
  // has just a text, while available cashback has a label with an empty link.
  const entry = (source_type_ID: number, text: string, show_link_as = '', link = '') => ({
    source_type_ID,
    text,
    show_link_as,
    link,
  });
  // Sorted by whether the credit can be spent yet. Cashback is in both groups with different
  // texts, and gas and dining is in the pending one alone, with a link to the page that explains
  // it.
  return {
    available: [entry(spendKinds.cashback.id, cashback, move)],
    pending: [
      entry(spendKinds.cashback.id, confirmed),
      entry(spendKinds.gasAndDining.id, gas, learnMore, '/pages/about'),
    ],
  };
};

/**
 * The five arguments of smallPrint are all strings, so a swapped pair would compile: they are the
 * cashback text, its button, the pending cashback text, the gas text and its link label. The two
 * benefit tables each cover all four locales and differ in their benefits: the Canadian one lacks
 * the forgiven fee.
 */
export const rewardTopics = {
  spendSlideUpModalDisclaimer: inEveryLocale(
    smallPrint(
      'Cashback can also move to your Vorpla balance, which never expires.',
      'Move it to my balance',
      'It is yours once the store has confirmed your order, usually within 45 days.',
      'We’re checking your purchase. The amount is set once that is done.',
      'How it works',
    ),
    smallPrint(
      'Tu cash back también puede pasar a tu saldo Vorpla, que no vence.',
      'Pasarlo a mi saldo',
      'Será tuyo cuando la tienda confirme tu pedido, normalmente en 45 días.',
      'Estamos revisando tu compra. Después sabrás el monto.',
      'Cómo funciona',
    ),
    smallPrint(
      'Une remise peut aussi devenir du solde Vorpla, qui n’expire pas.',
      'La transférer à mon solde',
      'Elle est à vous dès que le magasin confirme la commande, en général sous 45 jours.',
      'Nous vérifions votre achat. Le montant sera connu ensuite.',
      'Comment ça marche',
    ),
  ),
  paymentStreakBenefitsWithLocale: benefitTable(benefits),
  paymentStreakCABenefitsWithLocale: benefitTable(benefits.filter(({ inCanada }) => inCanada)),
  paymentStreaksEventTexts: inEveryLocale(
    eventTexts(
      ['Paid on time', 'Paid late', 'Counts once it clears'],
      ['Your payments paid off', 'A payment was missed', 'Time ran out'],
    ),
    eventTexts(
      ['Pagado a tiempo', 'Pagado con retraso', 'Contará al procesarse'],
      ['Tus pagos dieron fruto', 'Faltó un pago', 'Se acabó el tiempo'],
    ),
    eventTexts(
      ['Payé à temps', 'Payé en retard', 'Comptera une fois traité'],
      ['Vos paiements ont porté fruit', 'Un paiement a été manqué', 'Le délai est écoulé'],
    ),
  ),
};
