/*
 * Holds the web pages' own texts in English, Spanish and French, and lends the pages the app's
 * texts and formats. A locale is first cut down to one of the three languages by `languageOf`.
 * `pageText` uses that language to look up the table here, while `appWords` turns it into a
 * regional tag and binds the app's translations, amounts and dates to it. Both go through the same
 * function, so a page that uses both with one locale speaks one language throughout.
 */
import { withFirstOfMonth } from '@/core/i18n/firstOfMonth';
import { i18n, type TextKey } from '@/core/i18n/i18n';

/** Texts of the web pages, in the languages of the app. */
const texts = {
  agreement: { en: 'User agreement', es: 'Acuerdo de usuario', fr: 'Contrat d’utilisation' },
  loanDocument: { en: 'Loan agreement', es: 'Contrato de préstamo', fr: 'Contrat de prêt' },
  planTerms: { en: 'Membership terms', es: 'Términos de la membresía', fr: 'Conditions de l’abonnement' },
  noInterest: { en: 'No interest.', es: 'Sin intereses.', fr: 'Sans intérêt.' },
  agree: {
    en: 'By selecting “{button}”, you accept the documents below, and let Vorpla charge your payment methods the amounts above on their dates.',
    es: 'Al seleccionar “{button}”, aceptas los documentos de abajo y autorizas a Vorpla a cobrar a tus métodos de pago los montos de arriba en sus fechas.',
    fr: 'En sélectionnant « {button} », vous acceptez les documents ci-dessous et autorisez Vorpla à débiter vos modes de paiement des montants ci-dessus, aux dates indiquées.',
  },
  joinPlan: {
    en: 'Also join {plan}, and get a card to use again',
    es: 'Unirme también a {plan} y recibir una tarjeta reutilizable',
    fr: 'Adhérer aussi à {plan} et obtenir une carte réutilisable',
  },
  careTitle: { en: 'Your care benefits', es: 'Tus beneficios de bienestar', fr: 'Vos avantages bien-être' },
  careText: {
    en: 'Phone protection, roadside help and calls with a doctor come with your plan.',
    es: 'Tu plan incluye protección del teléfono, asistencia vial y consultas médicas por teléfono.',
    fr: 'Protection du téléphone, assistance routière et téléconsultations sont incluses dans votre forfait.',
  },
  needsMethod: {
    en: 'You need a payment method first. Close this page, then add one in the app under Account, Payment methods.',
    es: 'Primero necesitas un método de pago. Cierra esta página y agrega uno en la app, en Cuenta, Métodos de pago.',
    fr: 'Il vous faut d’abord un mode de paiement. Fermez cette page, puis ajoutez-en un dans l’appli, sous Compte, Modes de paiement.',
  },
  working: { en: 'One moment…', es: 'Un momento…', fr: 'Un instant…' },
  backToApp: {
    en: 'You can go back to the app.',
    es: 'Puedes volver a la app.',
    fr: 'Vous pouvez revenir à l’appli.',
  },
  notCharged: { en: 'Nothing was charged.', es: 'No se cobró nada.', fr: 'Rien n’a été débité.' },
  loadFailed: {
    en: 'This page couldn’t be loaded.',
    es: 'No se pudo cargar esta página.',
    fr: 'Cette page n’a pas pu être chargée.',
  },
  linkEnded: { en: 'This link has expired', es: 'Este enlace caducó', fr: 'Ce lien a expiré' },
  linkEndedText: {
    en: 'Please go back to the app and try again.',
    es: 'Vuelve a la app e inténtalo de nuevo.',
    fr: 'Veuillez revenir à l’appli et réessayer.',
  },
  signIn: {
    en: 'Please open this page from the app, where you’re signed in.',
    es: 'Abre esta página desde la app, donde ya iniciaste sesión.',
    fr: 'Veuillez ouvrir cette page depuis l’appli, où vous êtes connecté.',
  },
  unknownCheckout: {
    en: 'This checkout has ended. Please start again in the app.',
    es: 'Este pago ya terminó. Empieza de nuevo en la app.',
    fr: 'Ce paiement est terminé. Veuillez recommencer dans l’appli.',
  },
  signedIn: {
    en: 'Signed in as {name}',
    es: 'Sesión iniciada como {name}',
    fr: 'Connecté en tant que {name}',
  },
  signedOut: {
    en: 'You’re not signed in.',
    es: 'No has iniciado sesión.',
    fr: 'Vous n’êtes pas connecté.',
  },
  changeNumber: {
    en: 'Change your phone number',
    es: 'Cambiar tu número de teléfono',
    fr: 'Changer votre numéro de téléphone',
  },
  numberStays: {
    en: 'The demo can’t change a number: people sign in to it with the one that they have.',
    es: 'La demo no puede cambiar un número: cada persona inicia sesión con el que tiene.',
    fr: 'La démo ne peut pas changer un numéro : chacun s’y connecte avec le sien.',
  },
  currentNumber: { en: 'Current number', es: 'Número actual', fr: 'Numéro actuel' },
  help: { en: 'Help', es: 'Ayuda', fr: 'Aide' },
  support: { en: 'Support', es: 'Atención al cliente', fr: 'Soutien' },
  writeToUs: { en: 'Write to us in the app.', es: 'Escríbenos en la app.', fr: 'Écrivez-nous dans l’appli.' },
  order: { en: 'Your order', es: 'Tu pedido', fr: 'Votre commande' },
  total: { en: 'Total', es: 'Total', fr: 'Total' },
  paid: { en: 'Paid', es: 'Pagado', fr: 'Payé' },
  paymentMethods: { en: 'Payment methods', es: 'Métodos de pago', fr: 'Modes de paiement' },
} as const;

