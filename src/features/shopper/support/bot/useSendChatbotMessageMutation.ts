import { useState } from 'react';
import { sendOnce } from '@/core/http/sendOnce';
import { noteShopper, queryClient } from '@/core/store/queryClient';
import { useChange } from '@/core/store/useChange';
import { hasArrived, withOwnMessage } from './conversationHelpers';
import type { SupportBotClient } from './SupportBotClient';
import { useSupportBotContext } from './SupportBotProvider';
import { fetchHistory, historyKey, listKey } from './supportBotQueries';
import type { ChatbotConversation, ConversationHistory, SendInput, SendResult } from '../model/types';

type Attempt = SendInput & {
  /** What there was before the first try: the conversation's messages or, for a new one, the conversations. */
  knownIds: number[] | undefined;
  isRepeat: boolean;
};

const heldHistory = (id: number) => queryClient.getQueryData<ConversationHistory>(historyKey(id));

function firstAttempt(input: SendInput): Attempt {
  const known = input.conversationId
    ? heldHistory(input.conversationId)?.messages
    : queryClient.getQueryData<ChatbotConversation[]>(listKey);
  return { ...input, knownIds: known?.map(({ id }) => id), isRepeat: false };
}

/** Where the message is, should it have arrived although no answer came. */
async function findMessage(client: SupportBotClient, { message, conversationId, knownIds }: Attempt) {
  if (conversationId) {
    const { messages } = await fetchHistory(client, conversationId);
    return hasArrived(messages, message, knownIds) && { conversation_id: conversationId };
  }
  if (!knownIds) return false;
  const begun = (await client.getChatbotConversations()).find(({ id }) => !knownIds.includes(id));
  if (!begun) return false;
  const { messages } = await fetchHistory(client, begun.id);
  return hasArrived(messages, message) && { conversation_id: begun.id };
}

async function deliver(client: SupportBotClient, attempt: Attempt): Promise<SendResult> {
  const { message, conversationId, isRepeat } = attempt;
  const lookUp = () => findMessage(client, attempt);
  const earlier = isRepeat && (await lookUp());
  if (earlier) return earlier;
  const sent = await sendOnce({
    send: () =>
      conversationId
        ? client.addMessageToChatbotConversation(conversationId, message)
        : client.createChatbotConversation(message),
    lookUp,
  });
  if (sent.kind !== 'done') throw sent.error;
  return 'answer' in sent ? sent.answer : sent.found;
}

/** Shows the message in its conversation. Answers what takes it back. */
async function showAtOnce(id: number, message: string): Promise<() => void> {
  const entry = { queryKey: historyKey(id), exact: true };
  // An older answer would overwrite it.
  await queryClient.cancelQueries(entry);
  const snapshot = heldHistory(id);
  queryClient.setQueryData(entry.queryKey, withOwnMessage(snapshot, id, message));
  return () => {
    if (snapshot) queryClient.setQueryData(entry.queryKey, snapshot);
    else void queryClient.resetQueries(entry);
  };
}

async function sendMessage(client: SupportBotClient, attempt: Attempt): Promise<SendResult> {
  const { message, conversationId } = attempt;
  const isStillHere = noteShopper();
  const takeBack = conversationId ? await showAtOnce(conversationId, message) : undefined;
  const result = await deliver(client, attempt).catch((error: unknown) => {
    // After a sign-out this would put the conversation back for the next shopper to read.
    if (isStillHere()) takeBack?.();
    throw error;
  });
  // Nothing polls: the bot's answer comes with these.
  if (!conversationId) await queryClient.invalidateQueries({ queryKey: listKey });
  await queryClient.invalidateQueries({ queryKey: historyKey(result.conversation_id) });
  return result;
}

/** Sends the shopper's messages, one at a time. One that failed isn't written twice when it is sent again. */
export function useSendChatbotMessageMutation() {
  const { client } = useSupportBotContext();
  const [failed, setFailed] = useState<Attempt>();
  const { mutate, isPending } = useChange((attempt: Attempt) => sendMessage(client, attempt), {
    onError: (_error, attempt) => setFailed(attempt),
  });
  return {
    /** Answers nothing when it wasn't sent. */
    send(input: SendInput): Promise<SendResult | undefined> {
      const isRepeat = failed?.message === input.message && failed.conversationId === input.conversationId;
      setFailed(undefined);
      return mutate(isRepeat ? { ...failed, isRepeat } : firstAttempt(input));
    },
    isPending,
    /** The last message, if it couldn't be sent. */
    failed,
  };
}
