/*
 * Puts the chat's screens inside one provider, which gets the HTTP functions.
 */
import { get, post } from '@/core/http/client';
import { RouteStack } from '@/navigation/routes/RouteStack';
import { SupportBotProvider } from './SupportBotProvider';

/**
 * Created once, so re-renders pass the same object.
 */
const httpInstance = { get, post };

export function ChatbotNavigator() {
  return (
    <SupportBotProvider httpInstance={httpInstance}>
      <RouteStack name="ChatbotStack" />
    </SupportBotProvider>
  );
}
