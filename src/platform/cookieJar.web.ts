// The browser sends its cookies by itself; the app neither reads nor fills its jar.

export async function getCookies(_url: string): Promise<Record<string, { value: string }>> {
  return {};
}

export async function setCookie(_url: string, _cookie: { name: string; value: string }): Promise<void> {}

/** All that a script can reach: those of this host and of the domains above it. The back end has to end the others. */
export async function clearCookies(): Promise<void> {
  const labels = window.location.hostname.split('.');
  const scopes = ['', ...labels.map((_, i) => `;Domain=${labels.slice(i).join('.')}`)];
  for (const cookie of document.cookie.split(';').filter(Boolean)) {
    const name = cookie.split('=')[0].trim();
    for (const scope of scopes) document.cookie = `${name}=;Path=/;Max-Age=0${scope}`;
  }
}
