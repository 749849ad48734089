/** The codes of account types that screens tell apart. */
export enum AccountTypeCode {
  SAVINGS = 1,
  CHECKING = 2,
  CREDIT_CARD = 5,
  DEBIT_CARD = 12,
  SEPA_DIRECT_DEBIT = 13,
}

export enum PaymentMethodStatus {
  CreationPending = 'creation_pending',
  VerificationPending = 'verification_pending',
  Payable = 'payable',
  PayableForPayNowOnly = 'payable_for_pay_now_only',
  Invalid = 'invalid',
  NotAvailable = 'not_available',
  VerificationFailed = 'verification_failed',
  NonPayable = 'non_payable',
  NSF = 'nsf',
  DisabledByAdmin = 'disabled_by_admin',
}

/** A bank account proves its owner by two small deposits. Without a state there is nothing to prove. */
export enum MicrodepositState {
  /** The deposits are on their way. */
  PendingUserNotAllowedToDoAnything = 1,
  /** They have arrived: the shopper may enter their amounts. */
  UserAllowedToVerify = 2,
}
