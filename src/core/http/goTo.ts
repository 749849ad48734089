/** The next steps that a 401 and the status call can name while the app starts. */
export enum GOTO {
  OTP = 'otp',
  BILLING = 'billing_address',
  CONTINUE = 'continue',
}
