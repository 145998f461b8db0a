import { formatMentionNickname } from '@/features/community/parts/formatMention';

export const MAX_COMMENT_LENGTH = 400;

/** No blanks in front, and never more than one empty line. */
export const normalizeComment = (text: string): string =>
  text.replace(/^ +/, '').replace(/\n{3,}/g, '\n\n');

/** What the user has written on while a text was being sent. */
export const withoutSent = (text: string, sent: string): string =>
  text.startsWith(sent) ? normalizeComment(text.slice(sent.length)) : text;

/** A reply begins with the name of whom it answers. */
export function composeComment(text: string, answeredNickname: string | undefined): string {
  const mention = formatMentionNickname(answeredNickname);
  return mention ? `${mention} ${text.trim()}` : text.trim();
}
