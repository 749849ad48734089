/*
 * Draws one conversation as a row that opens it when pressed. The last message, cut after two
 * lines, stands above its time and, for some conversations, a StatusBadge. The row loads nothing
 * itself: it gets a conversation that is already there, and hands just its id to the Conversation
 * route, where the messages are fetched.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { ConfigMap } from '@/core/config/configMap';
import { DateTimeLib, localPattern } from '@/core/i18n/dateTime';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { CONVERSATION_STATUSES, type ChatbotConversation } from '../model/types';
import { StatusBadge } from './StatusBadge';

/** A conversation by what was said last. Only one that isn't over has a mark. */
export function ConversationCard({ conversation }: { conversation: ChatbotConversation }) {
  const navigation = useNavigation();
  // A missing status and a resolved one both leave the badge out. A status the app doesn't know
  // still gets one, because StatusBadge has a look for it.
  const { id, status, last_message_at, last_message_preview } = conversation;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={() => navigation.navigate('Conversation', { conversationId: id })}
      style={styles.row}
    >
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Subhead" numberOfLines={2} fsClass="fs-mask">
          {last_message_preview}
        </VorplaTextV2>
        <View style={styles.secondLine}>
          <VorplaTextV2 dynamicType="Footnote" color="info">
            {DateTimeLib.utc(last_message_at).format(localPattern(ConfigMap.getCurrent().meta.dateFormat[8]))}
          </VorplaTextV2>
          {status && status !== CONVERSATION_STATUSES.RESOLVED ? <StatusBadge status={status} /> : null}
        </View>
      </View>
      <MaterialIcon name="chevron-right" size={24} color={theme.colors.lightTitle} />
    </TouchableOpacity>
  );
}

/**
 * The texts take all the width that is left, which keeps the chevron at the far edge. The second
 * line may wrap, so a long date and a badge don't squeeze each other.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    minHeight: 44,
  },
  texts: { flex: 1, gap: Spacing.FOUR },
  secondLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Spacing.EIGTH },
});
