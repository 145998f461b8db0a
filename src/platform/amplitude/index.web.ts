import { createStandInClient } from '../analytics/createStandInClient';
import type { AmplitudeOptions, Connect } from '../analytics/types';
import { connectWithKey } from './connect';

export const connectAmplitude: Connect<AmplitudeOptions> = async ({ apiKey }) =>
  apiKey ? connectWithKey({ apiKey }) : createStandInClient('amplitude');
