import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { ConfigMap } from '@/core/config/configMap';
import { DateTimeLib, localPattern } from '@/core/i18n/dateTime';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { ChatbotConversation } from '../model/types';
import { StatusBadge } from './StatusBadge';

export function ConversationCard({ conversation }: { conversation: ChatbotConversation }) {
  const navigation = useNavigation();
  const { id, status, last_message_at, last_message_preview } = conversation;
  return (
    <View>
      <VorplaTextV2 dynamicType="Footnote" color="info">
        {DateTimeLib.utc(last_message_at).format(localPattern(ConfigMap.getCurrent().meta.dateFormat[8]))}
      </VorplaTextV2>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.6}
        onPress={() => navigation.navigate('Conversation', { conversationId: id })}
        style={styles.row}
      >
        <View style={styles.badge}>
          <MaterialIcon name="priority-high" size={20} color={theme.colors.lowIndicatorAction} />
        </View>
        <View style={styles.texts}>
          <View style={styles.firstLine}>
            <VorplaTextV2 dynamicType="Subhead" numberOfLines={1}>
              {id}
            </VorplaTextV2>
            {status ? <StatusBadge status={status} /> : null}
          </View>
          <VorplaTextV2 dynamicType="Body" color="info" numberOfLines={1} fsClass="fs-mask">
            {last_message_preview}
          </VorplaTextV2>
        </View>
        <MaterialIcon name="chevron-right" size={24} color={theme.colors.lightTitle} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    paddingVertical: Spacing.SIX,
  },
  badge: {
    width: 38,
    height: 38,
    borderRadius: 19,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.colors.borderLight,
    backgroundColor: theme.colors.backgrounds.background,
  },
  texts: { flex: 1, gap: Spacing.TWO },
  firstLine: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
});
