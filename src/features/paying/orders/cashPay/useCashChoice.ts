import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { runAfterInteractions } from '@/platform/interactions';
import { getCashPayOnboardingModalSeen, setCashPayOnboardingModalSeen } from '@/core/storage/appStorage';
import type { CashPay } from './useCashPay';

/** Whether the shopper pays in cash. The first time they are shown how it works. */
export function useCashChoice(cash: CashPay) {
  const { navigate } = useNavigation();
  const [isChosen, setIsChosen] = useState(false);

  const choose = async () => {
    const seen = await getCashPayOnboardingModalSeen().catch(captureException);
    if (seen === 'yes') return setIsChosen(true);
    setCashPayOnboardingModalSeen('yes').catch(captureException);
    navigate('CashPayOnboarding', { cashPayData: cash.data ?? undefined });
    runAfterInteractions(() => setIsChosen(true));
  };
  return {
    isChosen,
    choose,
    /** A barcode that nobody looks at any more must not be waited for. */
    leave: () => {
      setIsChosen(false);
      cash.dropBarcode();
    },
  };
}

export type CashChoice = ReturnType<typeof useCashChoice>;
