import type { LabFab } from '@/features/lab/LabFab';
import { createLatePart } from '@/core/latePart';
import { isLabEnabled } from '@/core/updates/updateChannel';

export const lateLabFab = createLatePart<typeof LabFab>('lab button');

function LoadedLabFab() {
  const { part: Fab } = lateLabFab.usePart();
  return Fab ? <Fab /> : null;
}

/** The way into the lab; builds without one never fetch it. */
export const LateLabFab = () => (isLabEnabled() ? <LoadedLabFab /> : null);
