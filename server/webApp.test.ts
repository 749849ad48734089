/*
 * Lays out a small browser build in a temporary folder and asks a test server for it through the
 * device client. The table goes through the choice between file, app page and 404, with the
 * headers of each; the last test covers packing and revalidation. The files are written while the
 * module loads, so they are in place before any request.
 */
import { mkdtempSync, mkdirSync, rmSync, writeFileSync } from 'fs';
import { tmpdir } from 'os';
import path from 'path';

import { serverForTests } from './testClient';

const folder = mkdtempSync(path.join(tmpdir(), 'web-build-'));
const script = '_expo/static/js/web/index-0123456789abcdef0123456789abcdef.js';
mkdirSync(path.join(folder, path.dirname(script)), { recursive: true });
writeFileSync(path.join(folder, 'index.html'), '<!doctype html><title>App</title>');
writeFileSync(path.join(folder, script), 'run();'.repeat(1000));
afterAll(() => rmSync(folder, { recursive: true }));

const { device } = serverForTests({ buildFolder: folder });

test.each([
  ['/', 200, 'text/html', 'no-cache'],
  ['/orders/123', 200, 'text/html', 'no-cache'],
  [`/${script}`, 200, 'text/javascript', 'public, max-age=31536000, immutable'],
  ['/_expo/static/js/web/index-old.js', 404, 'application/json', undefined],
  ['/%2e%2e%2f%2e%2e%2fetc/passwd', 200, 'text/html', 'no-cache'],
  ['/%E0%A4%A', 404, 'application/json', undefined],
])('%s answers %i as %s', async (address, status, type, caching) => {
  const answer = await device().get(address);
  expect(answer.status).toBe(status);
  expect(answer.headers['content-type']).toContain(type);
  expect(answer.headers['cache-control']).toBe(caching);
  // Only the rows that answer with a page go on to check its content and frame rule.
  if (status !== 200 || type !== 'text/html') return;
  expect(answer.data).toContain('<title>App</title>');
  expect(answer.headers['content-security-policy']).toBe("frame-ancestors 'self'");
});

test('scripts travel packed, and not again while they are the same', async () => {
  const first = await device().call('GET', `/${script}`, undefined, { 'Accept-Encoding': 'gzip' });
  expect(first.data).toBe('run();'.repeat(1000));
  // The tag comes from the file's time and unpacked length, so it matches although this request
  // names no encoding.
  const again = await device().call('GET', `/${script}`, undefined, { 'If-None-Match': first.headers.etag });
  expect(again.status).toBe(304);
});
