/*
 * Answers requests for the drawings the app and its pages show, along with one product video. Most
 * handlers turn the path's parameters into arguments for a drawing function and hand the SVG text
 * to sendPicture, the one place that turns a missing picture into a 404. The video takes another
 * way: it is read from disk for each request and sent whole. Nothing is kept between requests.
 */
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import { toSVG } from 'bwip-js/node';
import { Hono } from 'hono';

import { promoLanguageOf, promos, type PromoName } from '../data/promos';
import { stores } from '../data/stores';
import { barCodeValueOf } from '../giftCards';
import { notFound, type Call, type ServerEnv } from '../http';
import { mapTile } from '../pages/mapTiles';
import {
  avatarPicture,
  bankPicture,
  bannerPicture,
  cardSchemePicture,
  vorplaPicture,
} from '../pages/pictures';
import { productPicture } from '../pages/productPictures';
import { storePicture } from '../pages/stores/storePictures';
import { promoPicture, promoSizes, type PromoSize } from '../pages/promoPictures';

export const pictureRoutes = new Hono<ServerEnv>();

/**
 * An empty string counts as missing too, so a caller can pass on whatever a failed `&&` check left
 * behind. Clients may keep a picture for 86400 seconds, one day, so a changed drawing can take
 * that long to show up.
 */
function sendPicture(c: Call, picture: string | null | undefined) {
  if (!picture) throw notFound('picture');
  return c.body(picture, 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'public, max-age=86400' });
}

const nameOf = (file: string) => file.replace(/\.svg$/, '');

pictureRoutes.get('/pages/images/stores/:file', (c) => {
  // The first group is greedy, so the split is at the last hyphen: "blue-shop-logo.svg" gives the
  // slug "blue-shop" and the kind "logo". Without a match both are undefined.
  const [, slug, kind] = /^(.+)-([a-z]+)$/.exec(nameOf(c.req.param('file'))) ?? [];
  const store = stores.find((one) => one.slug === slug);
  return sendPicture(c, store && storePicture(store, kind));
});
pictureRoutes.get('/pages/images/products/:file', (c) =>
  sendPicture(c, productPicture(nameOf(c.req.param('file')))),
);
/** A few seconds of one product's drawing in motion. */
pictureRoutes.get('/pages/videos/product.webm', async (c) =>
  c.body(new Uint8Array(await readFile(path.resolve('server/pages/product.webm'))), 200, {
    'Content-Type': 'video/webm',
  }),
);
pictureRoutes.get('/pages/images/cards/:file', (c) =>
  sendPicture(c, cardSchemePicture(nameOf(c.req.param('file')))),
);
pictureRoutes.get('/pages/images/barcodes/:file', (c) => {
  const text = barCodeValueOf(nameOf(c.req.param('file')));
  // The size is copied from the viewBox: `viewBox="0 0 200 50"` becomes `width="200" height="50"
  // viewBox="0 0 200 50"`, as `$&` puts the matched text back.
  const picture = toSVG({ bcid: 'code128', text, paddingwidth: 10, height: 12 });
  // Without a size of its own nobody can measure it.
  return sendPicture(c, picture.replace(/viewBox="0 0 (\d+) (\d+)"/, 'width="$1" height="$2" $&'));
});
pictureRoutes.get('/pages/images/avatars/hiker.svg', (c) => sendPicture(c, avatarPicture()));
pictureRoutes.get('/pages/images/banks/bank.svg', (c) => sendPicture(c, bankPicture()));
pictureRoutes.get('/pages/images/vorpla.svg', (c) => sendPicture(c, vorplaPicture()));

pictureRoutes.get('/pages/images/promos/:name/:size/:file', (c) => {
  const { name, size, file } = c.req.param();
  // Object.hasOwn passes over inherited keys such as "constructor", which a plain lookup would
  // find. The casts below rely on this check.
  if (!Object.hasOwn(promos, name) || !Object.hasOwn(promoSizes, size)) throw notFound('picture');
  const promo = promos[name as PromoName];
  return sendPicture(c, promoPicture(promo, size as PromoSize, promo[promoLanguageOf(file)]));
});

/** "…/banners/640x160/Pay%20in%20four.svg" */
pictureRoutes.get('/pages/images/banners/:size/:file', (c) => {
  // Each side takes two to four digits: "640x160" gives 640 and 160, while "5x160" leaves width
  // undefined and ends in a 404.
  const [, width, height] = /^(\d{2,4})x(\d{2,4})$/.exec(c.req.param('size')) ?? [];
  return sendPicture(c, width && bannerPicture(nameOf(c.req.param('file')), Number(width), Number(height)));
});

pictureRoutes.get('/pages/images/map/:zoom{[0-9]+}/:x{[0-9]+}/:file', (c) => {
  const { zoom, x, file } = c.req.param();
  // The file name is checked here because y shares its path segment with the extension. It is
  // still text at the `&&` below, so row "0" is truthy and gets drawn; as a number it would end in
  // a 404.
  const y = /^(\d{1,7})\.svg$/.exec(file)?.[1];
  return sendPicture(c, y && mapTile(Number(zoom), Number(x), Number(y)));
});
