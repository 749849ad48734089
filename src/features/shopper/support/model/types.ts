/** In the order of the list's filters. */
export const CONVERSATION_STATUSES = {
  RESOLVED: 'resolved',
  ONGOING: 'ongoing',
  ESCALATED: 'escalated',
} as const;

export type ConversationStatus = (typeof CONVERSATION_STATUSES)[keyof typeof CONVERSATION_STATUSES];

export type ChatbotMessage = {
  /** 0 while it is on its way. */
  id: number;
  conversation_id: number;
  content: string;
  /** Whatever isn't "user" is the bot. */
  author_type: string;
  author_uuid: string;
  created_at: string;
};

/** As the list has it. */
export type ChatbotConversation = {
  id: number;
  /** One of `CONVERSATION_STATUSES`, or one that the app doesn't know yet. */
  status?: string;
  last_message_at: string;
  last_message_preview: string;
};

export type ConversationHistory = { id: number; created_at: string; messages: ChatbotMessage[] };

export type SendResult = { conversation_id: number };

/** Without a conversation the message starts one. */
export type SendInput = { message: string; conversationId?: number };
