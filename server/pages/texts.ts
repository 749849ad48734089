/** Texts of the web pages, in the languages of the app. */
const texts = {
  checkoutTitle: { en: 'Review and pay', es: 'Revisa y paga', fr: 'Vérifiez et payez' },
  total: { en: 'Total', es: 'Total', fr: 'Total' },
  dueToday: { en: 'Due today', es: 'A pagar hoy', fr: 'À payer aujourd’hui' },
  agreement: { en: 'User agreement', es: 'Acuerdo de usuario', fr: 'Convention d’utilisation' },
  loanDocument: { en: 'Loan agreement', es: 'Contrato de préstamo', fr: 'Contrat de prêt' },
  thenOne: {
    en: 'Then one more payment, in two weeks. No interest.',
    es: 'Luego un pago más, en dos semanas. Sin intereses.',
    fr: 'Puis un autre paiement, dans deux semaines. Sans intérêt.',
  },
  then: {
    en: 'Then three more payments, one every two weeks. No interest.',
    es: 'Luego tres pagos más, uno cada dos semanas. Sin intereses.',
    fr: 'Puis trois autres paiements, un toutes les deux semaines. Sans intérêt.',
  },
  joinPlan: {
    en: 'Also join {plan} for {price} a month, and get a card to use again',
    es: 'Unirme también a {plan} por {price} al mes y recibir una tarjeta reutilizable',
    fr: 'Adhérer aussi à {plan} pour {price} par mois et obtenir une carte réutilisable',
  },
  thenMonthly: { en: 'Then each month', es: 'Luego cada mes', fr: 'Puis chaque mois' },
  thenAnnual: { en: 'Then each year', es: 'Luego cada año', fr: 'Puis chaque année' },
  careTitle: { en: 'Your care benefits', es: 'Tus beneficios de bienestar', fr: 'Vos avantages bien-être' },
  careText: {
    en: 'Phone protection, roadside help and calls with a doctor come with your plan.',
    es: 'Tu plan incluye protección del teléfono, asistencia vial y consultas médicas por teléfono.',
    fr: 'Protection du téléphone, assistance routière et téléconsultations sont incluses dans votre forfait.',
  },
  pay: { en: 'Agree and pay', es: 'Aceptar y pagar', fr: 'Accepter et payer' },
  working: { en: 'One moment…', es: 'Un momento…', fr: 'Un instant…' },
  paid: {
    en: 'All done. You can go back to the app.',
    es: 'Listo. Puedes volver a la app.',
    fr: 'C’est fait. Vous pouvez revenir à l’appli.',
  },
  failed: {
    en: 'We couldn’t complete this. Nothing was charged.',
    es: 'No pudimos completarlo. No se cobró nada.',
    fr: 'L’opération n’a pas abouti. Rien n’a été débité.',
  },
  unsure: {
    en: 'We didn’t hear back, so this may have gone through. Check in the app before you try again.',
    es: 'No recibimos respuesta, así que puede que se haya completado. Revísalo en la app antes de volver a intentarlo.',
    fr: 'Nous n’avons pas eu de réponse : l’opération a peut-être abouti. Vérifiez dans l’appli avant de réessayer.',
  },
  loadFailed: {
    en: 'This page couldn’t be loaded.',
    es: 'No se pudo cargar esta página.',
    fr: 'Cette page n’a pas pu être chargée.',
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
} as const;

export type PageTextKey = keyof typeof texts;

export const languageOf = (locale: string | undefined): 'en' | 'es' | 'fr' => {
  const language = (locale ?? '').slice(0, 2);
  return language === 'es' || language === 'fr' ? language : 'en';
};

export const pageText = (key: PageTextKey, locale: string | undefined) => texts[key][languageOf(locale)];
