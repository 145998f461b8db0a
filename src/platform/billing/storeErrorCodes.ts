/** The codes of the store's errors that the app treats in a way of their own. */
export const storeErrorCodes = {
  userCancelled: 'user-cancelled',
  alreadyOwned: 'already-owned',
} as const;
