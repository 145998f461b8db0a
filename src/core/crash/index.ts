import { envConfig } from '@/core/config/envConfig';
import { getUpdateChannel } from '@/core/updates/updateChannel';
import { crashReporter } from '@/platform/crash-reporting';
import { updateRuntime } from '@/platform/updates';

import { isIgnorableError } from './isIgnorableError';
import { isNotifiableError } from './isNotifiableError';

export function startBugsnag(): void {
  crashReporter.start({
    apiKey: envConfig.BUGSNAG_API_KEY ?? '',
    releaseStage: getUpdateChannel() ?? 'local',
    codeBundleId: updateRuntime.updateId,
    metadata: { app: { codePushVersion: envConfig.APP_VERSION } },
    isReportable: (error) => !isIgnorableError(error),
  });
}

type ReportedUser = { id: string; email?: string; name?: string };

/** Names the user of all later reports. */
export function identifyBugsnagUser({ id, email, name }: ReportedUser): void {
  crashReporter.setUser(id, email, name);
}

/** `values` never hold a token or a phone number. */
type ReportMetadata = { section?: string; values: Record<string, unknown> };

/** Reports a failure that the caller has handled. */
export function reportBugsnag(error: unknown, metadata?: ReportMetadata): void {
  if (!isNotifiableError(error)) return;
  crashReporter.notify(error, metadata && (metadata.section ?? 'details'), metadata?.values);
}
