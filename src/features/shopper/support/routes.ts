/*
 * Describes the support screens in two halves: parameter types merged into React Navigation's
 * global list, and rows giving a screen's parent, loader, title and path. The help pages sit in
 * `Account`, while the chat screens sit in `ChatbotStack`, which is itself a row in
 * `ProtectedMainStack`. The names in both halves correspond, so a new screen needs an entry in
 * each.
 */
import { ownHeader } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';

/**
 * The imports make this a module, so without `declare global` the interface would stay local and
 * not merge with the library's.
 */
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

/**
 * `satisfies` checks the rows against `RouteRow` without replacing the table's own inferred type
 * by that wider one.
 */
export const routes = [
  {
    name: 'Help',
    in: ['Account'],
    // The import runs when `load` is called, not when this table is read; `then` picks the named
    // export out of the module.
    load: () => import('./help/GetHelpScreen').then((module) => module.GetHelpScreen),
    title: 'helpPageTitle',
    path: 'account/help',
  },
  {
    name: 'ContactUs',
    in: ['Account'],
    load: () => import('./help/contactPages').then((module) => module.ContactUsView),
    title: 'helpView.contactUs',
    path: 'account/help/contact',
  },
  {
    name: 'HelpMessageUs',
    in: ['Account'],
    load: () => import('./help/contactPages').then((module) => module.HelpMessageUsView),
    title: 'msgUs',
    path: 'account/help/message',
  },
  {
    name: 'ChatbotStack',
    in: ['ProtectedMainStack'],
    load: () => import('./bot/ChatbotNavigator').then((module) => module.ChatbotNavigator),
    stack: { first: 'ChatWelcome' },
  },
  {
    name: 'ChatWelcome',
    in: ['ChatbotStack'],
    load: () => import('./bot/ChatbotWelcomeView').then((module) => module.ChatbotWelcomeView),
    title: 'supportChat.homeView.headerTitle',
    path: 'chat',
    options: ownHeader,
  },
  {
    name: 'ChatHome',
    in: ['ChatbotStack'],
    load: () => import('./bot/ChatHomeView').then((module) => module.ChatHomeView),
    title: 'supportChat.homeView.headerTitle',
    path: 'chat/home',
    options: ownHeader,
  },
  {
    name: 'Conversation',
    in: ['ChatbotStack'],
    // The path of this row ends in a parameter: `chat/conversations/42` names conversation 42,
    // while `chat/conversations` alone belongs to the list row below.
    load: () => import('./bot/ConversationView').then((module) => module.ConversationView),
    title: 'supportChat.homeView.headerTitle',
    path: 'chat/conversations/:conversationId',
    options: ownHeader,
  },
  {
    name: 'ConversationsList',
    in: ['ChatbotStack'],
    load: () => import('./bot/ConversationsListView').then((module) => module.ConversationsListView),
    title: 'supportChat.conversationsListView.headerTitle',
    path: 'chat/conversations',
    options: ownHeader,
  },
] satisfies RouteRow[];
