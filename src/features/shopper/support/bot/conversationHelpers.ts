import type { ChatbotMessage, ConversationHistory } from '../model/types';

export const isFromShopper = ({ author_type }: ChatbotMessage) => author_type === 'user';

/** Messages of the same moment stay as the back end sent them. */
export const oldestFirst = (messages: ChatbotMessage[]): ChatbotMessage[] =>
  [...messages].sort((one, other) => Date.parse(one.created_at) - Date.parse(other.created_at));

/** The history as it shows while that text is on its way. */
export function withOwnMessage(
  history: ConversationHistory | undefined,
  conversationId: number,
  content: string,
): ConversationHistory {
  const created_at = new Date().toISOString();
  const author = { author_type: 'user', author_uuid: 'user_uuid' };
  const message = { id: 0, conversation_id: conversationId, content, created_at, ...author };
  return { id: 0, created_at, ...history, messages: [...(history?.messages ?? []), message] };
}

/** Whether the shopper's latest message is that text, and none of those that were there before it was sent. */
export function hasArrived(messages: ChatbotMessage[], content: string, knownIds: number[] = []): boolean {
  const latest = messages.filter(isFromShopper).at(-1);
  return !!latest?.id && latest.content === content && !knownIds.includes(latest.id);
}
