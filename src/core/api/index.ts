export { AccessTokenEmptyError } from './AccessTokenEmptyError';
export { ApiClient } from './ApiClient';
export { ApiError } from './ApiError';
export { DataSourceProvider } from './DataSourceProvider';
export { HttpStatus } from './HttpStatus';
export {
  queryClient,
  queryRetry,
  renewServerData,
  retryFailedLoads,
  untilKnown,
} from './queryClient';
export { isAnswerLost, repeatable } from './lostAnswer';
export { failureWords } from './mutationMeta';
export { createQueryKey, isRegisteredKey, QueryKey } from './queryKey';
export type { QueryKeyName } from './queryKey';
export {
  describeError,
  getErrorStatus,
  getErrorDescription,
  getErrorType,
  isFeatureSuspendedError,
  isMaintenanceError,
  isTokenExpiredError,
  parseFeatureSuspensionInfo,
} from './serverError';
export type { FeatureSuspensionInfo } from './serverError';
export { DataSourceContext, useDataSource } from './useDataSource';
