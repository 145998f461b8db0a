function parse(address: string): URL | undefined {
  try {
    const url = new URL(address);
    return /^https?:$/.test(url.protocol) ? url : undefined;
  } catch {
    return undefined;
  }
}

/** Whether a web view may load the address itself; scripts and local files pose as addresses too. */
export const isWebAddress = (address: string): boolean => parse(address) !== undefined;

/** Origins whose pages act for the app: they get the session and are heard. */
export const listTrustedOrigins = (webUrl: string, furtherOrigins = ''): string[] =>
  [webUrl, ...furtherOrigins.split(',')].flatMap((address) => parse(address.trim())?.origin ?? []);

export function isTrustedAddress(address: string, trustedOrigins: readonly string[]): boolean {
  const origin = parse(address)?.origin;
  return origin !== undefined && trustedOrigins.includes(origin);
}

/** Pages of the web front end are named by their path alone. */
export const resolveAddress = (address: string, webUrl: string): string =>
  address.startsWith('http') ? address : webUrl + address;

/** Two spellings of an address are the same page, and so are two places within it. */
function isSamePage(one: string, other: string): boolean {
  const [first, second] = [parse(one), parse(other)];
  if (!first || !second) return false;
  first.hash = '';
  second.hash = '';
  return first.href === second.href;
}

type NavigationDecision =
  /** The page goes on by itself. */
  | 'proceed'
  /** The view loads the address as its own, since only then do the headers travel along. */
  | 'loadAnew'
  /** Another app may know what to do with the address. */
  | 'openOutside';

type Navigation = {
  url: string;
  /** False for a frame within the page; some platforms say nothing. */
  isTopFrame?: boolean;
};

export function decideNavigation(
  { url, isTopFrame }: Navigation,
  loadedAddress: string,
): NavigationDecision {
  if (isTopFrame === false) return 'proceed';
  if (!/^https?:/i.test(url)) return 'openOutside';
  return isSamePage(url, loadedAddress) ? 'proceed' : 'loadAnew';
}
