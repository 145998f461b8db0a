const tokenFields = ['accessToken', 'refreshToken'];

/** A copy in which the session's tokens are empty, however deep they lie. */
export function withoutTokens(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutTokens);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [
      name,
      tokenFields.includes(name) ? '' : withoutTokens(field),
    ]),
  );
}
