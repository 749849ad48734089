/*
 * The chat's first screen, with a greeting, the latest conversations and a message bar at the
 * foot. A message sent from here starts a new conversation, and the screen moves on to it with the
 * id from the reply. If sending fails, the shopper stays here, and an alert above the bar gives
 * advice. The link beside the latest conversations leads to the full list.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { LinkButton } from '@/components/buttons/LinkButton';
import { SupportChat } from '@/components/illustrations/SupportChat';
import { Alert } from '@/components/messages/Alert';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { ChatbotHeader } from './ChatbotHeader';
import { ChatContainer } from './ChatContainer';
import { ChatScroll } from './ChatScroll';
import { ConversationCards } from './ConversationCards';
import { MessageInput } from './MessageInput';
import { useSendChatbotMessageMutation } from './useSendChatbotMessageMutation';

/** Starts a conversation, or leads back to the latest ones. */
export function ChatHomeView() {
  const navigation = useNavigation();
  // May be missing, in which case the greeting without a name is used.
  const name = useAppSelector(selectProfile)?.first_name;
  const advice = useFailureAdvice();
  const { send, isPending, failed } = useSendChatbotMessageMutation();
  // Sends without a conversation id, as none exists before the reply. The message bar hands over
  // `putBack` so that this function can undo the sending when no reply comes.
  const start = async (message: string, putBack: () => void) => {
    const sent = await send({ message });
    // `send` tells of a failure by an empty result, so this test has to come before
    // `conversation_id` is read.
    if (!sent) putBack();
    else if (navigation.isFocused())
      navigation.navigate('Conversation', { conversationId: sent.conversation_id });
  };

  // The alert sits in the foot with the message bar, outside the scrolled content, so it shows
  // wherever the page is scrolled. The cards take the first two of the list in the order given: of
  // five conversations two appear, of one just that one.
  return (
    <ChatContainer
      foot={
        <>
          {failed && (
            <View role="alert">
              <Alert
                color="error"
                subTitle={`${i18n.t('supportChat.conversationView.errorMessage')} ${advice}`}
              />
            </View>
          )}
          <MessageInput onSendMessage={start} isSending={isPending} />
        </>
      }
    >
      <ChatbotHeader title={i18n.t('supportChat.homeView.headerTitle')} />
      <ChatScroll>
        <View style={styles.greeting}>
          <SupportChat width={160} />
          <VorplaTextV2 dynamicType="Title1" style={styles.centred}>
            {i18n.t(name ? 'supportChat.homeView.greeting' : 'supportChat.homeView.greetingWithoutName', {
              name,
            })}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Body" color="info" style={styles.centred}>
            {i18n.t('supportChat.homeView.greetingInstructions')}
          </VorplaTextV2>
        </View>
        <Section
          title={i18n.t('supportChat.homeView.latestConversations')}
          right={
            <LinkButton
              title={i18n.t('supportChat.homeView.viewAll')}
              accessibilityLabel={i18n.t('supportChat.homeView.viewAllLabel')}
              textStyle={styles.link}
              onPress={() => navigation.navigate('ConversationsList')}
            />
          }
        >
          <View style={styles.cards}>
            <ConversationCards choose={(all) => all.slice(0, 2)} />
          </View>
        </Section>
      </ChatScroll>
    </ChatContainer>
  );
}

const styles = StyleSheet.create({
  greeting: { alignItems: 'center', gap: Spacing.EIGTH, padding: Spacing.SIXTEEN },
  centred: { textAlign: 'center' },
  cards: { gap: Spacing.SIXTEEN, marginTop: Spacing.EIGTH },
  link: { color: theme.colors.texts.links },
});
