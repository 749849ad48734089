/*
 * Keeps each shopper's support conversations in memory, newest first. A conversation is begun
 * empty, and each write then adds a question with the bot's answer and updates the preview, time
 * and status. One demo shopper starts with two earlier conversations, made through the same two
 * functions, so their answers come from her actual data.
 */
import type { ChatbotConversation, ConversationHistory } from '@/features/shopper/support/model/types';
import { phones } from '../data/phones';
import { perShopper } from '../perShopper';
import type { Shopper } from '../state';
import { addDays, minutesFromNow } from '../time';
import { answer } from './answers';
import type { Language } from './topics';

export type Conversation = ChatbotConversation & ConversationHistory;

const FIRST_ID = 1041;

/** Puts a new one at the head of the list. */
export function begin(conversations: Conversation[], created_at = minutesFromNow(0)): Conversation {
  // Read before the new entry goes in: the first conversation gets 1041, the next 1042. The ids
  // stay unique within a list only as long as nothing is removed from it.
  const id = FIRST_ID + conversations.length;
  conversations.unshift({
    id,
    created_at,
    last_message_at: created_at,
    last_message_preview: '',
    messages: [],
  });
  return conversations[0];
}

/** Adds the shopper's message and the bot's answer. */
export function write(
  conversation: Conversation,
  shopper: Shopper,
  content: string,
  language: Language,
  created_at = minutesFromNow(0),
): void {
  const { id, messages } = conversation;
  const { text, status } = answer(content, shopper, language);
  // The id is worked out before the push, so conversation 1041 holds messages 1041000, 1041001 and
  // so on. Past 1000 messages, the numbers would run into those of conversation 1042.
  const add = (said: string, author_type: string, author_uuid: string) =>
    messages.push({
      id: id * 1000 + messages.length,
      conversation_id: id,
      content: said,
      author_type,
      author_uuid,
      created_at,
    });
  // The question must go in before the answer, since readers tell them apart by position as well
  // as by author.
  add(content, 'user', shopper.id);
  add(text, 'bot', 'bot');
  conversation.last_message_at = created_at;
  conversation.last_message_preview = text;
  // Once the team has it, only they close it.
  if (conversation.status !== 'escalated') conversation.status = status;
}

/**
 * Oldest first, because begin puts each new conversation at the head and the list should end up
 * with the latest on top.
 */
const ofAva: [daysAgo: number, questions: string[]][] = [
  [9, ['Can I move a payment to another day?', 'Thanks!']],
  [3, ['Where is my refund?']],
];

export const conversationsOf = perShopper((shopper) => {
  const conversations: Conversation[] = [];
  for (const [daysAgo, questions] of shopper.phone === phones.ava ? ofAva : []) {
    const time = addDays(minutesFromNow(0), -daysAgo);
    const conversation = begin(conversations, time);
    // Passes the past time on; otherwise the messages would be dated now. The thanks at the end
    // leave the older conversation 'resolved'.
    questions.forEach((question) => write(conversation, shopper, question, 'en', time));
  }
  return conversations;
});
