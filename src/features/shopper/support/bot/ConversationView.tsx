/*
 * Shows one conversation and lets the shopper write in it. The history query supplies the bubbles,
 * the mutation sends, and the two meet where a failed message is compared with the history to tell
 * whether it arrived after all. If it didn't, an alert offers to send it again through the same
 * path as the input field. While that alert is up, the note about a history that failed to load
 * stays hidden, so there is one thing to retry.
 */
import { useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { Alert } from '@/components/messages/Alert';
import { RetryNote } from '@/components/messages/RetryNote';
import { Spacing } from '@/components/styles/spacing';
import { useRouteParams } from '@/navigation/routes/hooks';
import { ChatbotHeader } from './ChatbotHeader';
import { ChatContainer } from './ChatContainer';
import { ChatScroll } from './ChatScroll';
import { ConversationMessageLoader, MessageBubble } from './MessageBubble';
import { MessageInput } from './MessageInput';
import { hasArrived } from './conversationHelpers';
import { useConversationHistoryQuery } from './supportBotQueries';
import { useSendChatbotMessageMutation } from './useSendChatbotMessageMutation';

export function ConversationView() {
  // From an address it comes as a text.
  const conversationId = Number(useRouteParams<'Conversation'>().conversationId) || undefined;
  // The route's '1042' has become 1042. A text that is no number, and 0, have become undefined,
  // for which the query doesn't run.
  const history = useConversationHistoryQuery(conversationId);
  const { send, isPending, failed } = useSendChatbotMessageMutation();
  const advice = useFailureAdvice();
  const scroll = useRef<ScrollView>(null);
  // While the history is loading or couldn't be loaded this is an empty list, in which no failed
  // message can be found, so the message then counts as unsent.
  const messages = history.data?.messages ?? [];
  // When the line is back, the history may show that only the answer was lost.
  const unsent =
    failed && !hasArrived(messages, failed.message, failed.knownIds) ? failed.message : undefined;
  // Used by the field and by the retry button. It ignores the field's putBack, since the failed
  // text is kept in the alert instead.
  const write = (message: string) => {
    if (conversationId) void send({ message, conversationId });
  };

  // Bubbles are keyed by place because a message on its way has the id 0 from withOwnMessage, and
  // would be mounted anew once its real id came. The log scrolls to its end whenever its content
  // changes size, but not before there is a message.
  return (
    <ChatContainer
      foot={
        <MessageInput
          onSendMessage={write}
          isSending={isPending}
          placeholder={i18n.t('supportChat.conversationView.messageInputPlaceholder')}
        />
      }
    >
      <ChatbotHeader title={i18n.t('supportChat.homeView.headerTitle')} renderBackButton />
      <ChatScroll
        ref={scroll}
        tabIndex={0}
        role="log"
        aria-live="polite"
        accessibilityLabel={i18n.t('supportChat.conversationView.messages')}
        onContentSizeChange={() => messages.length > 0 && scroll.current?.scrollToEnd()}
      >
        {history.isLoading && <ConversationMessageLoader />}
        {messages.map((message, place) => (
          <MessageBubble key={place} message={message} />
        ))}
        {history.isError && !unsent && (
          <RetryNote text={`${i18n.t('supportChat.historyNotLoaded')} ${advice}`} onRetry={history.refetch} />
        )}
        {unsent ? (
          <View role="alert" style={styles.failure}>
            <Alert
              color="error"
              title={i18n.t('supportChat.conversationView.errorMessage')}
              subTitle={advice}
              containerStyle={styles.notice}
            />
            <VorplaButtonsV2
              buttonType={BUTTON_TYPE.OUTLINED_RED}
              buttonSize="medium"
              leftIcon="refresh"
              title={i18n.t('supportChat.conversationView.retryButton')}
              onPress={() => write(unsent)}
              containerStyle={styles.retry}
            />
          </View>
        ) : null}
      </ChatScroll>
    </ChatContainer>
  );
}

/**
 * The failure notice is aligned to the right, the side on which the shopper's own bubbles stand.
 */
const styles = StyleSheet.create({
  failure: { width: '85%', alignSelf: 'flex-end', alignItems: 'flex-end', gap: Spacing.EIGTH },
  retry: { alignSelf: 'flex-end', minHeight: 44 },
  notice: { alignSelf: 'stretch' },
});
