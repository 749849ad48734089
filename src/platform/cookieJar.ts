// The app keeps its session's cookies itself. The phone's own jar, which web views share, has no package here: it
// reads as empty and takes nothing.

export async function getCookies(_url: string): Promise<Record<string, { value: string }>> {
  return {};
}

export async function setCookie(_url: string, _cookie: { name: string; value: string }): Promise<void> {}
