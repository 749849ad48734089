/*
 * Follows shoppers to help: the chat with the bot, a request about an order, and the feedback
 * sheet that a shake brings up. The chat tests start with openChat, and messages go out through
 * say and are looked for with said. Where sending has to fail, the test cuts the network or aborts
 * one call, then sends again and checks that the words were kept and arrive once.
 */
import type { Page } from '@playwright/test';
import { expectNoFaults } from './everyScreen/faults';
import {
  CODE,
  expect,
  PIN,
  sendNumber,
  shoppers,
  signIn,
  signInToShop,
  signOut,
  test,
  typeCode,
} from './fixtures';

/**
 * Without `exact`, a string fits any label that contains it, in upper or lower case. No first
 * match is picked either, so a name that fits two buttons fails the press.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const chatIcon = (page: Page) => button(page, 'Chat with support');
/**
 * Searches the conversation alone, so the same words elsewhere on the page don't count as a
 * message.
 */
const said = (page: Page, text: string | RegExp) => page.getByRole('log').getByText(text);

/**
 * The field is passed in because its name changes: "Ask a question" for the first message, "Write
 * a message" for the one after it.
 */
async function say(page: Page, field: string, text: string): Promise<void> {
  await page.getByRole('textbox', { name: field }).fill(text);
  await button(page, 'Send message').click();
}

/** The sheet is offered once the shopper's flags have come. */
const shake = (page: Page) =>
  expect(async () => {
    // Pressed anew in each try, as waiting longer wouldn't help a press that came too early.
    await page.keyboard.press('Alt+Shift+F');
    await expect(button(page, 'Give feedback')).toBeVisible({ timeout: 2000 });
  }).toPass();

async function openChat(page: Page): Promise<void> {
  await signInToShop(page, shoppers.ava);
  await chatIcon(page).click();
  await button(page, 'Start chatting').click();
  await expect(page.getByText('Hi, Ava!')).toBeVisible();
}

test('a shopper talks to the bot, loses the line, and sends again', async ({ page, context }) => {
  await openChat(page);
  await say(page, 'Ask a question', 'When is my next payment?');
  await expect(said(page, /^Your next payment is \$/)).toBeVisible();

  await context.setOffline(true);
  await say(page, 'Write a message', 'And my balance?');
  await expect(said(page, 'Your message may not have been sent.')).toBeVisible();
  await expect(said(page, 'And my balance?')).toHaveCount(0);
  await expectNoFaults(page, 'a message that wasn’t sent');

  await context.setOffline(false);
  await button(page, 'Retry').click();
  await expect(said(page, 'Your Vorpla balance is $48.20.')).toBeVisible();
  // Exactly one: the retry has to send the message without leaving a second copy of it.
  await expect(said(page, 'And my balance?')).toHaveCount(1);
  await expect(said(page, 'Your message may not have been sent.')).toHaveCount(0);

  await button(page, 'Close').click();
  await expect(page.getByTestId('ordersTab')).toBeVisible();
});

test('the next shopper on the phone sees no conversation of the last', async ({ page }) => {
  await openChat(page);
  // Shows that Ava does have a conversation; otherwise finding none for Dan would prove nothing.
  await expect(button(page, /refunded/)).toBeVisible();
  await button(page, 'Close').click();
  await signOut(page);

  // Signs in from the page that signOut left, with no goto of its own, so that anything still held
  // of Ava has the chance to show.
  await page.getByTestId('get-started-button').click();
  await sendNumber(page, shoppers.dan);
  await typeCode(page, CODE);
  await page.getByTestId('pinInput').fill(PIN);
  await chatIcon(page).click();
  await expect(page.getByText('Hi, Dan!')).toBeVisible();
  await page.getByRole('link', { name: 'View all conversations' }).click();
  // Awaited first, since a list that is still loading would hold no refund either.
  await expect(page.getByText('No conversations here')).toBeVisible();
  await expect(page.getByText(/refunded/)).toHaveCount(0);
});

test('help is reached from an order, and its request opens that order signed in', async ({
  page,
  context,
}) => {
  await signInToShop(page, shoppers.ava);
  await page.goto('/notifications');
  await button(page, 'A payment failed').click();
  await button(page, 'Get help with this order').click();
  await button(page, 'Start a conversation').click();
  await expect(page.getByRole('alertdialog')).toContainText('Vorpla Assist answers you right away');
  await button(page, 'OK').click();
  // Not awaited here: the listening has to begin before the press that opens the new page.
  const opened = context.waitForEvent('page');
  await button(page, 'Submit a request').click();
  const request = await opened;
  // 36 hex digits and dashes are the length of a UUID, so the address has to name one order and
  // not just the list.
  await expect(request).toHaveURL(/\/customer\/orders\/[0-9a-f-]{36}/);
  await expect(request.getByText('Signed in as Ava Reed')).toBeVisible();
});

test('a shake brings up the feedback sheet, which keeps the text when sending fails', async ({ page }) => {
  await signIn(page, shoppers.ava);
  await shake(page);
  await button(page, 'Give feedback').click();
  await page.getByRole('textbox', { name: 'Your feedback' }).fill('More stores, please');
  // Only the first call is aborted; the second try reaches the back end without the route being
  // removed.
  await page.route('**/v1/feedback', (route) => route.abort(), { times: 1 });
  await button(page, 'Send feedback').click();
  await expect(page.getByText('We couldn’t send your feedback.')).toBeVisible();
  await expectNoFaults(page, 'the feedback form');

  const sent = page.waitForRequest('**/v1/feedback');
  await button(page, 'Send feedback').click();
  // The text isn't typed again after the failure, so this body shows that the form kept it.
  expect((await sent).postDataJSON()).toEqual([
    { feedback: 'More stores, please', submitted_from: 'OrdersList' },
  ]);
  await expect(page.getByText('Thank you!')).toBeVisible();
  await button(page, 'Done').click();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  // The next shake begins anew, and its note leads to reporting a problem with the card.
  await shake(page);
  await page.getByRole('link', { name: 'Learn more' }).click();
  await expect(page.getByRole('heading', { name: 'Report a problem' })).toBeVisible();
});
