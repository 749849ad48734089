/*
 * Holds the short money lessons in three languages and keeps each shopper's score for them. A
 * token from lessonTokenFor stands for a shopper, and learnerWith turns it back into that shopper.
 * Finishing a lesson adds points to the shopper's Progress, and redeeming empties those points
 * into a spend through addSpend. The functions on points and finished lessons all go through
 * progressOf, so they rely on it returning the same object for the same shopper on every call.
 */
import { ZogoModule } from '@/features/rewards/earn/model/lessonTypes';
import { newToken } from '../ids';
import { perShopper } from '../perShopper';
import type { Shopper } from '../state';
import { flags } from './flags';
import { phones } from './phones';
import { addSpend } from './spends';

/**
 * Position carries the meaning here: index 3 is the right answer and index 4 the wrong one. All
 * five are strings, so the compiler won't notice two that have been swapped.
 */
type Lesson = [title: string, text: string, question: string, right: string, wrong: string];

/** By the partner's number of the module. */
export const lessons: Record<string, Record<'en' | 'es' | 'fr', Lesson>> = {
  [ZogoModule.why_budget]: {
    en: [
      'Why budget?',
      'A budget is a plan for your money before the month begins. It shows what is left for the things you like.',
      'What does a budget show you?',
      'What is left to spend',
      'What your friends spend',
    ],
    es: [
      '¿Para qué un presupuesto?',
      'Un presupuesto es un plan para tu dinero antes de que empiece el mes. Muestra cuánto queda para lo que te gusta.',
      '¿Qué te muestra un presupuesto?',
      'Cuánto queda para gastar',
      'Cuánto gastan tus amigos',
    ],
    fr: [
      'Pourquoi un budget?',
      'Un budget est un plan pour votre argent avant le début du mois. Il montre ce qui reste pour vos envies.',
      'Que montre un budget?',
      'Ce qu’il reste à dépenser',
      'Ce que dépensent vos amis',
    ],
  },
  [ZogoModule.staying_within_budget]: {
    en: [
      'Staying within budget',
      'Check your spending once a week. Small corrections are easier than one big one at the end of the month.',
      'How often is a good time to check?',
      'Once a week',
      'Once a year',
    ],
    es: [
      'Respetar el presupuesto',
      'Revisa tus gastos una vez por semana. Es más fácil corregir poco a poco que todo a fin de mes.',
      '¿Cada cuánto conviene revisar?',
      'Una vez por semana',
      'Una vez al año',
    ],
    fr: [
      'Respecter son budget',
      'Vérifiez vos dépenses une fois par semaine. De petits ajustements valent mieux qu’un grand à la fin du mois.',
      'À quelle fréquence vérifier?',
      'Une fois par semaine',
      'Une fois par année',
    ],
  },
  [ZogoModule.interest]: {
    en: [
      'Interest',
      'Interest is the price of borrowed money. The longer you owe it, the more you pay.',
      'When do you pay the least interest?',
      'When you pay back early',
      'When you pay back late',
    ],
    es: [
      'El interés',
      'El interés es el precio del dinero prestado. Cuanto más tiempo lo debes, más pagas.',
      '¿Cuándo pagas menos interés?',
      'Cuando pagas antes',
      'Cuando pagas después',
    ],
    fr: [
      'L’intérêt',
      'L’intérêt est le prix de l’argent emprunté. Plus vous tardez, plus vous payez.',
      'Quand paie-t-on le moins d’intérêt?',
      'En remboursant tôt',
      'En remboursant tard',
    ],
  },
  [ZogoModule.debt_repayment_strategies]: {
    en: [
      'Paying off debt',
      'Pay the debt with the highest interest first, and the least that is due on all others.',
      'Which debt comes first?',
      'The one with the highest interest',
      'The newest one',
    ],
    es: [
      'Pagar las deudas',
      'Paga primero la deuda con el interés más alto, y el mínimo de las demás.',
      '¿Qué deuda va primero?',
      'La de mayor interés',
      'La más nueva',
    ],
    fr: [
      'Rembourser ses dettes',
      'Remboursez d’abord la dette au taux le plus élevé, et le minimum des autres.',
      'Quelle dette passe en premier?',
      'Celle au taux le plus élevé',
      'La plus récente',
    ],
  },
};

const POINTS_A_LESSON = 50;
/**
 * Read once, when the module loads. The cast checks nothing at run time: if pointThreshold were
 * missing, the comparison in redeemPoints would be false for any score, and even zero points would
 * be redeemed.
 */
const { pointThreshold } = flags.zogoPointRedemption as { pointThreshold: number };

interface Progress {
  points: number;
  finished: Set<string>;
}

/**
 * Ava starts at 700 with no lesson finished, so points can't be worked out from the finished set.
 * The two are kept side by side and must be changed together.
 */
const progressOf = perShopper(({ phone }): Progress => ({
  points: phone === phones.ava ? 700 : 0,
  finished: new Set(),
}));

/** They open the lessons and nothing else. */
const tokens = new Map<string, WeakRef<Shopper>>();

/**
 * Each call adds a new token and leaves the earlier ones in place. The weak reference means that
 * the map alone doesn't keep a shopper in memory.
 */
export function lessonTokenFor(shopper: Shopper): string {
  const token = newToken();
  tokens.set(token, new WeakRef(shopper));
  return token;
}

/**
 * Undefined for an unknown token, and also once the shopper has been garbage collected, so callers
 * have to handle both.
 */
export const learnerWith = (token = '') => tokens.get(token)?.deref();

export const pointsOf = (shopper: Shopper) => progressOf(shopper).points;
export const hasFinished = (shopper: Shopper, lesson: string) => progressOf(shopper).finished.has(lesson);

/** A lesson counts once. */
export function finishLesson(shopper: Shopper, lesson: string): void {
  const progress = progressOf(shopper);
  // Must run before the lesson is added to the set, or has would be true at once and no points
  // would be given. Ava goes from 700 to 750 for a first lesson, and stays at 750 if she finishes
  // it again.
  if (!progress.finished.has(lesson)) progress.points += POINTS_A_LESSON;
  progress.finished.add(lesson);
}

/** All that are there, at a cent each. Null: there are too few. */
export function redeemPoints(shopper: Shopper): number | null {
  const progress = progressOf(shopper);
  // Taken before the reset below, since the spend and the return value both need the old score.
  // The finished set is left alone, so a lesson done before redeeming earns nothing afterwards.
  const cents = progress.points;
  if (cents < pointThreshold) return null;
  progress.points = 0;
  addSpend(shopper, { cents, days: 90, kind: 'lessons' });
  return cents;
}
