/** How a reply names the person it answers. */
export const formatMentionNickname = (nickname: string | undefined): string | undefined =>
  nickname ? `@${nickname}` : undefined;

/** The name at the start of a reply, with the blank after it, and the reply itself. */
export function parseMentionPrefix(content: string): { prefix: string; rest: string } {
  const prefix = /^@[^ ]+ /.exec(content)?.[0] ?? '';
  return { prefix, rest: prefix ? content.slice(prefix.length) : '' };
}
