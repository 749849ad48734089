import { AxeBuilder } from '@axe-core/playwright';
import { expect, type Page } from '@playwright/test';
import { textTables } from '@/core/i18n/tables';

const WCAG_2_1_AA = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'];

/** How the keys of texts begin: "countries" of "countries.US". */
const keyGroups = new Set(
  textTables.en
    .flatMap((table) => Object.keys(table() ?? {}))
    .flatMap((key) => key.match(/^\w+(?=\.)/) ?? []),
);

function isNoWord(word: string): boolean {
  if (/\b(undefined|null|NaN)\b|\[object|\{\{/.test(word)) return true;
  const [key = '', group] = /^([A-Za-z]\w*)(\.\w+)*(?=\W*$)/.exec(word) ?? [];
  return /^[a-z]{2,}[A-Z]+[a-z]/.test(key) || (key !== group && keyGroups.has(group));
}

/** What is read or heard on the page: its title, its texts, and the labels of what is shown. */
function readPage(): string[] {
  const shown = Array.from(document.body.querySelectorAll('*')).filter((element) =>
    element.checkVisibility(),
  );
  return shown
    .flatMap((element) => [
      ...Array.from(element.childNodes).map((node) => (node instanceof Text ? node.data : null)),
      ...['aria-label', 'placeholder', 'alt'].map((name) => element.getAttribute(name)),
      element instanceof HTMLInputElement ? element.value : null,
    ])
    .concat(document.title)
    .flatMap((text) => text || []);
}

/**
 * Pages cut off what is too wide instead of scrolling to it, so texts and controls are measured one by one. Carousels and
 * maps may have more beyond their edges.
 */
function findTooWide(): string[] {
  const { clientWidth, scrollWidth } = document.documentElement;
  const canBeMovedInto = (element: Element | null): boolean => {
    if (!element) return false;
    if (element.matches('.leaflet-container')) return true;
    const { overflowX, overflowY } = getComputedStyle(element);
    return (/auto|scroll/.test(overflowX) && overflowY === 'hidden') || canBeMovedInto(element.parentElement);
  };
  const cutOff = Array.from(document.body.querySelectorAll('[dir], button, a, input')).filter((element) => {
    const { left, right } = element.getBoundingClientRect();
    const isOut = left < -1 || right > clientWidth + 1;
    return isOut && element.checkVisibility({ opacityProperty: true }) && !canBeMovedInto(element);
  });
  return [
    ...(Math.max(scrollWidth, document.body.scrollWidth) > clientWidth ? ['the page'] : []),
    ...cutOff.map((element) => element.textContent || element.outerHTML.slice(0, 120)),
  ];
}

async function findViolations(page: Page): Promise<string[]> {
  const { violations } = await new AxeBuilder({ page })
    // Pages in frames aren't ours. Without them axe needs no second page for its sums.
    .setLegacyMode()
    // The search bar's hints fade in and out all the time, and would be measured halfway.
    .exclude('[data-testid="animated-placeholder-text"]')
    .options({
      runOnly: WCAG_2_1_AA,
      // Level A, but off unless asked for.
      rules: { 'label-content-name-mismatch': { enabled: true } },
      resultTypes: ['violations'],
      iframes: false,
    })
    .analyze();
  return violations.flatMap(({ id, nodes }) =>
    nodes.map(({ html, failureSummary = '' }) =>
      `${id}: ${html.replace(/ (class|style)="[^"]*"/g, '')} ${failureSummary}`.replace(/\s+/g, ' '),
    ),
  );
}

/** Texts that are a fault of the code, a line for each. */
export async function findNoWords(page: Page): Promise<string[]> {
  const texts = await page.evaluate(readPage);
  return texts.filter((text) => text.split(/\s+/).some(isNoWord)).map((text) => `no words: ${text}`);
}

/** What no screen may have, a line for each. */
export async function findFaults(page: Page): Promise<string[]> {
  return [
    ...(await findNoWords(page)),
    ...(await page.evaluate(findTooWide)).map((what) => `too wide: ${what}`),
    ...(await findViolations(page)),
  ];
}

/** Looks again while there is a fault: what is still fading in has too little contrast. */
export async function expectNoFaults(page: Page, where: string): Promise<void> {
  const deadline = Date.now() + 3000;
  let faults = await findFaults(page);
  for (let looks = 1; faults.length && (looks < 2 || Date.now() < deadline); looks++) {
    faults = await findFaults(page);
  }
  expect.soft(faults, where).toEqual([]);
}
