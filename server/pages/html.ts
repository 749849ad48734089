/*
 * Builds complete HTML pages as strings, with the styles inlined, and answers a call with them. A
 * Page goes to htmlPage, which lets heading make the top of it, wraps the rest around the body and
 * sends it with a status; plainPage is the short way for a title and one paragraph. Titles, notes,
 * picture addresses and languages are escaped on the way, while body, foot and script go in as
 * they are, so whoever builds those escapes outside text first.
 */
import type { ContentfulStatusCode } from 'hono/utils/http-status';

import { ColorsV2 } from '@/components/styles/colors';
import type { Call } from '../http';

/**
 * Needs an entry for each sign in escapeHtml's pattern; one without would come out as the word
 * undefined.
 */
const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/**
 * One pass over the text, so the ampersands it writes aren't escaped again: <b> becomes &lt;b&gt;.
 * Text that is already escaped does change, &amp; into &amp;amp;, so call it once. Both quotes are
 * covered, which makes the result fit for quoted attributes too.
 */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => entities[sign]);

/**
 * The face's name serves twice: parseInt reads the weight from its leading digits, 400 from
 * 400Regular, and the whole name ends the font's address.
 */
const faces = ['400Regular', '500Medium', '700Bold'].map(
  (face) =>
    `@font-face { font-family: Figtree; font-weight: ${parseInt(face)}; font-display: swap; src: url(/pages/fonts/${face}) }`,
);

/**
 * Goes into the style as a data address, where encodeURIComponent is needed: a bare # would start
 * a fragment, and a double quote would end the url.
 */
const tick =
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><path d="M20 33l8 8 16-17" fill="none" stroke="#fff" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/></svg>';

/** The app's own look: a page of ours opens in the middle of it. */
const style = `${faces.join('')}
  * { box-sizing: border-box; }
  body { display: flex; flex-direction: column; min-height: 100vh; max-width: 480px; margin: 0 auto;
    font: .9375rem/1.4 Figtree, system-ui, sans-serif; letter-spacing: .01em; overflow-wrap: break-word;
    -webkit-text-size-adjust: 100%; color: ${ColorsV2.black100}; background: ${ColorsV2.white100}; }
  main { flex: 1; display: flex; flex-direction: column; gap: 16px; padding: 16px 16px 24px; }
  h1, h2, p, ol { margin: 0; padding: 0; }
  h1 { font-size: 1.3125rem; line-height: 1.33; color: ${ColorsV2.darkPurple100}; }
  h1:focus { outline: none; }
  h1 + .note { margin-top: 4px; }
  h2 { font-size: 1.0625rem; line-height: 1.35; margin-top: 8px; }
  summary { cursor: pointer; }
  details.box { display: block; }
  details > * + * { margin-top: 12px; }
  a { color: ${ColorsV2.violet100}; }
  .note { color: ${ColorsV2.darkGray}; }
  .small { font-size: .8125rem; line-height: 1.3; color: ${ColorsV2.darkGray}; }
  .box { display: flex; flex-direction: column; gap: 12px; padding: 16px; border: 1px solid ${ColorsV2.lightGray100};
    border-radius: 10px; box-shadow: 0 0 3px #0000000a; }
  .row { display: flex; flex-wrap: wrap; justify-content: space-between; align-items: center; gap: 4px 12px; }
  .box h2 { margin: 0; font-weight: 500; }
  .with-picture { display: flex; flex-flow: row wrap; align-items: center; gap: 12px; }
  .with-picture > :not(img, input) { flex: 1 1 9rem; min-width: 0; }
  header.with-picture { gap: 8px 16px; }
  header:has(.note) { align-items: flex-start; }
  img { flex: none; width: 48px; height: 48px; border-radius: 50%; }
  hr { width: 100%; margin: 0; border: 0; border-top: 1px solid ${ColorsV2.lightGray100}; }
  input[type=checkbox] { flex: none; width: 24px; height: 24px; margin: 0; accent-color: ${ColorsV2.violet100}; }
  button { width: 100%; min-height: 48px; padding: 12px 24px; border: 0; border-radius: 100px; font: inherit;
    font-weight: 500; color: ${ColorsV2.white100}; background: ${ColorsV2.darkPurple100}; cursor: pointer; }
  details button { color: ${ColorsV2.darkPurple100}; background: none; border: 1px solid; }
  button.plain { background: none; color: ${ColorsV2.darkPurple100}; }
  button[aria-busy=true] { color: transparent; position: relative; }
  button[aria-busy=true]::after { content: '● ● ●' / ''; position: absolute; inset: 0; display: grid; place-items: center;
    color: ${ColorsV2.white100}; animation: pulse .45s alternate infinite; }
  @keyframes pulse { from { opacity: .3 } }
  @media (prefers-reduced-motion) { button::after { animation: none !important; } }
  button:disabled:not([aria-busy]) { color: ${ColorsV2.darkGray}; background: ${ColorsV2.lightGray100}; cursor: default; }
  footer { position: sticky; bottom: 0; display: flex; flex-direction: column; gap: 8px; padding: 12px 16px;
    border-top: 1px solid ${ColorsV2.lightGray100}; background: ${ColorsV2.white100}; }
  .links { display: flex; flex-wrap: wrap; gap: 0 16px; }
  .links a { padding: 12px 0; }
  .outcome { align-items: center; justify-content: center; gap: 8px; text-align: center; }
  .done::before { content: ''; width: 64px; height: 64px; margin-bottom: 8px; border-radius: 50%;
    background: ${ColorsV2.darkGreen100} url("data:image/svg+xml,${encodeURIComponent(tick)}"); }
  .steps { display: grid; grid-template-columns: repeat(auto-fit, minmax(3.9rem, 1fr)); row-gap: 12px;
    list-style: none; font-size: .8125rem; text-align: center; white-space: nowrap; }
  .steps li { position: relative; padding-top: 24px; }
  .steps li::before { content: ''; position: absolute; top: 7px; left: 0; right: 0; height: 2px;
    background: ${ColorsV2.lightGray100}; }
  .steps li:first-child::before { left: 50%; }
  .steps li:last-child::before { right: 50%; }
  .steps li::after { content: ''; position: absolute; top: 0; left: calc(50% - 8px); width: 16px; height: 16px;
    border: 2px solid ${ColorsV2.violet100}; border-radius: 50%; background: ${ColorsV2.white100}; }
  .steps li:first-child::after { background: ${ColorsV2.violet100}; }
  .steps b, .steps span { display: block; }
  .steps li + li b { font-weight: 500; }
  .lead { font-size: 1.625rem; line-height: 1.35; color: ${ColorsV2.darkPurple100}; }`;

