import type { Locale } from './locales';

const texts = {
  wrongCode: {
    en: 'That code isn’t right. Please try again.',
    es: 'Ese código no es correcto. Inténtalo de nuevo.',
    fr: 'Ce code n’est pas le bon. Veuillez réessayer.',
  },
  wrongPin: {
    en: 'That PIN isn’t right. Please try again.',
    es: 'Ese PIN no es correcto. Inténtalo de nuevo.',
    fr: 'Ce NIP n’est pas le bon. Veuillez réessayer.',
  },
  tooManyTries: {
    en: 'Too many tries. Please wait a minute.',
    es: 'Demasiados intentos. Espera un minuto.',
    fr: 'Trop de tentatives. Veuillez patienter une minute.',
  },
  pinForm: {
    en: 'Enter a PIN of 4 digits.',
    es: 'Ingresa un PIN de 4 dígitos.',
    fr: 'Entrez un NIP de 4 chiffres.',
  },
  pinMismatch: {
    en: 'The two PINs don’t match.',
    es: 'Los dos PIN no coinciden.',
    fr: 'Les deux NIP ne correspondent pas.',
  },
  required: {
    en: 'Please fill this in.',
    es: 'Completa este campo.',
    fr: 'Veuillez remplir ce champ.',
  },
  invalidEmail: {
    en: 'Enter a valid email address.',
    es: 'Ingresa un correo electrónico válido.',
    fr: 'Entrez une adresse courriel valide.',
  },
  emailTaken: {
    en: 'This email address belongs to another account.',
    es: 'Este correo electrónico pertenece a otra cuenta.',
    fr: 'Cette adresse courriel appartient à un autre compte.',
  },
  invalidDob: {
    en: 'Enter your date of birth. You must be at least 18.',
    es: 'Ingresa tu fecha de nacimiento. Debes tener al menos 18 años.',
    fr: 'Entrez votre date de naissance. Vous devez avoir au moins 18 ans.',
  },
  invalidPostalCode: {
    en: 'Enter a valid postal code.',
    es: 'Ingresa un código postal válido.',
    fr: 'Entrez un code postal valide.',
  },
  bankNumberWrong: {
    en: 'This number isn’t right. Your bank’s app shows the right one.',
    es: 'Este número no es correcto. Lo encuentras en la app de tu banco.',
    fr: 'Ce numéro est inexact. Vous le trouverez dans l’appli de votre banque.',
  },
  cardRefused: {
    en: 'Your card issuer declined this card. Please try another one.',
    es: 'El emisor rechazó esta tarjeta. Prueba con otra.',
    fr: 'L’émetteur a refusé cette carte. Veuillez en essayer une autre.',
  },
  cardInvalid: {
    en: 'Please check the card number, expiration date and security code.',
    es: 'Revisa el número de la tarjeta, la fecha de vencimiento y el código de seguridad.',
    fr: 'Vérifiez le numéro de la carte, la date d’expiration et le code de sécurité.',
  },
  cardExpired: {
    en: 'This card has expired. Check the expiration date, or use another card.',
    es: 'Esta tarjeta está vencida. Revisa la fecha de vencimiento o usa otra tarjeta.',
    fr: 'Cette carte est expirée. Vérifiez la date d’expiration ou utilisez une autre carte.',
  },
  cardNetwork: {
    en: 'We don’t take cards of this network. Please use Visa, Mastercard, American Express or Discover.',
    es: 'No aceptamos tarjetas de esta red. Usa Visa, Mastercard, American Express o Discover.',
    fr: 'Nous n’acceptons pas les cartes de ce réseau. Utilisez Visa, Mastercard, American Express ou Discover.',
  },
  cardTicket: {
    en: 'This form has expired. Please open it again.',
    es: 'Este formulario caducó. Ábrelo de nuevo.',
    fr: 'Ce formulaire a expiré. Veuillez l’ouvrir de nouveau.',
  },
  paymentRefused: {
    en: 'Your payment was declined. Please try another payment method.',
    es: 'Tu pago fue rechazado. Prueba con otro método de pago.',
    fr: 'Votre paiement a été refusé. Veuillez essayer un autre mode de paiement.',
  },
  planCardRefused: {
    en: 'Your bank declined this card. Choose another one to join.',
    es: 'Tu banco rechazó esta tarjeta. Elige otra para unirte.',
    fr: 'Votre banque a refusé cette carte. Choisissez-en une autre pour vous abonner.',
  },
  alreadyPaid: {
    en: 'This payment has already been made.',
    es: 'Este pago ya se realizó.',
    fr: 'Ce paiement a déjà été effectué.',
  },
  heldForPurchase: {
    en: 'Held for a purchase',
    es: 'Reservado para una compra',
    fr: 'Réservé pour un achat',
  },
  cardIsDownPayment: {
    en: 'This card makes your first payments. Choose another one for them before you remove it.',
    es: 'Esta tarjeta hace tus primeros pagos. Elige otra para ellos antes de eliminarla.',
    fr: 'Cette carte sert à vos premiers versements. Choisissez-en une autre avant de la retirer.',
  },
  cardInUse: {
    en: 'This card pays an active order.',
    es: 'Esta tarjeta paga un pedido activo.',
    fr: 'Cette carte paie une commande en cours.',
  },
  bankInUse: {
    en: 'This account makes your scheduled payments. Choose another one for them before you remove it.',
    es: 'Esta cuenta hace tus pagos programados. Elige otra para ellos antes de eliminarla.',
    fr: 'Ce compte sert à vos versements prévus. Choisissez-en un autre avant de le retirer.',
  },
  outstandingOrders: {
    en: 'You still have payments to make. Pay them before you close your account.',
    es: 'Aún tienes pagos pendientes. Págalos antes de cerrar tu cuenta.',
    fr: 'Il vous reste des versements à faire. Effectuez-les avant de fermer votre compte.',
  },
} as const;

export type TextKey = keyof typeof texts;

export function textIn(locale: Locale | string, key: TextKey): string {
  const language = locale.slice(0, 2);
  return texts[key][language === 'es' || language === 'fr' ? language : 'en'];
}
