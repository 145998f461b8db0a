declare module '@tanstack/react-query' {
  interface Register {
    mutationMeta: { lostAnswer?: LostAnswer; failure?: 'told' | 'quiet' };
  }
}

/**
 * What becomes of a write that the server may have carried out although its answer never came
 * (`isAnswerLost`).
 */
type LostAnswer =
  /** The same press again ends well: "already done" and "not found" then count as done. */
  | 'repeat'
  /** The app asks the server what became of it before it says or sends anything. */
  | 'look-up'
  /** As "look-up", and never sent again by itself: balance and what was bought are loaded anew. */
  | 'paid';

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
