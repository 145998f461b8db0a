/*
 * Reads feature flags, test settings and the maintenance status with plain GETs that set no core,
 * so nothing is filled in for the caller.
 */
import type { HttpCalls } from '../HttpCalls';
import type { ApiBody } from '../records/common';
import type { MaintenanceStatus } from '../records/configuration';

export const getConfigurationData = (client: HttpCalls) => ({
  // Typed as a bare object, so a reader has to check for each flag itself.
  getConfigurationBusiness: () =>
    client.get<ApiBody<object>>('/api/mirvo/configuration/business/feature-flag'),
  getConfiguration: () => client.get<ApiBody<object>>('/api/mirvo/configuration/v2/ab-test'),
  getMaintenance: () => client.get<ApiBody<MaintenanceStatus>>('/api/mirvo/maintenance'),
});
