const OPEN = '__OPEN_PAREN__';
const CLOSE = '__CLOSE_PAREN__';

/** The router takes words in parentheses for groups of routes, also in its parameters. */
export const encodeParentheses = (text: string): string =>
  text.replaceAll('(', OPEN).replaceAll(')', CLOSE);

export const decodeParentheses = (text: string): string =>
  text.replaceAll(OPEN, '(').replaceAll(CLOSE, ')');
