import { createLatePart } from '@/core/latePart';

type SafetySheets = Pick<typeof import('./blockPerson'), 'blockPerson'> &
  Pick<typeof import('./reportPerson'), 'reportPerson'>;

/** For whoever is there before the screens are. */
export const lateSafetySheets = createLatePart<SafetySheets>('safety sheets');
