import { OneTimePassword, type OneTimePasswordProps } from './OneTimePassword';

/** The code that came by email. */
export function EmailOTPPage({
  isInBottomSheet,
  onSuccess,
}: Pick<OneTimePasswordProps, 'isInBottomSheet' | 'onSuccess'>) {
  return <OneTimePassword otpType="email" {...{ isInBottomSheet, onSuccess }} />;
}
