/*
 * Runs the wallet's screens against a test store that is started anew for each test, and follows
 * what a shopper sees and presses. `loseRequests` makes matching requests fail until the function
 * it returns is called, so a test can show the failure first and the recovery after it. Single
 * cards are mostly opened through `view`, which picks one from the served list by a condition and
 * not by a fixed id.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { setString } from '@/platform/clipboard';
import { loseRequests } from '@/testing/brokenLine';
import { patiently, startAtStore } from '@/testing/giftCardCheckout';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import type { TestStore } from '@/testing/testStore';
import { getGiftCardsPaginated } from '../model/giftCardApi';
import { selectPurchasedGiftCards } from '../model/giftCardSelectors';
import type { GiftCard } from '../model/types';
import { ViewGiftCard } from './ViewGiftCard';
import { WalletGiftCard } from './WalletGiftCard';

// Resolves without touching a real clipboard, and its recorded calls tell what was copied.
jest.mock('@/platform/clipboard', () => ({ setString: jest.fn(() => Promise.resolve()) }));

/**
 * Set before each test, so helpers such as `view` can read it only while a test runs.
 */
let app: TestStore;
beforeEach(async () => ({ app } = await startAtStore('Juniper Skin')));
afterEach(() => app.stop());
const see = (text: string | RegExp) => screen.findByText(text, {}, patiently);

async function view(isWanted: (card: GiftCard) => boolean) {
  // Used and available cards are both asked for. If none meets the condition, the test breaks at
  // `card.uuid` below.
  const card = (await getGiftCardsPaginated({ showUsed: true, showAvailable: true })).find(isWanted)!;
  renderWithWrappers(<ViewGiftCard />, app, { params: { giftCardId: card.uuid } });
  // Once this label is there the card has been drawn, so callers can go on with `getBy` queries
  // that don't wait.
  await see('Card number');
  return card;
}

test('a list that failed isn’t called empty, and goes on page by page once it has come', async () => {
  const mend = loseRequests(/giftcards\/cards/);
  renderWithWrappers(<WalletGiftCard />, app, { params: { key: 'purchased' } });
  await see(/We couldn’t load your gift cards/);
  mend();
  fireEvent.press(screen.getByText('Try again'));
  // Counted in the store and not on the screen, since a FlatList may leave rows undrawn.
  const count = () => selectPurchasedGiftCards(app.store.getState()).length;
  await waitFor(() => expect(count()).toBe(10), patiently);
  // The list isn't really scrolled; the event stands for reaching its end, and the next page takes
  // the count from 10 to 12.
  fireEvent(screen.UNSAFE_getByType(FlatList), 'endReached');
  await waitFor(() => expect(count()).toBe(12), patiently);
});

test('the used switch moves at once, and goes back when that is refused', async () => {
  await view((card) => card.available);
  const toggle = () => screen.getByTestId('giftcard-value-toggle');
  const mend = loseRequests(/set-status/, 400);
  fireEvent.press(toggle());
  // There is no waiting here, because the switch has to move before the answer comes.
  expect(toggle().props.accessibilityState.checked).toBe(true);
  await waitFor(() => expect(toggle().props.accessibilityState.checked).toBe(false), patiently);
  mend();
  fireEvent.press(toggle());
  // With requests getting through again the switch holds: the value falls to $0 and the card can't
  // be sent any more.
  await see('$0');
  expect(screen.queryByText('Send as a gift')).toBeNull();
});

test('only the value copied last is marked, and recordings leave both out', async () => {
  const card = await view((one) => one.available);
  fireEvent.press(screen.getByLabelText('Copy: Card number'));
  await screen.findByLabelText('Copied: Card number');
  fireEvent.press(screen.getByLabelText('Copy: PIN'));
  await screen.findByLabelText('Copied: PIN');
  expect(screen.getAllByText('Copied')).toHaveLength(1);
  // The clipboard gets the number as stored, without the spaces that it is drawn with.
  expect(jest.mocked(setString).mock.calls).toEqual([[card.card_number], [card.card_pin]]);
  const excluded = screen.UNSAFE_getAllByProps({ fsClass: 'fs-exclude' });
  // The number is drawn in groups of four, as '12345678' becomes '1234 5678', and is looked for in
  // that form.
  for (const text of [card.card_number.match(/.{4}/g)!.join(' '), card.card_pin])
    expect(excluded.some((view) => view.findAllByProps({ children: text }).length > 0)).toBe(true);
});

test('a pending card has nothing to copy', async () => {
  // Here the word 'Pending' stands in the place of the number itself.
  await view((card) => card.card_number === 'Pending');
  screen.getByText('Pending');
  expect(screen.queryByText('Copy')).toBeNull();
});

test('a card that was given away shows its amount and recipient, and can’t be used or sent', async () => {
  const card = await view((one) => !!one.share_email);
  expect(screen.getByTestId('display-giftcard-value')).toHaveTextContent(`$${card.amount}`);
  fireEvent.press(screen.getByText('Gift details'));
  await see('maya@example.com');
  for (const text of ['Mark as used', 'Send as a gift', 'Shop now', 'How to Use'])
    expect(screen.queryByText(text)).toBeNull();
});

test('a card that isn’t the shopper’s is said to be missing', async () => {
  // No card carries this id, so the screen has to say so and not wait for ever.
  renderWithWrappers(<ViewGiftCard />, app, { params: { giftCardId: 'nobody’s' } });
  expect(await see('This gift card isn’t in your wallet')).toBeTruthy();
});
