import { createStandInClient } from '../analytics/createStandInClient';
import type { BrazeOptions, Connect } from '../analytics/types';

export const connectBraze: Connect<BrazeOptions> = async () => createStandInClient('braze');
