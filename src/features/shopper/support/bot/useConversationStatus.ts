/*
 * Gives each conversation status its colours, icon and words. All lookups first check whether the
 * status is known, and fall back to a neutral look and the status's own text if not. The back end
 * can thus send a new status without breaking a screen.
 */
import { i18n } from '@/core/i18n/i18n';
import type { IconName } from '@/components/icons/MaterialIcon';
import { useAppTheme } from '@/components/styles/theme';
import { CONVERSATION_STATUSES, type ConversationStatus } from '../model/types';

type Look = { background: string; text: string; icon: IconName };

/**
 * Also narrows the type, which is what allows looks to be indexed by a plain string afterwards.
 */
const isValidStatus = (status: string | undefined): status is ConversationStatus =>
  Object.values<string | undefined>(CONVERSATION_STATUSES).includes(status);

/** How a conversation's status looks and reads. One that the app doesn't know is shown as it came. */
export function useConversationStatus() {
  const { colors } = useAppTheme();
  const plain = colors.backgrounds.background;
  // The Record type demands an entry for each status, so one added to the type without a look
  // won't compile.
  const looks: Record<ConversationStatus, Look> = {
    resolved: { background: colors.lightGreenBackground, text: colors.successActionDark, icon: 'check' },
    ongoing: { background: plain, text: colors.lightTitle, icon: 'error-outline' },
    escalated: { background: colors.warningBackground, text: colors.warningAction, icon: 'warning' },
  };
  const unknown: Look = { background: plain, text: colors.texts.secondary, icon: 'help-outline' };
  const lookOf = (status: string) => (isValidStatus(status) ? looks[status] : unknown);
  return {
    getStatusColors: (status: string): Omit<Look, 'icon'> => lookOf(status),
    getStatusIcon: (status: string) => lookOf(status).icon,
    // An unknown status only gets a capital: 'on_hold' reads 'On_hold'. An empty one stays empty.
    getStatusText: (status: string) =>
      isValidStatus(status)
        ? i18n.t(`supportChat.conversations.status.${status}`)
        : status.charAt(0).toUpperCase() + status.slice(1),
    isValidStatus,
  };
}
