type StandInCall = { service: string; operation: string; values: unknown[] };

declare global {
  /** A page under test makes this list, and then sees what the outside services would be given. */
  var __standInCalls: StandInCall[] | undefined;
}

/** What a browser stand-in does with a call that a real service would take. */
export function noteStandInCall(service: string, operation: string, ...values: unknown[]): void {
  globalThis.__standInCalls?.push({ service, operation, values });
}
