import { isTrustedAddress } from './pageAddress';

type PostedMessage = {
  /** Address of the page or frame that posted it. */
  url: string;
  data: string;
};

type Tokens = { accessToken?: string; refreshToken?: string };

type PageMessage =
  /** New tokens, which the page has got from the server. */
  | { type: 'tokens'; tokens: Tokens }
  /** A request or a publication. */
  | { type: 'other' };

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** A token that is no text would leave the user without a session. */
const readTokens = (message: object): Tokens =>
  Object.fromEntries(
    Object.entries(message).filter(
      ([name, value]) =>
        ['accessToken', 'refreshToken'].includes(name) && typeof value === 'string',
    ),
  );

/** Nothing for a message that the app must not heed. */
export function readPageMessage(
  { url, data }: PostedMessage,
  trustedOrigins: readonly string[],
): PageMessage | undefined {
  if (!isTrustedAddress(url, trustedOrigins)) return undefined;
  const message = parse(data);
  if (message === undefined) return undefined;
  const isHandOver =
    typeof message === 'object' &&
    message !== null &&
    'type' in message &&
    message.type === 'storeTokens';
  return isHandOver ? { type: 'tokens', tokens: readTokens(message) } : { type: 'other' };
}
