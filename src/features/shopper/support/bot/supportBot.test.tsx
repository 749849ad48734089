/*
 * Runs the support screens against a test store, with the real client and query cache between
 * them. The tests break the line in different ways and check what the shopper sees as well as what
 * the back end holds. Most of them are about a message whose fate is unclear: it must be neither
 * lost nor written twice. The client and the cache are shared by all tests, so they are reset
 * after each one.
 */
import type { ReactElement } from 'react';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { get, httpClient, post } from '@/core/http/client';
import { forgetServerData, queryClient } from '@/core/store/queryClient';
import { answerWith, loseAnswers, loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { oldestFirst } from './conversationHelpers';
import { ChatHomeView } from './ChatHomeView';
import { ConversationsListView } from './ConversationsListView';
import { ConversationView } from './ConversationView';
import { SupportBotClient } from './SupportBotClient';
import { SupportBotProvider } from './SupportBotProvider';
import { historyKey } from './supportBotQueries';
import type { ChatbotMessage } from '../model/types';

const ONGOING = 1042;
const QUESTION = 'What is my balance?';
const ANSWER = 'Your Vorpla balance is $48.20.';
/** What the bot said last, in the conversation that isn't over and in the other. */
const ABOUT_REFUND = /refunded/;
const GOODBYE = 'Any time, Ava!';
const NOT_SENT = /Your message may not have been sent/;
/**
 * Asks the back end directly, past the screens and the query cache.
 */
const client = new SupportBotClient({ get, post });

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
});
afterEach(async () => {
  // Interceptors and cached data belong to modules, not to a test, so what is left of them would
  // reach the next one.
  httpClient.interceptors.request.clear();
  queryClient.clear();
  await app.stop();
});

/**
 * The route's params are given to all screens, though only ConversationView reads them.
 */
const draw = (view: ReactElement) =>
  renderWithWrappers(<SupportBotProvider httpInstance={{ get, post }}>{view}</SupportBotProvider>, app, {
    params: { conversationId: ONGOING },
    routes: ['Conversation'],
  });

/**
 * The pattern fits the placeholder of the home screen and that of a conversation, so one helper
 * serves both.
 */
function say(text: string) {
  fireEvent.changeText(screen.getByPlaceholderText(/Ask a question|Write a message/), text);
  fireEvent.press(screen.getByLabelText('Send message'));
}

/**
 * Waits for a message from the history, so that what is said next meets a loaded conversation.
 */
async function openConversation() {
  draw(<ConversationView />);
  await screen.findByText('Where is my refund?');
}

const timesWritten = async () =>
  (await client.getChatbotConversation(ONGOING)).messages.filter(({ content }) => content === QUESTION)
    .length;

describe('a conversation', () => {
  it('shows the message at once, then the answer; the same text can be said twice', async () => {
    await openConversation();
    say(`  ${QUESTION} `);
    await screen.findByText(QUESTION);
    await screen.findByText(ANSWER);
    // The button is disabled while a message is on its way, so a second press before this would do
    // nothing.
    await waitFor(() => expect(screen.getByLabelText('Send message')).not.toBeBusy());
    say(QUESTION);
    // Two answers mean that the second question was sent, and not taken for the first one because
    // its text is the same.
    await waitFor(() => expect(screen.getAllByText(ANSWER).length).toBe(2));
  });

  it('doesn’t write a message twice whose answer was lost with the line', async () => {
    await openConversation();
    const mend = loseAnswers(/supportbot/);
    say(QUESTION);
    await screen.findByText(NOT_SENT);
    // The bubble shown at once has been taken back; the text now lives on in the retry button.
    expect(screen.queryByText(QUESTION)).toBeNull();
    mend();
    fireEvent.press(screen.getByText('Retry'));
    await screen.findByText(ANSWER);
    expect(screen.getAllByText(QUESTION)).toHaveLength(1);
    // The screen could show one bubble while the back end had two messages, so both are counted.
    expect(await timesWritten()).toBe(1);
  });

  it('says when its history is missing, and takes a failed message back even then', async () => {
    const mend = loseRequests(/supportbot/);
    draw(<ConversationView />);
    await screen.findByText(/We couldn’t load the latest messages/);
    say(QUESTION);
    await screen.findByText(NOT_SENT);
    await waitFor(() => expect(screen.queryByText(QUESTION)).not.toBeOnTheScreen());
    mend();
    // Just one Retry can be found, since the note about the history is hidden while a message is
    // unsent.
    fireEvent.press(screen.getByText('Retry'));
    await screen.findByText(ANSWER);
    expect(screen.getAllByText(QUESTION)).toHaveLength(1);
  });

  it('isn’t put back by a message that fails after the sign-out', async () => {
    await openConversation();
    // Set as soon as the promise below is made, which lets the test choose the moment of the
    // failure.
    let fail: ((error: Error) => void) | undefined;
    const sending = jest
      .spyOn(SupportBotClient.prototype, 'addMessageToChatbotConversation')
      .mockReturnValue(new Promise((_, reject) => (fail = reject)));
    const lookUp = jest
      .spyOn(SupportBotClient.prototype, 'getChatbotConversation')
      .mockRejectedValue(new Error('Gone'));
    say(QUESTION);
    await waitFor(() => expect(sending).toHaveBeenCalled());
    // The order matters: the screen goes, the data is forgotten, and only then does the message
    // fail.
    screen.unmount();
    forgetServerData();
    await act(async () => {
      fail?.(new Error('Gone'));
      // A timer runs after the promise callbacks that are already waiting, so the handling of the
      // failure gets its turn before the checks.
      await new Promise((resolve) => setTimeout(resolve));
    });
    // The history was loaded before this spy was set, so the call belongs to what came after. It
    // shows that the failure was followed up, and that the empty cache below isn't empty for want
    // of trying.
    expect(lookUp).toHaveBeenCalled();
    expect(queryClient.getQueryData(historyKey(ONGOING))).toBeUndefined();
    // The spies sit on the prototype and would otherwise replace the calls of later tests too.
    [sending, lookUp].forEach((spy) => spy.mockRestore());
  });
});

