/*
 * Holds the words shown when a checkout fails, in two shapes. Short messages are written as a code
 * with three texts and turned into one table per locale by messageTables. Longer declines pair a
 * layout with a set of header, text and button translations through declineConfig. Both shapes end
 * in inEveryLocale, so they share the same four locales, and everything is built once when the
 * module loads.
 */
import { inEveryLocale } from './inEveryLocale';

/**
 * The keys header, text and button have the same names as the ids in declineConfig's layout, so a
 * key renamed here has to be renamed there and in the other sets of texts too.
 */
const retryTexts = {
  header: inEveryLocale(
    'We couldn’t complete this order',
    'No pudimos completar este pedido',
    'Nous n’avons pas pu finaliser cette commande',
  ),
  text: inEveryLocale(
    'Check your payment method, or choose another one, and try again.',
    'Revisa tu método de pago, o elige otro, e inténtalo de nuevo.',
    'Vérifiez votre mode de paiement, ou choisissez-en un autre, puis réessayez.',
  ),
  button: inEveryLocale('Try again', 'Intentar de nuevo', 'Réessayer'),
};

/**
 * Used as it stands for credit_decline, and as the base of overLimitTexts, so a change to this
 * header or button shows in both.
 */
const declinedTexts = {
  header: inEveryLocale(
    'We can’t approve this purchase',
    'No podemos aprobar esta compra',
    'Nous ne pouvons pas approuver cet achat',
  ),
  text: inEveryLocale(
    'Nothing was charged, and your credit score isn’t affected. We’ll email you the reasons.',
    'No se cobró nada y tu puntaje de crédito no cambia. Te enviaremos los motivos por correo.',
    'Rien n’a été débité et votre cote de crédit ne change pas. Nous vous enverrons les raisons par courriel.',
  ),
  button: inEveryLocale('Go back', 'Volver', 'Retour'),
};

/**
 * The spread comes first so that the text after it replaces the general one. In the other order
 * the customer would read the general decline and not learn that a smaller amount may work.
 */
const overLimitTexts = {
  ...declinedTexts,
  text: inEveryLocale(
    'This amount is above your spending power. Try a smaller one, or pay off an order first.',
    'Este monto supera tu poder de compra. Prueba con uno menor o paga primero un pedido.',
    'Ce montant dépasse votre pouvoir d’achat. Essayez un montant plus petit ou remboursez d’abord une commande.',
  ),
};

/**
 * The order is fixed: position 0 is English, 1 is Spanish and 2 is French. messageTables picks by
 * these positions, so two swapped texts would still compile and show up in the wrong language.
 */
type Words = [en: string, es: string, fr: string];

/** From three texts a code to one table a locale. */
function messageTables(messages: Record<string, Words>) {
  // Keeps each code and picks one of its three texts. With language 1, payment_declined becomes
  // 'Tu pago fue rechazado. Prueba con otra tarjeta.' in the Spanish table.
  const table = (language: number) =>
    Object.fromEntries(Object.entries(messages).map(([code, words]) => [code, words[language]]));
  // The positions are passed in the order inEveryLocale takes its languages: English, Spanish,
  // French. The English table is then used for both en-US and en-CA.
  return inEveryLocale(table(0), table(1), table(2));
}

/**
 * For a customer whose new plan did start although the purchase failed. The text has to say that
 * the plan is active, and the button leads to the orders, which is why its config uses
 * 'visitAccount' and not 'returnToStore'.
 */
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
  button: inEveryLocale('Go to my orders', 'Ir a mis pedidos', 'Aller à mes commandes'),
};

/**
 * Joins one layout to one set of texts. The layout holds no words, just ids that match the keys of
 * the translations. Since translations is typed as a plain object, the compiler won't notice a
 * missing header, text or button. The action is what the primary button does, so it must fit the
 * words on that button.
 */
