/**
 * No route takes parameters, so screens navigate by name alone.
 */
export type P2PRoutes = { P2PPage: undefined; WelcomePage: undefined; ConfirmSSNPage: undefined };
