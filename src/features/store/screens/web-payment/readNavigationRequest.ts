import { isTrustedAddress } from '@/core/bridge/pageAddress';
import { isRoute } from '@/core/navigation/isRoute';

type NavigationRequest = { pathname: string; replaces: boolean };

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Where the payment page wants the app to go; nothing for any other message, or any other page's. */
export function readNavigationRequest(
  { url, data }: { url: string; data: string },
  paymentOrigins: readonly string[],
): NavigationRequest | undefined {
  if (!isTrustedAddress(url, paymentOrigins)) return undefined;
  const { type, pathname, mode } = { ...(parse(data) as Record<string, unknown> | undefined) };
  if (type !== 'NAVIGATE' || typeof pathname !== 'string' || !isRoute(pathname)) return undefined;
  return { pathname, replaces: mode === 'replace' };
}
