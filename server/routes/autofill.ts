/*
 * Serves page scripts by their public names: each name is looked up in a fixed map, its source is
 * read from disk on every request, and the text from pageScriptText is wrapped in a call.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';
import { Hono } from 'hono';

import { pageScriptText } from '../../scripts/pageScripts';
import { send, type ServerEnv } from '../http';

export const autofillRoutes = new Hono<ServerEnv>();

const files = new Map([
  ['extract-text', 'extractText'],
  ['coupon-apply', 'applyCoupon'],
  ['perform-click', 'performClick'],
]);

function templateOf(name: string): string | undefined {
  // Only file names from the map reach the path below, never the query's text.
  const file = files.get(name);
  if (!file) return undefined;
  const source = path.resolve(`server/pages/couponScripts/${file}.page.ts`);
  return `(${pageScriptText(readFileSync(source, 'utf8'), source)})();`;
}

/** Scripts for a store's page, with places in double braces that the app fills. */
autofillRoutes.get('/store-directory/v1/autofill-scripts', (c) => {
  const names = (c.req.query('names') ?? '').split(',');
  return send(c, { scripts: Object.fromEntries(names.map((name) => [name, templateOf(name)])) });
});
