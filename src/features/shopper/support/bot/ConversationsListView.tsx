/*
 * Lists the shopper's conversations under a row of chips that filter them by status. The chosen
 * status is the one piece of state here. It reaches ConversationCards through the choose function,
 * which is applied to the list already loaded, so another chip changes the cards without a new
 * request.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { markChosen } from '@/platform/chosen';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { EmptyState } from '@/components/page/EmptyState';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { ChatbotHeader } from './ChatbotHeader';
import { ChatContainer } from './ChatContainer';
import { ChatScroll } from './ChatScroll';
import { ConversationCards } from './ConversationCards';
import { useChatbotConversationsQuery } from './supportBotQueries';
import { CONVERSATION_STATUSES, type ConversationStatus } from '../model/types';
import { useConversationStatus } from './useConversationStatus';

export function ConversationsListView() {
  // ConversationCards uses the same query under the same key, so both share one cached result.
  // Here it only keeps the chips away during the first load; after a failure they stand above the
  // retry note.
  const { isLoading } = useChatbotConversationsQuery();
  const { getStatusText } = useConversationStatus();
  // Undefined means that no status is chosen, and all conversations are shown.
  const [filter, setFilter] = useState<ConversationStatus>();

  // Serves the chip for all conversations too, whose status is undefined. The text is the key
  // because undefined can't be one, so no two statuses may read the same.
  const chipOf = (status: ConversationStatus | undefined) => {
    const text = status ? getStatusText(status) : i18n.t('supportChat.conversationsListView.all');
    const isChosen = status === filter;
    return (
      <Pressable
        key={text}
        role="button"
        accessibilityLabel={i18n.t('supportChat.conversationsListView.filterBy', {
          status: text.toLowerCase(),
        })}
        {...markChosen('button', isChosen)}
        onPress={() => setFilter(status)}
        style={styles.chip}
      >
        <Chip
          content={text}
          chipTextSize="medium"
          textTransform="none"
          chipType={isChosen ? CHIP_TYPE.FILTER_LABEL_PRIMARY : CHIP_TYPE.FILTER_LABEL_SECONDARY_GRAYTEXT}
        />
      </Pressable>
    );
  };

  // With the filter on 'escalated' and only resolved conversations loaded, choose returns an empty
  // list and the EmptyState appears.
  return (
    <ChatContainer>
      <ChatbotHeader title={i18n.t('supportChat.conversationsListView.headerTitle')} renderBackButton />
      <ChatScroll>
        {!isLoading && (
          <View style={styles.chips}>{[undefined, ...Object.values(CONVERSATION_STATUSES)].map(chipOf)}</View>
        )}
        <ConversationCards
          choose={(all) => all.filter(({ status }) => !filter || status === filter)}
          empty={
            <EmptyState
              picture={<MaterialIcon name="chat-bubble-outline" size={48} color={theme.colors.lightTitle} />}
              title={i18n.t('supportChat.conversationsListView.emptyStateTitle')}
              text={i18n.t('supportChat.conversationsListView.emptyStateDescription')}
            />
          }
        />
      </ChatScroll>
    </ChatContainer>
  );
}

/**
 * Each chip is centred in a touch area at least 44 high, which already sets wrapped rows apart;
 * that is why there is a column gap and no row gap. The negative margin takes back some of that
 * height above the first row.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: Spacing.EIGTH, marginTop: -Spacing.EIGTH },
  chip: { minHeight: 44, justifyContent: 'center' },
});
