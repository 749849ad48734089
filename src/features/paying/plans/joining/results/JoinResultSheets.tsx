/*
 * Renders the sheets that tell how a join ended: a welcome for either plan, or an error. Their
 * parent controls them: the flag or the error comes in as a prop, and closing only calls the
 * setter, so a sheet goes once the parent has rendered with the new value. The welcomes share
 * `WelcomeWords` and differ in plan, colours and texts, while the error sheet shows the texts it
 * is given.
 */
import type { ReactNode } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Sheet } from '@/components/page/Sheet';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { planLooks } from '../../model/planLooks';
import { WelcomeWords } from '../../common/PlanWelcome';
import { planNames } from '../../model/planConstants';

type PremiumProps = { isPremiumSuccess: boolean; setIsPremiumSuccess: (isShown: boolean) => void };

/** For a plan that was joined on a web page. */
export function PremiumSuccessModal({ isPremiumSuccess, setIsPremiumSuccess }: PremiumProps) {
  return (
    <Sheet
      isVisible={isPremiumSuccess}
      title={planNames.premium}
      isTitleHidden
      onClose={() => setIsPremiumSuccess(false)}
      style={{ backgroundColor: planLooks.premium.dark, borderWidth: 0 }}
      closeColor={theme.colors.whiteText}
    >
      <WelcomeWords
        plan="premium"
        overline={i18n.t('premiumOnboardingModalV2.successTitle')}
        title={i18n.t('premiumOnboardingModalV2.successTitle2')}
        text={i18n.t('premiumOnboardingModalV2.successSubTitle')}
      />
    </Sheet>
  );
}

type LumivoProps = { isLumivoSuccess: boolean; setIsLumivoSuccess: (isShown: boolean) => void };

export function LumivoSuccessModal({ isLumivoSuccess, setIsLumivoSuccess }: LumivoProps) {
  return (
    <Sheet
      isVisible={isLumivoSuccess}
      title={planNames.lumivo}
      isTitleHidden
      onClose={() => setIsLumivoSuccess(false)}
      style={{ backgroundColor: planLooks.lumivo.tint, borderWidth: 0 }}
    >
      <WelcomeWords
        plan="lumivo"
        overline={i18n.t('premiumOnboardingModalV2.successTitle')}
        title={planNames.lumivo}
        text={i18n.t('webView.lumivoSuccess')}
      />
    </Sheet>
  );
}

type ErrorProps = {
  /**
   * Null means that there is nothing to report. Both texts are shown as they come, so they have to
   * be translated beforehand.
   */
  subscriptionError: { heading: string; subText: string } | null;
  /**
   * Typed to take only null: the sheet can clear the error but can't set one.
   */
  setSubscriptionError: (error: null) => void;
  /** A button. */
  children?: ReactNode;
};

export function SubscriptionErrorModal({
  subscriptionError: error,
  setSubscriptionError,
  children,
}: ErrorProps) {
  // The texts come from the error itself, so without one the sheet is unmounted. The welcomes stay
  // mounted instead, with `isVisible` false.
  if (!error) return null;
  return (
    <Sheet
      isVisible
      title={error.heading}
      isTitleHidden
      onClose={() => setSubscriptionError(null)}
      foot={children}
    >
      <MaterialIcon name="error-outline" size={80} color={theme.colors.errorAction} />
      <VorplaTextV2 dynamicType="Title3" accessibilityRole="header">
        {error.heading}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Subhead" color="info">
        {error.subText}
      </VorplaTextV2>
    </Sheet>
  );
}
