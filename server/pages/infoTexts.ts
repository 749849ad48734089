/**
 * Holds the fixed wording of the information pages in English, Spanish and French. The page helper
 * turns two triples of strings into an InfoPage, and the tables and single pages below are all
 * built through it once, when the module loads. The legal and help tables are read by a name from
 * an address, so renaming a key changes which address finds the text; the other pages are exports
 * of their own. Nothing here chooses a language or makes markup: that is left to the code that
 * reads these objects, which are shared between calls and therefore have to stay unchanged.
 */
type Texts = { en: string; es: string; fr: string };
/**
 * Title and text carry the same three languages, so a reader can choose one key and use it for
 * both. The keys are bare: a tag with a region, such as fr-CA, has to be cut down to fr first,
 * because looking it up as it stands gives undefined.
 */
export interface InfoPage {
  /**
   * Plain text, like the text below it. Escape it when it goes into markup, but only once;
   * htmlPage does that itself for a page's title.
   */
  title: Texts;
  /**
   * A single paragraph without line breaks or markup; a tag written in here would show up as
   * literal signs once the text is escaped. The French apostrophes are typographic ones, which end
   * no single-quoted string and which escapeHtml leaves alone, as it replaces only the straight
   * kind.
   */
  text: Texts;
}

/**
 * The order is English, Spanish, French in both triples. The tuple types make sure that there are
 * three strings, but not that they are in order: two swapped languages still compile and then show
 * up under the wrong key. With 'Acceptable use', 'Uso aceptable' and 'Utilisation acceptable' as
 * the title, title.es is 'Uso aceptable'. A further language means widening Texts and both tuples,
 * after which the compiler points out each call that lacks it. It has to stand above the tables,
 * which call it while the module is still loading.
 */
const page = (title: [string, string, string], text: [string, string, string]): InfoPage => ({
  title: { en: title[0], es: title[1], fr: title[2] },
  text: { en: text[0], es: text[1], fr: text[2] },
});

/** Short stand-ins for the legal pages, by the name in their address. */
export const legalPages: Record<string, InfoPage> = {
  privacy: page(
    ['Privacy policy', 'Política de privacidad', 'Politique de confidentialité'],
    [
      'We keep what we need to lend to you and to protect your account. You can ask for a copy at any time.',
      'Guardamos lo necesario para prestarte y proteger tu cuenta. Puedes pedir una copia cuando quieras.',
      'Nous gardons ce qu’il faut pour vous prêter et protéger votre compte. Vous pouvez en demander une copie en tout temps.',
    ],
  ),
  'acceptable-use': page(
    ['Acceptable use', 'Uso aceptable', 'Utilisation acceptable'],
    [
      'Use Vorpla for your own purchases only.',
      'Usa Vorpla solo para tus propias compras.',
      'N’utilisez Vorpla que pour vos propres achats.',
    ],
  ),
  'electronic-delivery': page(
    ['Electronic delivery', 'Entrega electrónica', 'Transmission électronique'],
    [
      'We send your documents by email and show them in the app.',
      'Enviamos tus documentos por correo electrónico y los mostramos en la app.',
      'Nous envoyons vos documents par courriel et les affichons dans l’appli.',
    ],
  ),
  'plan-terms': page(
    ['Membership terms', 'Términos de la membresía', 'Conditions de l’abonnement'],
    [
      'A plan renews until you cancel it. You keep its benefits until the end of the paid time.',
      'El plan se renueva hasta que lo canceles. Conservas sus beneficios hasta el final del período pagado.',
      'Le forfait se renouvelle jusqu’à son annulation. Vous gardez ses avantages jusqu’à la fin de la période payée.',
    ],
  ),
  'other-ways-to-pay': page(
    ['Other ways to pay', 'Otras formas de pago', 'Autres modes de paiement'],
    [
      'You can also pay by mail or by phone.',
      'También puedes pagar por correo o por teléfono.',
      'Vous pouvez aussi payer par la poste ou par téléphone.',
    ],
  ),
  'card-terms': page(
    ['Card terms', 'Términos de la tarjeta', 'Conditions de la carte'],
    [
      'The card works up to your approved amount and until it expires.',
      'La tarjeta funciona hasta tu monto aprobado y hasta que venza.',
      'La carte fonctionne jusqu’au montant approuvé et jusqu’à son expiration.',
    ],
  ),
  'account-opening': page(
    ['Opening an account', 'Apertura de una cuenta', 'Ouverture d’un compte'],
    [
      'The law asks us to confirm the identity of everybody who opens an account.',
      'La ley nos pide confirmar la identidad de quien abre una cuenta.',
      'La loi nous demande de confirmer l’identité de toute personne qui ouvre un compte.',
    ],
  ),
  rewards: page(
    ['Rewards terms', 'Términos de recompensas', 'Conditions des récompenses'],
    [
      'Credits expire on the date shown with them.',
      'Los créditos vencen en la fecha que se muestra.',
      'Les crédits expirent à la date affichée.',
    ],
  ),
  'purchase-protection': page(
    ['Purchase protection', 'Protección de compra', 'Protection des achats'],
    [
      'Covers parcels that are lost, stolen or damaged on their way.',
      'Cubre paquetes perdidos, robados o dañados en el camino.',
      'Couvre les colis perdus, volés ou endommagés en route.',
    ],
  ),
  games: page(
    ['Games partner’s terms', 'Términos del socio de juegos', 'Conditions du partenaire de jeux'],
    [
      'The partner counts the time you play the games you install from its list, and nothing else.',
      'El socio cuenta el tiempo que juegas a los juegos que instalas desde su lista, y nada más.',
      'Le partenaire compte votre temps de jeu dans les jeux installés depuis sa liste, et rien d’autre.',
    ],
  ),
  referrals: page(
    ['Referral terms', 'Términos de referidos', 'Conditions de parrainage'],
    [
      'Your friend gets a credit for signing up, and you get yours after their first purchase.',
      'Tu amigo recibe un crédito al registrarse, y tú recibes el tuyo después de su primera compra.',
      'Votre ami reçoit un crédit à l’inscription, et vous recevez le vôtre après son premier achat.',
    ],
  ),
  'cash-payments': page(
    ['Paying in cash', 'Pago en efectivo', 'Paiement comptant'],
    [
      'The store may charge a fee of its own at the till.',
      'La tienda puede cobrar su propia comisión en la caja.',
      'Le magasin peut demander ses propres frais à la caisse.',
    ],
  ),
  'cash-receipts': page(
    ['Electronic receipt', 'Recibo electrónico', 'Reçu électronique'],
    [
      'Your receipt shows up in the app within a day.',
      'Tu recibo aparece en la app en un día.',
      'Votre reçu apparaît dans l’appli en une journée.',
    ],
  ),
};

