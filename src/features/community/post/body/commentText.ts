import { formatMentionNickname } from '@/features/community/parts/formatMention';

export const MAX_COMMENT_LENGTH = 400;

/** No blanks in front, and never more than one empty line. */
export const normalizeComment = (text: string): string =>
  text.replace(/^ +/, '').replace(/\n{3,}/g, '\n\n');

/** A reply begins with the name of whom it answers. */
export function composeComment(text: string, answeredNickname: string | undefined): string {
  const mention = formatMentionNickname(answeredNickname);
  return mention ? `${mention} ${text.trim()}` : text.trim();
}
