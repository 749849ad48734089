/*
 * Keeps the queries for the list and for single histories, with the keys they are cached under.
 * Both hooks take the client from the context. The keys and fetchHistory are exported as well, so
 * that other code can reach the same cache entries and load a history in the same order.
 */
import { useQuery } from '@tanstack/react-query';
import { oldestFirst } from './conversationHelpers';
import type { SupportBotClient } from './SupportBotClient';
import { useSupportBotContext } from './SupportBotProvider';

export const QueryKeys = {
  CHATBOT_CONVERSATIONS: 'supportbot-conversations',
  CHATBOT_CONVERSATION_HISTORY: 'supportbot-conversation-history',
} as const;

export const listKey = [QueryKeys.CHATBOT_CONVERSATIONS];
/**
 * The id is part of the key, so each conversation has its own entry.
 */
export const historyKey = (id: number | undefined) => [QueryKeys.CHATBOT_CONVERSATION_HISTORY, id];

export function useChatbotConversationsQuery() {
  const { client } = useSupportBotContext();
  return useQuery({ queryKey: listKey, queryFn: () => client.getChatbotConversations() });
}

/**
 * Sorting happens before the data is cached, so readers of the cache get the oldest message first.
 */
export async function fetchHistory(client: SupportBotClient, id: number | undefined) {
  if (!id) throw new Error('Conversation ID not provided');
  const conversation = await client.getChatbotConversation(id);
  return { ...conversation, messages: oldestFirst(conversation.messages) };
}

export function useConversationHistoryQuery(id: number | undefined) {
  const { client } = useSupportBotContext();
  // Without an id the query stays idle, and fetchHistory isn't asked to throw. With no retries a
  // failure shows at once.
  return useQuery({
    queryKey: historyKey(id),
    queryFn: () => fetchHistory(client, id),
    enabled: !!id,
    retry: false,
  });
}
