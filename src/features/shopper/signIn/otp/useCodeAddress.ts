import { useEffect, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import { getAuthV5UserEmail } from '@/core/storage/appStorage';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { formatPhoneNumber } from '@/core/utils/phone';
import type { OTPChannel } from '@/features/shopper/auth/model/steps/oneTimePasswordSlice';
import {
  selectEmailChangeStatus,
  selectEnteredPhone,
} from '@/features/shopper/auth/model/steps/stepSelectors';

/** Where the code went, as the shopper knows it. */
export function useCodeAddress(otpType: OTPChannel): string {
  const phone = useAppSelector(selectEnteredPhone) ?? '';
  // The address may have been changed a moment ago.
  const change = useAppSelector(selectEmailChangeStatus);
  const [email, setEmail] = useState('\u00a0');
  useEffect(() => {
    if (otpType !== 'email') return;
    getAuthV5UserEmail()
      .then((stored) => setEmail(stored || i18n.t('otpView.yourEmail')))
      .catch(captureException);
  }, [otpType, change]);
  if (otpType === 'email') return email;
  // A sign-in that is taken up again after a restart has only its tokens left.
  if (!phone) return i18n.t('otpView.yourPhone');
  // On one line, wherever the sentence breaks.
  return (formatPhoneNumber(phone) || phone).replace(/ /g, '\u00a0');
}
