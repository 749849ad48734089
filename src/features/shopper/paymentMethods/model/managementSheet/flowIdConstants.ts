/** A flow is the task that the management sheet runs; a component is the step of it that is on screen. */
export const BottomSheetFlow = {
  SETUP_PAYMENT_METHOD: 'setup-payment-method',
  ADD_NEW_PAYMENT_METHOD: 'add-new-payment-method',
  VERIFY_BANK_ACCOUNT: 'verify-bank-account',
  SET_NEW_DEFAULT: 'set-new-default',
  // The first design only
  SAVED_ACCOUNT: 'saved-account',
  DEFAULT_DOWNPAYMENT_FLOW: 'default-downpayment-flow',
  DEFAULT_SCHEDULED_PAYMENT_FLOW: 'default-scheduled-payment-flow',
  // The second design only
  SCHEDULED_PAYMENT_ACTIONS: 'scheduled_payment_actions',
  DOWN_PAYMENT_ACTIONS: 'down_payment_actions',
  BANK_ACCOUNT_ACTIONS: 'bank_account_actions',
  CARD_ACTIONS: 'card_actions',
} as const;

/**
 * No table ties a step to a flow: an opening takes any pair of the two. These steps can therefore
 * be shown within several flows.
 */
export const AddPMBottomSheetComponentType = {
  SELECT_PAYMENT_METHOD_TO_ADD: 'select-payment-method-to-add',
  ADD_CARD: 'add-card',
  ADD_BANK: 'add-bank',
  ADD_PREPAID_CARD: 'add-prepaid-card',
  ADD_NEW_ADDRESS: 'add-new-address',
} as const;

/**
 * The reducer goes to `success-card` by itself when a change succeeds, and the back arrow is off
 * there. It compares with the literal value, so a changed value has to be changed there too.
 */
export const PMBottomSheetCommonComponent = {
  SUCCESS_CARD: 'success-card',
  /** Cards, too. */
  DELETE_BANK_ACCOUNT: 'delete-bank-account',
} as const;

export const VerifyBankBottomSheetComponent = {
  VERIFY_BANK: 'verify-bank',
  MICRODEPOSIT_PENDING: 'microdeposit-pending',
} as const;

/**
 * The closed sheet rests on this step until an opening names another.
 */
export const SetNewDefaultBottomSheetComponent = { SET_DEFAULT: 'set-default' } as const;

export const SavedAccountBottomSheetComponent = {
  PAYMENT_METHOD_DETAIL: 'payment-method-detail',
  EDIT_CARD_PAYMENT_METHOD: 'edit-card-payment-method',
} as const;

/**
 * The last value differs from `select-payment-method-to-add`, so the two choices are separate
 * steps and the trail tells them apart.
 */
export const SetupPaymentMethodComponent = {
  ADD_FIRST_CARD: 'add-first-card',
  ADD_ANOTHER_CARD: 'add-another-card',
  ADD_FIRST_BANK: 'add-first-bank',
  SELECT_PAYMENT_METHOD_TO_ADD_DEFAULT: 'select-payment-method-to-add-default',
} as const;

export const DefaultDownPaymentComponent = {
  DEFAULT_DOWNPAYMENT_DETAIL: 'default-downpayment-detail',
  REPLACE_DOWNPAYMENT_METHOD: 'replace-downpayment-method',
} as const;

export const DefaultScheduledPaymentComponent = {
  DEFAULT_SCHEDULED_PAYMENT_DETAIL: 'default-scheduled-payment-detail',
  REPLACE_SCHEDULED_PAYMENT_METHOD: 'replace-scheduled-payment-method',
} as const;

/**
 * The `sp-` prefix keeps these values distinct where a key recurs below: `sp-change-default` and
 * `dp-change-default` are two steps.
 */
export const SPActionsBottomSheetComponent = {
  ACTIONS: 'sp-actions',
  CHANGE_DEFAULT: 'sp-change-default',
  CHANGE_DEFAULT_ADD_BANK: 'sp-change-default-add-bank',
  REMOVE_DEFAULT: 'sp-remove-default',
  DELETE_DEFAULT: 'sp-delete-default',
} as const;

/**
 * Not every value has the `dp-` prefix. `edit-card` is also a value of the card table, so that
 * step alone doesn't tell which flow is running.
 */
export const DPActionsBottomSheetComponent = {
  ACTIONS: 'actions',
  ADD_CARD: 'dp-add-card',
  ADD_CARD_CHANGE_DEFAULT: 'dp-add-card-change-default',
  ADD_CARD_REMOVE_DEFAULT: 'dp-add-card-remove-default',
  ADD_CARD_DELETE_DEFAULT: 'dp-add-card-delete-default',
  CHANGE_DEFAULT: 'dp-change-default',
  SET_NEW_DEFAULT_REMOVE: 'dp-set-new-default-remove',
  SET_NEW_DEFAULT_DELETE: 'dp-set-new-default-delete',
  REMOVE_DEFAULT: 'dp-remove-default',
  EDIT_CARD: 'edit-card',
  DELETE_DEFAULT: 'delete-default',
} as const;

export const BankAccountBottomSheetComponent = { ACTIONS: 'bank-account-actions' } as const;
export const CardBottomSheetComponent = { ACTIONS: 'card-actions', EDIT_CARD: 'edit-card' } as const;

/**
 * The condition is applied to each member of a union in turn. A plain `keyof` on the union would
 * give only the keys that all the tables share, and they share none.
 */
type ValueOf<Table> = Table extends object ? Table[keyof Table] : never;

/**
 * `as const` on the tables keeps the literal values; without it this would be just `string`.
 */
export type SheetFlow = ValueOf<typeof BottomSheetFlow>;
/**
 * A step from a new table is accepted by the sheet's events only once its table is listed here.
 */
export type SheetComponent = ValueOf<
  | typeof AddPMBottomSheetComponentType
  | typeof PMBottomSheetCommonComponent
  | typeof VerifyBankBottomSheetComponent
  | typeof SetNewDefaultBottomSheetComponent
  | typeof SavedAccountBottomSheetComponent
  | typeof SetupPaymentMethodComponent
  | typeof DefaultDownPaymentComponent
  | typeof DefaultScheduledPaymentComponent
  | typeof SPActionsBottomSheetComponent
  | typeof DPActionsBottomSheetComponent
  | typeof BankAccountBottomSheetComponent
  | typeof CardBottomSheetComponent
>;