const declineConfig = (image: string, action: string, translations: object) => ({
  layout: {
    image,
    header: { id: 'header' },
    subText: [{ id: 'text' }],
    primaryButton: { id: 'button', type: action },
  },
  translations,
});

/**
 * The keys are matched as they are written, which is why some are whole phrases with spaces, such
 * as 'failed to select offer'. Names in single braces, like {spendingPower}, are placeholders and
 * must stay the same in all three languages. The code insufficient_credit_limit occurs twice: as a
 * one-line message in inlineDeclines, and with a layout and button in declineConfigs. A change to
 * its meaning concerns both.
 */
export const checkoutTopics = {
  checkoutErrors: messageTables({
    internal_service_error: [
      'Something went wrong. Please try again.',
      'Algo salió mal. Inténtalo de nuevo.',
      'Un problème est survenu. Veuillez réessayer.',
    ],
    payment_declined: [
      'Your payment was declined. Try another card.',
      'Tu pago fue rechazado. Prueba con otra tarjeta.',
      'Votre paiement a été refusé. Essayez une autre carte.',
    ],
    payment_method_required: [
      'Choose a payment method that is ready to use.',
      'Elige un método de pago listo para usar.',
      'Choisissez un mode de paiement prêt à l’emploi.',
    ],
    card_not_supported: [
      'This card can’t be used for this plan. {cardNotSupportedLearnMoreHere}',
      'Esta tarjeta no se puede usar con este plan. {cardNotSupportedLearnMoreHere}',
      'Cette carte ne peut pas servir pour ce plan. {cardNotSupportedLearnMoreHere}',
    ],
    checkout_changed: [
      'Your order has changed. Please check it again.',
      'Tu pedido cambió. Revísalo de nuevo.',
      'Votre commande a changé. Veuillez la vérifier.',
    ],
    'failed to select offer': [
      'We couldn’t change your plan. Please try again.',
      'No pudimos cambiar tu plan. Inténtalo de nuevo.',
      'Nous n’avons pas pu changer votre plan. Veuillez réessayer.',
    ],
    'unable to remove promo code': [
      'We couldn’t remove your promo code.',
      'No pudimos quitar tu código promocional.',
      'Nous n’avons pas pu retirer votre code promo.',
    ],
    upsell_promo_apply_error: [
      'We couldn’t add the plan’s discount. Please choose again.',
      'No pudimos agregar el descuento del plan. Elige de nuevo.',
      'Nous n’avons pas pu ajouter le rabais du forfait. Veuillez choisir de nouveau.',
    ],
    upsell_promo_remove_error: [
      'We couldn’t take the plan’s discount off. Please choose again.',
      'No pudimos quitar el descuento del plan. Elige de nuevo.',
      'Nous n’avons pas pu retirer le rabais du forfait. Veuillez choisir de nouveau.',
    ],
  }),
  inlineDeclines: messageTables({
    default: [
      'This plan isn’t available for this order.',
      'Este plan no está disponible para este pedido.',
      'Ce plan n’est pas offert pour cette commande.',
    ],
    insufficient_credit_limit: [
      'This amount is above your spending power.',
      'Este monto supera tu poder de compra.',
      'Ce montant dépasse votre pouvoir d’achat.',
    ],
    insufficient_credit_limit_with_power: [
      'Your spending power of {spendingPower} doesn’t cover this plan.',
      'Tu poder de compra de {spendingPower} no cubre este plan.',
      'Votre pouvoir d’achat de {spendingPower} ne couvre pas ce plan.',
    ],
  }),
  declineConfigs: {
    checkout_step_retry: declineConfig('cat', 'retry', retryTexts),
    purchase_request_failed_after_upsell: declineConfig('boxOfGears', 'visitAccount', joinedButDeclinedTexts),
    credit_decline: declineConfig('fail', 'returnToStore', declinedTexts),
    insufficient_credit_limit: declineConfig('fail', 'returnToStore', overLimitTexts),
  },
};
