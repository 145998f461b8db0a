declare module '@tanstack/react-query' {
  interface Register {
    mutationMeta: { failure?: 'told' | 'quiet' };
  }
}

/**
 * Users hear of every write that fails: in the common words, unless its mutation has one of these as its
 * `meta`.
 */
export const failureWords = {
  /** Whoever starts it tells the user what has failed, or what to do now. */
  byCaller: { failure: 'told' },
  /** The user hasn't asked for it and loses nothing. */
  none: { failure: 'quiet' },
} as const;
