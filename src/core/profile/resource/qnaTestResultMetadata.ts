import type { Language } from '@/core/api/records/common';
import type { ProfileResource } from '@/core/api/records/resource';
import { envConfig } from '@/core/config/envConfig';

import { japaneseResource } from './japaneseResource';
import { koreanResource } from './koreanResource';
import { withAssetHost } from './withAssetHost';

/** The web front end publishes the pictures too. */
const assetHost = envConfig.WEB_URL ?? '';

const profileResourceKo = { data: withAssetHost(koreanResource, assetHost) };
export const profileResourceJa = { data: withAssetHost(japaneseResource, assetHost) };

/**
 * The profile resource as it ships with the app, for moments without the server's own, such as the
 * sign-up. Everybody else reads `meta.resource` of a profile.
 */
export const qnaTestResultMetadata: Record<Language, ProfileResource> = {
  ko: profileResourceKo.data,
  ja: profileResourceJa.data,
};
