/*
 * Tries the fault finder on small pages made up here, without the app. Cases with a pattern must
 * yield such a fault, and those without must yield none at all.
 */
import { expect, test } from '@playwright/test';
import { findFaults } from './faults';

/**
 * `dir` is what gets the paragraph measured, and 900 pixels are too wide only in a narrower
 * window.
 */
const wide = '<p dir="auto" style="width: 900px">Your orders</p>';

const cases: [html: string, fault?: RegExp][] = [
  ['<p>Due undefined</p>', /^no words/],
  ['<p>$NaN</p>', /^no words/],
  ['<p>Hello, {{name}}</p>', /^no words/],
  ['<p>payNowTitle</p>', /^no words/],
  ['<button aria-label="countries.XY"></button>', /^no words/],
  [wide, /^too wide: the page/],
  [`<div style="overflow: hidden auto">${wide}</div>`, /^too wide: Your orders/],
  ['<button></button>', /^button-name/],
  ['<button aria-label="Country">+1 USA</button>', /^label-content-name-mismatch/],
  ['<p style="color: #bbb">Small print</p>', /^color-contrast/],
  [`<div tabindex="0" style="overflow: auto hidden">${wide}</div>`],
  ['<p>ava.reed@example.com pays on her iPhone at shop.example.</p>'],
];

test('the check finds each kind of fault, and lets sound pages be', async ({ page }) => {
  for (const [html, fault] of cases) {
    await page.setContent(`<html lang="en"><title>Orders</title><body>${html}</body></html>`);
    const faults = await findFaults(page);
    // Soft, so one failing case doesn't hide the rest. Other faults may accompany the expected
    // one.
    expect.soft(faults, html).toEqual(fault ? expect.arrayContaining([expect.stringMatching(fault)]) : []);
  }
});
