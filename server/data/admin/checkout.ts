import { inEveryLocale } from './inEveryLocale';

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

export const checkoutTopics = {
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
};
