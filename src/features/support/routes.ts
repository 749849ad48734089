/*
 * Declares the help and chat screens with their params in React Navigation's global list, and
 * registers the chat stack, which starts at `ChatWelcome`. `satisfies` checks the rows while the
 * type of `routes` stays as narrow as inferred.
 */
import type { Inside, RouteRow } from '@/navigation/routes/types';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      // In `Account`
      Help: { navigatedFrom?: 'default' | 'order-details' } | undefined;
      ContactUs: undefined;
      HelpMessageUs: undefined;

      ChatbotStack: Inside;

      // In `ChatbotStack`
      ChatWelcome: undefined;
      ChatHome: undefined;
      Conversation: { conversationId: number };
      ConversationsList: undefined;
    }
  }
}

export const routes = [
  { name: 'ChatbotStack', in: ['ProtectedMainStack'], stack: { first: 'ChatWelcome' } },
] satisfies RouteRow[];
