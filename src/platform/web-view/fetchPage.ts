import type { PageSource } from './types';

export type FetchedPage =
  /** A page that acts for the app. */
  | { type: 'document'; address: string; html: string; status: number }
  /** Any other page: the browser loads it itself. */
  | { type: 'foreign'; address: string }
  /** The address leads on to another one. */
  | { type: 'redirect'; address: string };

/** Strangers learn neither who asks nor from where. */
const anonymous = { credentials: 'omit', referrerPolicy: 'no-referrer' } as const;

/** Fails when nobody answers at the address, which a frame would keep to itself. */
const reach = (uri: string, signal: AbortSignal) =>
  fetch(uri, { method: 'HEAD', mode: 'no-cors', ...anonymous, signal });

/**
 * Browsers send no headers with a frame's page, so pages that need them are fetched. A redirect is never
 * followed with the headers: it may lead to strangers.
 */
export async function fetchPage(
  { uri, headers }: PageSource,
  trustedOrigins: readonly string[],
  signal: AbortSignal,
): Promise<FetchedPage> {
  const { origin, protocol } = new URL(uri);
  if (!/^https?:$/.test(protocol)) throw new TypeError(`Not a web address: ${protocol}`);
  const foreign = { type: 'foreign', address: uri } as const;

  if (!trustedOrigins.includes(origin)) {
    await reach(uri, signal);
    return foreign;
  }

  const response = await fetch(uri, { headers, redirect: 'manual', signal });
  if (response.type === 'opaqueredirect') {
    // Where it leads is told only to who follows it, and only by servers that allow that.
    const followed = await fetch(uri, { ...anonymous, signal }).catch(() => undefined);
    if (followed?.redirected) return { type: 'redirect', address: followed.url };
    await reach(uri, signal);
    return foreign;
  }
  const isPage = response.headers.get('content-type')?.includes('html');
  // A failing server often sends nothing at all, and a frame wouldn't tell.
  if (!isPage && response.status < 500) return foreign;
  return { type: 'document', address: uri, html: await response.text(), status: response.status };
}
