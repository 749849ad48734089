/** Whether an address is one that the view loads itself. The list names beginnings: "https://*". */
export const isPage = (url: string, listed: string[] = ['https://*', 'http://*']): boolean =>
  /^about:/i.test(url) || listed.some((beginning) => url.startsWith(beginning.replace(/\*$/, '')));
