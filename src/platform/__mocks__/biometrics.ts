/** A phone with a fingerprint reader, whose owner is recognised, and a keychain. */
let entry: object | null = null;

export const getBiometryType = jest.fn(async () => 'Fingerprint');
export const hasEnrolledBiometrics = jest.fn(async () => true);
export const showBiometricPrompt = jest.fn(async () => true);
export const saveCredentials = jest.fn(async (saved: object) => {
  entry = saved;
});
export const readCredentials = jest.fn(async () => entry);
export const deleteCredentials = jest.fn(async () => {
  entry = null;
});
