/*
 * Lists a shopper's notices, marks one as clicked, deletes one, and answers the outside addresses
 * with a plain page each. The click and the delete change what noticesOf returns in place, so they
 * depend on getting the same array for that shopper on later requests.
 */
import { Hono } from 'hono';

import { seedNotices } from '../data/notices';
import { done, member, notFound, send, type Call, type ServerEnv } from '../http';
import { htmlPage } from '../pages/html';
import { perShopper } from '../perShopper';

export const noticeRoutes = new Hono<ServerEnv>();

const base = '/store-directory/v1/notifications';
const noticesOf = perShopper(seedNotices);

function noticeNamed(c: Call) {
  // The id in the path is text, so AskID is compared as text: an AskID of 7 matches '7' but not
  // '07'.
  const notice = noticesOf(member(c)).find(({ AskID }) => String(AskID) === c.req.param('id'));
  if (!notice) throw notFound('notification');
  return notice;
}

noticeRoutes.get(base, (c) => {
  // A caller without a shopper gets an empty list rather than an error.
  const { shopper } = c.get('caller');
  return send(c, shopper ? noticesOf(shopper) : []);
});

noticeRoutes.post(`${base}/:id/click`, (c) => {
  noticeNamed(c).is_clicked = true;
  return done(c);
});

noticeRoutes.delete(`${base}/:id`, (c) => {
  const notices = noticesOf(member(c));
  notices.splice(notices.indexOf(noticeNamed(c)), 1);
  return done(c);
});

const outsidePages = {
  app: 'Get the Vorpla app',
  instagram: 'Vorpla on Instagram',
  twitter: 'Vorpla on Twitter',
  facebook: 'Vorpla on Facebook',
  trustpilot: 'Vorpla on Trustpilot',
};
for (const [name, title] of Object.entries(outsidePages)) {
  noticeRoutes.get(`/pages/go/${name}`, (c) =>
    htmlPage(c, { title, body: '<p class="note">Outside the demo, this address leads on to that site.</p>' }),
  );
}
