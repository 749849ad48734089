/** What the sheet of a plan's payment method shows. */
export enum BottomSheetComponent {
  REPLACE_DOWNPAYMENT_METHOD = 'replace-downpayment-method',
  PAYMENT_METHOD_DETAIL = 'payment-method-details',
  SUCCESS_CARD = 'success-card',
  ADD_CARD = 'add-card',
  FREE_TRIAL_ADD_CARD = 'free-trial-add-card',
  EDIT_PAYMENT_METHOD = 'edit-payment-method',
}
