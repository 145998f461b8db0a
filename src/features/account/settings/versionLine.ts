import type { AppVersion } from '@/core/config/useAppVersion';

/** All versions that run together; only builds for the public leave out where their bundle comes from. */
export function getVersionLine(
  { binaryVersion, buildNumber, appVersion, webVersion }: AppVersion,
  channel: string,
): string {
  const bundle = channel === 'Prod' ? appVersion : `${appVersion}(${channel})`;
  // Browsers run no installed build.
  const binary = buildNumber === undefined ? binaryVersion : `${binaryVersion}(${buildNumber})`;
  return [binary, bundle, webVersion].filter(Boolean).join(' · ');
}
