import { useMemo } from 'react';

import { useCountry } from '@/core/market';
import { qnaTestResultMetadata } from '@/core/profile/resource/qnaTestResultMetadata';
import { useMyProfile } from '@/core/session';

import { buildMbtiResult, type MbtiResult } from './buildMbtiResult';

type Options = {
  mbti?: string;
  /** Whether the own profile may be fetched for its resource; else only a cached one is read. */
  enabled: boolean;
};

export function useMbtiResult({ mbti, enabled }: Options): MbtiResult | undefined {
  const { lang } = useCountry();
  const { data } = useMyProfile({ enabled });
  const resource = data?.meta?.resource ?? qnaTestResultMetadata[lang];
  // Everybody who asks sees the same record until the resource or the type changes.
  return useMemo(() => buildMbtiResult(resource, mbti), [resource, mbti]);
}