/**
 * Title, note, picture and language are plain text and must not be escaped beforehand, or their
 * entities would show up on the page.
 */
export interface Page {
  title: string;
  /** Below the title. */
  note?: string;
  /** The address of a picture beside the title. */
  picture?: string;
  /** Markup; every text in it that comes from outside must have been escaped. */
  body: string;
  /** Markup that always stays in sight. */
  foot?: string;
  /**
   * JavaScript without its script element. It runs after the body and foot are parsed, so it can
   * look up their elements at once. It must not contain a closing script tag, even in a string.
   */
  script?: string;
  /**
   * A language tag for the html element; English when left out.
   */
  language?: string;
}

function heading({ title, note, picture }: Page): string {
  // The tabindex lets a script move the focus to the title without making it a stop for the Tab
  // key.
  const h1 = `<h1 tabindex="-1">${escapeHtml(title)}</h1>`;
  const texts = note ? `${h1}<p class="note">${escapeHtml(note)}</p>` : h1;
  // The div keeps title and note together as one flex item beside the picture. The empty alt makes
  // screen readers pass over the picture.
  return picture
    ? `<header class="with-picture"><img src="${escapeHtml(picture)}" alt=""><div>${texts}</div></header>`
    : texts;
}

export function htmlPage(c: Call, page: Page, status: ContentfulStatusCode = 200) {
  // Left out altogether when there is no foot, since the footer's border and padding would show
  // even when empty.
  const foot = page.foot ? `<footer>${page.foot}</footer>` : '';
  const script = page.script ? `<script>${page.script}</script>` : '';
  // The footer stands beside main, not in it: main takes the spare height and so pushes the footer
  // down on a short page.
  return c.html(
    `<!doctype html><html lang="${escapeHtml(page.language ?? 'en')}"><head><meta charset="utf-8">` +
      `<meta name="viewport" content="width=device-width, initial-scale=1"><title>${escapeHtml(page.title)}</title>` +
      `<style>${style}</style></head><body><main>${heading(page)}${page.body}</main>${foot}${script}</body></html>`,
    status,
  );
}

/**
 * The text is escaped here because htmlPage takes a body as markup. A missing language is passed
 * on as undefined, and htmlPage then falls back to English.
 */
export const plainPage = (
  c: Call,
  title: string,
  text: string,
  status: ContentfulStatusCode = 200,
  language?: string,
) => htmlPage(c, { title, language, body: `<p>${escapeHtml(text)}</p>` }, status);

/** Tells the app something, whether it shows the page in a web view or in a frame. */
export const tellApp = `function tellApp(message) {
  const text = typeof message === 'string' ? message : JSON.stringify(message);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else if (window.parent !== window) window.parent.postMessage(text, location.origin);
}`;
