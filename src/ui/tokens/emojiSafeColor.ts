/** Each translucent black laid over white. */
const opaqueTwins: Record<string, `#${string}`> = {
  'black-op-03': '#F7F7F7',
  'black-op-05': '#F2F2F2',
  'black-op-07': '#EDEDED',
  'black-op-10': '#E6E6E6',
  'black-op-20': '#CCCCCC',
  'black-op-40': '#999999',
  'black-op-50': '#808080',
  'black-op-60': '#666666',
  'black-op-70': '#4D4D4D',
  'black-op-80': '#333333',
};

/** Android draws an emoji as faint as the text around it, so such a text takes an opaque grey. */
export const convertToAndroidEmojiSafeColor = (token: string): `#${string}` | undefined =>
  opaqueTwins[token];

/** Symbols, pictographs and the marks that turn a plain sign into an emoji. */
const EMOJI =
  /[\u2300-\u23FF\u2600-\u27BF\u2B00-\u2BFF\uFE0F\u20E3]|[\uD83C-\uD83E][\uDC00-\uDFFF]/;

export const hasEmoji = (text: string) => EMOJI.test(text);
