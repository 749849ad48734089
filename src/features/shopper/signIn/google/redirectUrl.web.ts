/** Google's window comes back to a page of the app, which closes it. */
export const redirectUrl = (_clientId: string) => window.location.origin;
