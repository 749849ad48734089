/** What a failed step writes into its slice; the forms put it into words. */
export const ErrTooManyAttempts = 'too_many_attempts';
export const ErrAPIGeneric = 'generic_api_error';
export const ErrUserBlocked = 'error_user_blocked';
export const ErrInvalidPhoneVOIP = 'invalid_phone_voip';
export const ErrDuplicateEmail = 'duplicate_email';
export const ErrPhoneNumberAlreadyInUse = 'phone_already_in_use';
export const ErrCountryIsUnavailable = 'country_is_unavailable';
export const ErrInvalidPhoneNumber = 'invalid_phone';
export const ErrTimeout = 'timeout_error';
export const ErrDuplicateAccount = 'is_duplicate_account';
export const ErrUnknown = 'unknown_error';

export const ErrTooManySignUpAttempts = ErrTooManyAttempts;
export const ErrSignUpAPIGeneric = ErrAPIGeneric;
export const ErrSignUpDuplicateAccount = ErrDuplicateAccount;

/** The reason that events give for a failure that the back end didn't answer. */
export const UnknownError = { error: ErrUnknown };
export const UnknownSignUpError = UnknownError;
