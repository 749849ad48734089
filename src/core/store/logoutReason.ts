/** Why a session ended; told to analytics. */
export enum LOGOUT_REASON {
  /**
   * `setLoggedOut` carries the string, not the member's name, as its `source`. Renaming a member
   * therefore changes nothing in the action, while editing a string changes what every receiver of
   * it sees.
   */
  SYSTEM = 'system',
  USER = 'user',
  CLOSE_ACCOUNT = 'close_account',
  BIOMETRIC_DISABLED_BY_USER_FROM_SETTINGS = 'biometric_disabled_by_user_from_settings',
  SPLASH_SCREEN_INVALID_RESPONSE = 'splash_screen_invalid_response',
  SPLASH_SCREEN_INVALID_GOTO = 'splash_screen_invalid_goto',
  SPLASH_SCREEN_EXCEPTION = 'splash_screen_exception',
  AUTH_LEVEL_CHANGED = 'auth_level_changed',
  BIOMETRIC_FAILURE_IN_SPLASH = 'biometric_failure_in_splash',
  BIOMETRIC_FAILURE_IN_SPLASH_TOO_MANY_ATTEMPTS = 'biometric_failure_in_splash_too_many_attempts',
  BIOMETRIC_FAILURE_IN_APP_BACKGROUND = 'biometric_failure_in_app_background',
}