/** Help pages, by the first part of their address. */
export const helpPages: Record<string, InfoPage> = {
  help: page(
    ['How can we help?', '¿Cómo podemos ayudarte?', 'Comment pouvons-nous vous aider?'],
    [
      'Move a payment, change how you pay, or ask about an order: it’s all in the app under Orders.',
      'Mueve un pago, cambia tu método o pregunta por un pedido: todo está en la app, en Pedidos.',
      'Déplacez un versement, changez de mode ou posez une question : tout est dans l’appli, sous Commandes.',
    ],
  ),
  support: page(
    ['Contact us', 'Contáctanos', 'Contactez-nous'],
    [
      'The demo has no support team that could read a request. Once you’re signed in and your profile is complete, Vorpla Assist answers you right away: in the app, press the speech bubbles at the top of the Shop tab.',
      'La demo no tiene un equipo de soporte que lea solicitudes. Cuando hayas iniciado sesión y tu perfil esté completo, Vorpla Assist te responde al momento: en la app, toca los globos de diálogo arriba en la pestaña Tiendas.',
      'La démo n’a pas d’équipe de soutien pour lire une demande. Une fois que vous êtes connecté et que votre profil est complet, Vorpla Assist vous répond tout de suite : dans l’appli, touchez les bulles en haut de l’onglet Magasins.',
    ],
  ),
  'login-help': page(
    ['Trouble signing in', 'Problemas para iniciar sesión', 'Problèmes de connexion'],
    [
      'The demo sends no code: it is always 123456. The PIN of its sample accounts is 2580.',
      'La demo no envía códigos: el código siempre es 123456. El PIN de sus cuentas de ejemplo es 2580.',
      'La démo n’envoie pas de code : c’est toujours 123456. Le NIP de ses comptes d’exemple est 2580.',
    ],
  ),
  'vorpla-up-help': page(
    ['Building your credit', 'Construye tu crédito', 'Bâtir votre crédit'],
    [
      'We report your payments once a month.',
      'Reportamos tus pagos una vez al mes.',
      'Nous déclarons vos paiements une fois par mois.',
    ],
  ),
  'gift-card-faq': page(
    ['Gift card questions', 'Preguntas sobre tarjetas de regalo', 'Questions sur les cartes-cadeaux'],
    [
      'A gift card arrives within minutes.',
      'Una tarjeta de regalo llega en minutos.',
      'Une carte-cadeau arrive en quelques minutes.',
    ],
  ),
  extension: page(
    ['Vorpla in your browser', 'Vorpla en tu navegador', 'Vorpla dans votre navigateur'],
    [
      'See credits and codes while you shop.',
      'Mira créditos y códigos mientras compras.',
      'Voyez crédits et codes en magasinant.',
    ],
  ),
  'credit-score': page(
    ['Your credit score', 'Tu puntaje de crédito', 'Votre cote de crédit'],
    [
      'Payments on time raise it over the months.',
      'Los pagos a tiempo lo suben con los meses.',
      'Les paiements à temps la font monter au fil des mois.',
    ],
  ),
  'financial-wellness': page(
    ['How credit works', 'Cómo funciona el crédito', 'Comment fonctionne le crédit'],
    [
      'Pay on time, borrow less than you could, and read your report once a year.',
      'Paga a tiempo, pide menos de lo que podrías y lee tu reporte una vez al año.',
      'Payez à temps, empruntez moins que vous le pourriez et lisez votre dossier une fois l’an.',
    ],
  ),
  benefits: page(
    ['Your insurance benefits', 'Tus beneficios de seguro', 'Vos avantages d’assurance'],
    [
      'They last as long as your plan does.',
      'Duran lo que dure tu plan.',
      'Ils durent aussi longtemps que votre forfait.',
    ],
  ),
};

