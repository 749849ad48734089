/**
 * Holds the bot's vocabulary: the words by which each topic is recognised and the sentences it can
 * reply with, both in three languages. The matching code walks the topics in the order written, so
 * moving an entry can change answers. “My card was stolen” goes to a person only because that
 * topic precedes method, which has "card". Likewise, move and overdue precede next, whose
 * "payment" fits many questions. A topic's name doubles as the key of its main reply, so the two
 * tables must be kept in step.
 */
export type Language = 'en' | 'es' | 'fr';
/**
 * Requires a text in all three languages, so an entry that lacks one fails the type check. In the
 * keywords, each text is the source of a regular expression: "|" separates the choices, and a
 * doubled backslash yields one in the pattern. A closing \b stops a short word from fitting longer
 * ones, so "late" doesn't catch "later" and "hi" doesn't catch "history". Without it, a stem
 * covers its endings, as "robad" does for both "robado" and "robada". The dot in "in.store"
 * accepts a space or a hyphen.
 */
export type Translated = Record<Language, string>;

/**
 * What the bot knows about, and the words (without accents) by which it recognises a question. The first topic that
 * fits answers, so the particular ones stand before the general ones.
 */
export const keywords = {
  person: {
    en: 'human|person|agent|fraud|stolen|dispute',
    es: 'humano|persona|agente|fraude|robad|disputa',
    fr: 'humain|personne|agent|fraude|volee|litige',
  },
  move: {
    en: 'reschedul|move|postpone|pay later|change.* date',
    es: 'reprogram|mover|aplazar|cambiar.* fecha',
    fr: 'report|deplacer|changer.* date',
  },
  fees: { en: 'fees?\\b|interest', es: 'cargos?\\b|comision|interes', fr: 'frais|interet' },
  overdue: {
    en: 'fail|overdue|late\\b|missed|declin',
    es: 'fall|vencid|atrasad|rechaz',
    fr: 'echou|retard|refus|manque',
  },
  refund: { en: 'refund|return', es: 'reembols|devol', fr: 'rembours|retour' },
  power: {
    en: 'spending power|limit|can i spend',
    es: 'poder de compra|limite|gastar',
    fr: 'pouvoir d|limite|depenser',
  },
  owed: { en: 'owe|outstanding|left to pay', es: 'debo|deuda', fr: 'dois|dette|reste a payer' },
  balance: { en: 'balance', es: 'saldo', fr: 'solde' },
  virtualCard: { en: 'virtual|in.store', es: 'virtual|en tienda', fr: 'virtuelle|en magasin' },
  method: { en: 'method|card|bank', es: 'metodo|tarjeta|banco', fr: 'mode de paiement|carte|banque' },
  plan: {
    en: 'premium|lumivo|orbix|subscription|membership',
    es: 'premium|lumivo|orbix|suscripcion|membresia',
    fr: 'premium|lumivo|orbix|abonnement|forfait',
  },
  pin: { en: 'pin\\b|password', es: 'pin\\b|contrasena', fr: 'nip\\b|mot de passe' },
  next: { en: 'next|due\\b|payment', es: 'proximo|pago|vence', fr: 'prochain|paiement|versement|echeance' },
  howTo: {
    en: 'in 4\\b|in four|works?\\b|buy\\b|shop',
    es: 'en 4\\b|en cuatro|funciona|comprar',
    fr: 'en 4\\b|en quatre|fonctionne|acheter',
  },
  thanks: { en: 'thank|bye', es: 'gracias|adios', fr: 'merci|au revoir' },
  hello: { en: 'hi\\b|hello|hey\\b', es: 'hola|buenos dias|buenas', fr: 'bonjour|salut|allo\\b' },
} satisfies Record<string, Translated>;

/**
 * The sentences, with placeholders in braces that put fills in: {amount}, {store}, {date},
 * {method} and {name}. A new placeholder needs a value there, or it comes out as empty text. Keys
 * that aren't topics, such as noNext or payOverdue, are variants and follow-ups that replyTo
 * chooses. Each entry must read well on its own, because several can be joined with a space; the
 * one for overdue is repeated for each missed payment. Using satisfies checks the languages yet
 * keeps the exact keys, from which the type of a reply is derived. The tests match parts of these
 * texts, so rewording can break them.
 */
