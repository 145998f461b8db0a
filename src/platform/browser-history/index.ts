/** Phones keep no history beside the app's own stack. */
export const forgetHistory = () => undefined;
