/*
 * Tells the shopper how joining a plan ended: a welcome for either of two plans, or an error with
 * room for a button. All three share one frame, which handles closing and the optional background.
 * None of them keeps state: the caller holds the flag or the error, and closing only asks the
 * caller to clear it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { ModalHost } from '@/components/modals/ModalHost';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { closeAction } from '../../common/closeAction';
import { planLooks } from '../../model/planLooks';
import { WelcomeWords } from '../../common/PlanWelcome';
import { planNames } from '../../model/planConstants';

/**
 * The label is what a screen reader gets for the modal. Without a surface the sheet keeps its
 * usual look.
 */
type SheetProps = {
  isVisible: boolean;
  onClose: () => void;
  label: string;
  surface?: string;
  closeColor?: string;
  children: ReactNode;
};

/**
 * The host, a swipe down and the close icon all lead to the same onClose, so the caller has one
 * place in which to clear its state.
 */
function ResultSheet({ isVisible, onClose, label, surface, closeColor, children }: SheetProps) {
  // False when there is no surface, which React Native skips in a style. The same look goes to the
  // container and to the header bar, so that a coloured sheet has no strip of another colour or
  // border at its top.
  const look = !!surface && { backgroundColor: surface, borderWidth: 0 };
  return (
    <ModalHost isVisible={isVisible} onClose={onClose} swipeToClose accessibilityLabel={label}>
      <SliceUpModal
        actionRight={closeAction(onClose, closeColor)}
        onSwipeDown={onClose}
        containerStyle={look}
        headerBarContainerStyle={look}
      >
        {children}
      </SliceUpModal>
    </ModalHost>
  );
}

/**
 * The setter is only ever called with false here; showing the sheet is up to the caller.
 */
type PremiumProps = { isPremiumSuccess: boolean; setIsPremiumSuccess: (isShown: boolean) => void };

/** For a plan that was joined on a web page. */
export function PremiumSuccessModal({ isPremiumSuccess, setIsPremiumSuccess }: PremiumProps) {
  // The close icon is set to white because this plan's surface is the dark one.
  return (
    <ResultSheet
      isVisible={isPremiumSuccess}
      onClose={() => setIsPremiumSuccess(false)}
      label={planNames.premium}
      surface={planLooks.premium.dark}
      closeColor={theme.colors.whiteText}
    >
      <WelcomeWords
        plan="premium"
        overline={i18n.t('premiumOnboardingModalV2.successTitle')}
        title={i18n.t('premiumOnboardingModalV2.successTitle2')}
        text={i18n.t('premiumOnboardingModalV2.successSubTitle')}
      />
    </ResultSheet>
  );
}

type LumivoProps = { isLumivoSuccess: boolean; setIsLumivoSuccess: (isShown: boolean) => void };

/**
 * Works like the premium sheet, but on a light tint, so no colour is given for the close icon.
 */
export function LumivoSuccessModal({ isLumivoSuccess, setIsLumivoSuccess }: LumivoProps) {
  return (
    <ResultSheet
      isVisible={isLumivoSuccess}
      onClose={() => setIsLumivoSuccess(false)}
      label={planNames.lumivo}
      surface={planLooks.lumivo.tint}
    >
      <WelcomeWords
        plan="lumivo"
        overline={i18n.t('premiumOnboardingModalV2.successTitle')}
        title={planNames.lumivo}
        text={i18n.t('webView.lumivoSuccess')}
      />
    </ResultSheet>
  );
}

type ErrorProps = {
  /**
   * Null means that there is nothing to show. The setter's type accepts only null, so this sheet
   * can clear an error but not raise one.
   */
  subscriptionError: { heading: string; subText: string } | null;
  setSubscriptionError: (error: null) => void;
  /** A button. */
  children?: ReactNode;
};

export function SubscriptionErrorModal({
  subscriptionError: error,
  setSubscriptionError,
  children,
}: ErrorProps) {
  // Without an error there is no heading or text to draw, so the whole sheet goes at once. That is
  // why isVisible below is constant: being rendered already means being shown.
  if (!error) return null;
  return (
    <ResultSheet isVisible onClose={() => setSubscriptionError(null)} label={error.heading}>
      <View style={styles.error}>
        <MaterialIcon name="error-outline" size={80} color={theme.colors.errorAction} />
        <VorplaTextV2 dynamicType="Title3" accessibilityRole="header">
          {error.heading}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.text}>
          {error.subText}
        </VorplaTextV2>
        {children}
      </View>
    </ResultSheet>
  );
}

const styles = StyleSheet.create({
  error: { gap: Spacing.EIGTH, paddingHorizontal: Spacing.SIXTEEN, paddingBottom: Spacing.SIXTEEN },
  text: { marginBottom: Spacing.SIXTEEN },
});
