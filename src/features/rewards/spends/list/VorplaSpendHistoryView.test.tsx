import { screen } from '@testing-library/react-native';
import { loseRequests, answerWith } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore } from '@/testing/testStore';
import { VorplaSpendHistoryView } from './VorplaSpendHistoryView';

const HISTORY = /spends.unavailable/;

test.each([
  ['who never had any', () => answerWith(HISTORY, null), 'Your first reward starts here'],
  ['whose history failed', () => loseRequests(HISTORY, 500), 'Nothing to spend right now'],
])('without credit, a shopper %s reads so', async (_, answer, title) => {
  const app = await startTestStore();
  await app.signIn(phones.dan);
  const mends = [answer(), answerWith(/spends.available|total-vorpla|earnings/, null)];
  renderWithWrappers(<VorplaSpendHistoryView />, app, { params: {} });
  expect(await screen.findByText(title)).toBeTruthy();
  mends.forEach((mend) => mend());
  await app.stop();
});