describe('the home screen', () => {
  it('puts a failed question back, and starts one conversation with it', async () => {
    const { navigation } = draw(<ChatHomeView />);
    await screen.findByText(ABOUT_REFUND);
    const mend = loseAnswers(/supportbot/);
    say(QUESTION);
    await screen.findByText(NOT_SENT);
    // On the home screen the text returns to the field, whereas a conversation keeps it in an
    // alert.
    await screen.findByDisplayValue(QUESTION);
    mend();
    await waitFor(() => expect(screen.getByLabelText('Send message')).toBeEnabled());
    fireEvent.press(screen.getByLabelText('Send message'));
    await waitFor(() => expect(navigation.getCurrentRoute()?.params).toEqual({ conversationId: 1043 }));
    // The first try may have got through although its answer was lost. The count shows that
    // pressing again added no further conversation.
    expect(await client.getChatbotConversations()).toHaveLength(3);
  });

  it('marks only the conversation that isn’t over', async () => {
    draw(<ChatHomeView />);
    await screen.findByText(GOODBYE);
    expect(screen.getByRole('button', { name: ABOUT_REFUND })).toHaveTextContent(/Ongoing/);
    expect(screen.queryByText('Resolved')).toBeNull();
  });

  it('sends no blanks', async () => {
    draw(<ChatHomeView />);
    await screen.findByText(ABOUT_REFUND);
    say('   ');
    // Three blanks trim to nothing, so canSend is false.
    expect(screen.getByLabelText('Send message')).toBeDisabled();
  });
});

it('tells who never wrote that there is nothing, not that it couldn’t be loaded', async () => {
  // The answer's body is null instead of a list. It has to be read as an empty list, because
  // missing data would bring up the retry note.
  const mend = answerWith(/supportbot/, null);
  draw(<ConversationsListView />);
  await screen.findByText('No conversations here');
  mend();
});

it('filters the list by status', async () => {
  draw(<ConversationsListView />);
  fireEvent.press(await screen.findByLabelText('Filter by resolved conversations'));
  // No waiting is needed here, since the filter works on the list already loaded.
  expect(screen.getByText(GOODBYE)).toBeOnTheScreen();
  expect(screen.queryByText(ABOUT_REFUND)).toBeNull();
  fireEvent.press(screen.getByLabelText('Filter by escalated conversations'));
  expect(screen.getByText('No conversations here')).toBeOnTheScreen();
});

it('names what was refused, and orders messages by their instants', async () => {
  await expect(client.addMessageToChatbotConversation(7, 'Hi')).rejects.toThrow(
    'Failed to add message to chatbot conversation: 404 Not Found',
  );
  // The first is 14:00 in UTC and so the latest, although its text would sort first. The other two
  // are the same instant and keep their order, which gives 1, 2, 0.
  const times = ['2026-03-01T09:00:00-05:00', '2026-03-01T12:00:00Z', '2026-03-01T12:00:00Z'];
  const messages = times.map((created_at, id) => ({ id, created_at }) as ChatbotMessage);
  expect(oldestFirst(messages).map(({ id }) => id)).toEqual([1, 2, 0]);
});
