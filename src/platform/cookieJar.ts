// The app keeps its session's cookies itself, and neither reads nor fills the phone's own jar. The system does: it puts
// the cookies of every answer and of every web view there.

export async function getCookies(_url: string): Promise<Record<string, { value: string }>> {
  return {};
}

export async function setCookie(_url: string, _cookie: { name: string; value: string }): Promise<void> {}

/** Of all sites, since the next shopper mustn't be signed in at a store either. iOS has a second jar for web views. */
export async function clearCookies(): Promise<void> {
  const { default: jar } = await import('@preeternal/react-native-cookie-manager');
  await jar.clearAllStores();
}
