/*
 * Plays the part of a games partner: it lists campaigns, draws their pictures, serves a short
 * video and shows a page of questions. Nothing here depends on a shopper beyond the language of
 * the questions. The video is read from disk for each request, with a path relative to the working
 * directory, so the server has to be started from the project's root.
 */
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { Hono } from 'hono';

import { playtimeCampaigns } from '../data/games';
import { localeOf, notFound, send, type ServerEnv } from '../http';
import { gamePicture } from '../pages/gamePictures';
import { escapeHtml, htmlPage } from '../pages/html';
import { languageOf } from '../pages/texts';
import { translated } from '../translations';

/** Stands in for the partner who offers games. */
export const gameRoutes = new Hono<ServerEnv>();

gameRoutes.get('/partners/playtime-campaigns', (c) => send(c, playtimeCampaigns()));

gameRoutes.get('/pages/images/games/:name/:file', (c) => {
  // The picture is looked up without its ending; a name that gamePicture doesn't know ends as not
  // found.
  const picture = gamePicture(c.req.param('name'), c.req.param('file').replace('.svg', ''));
  if (!picture) throw notFound('picture');
  return c.body(picture, 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'public, max-age=86400' });
});

/** A few seconds of one game. */
gameRoutes.get('/pages/videos/harbor.webm', async (c) =>
  c.body(new Uint8Array(await readFile(path.resolve('server/pages/harbor.webm'))), 200, {
    'Content-Type': 'video/webm',
  }),
);

/**
 * The English texts double as keys for the translation, so changing a word here means changing it
 * there too. The page keeps this order.
 */
const questions = {
  'When do I get my reward?': 'Usually within minutes of finishing a task, at the latest after a day.',
  'Why is a reward missing?':
    'Only players who are new to a game earn rewards, and only while the offer lasts. Open the game from the app, so that it counts.',
  'Do I have to buy anything?': 'No. Some tasks are faster with a purchase, but none needs one.',
};

gameRoutes.get('/pages/rewarded-solutions/resources/faq', (c) => {
  // Texts are translated first and escaped after, so that characters such as & or < in a
  // translation can't break the page.
  const say = (text: string) => translated(text, localeOf(c));
  return htmlPage(c, {
    title: say('Questions about games and rewards'),
    language: languageOf(localeOf(c)),
    body: Object.entries(questions)
      .map(([question, answer]) => `<h2>${escapeHtml(say(question))}</h2><p>${escapeHtml(say(answer))}</p>`)
      .join(''),
  });
});
