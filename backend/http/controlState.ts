import type { MaintenanceStatus, OtaPolicy } from '../../src/core/api/records/configuration';
import type { Market } from '../../src/core/api/records/common';

interface PathFault {
  method?: string;
  /** The start of the path. */
  path: string;
  delayMs?: number;
  status?: number;
  type?: string;
  description?: string;
  /** The call is carried out, but the app hears no more than that some gateway has waited in vain. */
  answerLost?: boolean;
  /** How many calls it still meets; without it, all. */
  times?: number;
}

interface ReceivedCall {
  at: number;
  method: string;
  path: string;
  status: number;
  userId?: number;
}

/** What journeys can set from outside, beside what the app itself does. */
export interface ControlState {
  maintenance: MaintenanceStatus;
  minimumVersion: string;
  webVersion: string;
  otaPolicy: OtaPolicy;
  geoCountry: Market;
  /** Where the store sells more biscuits for the same money. */
  promotions: Market[];
  /** Error type with which every token call is refused. */
  refuseRefresh?: string;
  faults: PathFault[];
  calls: ReceivedCall[];
}

export const newControlState = (geoCountry: Market = 'KR'): ControlState => ({
  maintenance: { inMaintenance: false },
  minimumVersion: '1.0.0',
  webVersion: '1.0.0',
  otaPolicy: { skip: true },
  geoCountry,
  promotions: ['JP'],
  faults: [],
  calls: [],
});
