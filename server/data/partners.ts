/*
 * Gathers the wording of the onboarding screens, the payment explanations and the identity prompt
 * into the one object remoteValues. Everything is built once, when the module loads, and nothing
 * is looked up per shopper here. Two helpers shape the data: localized spreads three translations
 * over four locales, and ssnContent wraps each translation of the prompt before it goes through
 * localized. Category names take another path: they start from the store categories, so that list
 * and the translation table here have to stay in step.
 */
import { storeCategories } from './stores';

/**
 * Both English locales get the very same object, not a copy, so a change made through 'en-US'
 * shows under 'en-CA' too. The single T makes the compiler hold all three translations to one
 * shape.
 */
const localized = <T>(en: T, es: T, fr: T) => ({ 'en-US': en, 'en-CA': en, 'es-US': es, 'fr-CA': fr });

/**
 * Keyed by the exact English category name, with Spanish before French. English needs no entry, as
 * the key itself serves as the English text.
 */
const categoryTexts: Record<string, [es: string, fr: string]> = {
  Fashion: ['Moda', 'Mode'],
  Beauty: ['Belleza', 'Beauté'],
  Electronics: ['Electrónica', 'Électronique'],
  Home: ['Hogar', 'Maison'],
  'Sports & Outdoors': ['Deportes y aire libre', 'Sports et plein air'],
  Kids: ['Niños', 'Enfants'],
  Travel: ['Viajes', 'Voyages'],
  'Food & Drink': ['Comida y bebida', 'Boire et manger'],
  Health: ['Salud', 'Santé'],
  Entertainment: ['Entretenimiento', 'Divertissement'],
  Deals: ['Ofertas', 'Aubaines'],
  Featured: ['Destacadas', 'En vedette'],
};

/**
 * 'Deals' and 'Featured' are added by hand because they need a translation as well as the names
 * taken from storeCategories.
 */
const categoryNames = Object.fromEntries(
  [...storeCategories.map((category) => category.name), 'Deals', 'Featured'].map((name) => {
    // A name without an entry in categoryTexts gives undefined here, and destructuring that throws
    // while the module loads. A new store category therefore needs its translations in the same
    // change.
    const [es, fr] = categoryTexts[name];
    return [name, { enUS: name, enCA: name, esUS: es, frCA: fr }];
  }),
);

/**
 * Takes the body as short pairs and turns each into an object, so ['No effect on your score',
 * '...'] becomes { title, subTitle } inside the sheet.
 */
export const ssnContent = (title: string, subTitle: string, body: [title: string, subTitle: string][]) => ({
  learnMore: {
    bottomSheet: { title, subTitle, body: body.map(([head, text]) => ({ title: head, subTitle: text })) },
  },
});

const payInFourModalContent = [
  {
    type: 'paragraph',
    title: 'How it works',
    body: 'A quarter today, the rest every two weeks, without interest.',
  },
];

const payInOneModalContent = [
  { type: 'paragraph', title: 'All at once', body: 'Pay the whole amount today and keep the benefits.' },
  {
    type: 'list',
    title: 'You still get',
    items: ['Credit back at many stores', 'One place for your receipts'],
  },
];

/**
 * The values have different shapes. Those made by localized are keyed by locale, as in 'fr-CA';
 * categoryNames is keyed by category first and then by 'frCA', without a hyphen; the payment
 * modals and howPI4Works are in English only. Each staging key points at the same array as its
 * plain twin, so an edit reaches both.
 */
export const remoteValues = {
  categoryNames,
  onboardingScreenTextV2: localized(
    [
      { text: 'Buy now, pay in 4', subText: 'Four payments over six weeks.' },
      { text: 'Your money, under control', subText: 'See every payment, and move one when life happens.' },
      { text: 'Earn as you go', subText: 'Credit back on what you buy.' },
      { text: 'One card for any store', subText: 'Pay with it online and around the corner.' },
    ],
    [
      { text: 'Compra ahora, paga en 4', subText: 'Cuatro pagos en seis semanas.' },
      { text: 'Tu dinero, bajo control', subText: 'Ve cada pago y cámbialo de fecha si lo necesitas.' },
      { text: 'Gana mientras compras', subText: 'Crédito de vuelta en tus compras.' },
      { text: 'Una tarjeta para cualquier tienda', subText: 'Paga en línea y a la vuelta de la esquina.' },
    ],
    [
      { text: 'Achetez maintenant, payez en quatre fois', subText: 'Quatre versements en six semaines.' },
      { text: 'Votre argent, bien en main', subText: 'Voyez chaque versement et déplacez-le au besoin.' },
      { text: 'Gagnez en magasinant', subText: 'Un crédit sur vos achats.' },
      { text: 'Une carte pour tous les magasins', subText: 'Payez en ligne et au coin de la rue.' },
    ],
  ),
  purchaseAmountApprovedStepsV2: localized(
    {
      steps: ['Copy your card number.', 'Enter it at the store’s checkout.', 'Pay the rest over six weeks.'],
      disclaimer: 'The card works until your approved amount expires.',
    },
    {
      steps: [
        'Copia el número de tu tarjeta.',
        'Ingrésalo al pagar en la tienda.',
        'Paga el resto en seis semanas.',
      ],
      disclaimer: 'La tarjeta funciona hasta que venza tu monto aprobado.',
    },
    {
      steps: [
        'Copiez le numéro de votre carte.',
        'Entrez-le au moment de payer.',
        'Payez le reste en six semaines.',
      ],
      disclaimer: 'La carte fonctionne jusqu’à l’expiration du montant approuvé.',
    },
  ),
  payInFourModalContent,
  payInFourModalStagingContent: payInFourModalContent,
  payInOneModalContent,
  payInOneModalStagingContent: payInOneModalContent,
  howPI4Works: {
    steps: [
      { step: 'Pay the first quarter today.' },
      { step: 'Pay the rest every two weeks.' },
      { step: 'Done after six weeks, without interest.' },
    ],
  },
  verifySSNModalContentV2: localized(
    ssnContent('Why we ask', 'Your number confirms who you are.', [
      ['It’s safe with us', 'We encrypt it and never show it.'],
      ['No effect on your score', 'This is not a credit application.'],
    ]),
    ssnContent('Por qué lo pedimos', 'Tu número confirma quién eres.', [
      ['Está seguro', 'Lo ciframos y nunca lo mostramos.'],
      ['No afecta tu puntaje', 'No es una solicitud de crédito.'],
    ]),
    ssnContent('Pourquoi cette question', 'Votre numéro confirme votre identité.', [
      ['Il est en sûreté', 'Nous le chiffrons et ne l’affichons jamais.'],
      ['Aucun effet sur votre cote', 'Ce n’est pas une demande de crédit.'],
    ]),
  ),
};
