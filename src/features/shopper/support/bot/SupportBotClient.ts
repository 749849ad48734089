import { AxiosError } from 'axios';
import type { get, post } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import { isHttpClientError } from '@/core/utils/errors';
import type { ChatbotConversation, ConversationHistory, SendResult } from '../model/types';

export type HttpInstance = { get: typeof get; post: typeof post };

/** A refusal says what was refused, and keeps its answer. */
async function bodyOf<Body>(request: Promise<{ data: Body }>, failure: string): Promise<Body> {
  try {
    return (await request).data;
  } catch (error) {
    if (!isHttpClientError(error) || !error.response) throw error;
    const { code, config, response } = error;
    const text = `${failure} ${response.status} ${response.statusText}`;
    throw new AxiosError(text, code, config, undefined, response);
  }
}

/** The calls of the support bot's back end. */
export class SupportBotClient {
  private readonly conversationsPath = '/supportbot-proxy/users/me/conversations';

  constructor(private readonly httpInstance: HttpInstance) {}

  getChatbotConversations(): Promise<ChatbotConversation[]> {
    return bodyOf(this.httpInstance.get(this.conversationsPath), 'Failed to fetch chatbot conversations:');
  }

  getChatbotConversation(id: number): Promise<ConversationHistory> {
    return bodyOf(this.httpInstance.get(this.pathOf(id)), 'Failed to fetch chatbot conversation:');
  }

  createChatbotConversation(content: string): Promise<SendResult> {
    return bodyOf(this.write(this.conversationsPath, content), 'Failed to create chatbot conversation:');
  }

  addMessageToChatbotConversation(id: number, content: string): Promise<SendResult> {
    const request = this.write(`${this.pathOf(id)}/messages`, content);
    return bodyOf(request, 'Failed to add message to chatbot conversation:');
  }

  private pathOf(id: number): string {
    return `${this.conversationsPath}/${encodeURIComponent(id)}`;
  }

  private write(path: string, content: string) {
    return this.httpInstance.post<SendResult>(path, { content }, accept(http.StatusCreated));
  }
}
