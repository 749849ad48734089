/*
 * Renders the spend history page on a test store, with chosen requests answered or failed, and
 * checks two things: what a shopper without credit reads, and how a promo code in the route params
 * opens and leaves its sheet. Each test signs in before rendering and stops its store at the end.
 */
import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { loseRequests, answerWith } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore } from '@/testing/testStore';
import { VorplaSpendHistoryView } from './VorplaSpendHistoryView';

/**
 * The dot also matches the slash in `/v5/spends/unavailable`, the path of the history.
 */
const HISTORY = /spends.unavailable/;

test.each([
  ['who never had any', () => answerWith(HISTORY, null), 'Your first reward starts here'],
  ['whose history failed', () => loseRequests(HISTORY, 500), 'Nothing to spend right now'],
])('without credit, a shopper %s reads so', async (_, answer, title) => {
  const app = await startTestStore();
  await app.signIn(phones.dan);
  // Set up before the render, because the page loads as soon as it has focus.
  const mends = [answer(), answerWith(/spends.available|total-vorpla|earnings/, null)];
  renderWithWrappers(<VorplaSpendHistoryView />, app, { params: {} });
  expect(await screen.findByText(title)).toBeTruthy();
  mends.forEach((mend) => mend());
  await app.stop();
});

test('a code that a link brings opens its sheet, also on the open page, and goes with the sheet', async () => {
  const app = await startTestStore();
  await app.signIn(phones.ava);
  const { navigation } = renderWithWrappers(<VorplaSpendHistoryView />, app, { params: {} });
  await screen.findByTestId('spend-summary');
  const follow = (promo: string) => act(() => navigation.dispatch(CommonActions.setParams({ promo })));
  // FIRST comes twice in a row to show that a closed code can open its sheet again.
  for (const promo of ['FIRST', 'FIRST', 'SECOND']) {
    follow(promo);
    expect(await screen.findByDisplayValue(promo)).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    const gone = () => expect(screen.queryByDisplayValue(promo, { includeHiddenElements: true })).toBeNull();
    await waitFor(gone);
    // `toEqual` ignores keys that hold undefined, so a `promo` set to undefined passes as gone.
    expect(navigation.getCurrentRoute()?.params).toEqual({});
  }
  await app.stop();
});
