/*
 * Maps the status of a card to its colours and its amount icon. The rewards look starts from the
 * task look and overrides single fields, so a change to the task colours reaches the rewards cards
 * wherever they set none of their own.
 */
import type { AppTheme } from '@/components/styles/theme';

export type TaskStatus = 'completed' | 'verifying' | 'expired';
export type RewardStatus = TaskStatus | 'gold';

/** What stands before the amount. */
export type AmountIcon = 'check' | 'coin' | 'grayCoin';

type TaskLook = {
  background: string;
  border: string;
  icon: AmountIcon;
  amount: string;
  title: string;
  crossed: string;
};

export function getTaskCardConfig(status: string, { colors }: AppTheme): TaskLook {
  const crossed = colors.subTextV2;
  if (status === 'completed') {
    return {
      background: colors.successBackground,
      border: colors.successAction,
      icon: 'check',
      amount: colors.texts.success,
      title: colors.successActionDark,
      crossed,
    };
  }
  // Any status other than 'completed' and 'expired' takes the open look with the plain coin,
  // 'gold' and 'verifying' included.
  const isExpired = status === 'expired';
  return {
    background: colors.card,
    border: colors.borderLight,
    icon: isExpired ? 'grayCoin' : 'coin',
    amount: isExpired ? colors.texts.disabled : colors.successActionDark,
    title: isExpired ? colors.texts.secondary : colors.texts.main,
    crossed,
  };
}

/**
 * A look without a timer colour gets no badge on its card.
 */
type RewardLook = TaskLook & {
  /** Of the badge with the time that is left. Gold has a gradient in place of a ground. */
  timer?: string;
  timerBackground?: string;
};

export function getRewardsCardConfig(status: string, theme: AppTheme): RewardLook {
  const { colors } = theme;
  const task = getTaskCardConfig(status, theme);
  switch (status) {
    case 'completed':
      return { ...task, amount: colors.successActionDark, title: colors.texts.success };
    case 'expired':
      return { ...task, timer: colors.texts.secondary, timerBackground: colors.disableBackground };
    // Icon, amount and title stay those of the open task look; ground and border are replaced.
    case 'gold':
      return {
        ...task,
        background: colors.warningBackground,
        border: colors.premiumAction,
        timer: colors.text,
      };
    // Reached by 'verifying', which has no case of its own.
    default:
      return {
        ...task,
        border: colors.premiumAction,
        timer: colors.alerts.warning.copy,
        timerBackground: colors.alerts.warning.background,
      };
  }
}
