/** The card programmes. Everybody whose profile names none is in the general one. */
export const ProgramToken = {
  Target: 'target_program_token',
  Visa: 'marqeta_visa_credit_program_token',
} as const;

export const ProvisionType = { Android: 'android_pay', Apple: 'apple_pay' } as const;

/** What became of a payment in cash. */
export const BarocdePaymentStatusCode = {
  Success: '0',
  InvalidAmount: '2',
  InvalidBarcodeNumber: '3',
  ItemAlreadyPurchased: '4',
  GenericDecline: '9',
  PaymentCannotBeAccepted: '13',
  OverBalance: '21',
  UnderBalance: '22',
} as const;

// Steps of reporting a problem with the card. The last one of a flow of N steps is N - 1; those between are yes or no.
export const REPORT_FRAUD_PROCESS_INITIAL_STEP = -1;
export const REPORT_FRAUD_PROCESS_SECOND_STEP = 0;
export const REPORT_FRAUD_STEP_CHANGER = 1;
export const REPORT_FRAUD_TWO_STEP_FLOW = 2;
export const REPORT_FRAUD_FIVE_STEP_FLOW = 5;
