import type { ContentfulStatusCode } from 'hono/utils/http-status';

import type { Call } from '../http';

const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => entities[sign]);

const style = `
  :root { color-scheme: light; }
  * { box-sizing: border-box; }
  body { margin: 0; font: 16px/1.5 Figtree, system-ui, sans-serif; color: #1d1336; background: #faf8ff; }
  main { max-width: 640px; margin: 0 auto; padding: 24px 20px 48px; }
  h1 { font-size: 24px; line-height: 1.25; margin: 8px 0 16px; }
  h2 { font-size: 18px; margin: 28px 0 8px; }
  a { color: #5b2fd6; }
  .box { background: #fff; border: 1px solid #e4def5; border-radius: 12px; padding: 16px; margin: 12px 0; }
  .row { display: flex; justify-content: space-between; gap: 16px; padding: 6px 0; }
  .note { color: #665e7c; font-size: 14px; }
  input { width: 100%; min-height: 44px; padding: 8px 12px; border: 1px solid #c9bfe6; border-radius: 10px; font: inherit; }
  label.box { display: flex; align-items: center; gap: 12px; }
  input[type=checkbox] { flex: none; width: 22px; accent-color: #35167f; }
  button { width: 100%; min-height: 48px; border: 0; border-radius: 24px; font: inherit; font-weight: 600;
    color: #fff; background: #35167f; cursor: pointer; margin-top: 16px; }
  button.plain { background: none; color: #35167f; }
  button:disabled { opacity: .5; }`;

export interface Page {
  title: string;
  /** Markup; every text in it that comes from outside must have been escaped. */
  body: string;
  script?: string;
  language?: string;
}

export function htmlPage(c: Call, page: Page, status: ContentfulStatusCode = 200) {
  const script = page.script ? `<script>${page.script}</script>` : '';
  return c.html(
    `<!doctype html><html lang="${escapeHtml(page.language ?? 'en')}"><head><meta charset="utf-8">` +
      `<meta name="viewport" content="width=device-width, initial-scale=1"><title>${escapeHtml(page.title)}</title>` +
      `<style>${style}</style></head><body><main><h1>${escapeHtml(page.title)}</h1>${page.body}</main>${script}</body></html>`,
    status,
  );
}

export const plainPage = (c: Call, title: string, text: string, status: ContentfulStatusCode = 200) =>
  htmlPage(c, { title, body: `<p>${escapeHtml(text)}</p>` }, status);

/** Tells the app something, whether it shows the page in a web view or in a frame. */
export const tellApp = `function tellApp(message) {
  const text = typeof message === 'string' ? message : JSON.stringify(message);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else if (window.parent !== window) window.parent.postMessage(text, location.origin);
}`;