export const replies = {
  person: {
    en: 'This is one for a person, and the demo has no support team to hand it to. Ask me about a payment, a refund, your spending power or your plan.',
    es: 'Esto lo debe ver una persona, y la demo no tiene un equipo de soporte. Pregúntame por un pago, un reembolso, tu poder de compra o tu plan.',
    fr: 'C’est une question pour une personne, et la démo n’a pas d’équipe de soutien. Posez-moi une question sur un paiement, un remboursement, votre pouvoir d’achat ou votre forfait.',
  },
  move: {
    en: 'Open the order under Orders and choose the payment to move. You’ll see any fee before you confirm.',
    es: 'Abre el pedido en Pedidos y elige el pago que quieres mover. Verás cualquier cargo antes de confirmar.',
    fr: 'Ouvrez la commande sous Commandes et choisissez le versement à déplacer. Les frais éventuels s’affichent avant de confirmer.',
  },
  fees: {
    en: 'Paying in 4 has no interest. A late, failed or moved payment can carry a fee; each order lists its own.',
    es: 'Pagar en 4 no tiene intereses. Un pago atrasado, fallido o movido puede tener un cargo; cada pedido muestra los suyos.',
    fr: 'Payer en 4 fois est sans intérêt. Un versement en retard, refusé ou déplacé peut entraîner des frais; chaque commande indique les siens.',
  },
  overdue: {
    en: 'Your payment of {amount} to {store}, due {date}, hasn’t gone through.',
    es: 'Tu pago de {amount} a {store}, con fecha del {date}, no se realizó.',
    fr: 'Votre versement de {amount} à {store}, prévu le {date}, n’est pas passé.',
  },
  payOverdue: {
    en: 'You can pay now under Orders.',
    es: 'Puedes pagar ahora en Pedidos.',
    fr: 'Vous pouvez payer dès maintenant sous Commandes.',
  },
  noOverdue: {
    en: 'Good news: none of your payments is overdue.',
    es: 'Buenas noticias: no tienes ningún pago atrasado.',
    fr: 'Bonne nouvelle : aucun de vos versements n’est en retard.',
  },
  refund: {
    en: '{store} refunded {amount} on your order. You’ll find the details in that order.',
    es: '{store} reembolsó {amount} de tu pedido. Los detalles están en ese pedido.',
    fr: '{store} a remboursé {amount} sur votre commande. Les détails se trouvent dans celle-ci.',
  },
  noRefund: {
    en: 'I see no refund yet. Refunds start at the store: once it confirms your return, we adjust your payments.',
    es: 'Aún no veo ningún reembolso. Los inicia la tienda: cuando confirme tu devolución, ajustamos tus pagos.',
    fr: 'Je ne vois aucun remboursement. C’est le magasin qui le lance : dès qu’il confirme le retour, nous ajustons vos versements.',
  },
  power: {
    en: 'You have {amount} of spending power right now.',
    es: 'Ahora tienes {amount} de poder de compra.',
    fr: 'Votre pouvoir d’achat est de {amount} en ce moment.',
  },
  powerOnHold: {
    en: 'Your spending power is on hold. You’ll see it again once your overdue payments are made.',
    es: 'Tu poder de compra está en pausa. Volverás a verlo cuando te pongas al día con tus pagos vencidos.',
    fr: 'Votre pouvoir d’achat est suspendu. Vous le reverrez une fois vos versements en retard réglés.',
  },
  powerNeedsCard: {
    en: 'Add a debit or credit card under Account, Payment methods. Then you’ll see how much you can spend.',
    es: 'Agrega una tarjeta de débito o crédito en Cuenta, Métodos de pago. Después verás cuánto puedes gastar.',
    fr: 'Ajoutez une carte de débit ou de crédit sous Compte, Modes de paiement. Vous verrez alors combien vous pouvez dépenser.',
  },
  howTo: {
    en: 'Open a store under Shop and press “Pay with Vorpla”. You pay a quarter today, and the rest every two weeks.',
    es: 'Abre una tienda en Tiendas y toca “Pagar con Vorpla”. Pagas una cuarta parte hoy y el resto cada dos semanas.',
    fr: 'Ouvrez un magasin sous Magasins et touchez «\u00a0Payer avec Vorpla\u00a0». Vous payez un quart aujourd’hui, et le reste toutes les deux semaines.',
  },
  owed: {
    en: 'You have {amount} left to pay on your orders.',
    es: 'Te quedan {amount} por pagar en tus pedidos.',
    fr: 'Il vous reste {amount} à payer sur vos commandes.',
  },
  owedToLenders: {
    en: 'Your loans from other lenders are apart from that: you have {amount} left to pay to them.',
    es: 'Tus préstamos de otras entidades van aparte: a ellas te quedan {amount} por pagar.',
    fr: 'Vos prêts auprès d’autres prêteurs sont à part : il vous reste {amount} à leur payer.',
  },
  balance: {
    en: 'Your Vorpla balance is {amount}.',
    es: 'Tu saldo Vorpla es de {amount}.',
    fr: 'Votre solde Vorpla est de {amount}.',
  },
  virtualCard: {
    en: 'The card tab has your virtual card, for stores that don’t offer Vorpla. You can also report a problem there.',
    es: 'En la pestaña de la tarjeta está tu tarjeta virtual, para tiendas que no ofrecen Vorpla. Ahí también puedes reportar un problema.',
    fr: 'L’onglet de la carte contient votre carte virtuelle, pour les magasins qui n’offrent pas Vorpla. Vous pouvez aussi y signaler un problème.',
  },
  method: {
    en: 'Your scheduled payments come from {method}. You can change that under Account, Payment methods.',
    es: 'Tus pagos programados salen de {method}. Puedes cambiarlo en Cuenta, Métodos de pago.',
    fr: 'Vos versements prévus sont prélevés sur {method}. Vous pouvez changer cela sous Compte, Modes de paiement.',
  },
  noMethod: {
    en: 'You have no way to pay set for scheduled payments. Add one under Account, Payment methods.',
    es: 'No tienes un método para tus pagos programados. Agrega uno en Cuenta, Métodos de pago.',
    fr: 'Aucun mode n’est choisi pour vos versements prévus. Ajoutez-en un sous Compte, Modes de paiement.',
  },
  plan: {
    en: 'Your plan is paid until {date}. You can change or cancel it under Account.',
    es: 'Tu plan está pagado hasta el {date}. Puedes cambiarlo o cancelarlo en Cuenta.',
    fr: 'Votre forfait est payé jusqu’au {date}. Vous pouvez le modifier ou l’annuler sous Compte.',
  },
  noPlan: {
    en: 'You have no plan. Those on offer to you are under Account.',
    es: 'No tienes un plan. Los que hay para ti están en Cuenta.',
    fr: 'Vous n’avez aucun forfait. Ceux qui vous sont offerts se trouvent sous Compte.',
  },
  pin: {
    en: 'You can change your PIN under Account, Security. Never tell it to anyone, not even to us.',
    es: 'Puedes cambiar tu PIN en Cuenta, Seguridad. Nunca se lo digas a nadie, ni siquiera a nosotros.',
    fr: 'Vous pouvez changer votre NIP sous Compte, Sécurité. Ne le donnez à personne, pas même à nous.',
  },
  next: {
    en: 'Your next payment is {amount} to {store} on {date}.',
    es: 'Tu próximo pago es de {amount} a {store} el {date}.',
    fr: 'Votre prochain versement est de {amount} à {store}, le {date}.',
  },
  noNext: {
    en: 'You have no payment coming up.',
    es: 'No tienes pagos próximos.',
    fr: 'Vous n’avez aucun versement à venir.',
  },
  thanks: { en: 'Any time, {name}!', es: '¡Con gusto, {name}!', fr: 'Avec plaisir, {name}!' },
  hello: {
    en: 'Hi, {name}! Ask me about a payment, a refund, your spending power or your plan.',
    es: '¡Hola, {name}! Pregúntame por un pago, un reembolso, tu poder de compra o tu plan.',
    fr: 'Bonjour, {name}! Posez-moi une question sur un paiement, un remboursement, votre pouvoir d’achat ou votre forfait.',
  },
} satisfies Record<string, Translated>;
