import type { Country } from '@/core/market';

export const MAX_NICKNAME_LENGTH = 10;

const allowed: Record<Country, RegExp> = {
  KR: /^[a-zA-Z0-9\uAC00-\uD7A3]+$/,
  JP: /^[a-zA-Z0-9\u3040-\u309F\u30A0-\u30FF\u4E00-\u9FAF]+$/,
};

/** A name without a blank in it: mentions end at the first one. */
export const isAllowedNickname = (nickname: string, country: Country): boolean =>
  allowed[country].test(nickname);
