import type { WebViewProps } from '../webView';

/** A page without an address of its own. */
const NO_ORIGIN = 'null';

/** Where the page of `source` comes from. Null: an address that no frame may show, such as a script. */
export function originOf(source: WebViewProps['source'], ownAddress: string): string | null {
  if ('html' in source) {
    const ownOrigin = new URL(ownAddress).origin;
    return source.baseUrl && originOf({ uri: source.baseUrl }, ownAddress) === ownOrigin
      ? ownOrigin
      : NO_ORIGIN;
  }
  try {
    const { protocol, origin } = new URL(source.uri, ownAddress);
    return protocol === 'https:' || protocol === 'http:' ? origin : null;
  } catch {
    return null;
  }
}

/** The text of a message, if the page that the app opened has sent it: not another frame, nor a page it led to. */
export function readMessage(
  event: Pick<MessageEvent, 'data' | 'origin' | 'source'>,
  frame: unknown,
  origin: string | null,
): string | null {
  if (!frame || event.source !== frame || event.origin !== origin) return null;
  return typeof event.data === 'string' ? event.data : null;
}
