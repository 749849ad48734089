/*
 * Draws a message as a bubble, the shopper's on the right and others on the left, and the grey
 * bubbles that stand in while a history loads. Both share the same styles, so the loader has the
 * shape of the conversation to come.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Skeleton } from '@/components/page/Skeleton';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { isFromShopper } from './conversationHelpers';
import type { ChatbotMessage } from '../model/types';

/**
 * The bubble is one element to a screen reader, and its label says who spoke, which sighted users
 * see from side and colour alone.
 */
export function MessageBubble({ message }: { message: ChatbotMessage }) {
  const isOwn = isFromShopper(message);
  const said = i18n.t(isOwn ? 'supportChat.youSaid' : 'supportChat.botSaid', { text: message.content });
  return (
    <View
      accessible
      role="group"
      accessibilityLabel={said}
      fsClass="fs-mask"
      style={[styles.bubble, isOwn ? styles.own : styles.bots]}
    >
      <VorplaTextV2 dynamicType="Body" color={isOwn ? 'contrast' : 'default'} selectable>
        {message.content}
      </VorplaTextV2>
    </View>
  );
}

/**
 * None is wider than the bubble's maxWidth of 80%. Some widths occur twice, so the rows are keyed
 * by their index.
 */
const WIDTHS = ['55%', '80%', '40%', '70%', '60%', '80%', '35%', '65%'] as const;

/**
 * Sides alternate: row 0 is the shopper's at 55%, row 1 the bot's at 80%. The bone style comes
 * after the side's style, so its grey replaces that side's colour.
 */
export function ConversationMessageLoader() {
  return (
    <Skeleton>
      {WIDTHS.map((width, row) => (
        <View key={row} style={[styles.bubble, row % 2 ? styles.bots : styles.own, styles.bone, { width }]} />
      ))}
    </Skeleton>
  );
}

const styles = StyleSheet.create({
  bubble: {
    maxWidth: '80%',
    paddingHorizontal: Spacing.SIXTEEN,
    paddingVertical: Spacing.EIGTH + Spacing.TWO,
    borderRadius: 10,
  },
  own: {
    alignSelf: 'flex-end',
    borderBottomRightRadius: 0,
    backgroundColor: theme.colors.backgroundDarkPurple,
  },
  bots: {
    alignSelf: 'flex-start',
    borderBottomLeftRadius: 0,
    backgroundColor: theme.colors.backgrounds.lilac,
  },
  bone: { height: 40, backgroundColor: theme.colors.backgroundDarkGray },
});
