/*
 * Puts a signed-in member before the membership view, gives the history request one unusual
 * outcome and waits for the text that has to appear.
 */
import { screen } from '@testing-library/react-native';
import { answerWith, loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { VorplaUpMembershipView } from './VorplaUpMembershipView';

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ben);
});
afterEach(() => app.stop());

const HISTORY = /vorpla-up\/history/;
test.each([
  ['is answered with nothing', () => answerWith(HISTORY), /^Nothing reported yet/],
  ['is answered with null', () => answerWith(HISTORY, null), /^Nothing reported yet/],
  [
    'has years without months',
    () => answerWith(HISTORY, { payment_history: [{ year: 2026, months: null }] }),
    /^Nothing reported yet/,
  ],
  ['breaks down', () => loseRequests(HISTORY, 500), /couldn’t load/],
])('a member whose history %s', async (_case, breakLine, text) => {
  // The line has to be broken before rendering, because the view asks for the history as soon as
  // it mounts.
  const mend = breakLine();
  renderWithWrappers(<VorplaUpMembershipView />, app);
  // Waits longer than the library's default of one second.
  await screen.findByText(text, {}, { timeout: 4000 });
  mend();
});
