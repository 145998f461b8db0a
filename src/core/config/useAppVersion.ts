import { useQuery } from '@tanstack/react-query';

import type { WebVersion } from '@/core/api/records/configuration';

import { useConfig } from './useConfig';

async function fetchWebVersion(webApiUrl: string): Promise<string> {
  const answer = await fetch(`${webApiUrl}/api/version`, {
    headers: { 'Cache-Control': 'no-cache' },
  });
  if (!answer.ok) throw new Error(`Web version answered ${answer.status}`);
  return ((await answer.json()) as WebVersion).version;
}

/** All versions that run together; nothing until the web front end has answered or failed. */
export function useAppVersion() {
  const { webApiUrl, appVersion, binaryVersion, buildNumber } = useConfig();
  const { data: webVersion, isPending } = useQuery({
    queryKey: ['WEB_VERSION', { webApiUrl }],
    queryFn: () => fetchWebVersion(webApiUrl),
  });
  return isPending ? undefined : { buildNumber, binaryVersion, appVersion, webVersion };
}

export type AppVersion = NonNullable<ReturnType<typeof useAppVersion>>;
