type Data = Record<string, unknown>;

/** What a push message says; the text is absent when the message brings none. */
type PushContent = { text?: string; link: string; iconPath: string };

export const toText = (value: unknown): string => (typeof value === 'string' ? value : '');

function parseRecord(json: string): Data | undefined {
  try {
    const value: unknown = JSON.parse(json);
    return typeof value === 'object' && value !== null ? (value as Data) : {};
  } catch {
    return undefined;
  }
}

/** The record in the message's `display`; nothing when that isn't JSON. */
export const readDisplay = (data: Data): Data | undefined => parseRecord(toText(data.display));

export function readPushContent(data: Data): PushContent | undefined {
  const hasDisplay = toText(data.display) !== '';
  const display = hasDisplay ? readDisplay(data) : { internal_body: '' };
  if (!display) return undefined;
  const content = { link: toText(display.action), iconPath: toText(display.internal_icon_path) };
  const ownText = toText(data.a);
  if (ownText) return { ...content, text: ownText, link: toText(data.uri) || content.link };
  return typeof display.internal_body === 'string'
    ? { ...content, text: display.internal_body }
    : content;
}

/** Texts that the server built from a missing value show it. */
export const isWhole = (text: string | undefined): text is string =>
  text !== undefined && !text.includes('undefined');
