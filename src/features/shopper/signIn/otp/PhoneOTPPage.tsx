import { OneTimePassword, type OneTimePasswordProps } from './OneTimePassword';

/** The code that came to the phone. */
export function PhoneOTPPage({
  isInBottomSheet,
  onSuccess,
  onSuccessWithBiometricLogin,
}: Omit<OneTimePasswordProps, 'otpType'>) {
  return <OneTimePassword otpType="phone" {...{ isInBottomSheet, onSuccess, onSuccessWithBiometricLogin }} />;
}