/**
 * The parts differ in shape: title is the three languages themselves, while payments and lending
 * are each an InfoPage with a title and text of their own. So agreement.title.en is a string, but
 * the heading of the payments part is agreement.payments.title.en. Code that loops over the values
 * has to tell them apart. The title goes through page just for the order of its languages, and the
 * rest of that result is dropped.
 */
export const agreement = {
  title: page(['User agreement', 'Acuerdo de usuario', 'Contrat d’utilisation'], ['', '', '']).title,
  payments: page(
    ['Automatic payments', 'Pagos automáticos', 'Paiements automatiques'],
    [
      'We charge each payment on its due date to the method that you chose. You can change it until the day before.',
      'Cobramos cada pago en su fecha de vencimiento con el método que elegiste. Puedes cambiarlo hasta el día anterior.',
      'Nous débitons chaque versement à son échéance, selon le mode choisi. Vous pouvez le changer jusqu’à la veille.',
    ],
  ),
  lending: page(
    ['What you borrow', 'Lo que pides prestado', 'Ce que vous empruntez'],
    [
      'You pay a purchase in parts. The first part is due at the checkout.',
      'Pagas una compra en partes. La primera vence al comprar.',
      'Vous payez un achat en plusieurs fois. Le premier versement est dû à la caisse.',
    ],
  ),
};

/**
 * The wording has no placeholders, so the same text stands for every loan, and amounts or dates
 * have to be shown beside it. The sentences don't match one to one: English uses three, while
 * Spanish and French join interest and finance charge in one and have two. Change the meaning in
 * all three together, and don't pair them up by splitting at full stops.
 */
export const loanDocument = page(
  ['Your loan agreement', 'Tu contrato de préstamo', 'Votre contrat de prêt'],
  [
    'No interest. No finance charge. The amount financed is the total of your purchase.',
    'Sin intereses ni cargos financieros. El monto financiado es el total de tu compra.',
    'Sans intérêt ni frais de crédit. Le montant financé est le total de votre achat.',
  ],
);

/**
 * The text speaks of these stores without naming one, so it makes sense only together with a list
 * of them, and with the barcode that it asks the shopper to show. Neither is part of this object.
 */
export const cashStores = page(
  ['Pay in cash near you', 'Paga en efectivo cerca de ti', 'Payer comptant près de chez vous'],
  [
    'Show your barcode at the register of one of these stores.',
    'Muestra tu código de barras en la caja de una de estas tiendas.',
    'Présentez votre code-barres à la caisse d’un de ces magasins.',
  ],
);

/**
 * The text asks the shopper to tell what happened, so it is an introduction to something that
 * takes an answer and not a page that is complete by itself. The title names the action, and the
 * text can stand below it.
 */
export const deliveryClaim = page(
  ['Claim a delivery', 'Reclama una entrega', 'Réclamation pour une livraison'],
  [
    'Tell us what happened to your parcel, and we’ll make it right.',
    'Cuéntanos qué pasó con tu paquete y lo resolveremos.',
    'Dites-nous ce qui est arrivé à votre colis, et nous arrangerons les choses.',
  ],
);
