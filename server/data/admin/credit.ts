/*
 * Writes the explanation of why a customer is asked for their SSN, with one ssnContent call per
 * language, and spreads the results over the locales.
 */
import { ssnContent } from '../partners';
import { inEveryLocale } from './inEveryLocale';

/**
 * Each call takes a title, a reason and a list of pairs, a short heading with its explanation.
 * Keep the pairs in the same order in each language, so that all customers read the same two
 * points.
 */
export const creditTopics = {
  verifySSNModalContentWebBank: inEveryLocale(
    ssnContent('Why we ask', 'Our partner bank must confirm who you are before it reports your payments.', [
      ['No effect on your score', 'The check is not a credit application.'],
      ['It’s safe with us', 'We encrypt it and share it only to build your credit.'],
    ]),
    ssnContent(
      'Por qué lo pedimos',
      'Nuestro banco asociado debe confirmar quién eres antes de reportar tus pagos.',
      [
        ['No afecta tu puntaje', 'No es una solicitud de crédito.'],
        ['Está seguro', 'Lo ciframos y solo lo compartimos para construir tu crédito.'],
      ],
    ),
    ssnContent(
      'Pourquoi cette question',
      'Notre banque partenaire doit confirmer votre identité avant de déclarer vos paiements.',
      [
        ['Aucun effet sur votre cote', 'Ce n’est pas une demande de crédit.'],
        ['Il est en sûreté', 'Nous le chiffrons et ne le transmettons que pour bâtir votre crédit.'],
      ],
    ),
  ),
};
