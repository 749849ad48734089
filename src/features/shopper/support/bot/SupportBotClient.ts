/*
 * Reads and writes the shopper's conversations over HTTP. Each call starts a request and passes it
 * to bodyOf with a reader for the answer and the words for a refusal. What comes back is therefore
 * either a value of the promised type or an error that names the failed call.
 */
import { AxiosError, type AxiosResponse } from 'axios';
import { answerOf, listOf, optional, type Read, record, text } from '@/core/http/answer';
import type { get, post } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import { isHttpClientError } from '@/core/utils/errors';
import type { ChatbotConversation, ChatbotMessage, ConversationHistory, SendResult } from '../model/types';

export type HttpInstance = { get: typeof get; post: typeof post };

/**
 * Messages and their content have readers here, because the bubbles can't do without them; the
 * other fields have none.
 */
const history = record<ConversationHistory>({ messages: listOf(record<ChatbotMessage>({ content: text })) });

/** A refusal says what was refused, and keeps its answer. */
async function bodyOf<T>(
  request: Promise<AxiosResponse<unknown>>,
  read: Read<T>,
  failure: string,
): Promise<T> {
  try {
    return await answerOf(request, read);
  } catch (error) {
    // A lost line has no response, and other errors aren't about HTTP. Both go on unchanged, so
    // callers can still tell them from a refusal.
    if (!isHttpClientError(error) || !error.response) throw error;
    const { code, config, response } = error;
    const message = `${failure} ${response.status} ${response.statusText}`;
    // Still an AxiosError with its code, config and response, so code that looks at the status
    // keeps working. The message reads like 'Failed to add message to chatbot conversation: 404
    // Not Found'.
    throw new AxiosError(message, code, config, undefined, response);
  }
}

/** The calls of the support bot's back end. */
export class SupportBotClient {
  private readonly conversationsPath = '/supportbot-proxy/users/me/conversations';

  constructor(private readonly httpInstance: HttpInstance) {}

  getChatbotConversations(): Promise<ChatbotConversation[]> {
    const request = this.httpInstance.get(this.conversationsPath);
    return bodyOf(request, listOf(record<ChatbotConversation>()), 'Failed to fetch chatbot conversations:');
  }

  getChatbotConversation(id: number): Promise<ConversationHistory> {
    return bodyOf(this.httpInstance.get(this.pathOf(id)), history, 'Failed to fetch chatbot conversation:');
  }

  createChatbotConversation(content: string): Promise<SendResult> {
    const request = this.write(this.conversationsPath, content);
    return bodyOf(request, record<SendResult>(), 'Failed to create chatbot conversation:');
  }

  async addMessageToChatbotConversation(id: number, content: string): Promise<SendResult> {
    const request = this.write(`${this.pathOf(id)}/messages`, content);
    const failure = 'Failed to add message to chatbot conversation:';
    // The id goes first, so one in the answer wins over it. When the answer is empty the spread
    // adds nothing, and the result still names the conversation.
    return { conversation_id: id, ...(await bodyOf(request, optional(record<SendResult>()), failure)) };
  }

  private pathOf(id: number): string {
    return `${this.conversationsPath}/${encodeURIComponent(id)}`;
  }

  /**
   * Both writes go through here, so a new conversation and a further message send the same body
   * and expect the same status.
   */
  private write(path: string, content: string) {
    return this.httpInstance.post(path, { content }, accept(http.StatusCreated));
  }
}
