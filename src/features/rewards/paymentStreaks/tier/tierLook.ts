import type { AppTheme } from '@/components/styles/theme';
import { tierNameOf } from '../model/tierConstants';
import { getPaymentStreakTierTranslation } from '../tierFunctions';

/** The look of the tier screen. A tier that the app doesn't know looks like bronze. */
export function tierLookOf(tier: string | null, { colors }: AppTheme) {
  const name = tierNameOf(tier) ?? 'bronze';
  const {
    backgroundGradient,
    statusBarColor,
    modalBackgroundColor,
    progressBarGradient,
    progressBarLowerLayer,
  } = colors.paymentStreak[name];
  return {
    backgroundLinearGradientColor: [statusBarColor, ...backgroundGradient] as const,
    statusbarColor: statusBarColor,
    /** On the colour of the status bar. */
    headerColor: name === 'bronze' || name === 'onyx' ? colors.whiteText : colors.textV2,
    backgroundColor: modalBackgroundColor,
    tierText: getPaymentStreakTierTranslation(tier),
    progressBarLinearGradientColor: progressBarGradient,
    progressBarLowerLayerColor: progressBarLowerLayer,
  };
}

export type PaymentStreakTierTheme = ReturnType<typeof tierLookOf>;
