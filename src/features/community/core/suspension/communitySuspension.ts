import { parseFeatureSuspensionInfo, type FeatureSuspensionInfo } from '@/core/api';

export type CommunitySuspension =
  | { isSuspended: false }
  | ({ isSuspended: true } & Pick<FeatureSuspensionInfo, 'bannedUntil' | 'reasonType' | 'reason'>);

type HeldSuspension = {
  suspension: CommunitySuspension;
  /** When the server last spoke of a suspension; 0 when it doesn't any more. */
  signalledAt: number;
};

export const notSuspended: HeldSuspension = {
  suspension: { isSuspended: false },
  signalledAt: 0,
};

/** What the server says about other parts of the app changes nothing here. */
export function takeSignal(
  held: HeldSuspension,
  { feature, bannedUntil, reasonType, reason }: FeatureSuspensionInfo,
  signalledAt: number,
): HeldSuspension {
  if (feature !== 'community') return held;
  const suspension = { isSuspended: true, bannedUntil, reasonType, reason } as const;
  // The same news again must not redraw what watches it.
  const isSame = JSON.stringify(suspension) === JSON.stringify(held.suspension);
  return { suspension: isSame ? held.suspension : suspension, signalledAt };
}

/** The last time that the server was asked whether the user may come in. */
export type Probe = {
  isSuccess: boolean;
  dataUpdatedAt: number;
  error: Error | null;
  errorUpdatedAt: number;
};

/** The server has let the user in at the time of the last suspension, or later. */
export const contradicts = (probe: Probe, { signalledAt }: HeldSuspension): boolean =>
  probe.isSuccess && probe.dataUpdatedAt >= signalledAt;

/** What is known after a probe; the same record when it told nothing new. */
export function takeProbe(held: HeldSuspension, probe: Probe): HeldSuspension {
  if (held.suspension.isSuspended && contradicts(probe, held)) return notSuspended;
  const info = parseFeatureSuspensionInfo(probe.error);
  const isNews = info !== null && probe.errorUpdatedAt > held.signalledAt;
  return isNews ? takeSignal(held, info, probe.errorUpdatedAt) : held;
}
