/*
 * Works out which steps an account has completed and what pressing an open one does. Cards, banks
 * and profile are read from the store, while the state of the notifications comes from the phone
 * through a hook of its own. The result also tells whether all of this is known yet and whether
 * loading has failed, and callers should look at these before they trust the count. Payment
 * methods are loaded here if they are missing; the identity is reloaded through a separate hook
 * that callers run themselves.
 */
import { useCallback, useEffect, useEffectEvent } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useIsAGuestUser, useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { IconName } from '@/components/icons/MaterialIcon';
import { getPaymentMethodsRequest } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import {
  selectBanks,
  selectPaymentCards,
  selectPaymentMethodsStatus,
} from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { getVorplaUpStatusRequest } from '@/features/shopper/creditBuilding/model/vorplaUpActions';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectIsProfileMissing, selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { useNotificationStep } from './useNotificationStep';

export type ProfileStep = {
  /** Analytics know the steps by these, in this spelling. */
  key: string;
  icon: IconName;
  title: string;
  isCompleted: boolean;
  /** Why it can't be taken yet. */
  disabledNote?: string;
  /**
   * Left out for the steps that are always completed, since those are never taken.
   */
  onPress?: () => void;
};

/**
 * False as well while there is no profile.
 */
export const useIsSnnVerified = (): boolean =>
  useAppSelector((state) => selectProfile(state)?.ssn_collection_status === 'collected_and_verified');

/** Loads anew what a verified identity changes. */
export function useReloadIdentity(): () => void {
  const dispatch = useAppDispatch();
  const isGuest = useIsAGuestUser();
  const isStandardUser = useIsStandardUser();
  // Keeps its identity between renders because the checklist page has it among an effect's
  // dependencies. A new function at each render would send the requests again and again.
  return useCallback(() => {
    if (!isGuest) dispatch(getProfile());
    if (isStandardUser) dispatch(getVorplaUpStatusRequest());
  }, [dispatch, isGuest, isStandardUser]);
}

/** What makes an account complete. Until `isKnown`, a step that seems open may only be one that isn't loaded. */
export function useShopperProfileSteps() {
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation();
  const isStandardUser = useIsStandardUser();
  const profile = useAppSelector(selectProfile);
  const isProfileMissing = useAppSelector(selectIsProfileMissing);
  const hasCard = useAppSelector((state) => selectPaymentCards(state).length > 0);
  const hasBank = useAppSelector((state) => selectBanks(state).length > 0);
  const methodsStatus = useAppSelector(selectPaymentMethodsStatus);
  const isSsnVerified = useIsSnnVerified();
  const reloadIdentity = useReloadIdentity();
  // The phone's answer is held in the state of that hook, not in the store, so the banner and the
  // page each ask for themselves.
  const { notificationsOn, turnOn } = useNotificationStep(() =>
    navigate('NotificationPermission', { disableAppTour: true }),
  );

  // For users who aren't standard, neither the payment methods nor the profile are waited for, so
  // these two count as known from the start.
  const areMethodsKnown = !isStandardUser || methodsStatus === 'done';
  const isProfileKnown = !isStandardUser || !!profile;
  const loadMethods = () => void dispatch(getPaymentMethodsRequest());
  // As an effect event it sees the current values, although the effect below runs only on mount.
  // Methods that are already loaded are not requested again.
  const loadIfUnknown = useEffectEvent(() => {
    if (!areMethodsKnown) loadMethods();
  });
  useEffect(() => loadIfUnknown(), []);

  // The order here is the order on screen within the open and the completed steps. The last two
  // are completed for everybody, so at most five of the seven can be open. The bank account
  // carries a note until there is a card, unless a bank is already held.
  const steps: ProfileStep[] = [
    {
      key: 'add_checking_payment_method',
      icon: 'account-balance',
      title: i18n.t('accountPage.shopperProfileSteps.schedulePayments'),
      isCompleted: hasBank,
      disabledNote:
        hasCard || hasBank ? undefined : i18n.t('accountPage.shopperProfileSteps.checkingAccountDisclaimer'),
      onPress: () => navigate('PaymentMethods', { addCardSuccess: true, openSetupBankAccount: true }),
    },
    {
      key: 'add_card_payment_method',
      icon: 'credit-card',
      title: i18n.t('accountPage.shopperProfileSteps.downPayments'),
      isCompleted: hasCard,
      onPress: () => navigate('PaymentMethods', { addCardSuccess: true, openSetupDownPayments: true }),
    },
    {
      key: 'ssn_verification_identity',
      icon: 'security',
      title: i18n.t('accountPage.shopperProfileSteps.verifyIdentity'),
      isCompleted: isSsnVerified,
      // The step's state comes from the profile, so it turns to completed only after this reload
      // has brought the new status.
      onPress: () => navigate('VerifySSN', { onSuccess: reloadIdentity }),
    },
    {
      key: 'trun_on_notifications',
      icon: 'notifications-none',
      title: i18n.t('accountPage.shopperProfileSteps.turnOnNotifications'),
      isCompleted: !!notificationsOn,
      onPress: turnOn,
    },
    {
      key: 'email_verification',
      icon: 'email',
      title: i18n.t('accountPage.shopperProfileSteps.verifyEmail'),
      isCompleted: !!profile?.email_verified,
      onPress: () => navigate('Profile'),
    },
    {
      key: 'create_pin',
      icon: 'lock-outline',
      title: i18n.t('accountPage.shopperProfileSteps.createPin'),
      isCompleted: true,
    },
    {
      key: 'enter_phone_number',
      icon: 'smartphone',
      title: i18n.t('accountPage.shopperProfileSteps.enterMobileNumber'),
      isCompleted: true,
    },
  ];
  // With a card, a bank and a verified identity and email, but no answer from the phone yet, toGo
  // is 1 and isKnown is false. An answer of either kind makes it known, and a yes brings toGo to
  // 0.
  return {
    steps,
    toGo: steps.filter((step) => !step.isCompleted).length,
    isKnown: areMethodsKnown && isProfileKnown && notificationsOn !== undefined,
    hasFailed: methodsStatus === 'error' || (isStandardUser && isProfileMissing),
    loadMethods,
  };
}
