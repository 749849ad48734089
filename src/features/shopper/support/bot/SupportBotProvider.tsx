/*
 * Makes a SupportBotClient from the given HTTP functions and shares it with the components below,
 * so tests and app can each supply their own.
 */
import { createContext, type ReactNode, use } from 'react';
import { type HttpInstance, SupportBotClient } from './SupportBotClient';

const SupportBotContext = createContext<{ client: SupportBotClient } | undefined>(undefined);

type Props = { httpInstance: HttpInstance; children: ReactNode };

export function SupportBotProvider({ httpInstance, children }: Props) {
  return (
    <SupportBotContext value={{ client: new SupportBotClient(httpInstance) }}>{children}</SupportBotContext>
  );
}

export function useSupportBotContext() {
  const shared = use(SupportBotContext);
  // Without a provider the context is undefined; this fails here instead of at the first call.
  if (!shared) throw new Error('useSupportBotContext must be used within a SupportBotProvider');
  return shared;
}
