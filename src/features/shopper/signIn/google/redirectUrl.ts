/** Google sends a phone back through the scheme that is the client id turned around. */
export const redirectUrl = (clientId: string) => `${clientId.split('.').reverse().join('.')}:/oauthredirect`;
