/*
 * Tries single widgets in a real browser, where keys, dragging and positions behave as they do for
 * a shopper. Each test opens a story by its name through the account tab, then works the widget by
 * keyboard or mouse and checks what is on the screen.
 */
import type { Page } from '@playwright/test';
import { expect, shoppers, signIn, test } from './fixtures';

/** In the app's own catalogue, so that the widget stands among all that the app has set up. */
async function openStory(page: Page, name: string) {
  await signIn(page, shoppers.dan);
  await page.getByTestId('accountTab').click();
  await page.getByText('Storybook').click();
  await page.getByLabel('Filter stories').fill(name);
  // The filter can leave stories whose names merely contain this one, so the match is exact.
  await page.getByRole('button', { name, exact: true }).click();
}

test('the space bar ticks a check box, once a press', async ({ page }) => {
  await openStory(page, 'Checkbox - With Content Text Input');
  const box = page.getByRole('checkbox');
  await box.press('Space');
  await expect(box).toBeChecked();
  // Pressing twice shows both directions. A press that counted double would leave the box as it
  // was and fail at the first check.
  await box.press('Space');
  await expect(box).not.toBeChecked();
});

test('a message over a sheet can be read and pressed, and the sheet dragged away', async ({ page }) => {
  await openStory(page, 'Sheet with a form');
  await page.getByRole('button', { name: 'Enregistrer le compte' }).click();
  // Playwright clicks only what nothing else covers, so this fails after three seconds if the
  // sheet lies over the message.
  await page.getByRole('button', { name: 'Rétablir' }).click({ timeout: 3000 });
  await expect(page.getByText('a été modifié')).toBeHidden();

  const head = page.getByTestId('sheet-top-bar');
  await head.hover();
  await page.mouse.down();
  // Moves in eight steps, because a drag is recognised by the movements between press and release.
  await page.mouse.move(195, 700, { steps: 8 });
  await page.mouse.up();
  await expect(head).toBeHidden();
});

test('a developer who switches the inspector on sees the events, also after a restart', async ({ page }) => {
  await openStory(page, 'Event inspector');
  await page.getByRole('button', { name: 'Show the events that the app posts' }).click();
  await expect(page.getByRole('button', { name: 'Events', exact: true })).toBeVisible();

  // Loads the app anew, so the Events button can return only if the choice was stored.
  await page.goto('/');
  await page.getByTestId('accountTab').click();
  await page.getByRole('button', { name: 'Events', exact: true }).click();
  await expect(page.getByRole('dialog').getByText('Account', { exact: true }).first()).toBeVisible();
});

test('the list of a drop-down low on the screen opens at its field, by keyboard too', async ({ page }) => {
  await openStory(page, 'Sheet with a form');
  const field = page.getByRole('button', { name: /le type de votre compte/ });
  // A trial click scrolls the field into view and waits until it is steady, without opening the
  // list. The key press then has to do that.
  await field.click({ trial: true });
  await field.press('Enter');
  const first = page.getByRole('menuitem', { name: 'Compte-chèques' });
  const [fieldBox, firstBox] = [await field.boundingBox(), await first.boundingBox()];
  // A missing box gives undefined or NaN here, and the comparison fails rather than passes.
  expect(firstBox?.y).toBeGreaterThan(Number(fieldBox?.y));
  await expect(page.getByRole('menuitem').last()).toBeInViewport({ ratio: 1 });
  await first.press('Enter');
  await expect(field).toContainText('Compte-chèques');
});
