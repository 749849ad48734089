/** Texts, links and tables that the app takes from its administration instead of holding them itself. */
const inEveryLocale = <T>(en: T, es: T, fr: T) => ({ 'en-US': en, 'en-CA': en, 'es-US': es, 'fr-CA': fr });

const cardIssuer = 'Harborline Bank';

const retryTexts = {
  header: inEveryLocale(
    'That took longer than expected',
    'Tardó más de lo esperado',
    'Cela a pris plus de temps que prévu',
  ),
  text: inEveryLocale(
    'Nothing was charged. Please try your purchase again.',
    'No se cobró nada. Intenta tu compra de nuevo.',
    'Rien n’a été débité. Veuillez réessayer votre achat.',
  ),
  button: inEveryLocale('Try again', 'Intentar de nuevo', 'Réessayer'),
};

const joinedButDeclinedTexts = {
  header: inEveryLocale(
    'We couldn’t approve this purchase',
    'No pudimos aprobar esta compra',
    'Nous n’avons pas pu approuver cet achat',
  ),
  text: inEveryLocale(
    'Your new plan is active. You can see it in your account and try another amount.',
    'Tu nuevo plan está activo. Puedes verlo en tu cuenta e intentar con otro monto.',
    'Votre nouveau forfait est actif. Vous pouvez le voir dans votre compte et essayer un autre montant.',
  ),
  button: inEveryLocale('Go to my account', 'Ir a mi cuenta', 'Aller à mon compte'),
};

const declineConfig = (image: string, action: string, translations: object) => ({
  layout: {
    image,
    header: { id: 'header' },
    subText: [{ id: 'text' }],
    primaryButton: { id: 'button', type: action },
  },
  translations,
});

const legal = (kind: string, kindEs: string, kindFr: string) =>
  inEveryLocale(
    { [cardIssuer]: `This ${kind} card is issued by ${cardIssuer}. Terms apply.` },
    { [cardIssuer]: `Esta tarjeta ${kindEs} es emitida por ${cardIssuer}. Aplican términos.` },
    { [cardIssuer]: `Cette carte ${kindFr} est émise par ${cardIssuer}. Des conditions s’appliquent.` },
  );

const multiUse = legal('virtual', 'virtual', 'virtuelle');
const singleUse = legal('single-use', 'de un solo uso', 'à usage unique');
const locales = ['en-US', 'en-CA', 'es-US', 'fr-CA'] as const;

export const adminConfig = {
  forceUpdateVals: { foreground: 600000 },
  dailyDealsContentCard: {},
  searchBoxPlaceholders: inEveryLocale(
    ['Search stores and products', 'Try “rain jacket”', 'Try “headphones”'],
    ['Busca tiendas y productos', 'Prueba con “chamarra”', 'Prueba con “audífonos”'],
    ['Cherchez boutiques et produits', 'Essayez « imperméable »', 'Essayez « écouteurs »'],
  ),
  singleProductCollectionRowOneInfo: {
    collectionId: 1,
    title: inEveryLocale('Daily deals', 'Ofertas del día', 'Offres du jour'),
  },
  singleProductCollectionRowTwoInfo: {
    collectionId: 2,
    title: inEveryLocale('New arrivals', 'Novedades', 'Nouveautés'),
  },
  viewAllCollectionImageURL: '/pages/images/banners/600x600/More.svg',
  checkoutErrors: inEveryLocale(
    { default: 'Something went wrong. Nothing was charged.', payment_declined: 'Your payment was declined.' },
    { default: 'Algo salió mal. No se cobró nada.', payment_declined: 'Tu pago fue rechazado.' },
    {
      default: 'Un problème est survenu. Rien n’a été débité.',
      payment_declined: 'Votre paiement a été refusé.',
    },
  ),
  inlineDeclines: inEveryLocale(
    { amount_too_high: 'This amount is above your spending power.' },
    { amount_too_high: 'Este monto supera tu poder de compra.' },
    { amount_too_high: 'Ce montant dépasse votre pouvoir d’achat.' },
  ),
  declineConfigs: {
    checkout_step_retry: declineConfig('cat', 'retry', retryTexts),
    purchase_request_failed_after_upsell: declineConfig('fail', 'visitAccount', joinedButDeclinedTexts),
  },
  thanksPartnerIDs: {},
  vanillaDirectPayUrl: '/pages/cash-stores',
  onDemandVCMaxAmount: 100000,
  vcLegalTextsWithLocaleV2: Object.fromEntries(
    locales.map((locale) => [
      locale,
      { multi_use_card: multiUse[locale], single_use_card: singleUse[locale] },
    ]),
  ),
  trackingDisclaimerWithLocale: inEveryLocale(
    'We use this data to measure our ads and to show you offers that fit you. You can change your choice at any time.',
    'Usamos estos datos para medir nuestros anuncios y mostrarte ofertas que te sirvan. Puedes cambiar tu elección cuando quieras.',
    'Ces données nous servent à mesurer nos publicités et à vous montrer des offres pertinentes. Vous pouvez changer d’avis en tout temps.',
  ),
};
