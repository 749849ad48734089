/*
 * Loads the shopper's conversations and turns those the caller picks into cards. One of four
 * things comes out: bones while loading, a note with a retry, the cards, or the caller's own empty
 * content.
 */
import type { ReactNode } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { RetryNote } from '@/components/messages/RetryNote';
import { Bone, Skeleton } from '@/components/page/Skeleton';
import { useChatbotConversationsQuery } from './supportBotQueries';
import type { ChatbotConversation } from '../model/types';
import { ConversationCard } from './ConversationCard';

/**
 * The caller gets the whole list and returns its share, in the order the cards are to have.
 */
type Props = { choose: (all: ChatbotConversation[]) => ChatbotConversation[]; empty?: ReactNode };

/** Some of the shopper's conversations, or why there are none to show. */
export function ConversationCards({ choose, empty }: Props) {
  const { data, isLoading, refetch } = useChatbotConversationsQuery();
  const advice = useFailureAdvice();
  if (isLoading) return <ConversationLoader />;
  // This asks for data, not for an error, so a list loaded earlier stays on screen when a later
  // refetch fails. An empty list counts as data and goes on to the empty content.
  if (!data) return <RetryNote text={`${i18n.t('supportChat.listNotLoaded')} ${advice}`} onRetry={refetch} />;
  const chosen = choose(data);
  return chosen.length ? chosen.map((one) => <ConversationCard key={one.id} conversation={one} />) : empty;
}

function ConversationLoader() {
  return (
    <Skeleton>
      {[0, 1, 2].map((row) => (
        <Bone key={row} height={71} />
      ))}
    </Skeleton>
  );
}
