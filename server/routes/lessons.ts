/*
 * Hands out a token for the lessons, serves the lesson page, and turns finished lessons into
 * points that can be redeemed. The app first fetches the token as a signed-in member and then
 * opens the page with it in the query. From there the token alone identifies the shopper, both for
 * the page and for its finish request. The page reports back to the app through `tellApp`.
 */
import { Hono } from 'hono';

import {
  finishLesson,
  hasFinished,
  learnerWith,
  lessons,
  lessonTokenFor,
  pointsOf,
  redeemPoints,
} from '../data/lessons';
import { done, member, notFound, Refusal, send, type ServerEnv } from '../http';
import { escapeHtml, htmlPage, plainPage, tellApp } from '../pages/html';
import { languageOf } from '../pages/texts';

export const lessonRoutes = new Hono<ServerEnv>();

const base = '/v3/tracking/zogo';

lessonRoutes.get(`${base}/auth-token`, (c) => send(c, { access_token: lessonTokenFor(member(c)) }));
lessonRoutes.get(`${base}/points`, (c) => send(c, { points: pointsOf(member(c)) }));
lessonRoutes.post(`${base}/points/redeem`, (c) => {
  const redeemed_amount_in_cents = redeemPoints(member(c));
  // Only null means refusal, so the comparison is strict and an amount of 0 would not be taken for
  // one.
  if (redeemed_amount_in_cents === null) throw new Refusal(400, { error: 'too_few_points' });
  // The points are read again after redeeming, so the answer carries the new balance.
  return send(c, { points: pointsOf(member(c)), redeemed_amount_in_cents });
});

/**
 * Each list is taken apart by position in the page handler, so all languages must keep the same
 * order. The 50 is plain text here and does not follow from what `finishLesson` awards.
 */
const texts = {
  en: ['Money lessons', 'Done', 'Right! 50 points for you.', 'Not quite. Try again.', 'Back to my rewards'],
  es: [
    'Lecciones de finanzas',
    'Hecha',
    '¡Correcto! Ganaste 50 puntos.',
    'Casi. Inténtalo de nuevo.',
    'Volver a mis recompensas',
  ],
  fr: [
    'Leçons de finances',
    'Terminée',
    'Exact! 50 points pour vous.',
    'Pas tout à fait. Réessayez.',
    'Retour à mes récompenses',
  ],
};

/** Stands in for the partner's lessons: a text, and a question about it. */
lessonRoutes.get('/pages/lessons', (c) => {
  const shopper = learnerWith(c.req.query('token'));
  const language = languageOf(c.req.query('locale') ?? shopper?.locale);
  const [title, finished, praise, again, back] = texts[language];
  if (!shopper) return plainPage(c, title, '', 403);
  const boxes = Object.entries(lessons).map(([id, versions]) => {
    // All five texts are escaped at once, so they can go into the markup below as they are.
    const [name, text, question, right, wrong] = versions[language].map(escapeHtml);
    const mark = hasFinished(shopper, id) ? `<span class="note">✓ ${finished}</span>` : '';
    // The class names are what the page's script uses to tell the answers apart.
    const answers = [`<button class="right">${right}</button>`, `<button class="wrong">${wrong}</button>`];
    // Odd ids show the right answer first and even ids show it second: lesson 1 keeps the order,
    // lesson 2 reverses it.
    return `<details class="box" data-lesson="${id}"><summary class="row"><b>${name}</b>${mark}</summary>
      <p>${text}</p><p><b>${question}</b></p>${(Number(id) % 2 ? answers : answers.reverse()).join('')}
      <p role="status"></p></details>`;
  });
  // The script passes `location.search` on, which carries the token to the finish route. The right
  // button is disabled while the request runs, stays so after success, and is enabled again after
  // a failure. Praise and the message to the app follow only a successful answer.
  return htmlPage(c, {
    title,
    language,
    body: `${boxes.join('')}<button id="back" class="plain">${back}</button>`,
    script: `${tellApp}
      document.getElementById('back').onclick = () => tellApp('banner clicked');
      document.querySelectorAll('[data-lesson]').forEach((box) => {
        const status = box.querySelector('[role=status]');
        box.querySelector('.wrong').onclick = () => { status.textContent = ${JSON.stringify(again)}; };
        box.querySelector('.right').onclick = async (event) => {
          event.target.disabled = true;
          const answer = await fetch('/pages/lessons/' + box.dataset.lesson + '/finish' + location.search, { method: 'POST' }).catch(() => ({}));
          event.target.disabled = Boolean(answer.ok);
          if (!answer.ok) return;
          status.textContent = ${JSON.stringify(praise)};
          tellApp('module complete');
        };
      });`,
  });
});

lessonRoutes.post('/pages/lessons/:lesson/finish', (c) => {
  const shopper = learnerWith(c.req.query('token'));
  if (!shopper) throw new Refusal(403, {});
  // An own key is required before anything is recorded, so an invented or inherited name cannot be
  // finished.
  if (!Object.hasOwn(lessons, c.req.param('lesson'))) throw notFound('lesson');
  finishLesson(shopper, c.req.param('lesson'));
  return done(c);
});
