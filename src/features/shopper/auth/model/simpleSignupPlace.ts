/** Item and flow of the short sign-up's events: whether it runs in the sheet or over the whole screen. */
export const simpleSignupPlace = (isInSheet: boolean): [item: string, flow: string] => [
  isInSheet ? 'simple_signup_modal' : 'simple_signup_main',
  'simple_signup',
];
