import { createStandInClient } from '../analytics/createStandInClient';
import type { Connect, SingularOptions } from '../analytics/types';

export const connectSingular: Connect<SingularOptions> = async () =>
  createStandInClient('singular');