/**
 * Taken from the table itself, so a new text can be used as soon as it is added, and a misspelled
 * key fails the type check.
 */
export type PageTextKey = keyof typeof texts;

export const languageOf = (locale: string | undefined): 'en' | 'es' | 'fr' => {
  // The first two letters decide, so 'fr-CA' and 'fr' both give French. A missing locale becomes
  // an empty string and ends up as English, as does any other language, such as 'de'.
  const language = (locale ?? '').slice(0, 2);
  return language === 'es' || language === 'fr' ? language : 'en';
};

/**
 * The region settles how amounts and dates are written, which the language alone leaves open:
 * French follows Canadian habits, Spanish those of the United States.
 */
const tags = { en: 'en-US', es: 'es-US', fr: 'fr-CA' };

/**
 * Returns the text as written. Placeholders such as `{button}`, `{plan}` or `{name}` are still in
 * it, so the caller has to fill them in, and nothing has been escaped for HTML.
 */
export const pageText = (key: PageTextKey, locale: string | undefined) => texts[key][languageOf(locale)];

/**
 * Follows from what `appWords` returns, so a function added there shows up in this type by itself.
 */
export type AppWords = ReturnType<typeof appWords>;

/** For pages that say what the app says, too: its texts, amounts and days in the language of the page. */
export function appWords(locale: string | undefined) {
  const tag = tags[languageOf(locale)];
  return {
    // The locale comes after the spread values, so a value that happens to be called `locale`
    // can't switch the language of the page.
    t: (key: TextKey, values?: Record<string, string | number>) => i18n.t(key, { ...values, locale: tag }),
    // Amounts are in hundredths: 104999 in USD reads $1,049.99 in English. The narrow symbol keeps
    // a plain $ where a Canadian French format would otherwise add the country to US dollars.
    money: (cents: number, currency: string) =>
      new Intl.NumberFormat(tag, { style: 'currency', currency, currencyDisplay: 'narrowSymbol' }).format(
        cents / 100,
      ),
    // The year appears only when 'numeric' is passed; left undefined, the option is ignored and
    // just the month and day are shown.
    day: (time: string, year?: 'numeric') => {
      // Fixed to UTC, so the day doesn't depend on the server's time zone. A bare date such as
      // '2030-03-01' is read as midnight UTC, which would show as the last of February in any zone
      // west of it.
      const options = { month: 'short', day: 'numeric', year, timeZone: 'UTC' } as const;
      const day = new Date(time).toLocaleDateString(tag, options);
      // The comparison is with the literal tag, so it has to be changed along with the French
      // entry in `tags`; otherwise French days would skip this last step without any error.
      return tag === 'fr-CA' ? withFirstOfMonth(day) : day;
    },
  };
}
