import type { LabFab as Fab } from '@/features/lab/LabFab';
import { createLatePart } from '@/core/latePart';
import { isLabEnabled } from '@/core/updates/updateChannel';

export const lateLabFab = createLatePart<typeof Fab>('lab button');

function LateLabFab() {
  const { part: LoadedFab } = lateLabFab.usePart();
  return LoadedFab ? <LoadedFab /> : null;
}

/** The way into the lab; builds without one never fetch it. */
export const LabFab = () => (isLabEnabled() ? <LateLabFab /> : null);
