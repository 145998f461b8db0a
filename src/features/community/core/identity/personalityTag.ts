import type { ReactNode } from 'react';

import type { Country } from '@/core/market';
import { getQnaTestItem } from '@/people/personality-tests/qnaTestList';
import { getLocalizedMbtiText } from '@/ui/components/getLocalizedMbtiText';
import { getMbti } from '@/ui/components/getMbti';

export type PersonalityTag = { type: string; tag: string };

/** "mbti_enfp": the test, and what came out. */
export function splitPersonalityTag(typeTag: string): PersonalityTag {
  const [type = '', tag = ''] = typeTag.split('_');
  return { type, tag };
}

export type PersonalityInfo = { label: string; icon: (size: number) => ReactNode };

/** How a tag is shown. What this version of the app doesn't know has no icon. */
export function getPersonalityInfo({
  type,
  tag,
  country,
}: PersonalityTag & { country: Country }): PersonalityInfo {
  if (type === 'mbti') {
    return {
      label: getLocalizedMbtiText({ mbti: tag, country }) ?? tag.toUpperCase(),
      icon: (size) => getMbti(tag, size)?.smallIcon?.(),
    };
  }
  return {
    label: tag,
    icon: (size) => getQnaTestItem(type)?.simpleIcon?.({ width: size, height: size }),
  };
}
