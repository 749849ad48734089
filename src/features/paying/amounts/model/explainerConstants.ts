/** The help centre's questions about single-use cards. */
export const SINGLE_USE_CARD_HELP_GROUP = 27876615211540;
