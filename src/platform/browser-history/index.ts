/** Phones keep no history beside the app's own stack. */
export const forgetHistory = () => undefined;

/** Phones show no address. */
export const holdAddress = (_isHeld: boolean) => undefined;
