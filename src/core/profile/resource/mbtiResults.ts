import type { Language } from '@/core/api/records/common';
import type { PersonalityTestDetail } from '@/core/api/records/resource';

import { japaneseMbti } from './japaneseMbti';
import { koreanMbti } from './koreanMbti';
import { mbtiChemistry, type MbtiType } from './mbtiChemistry';
import type { MbtiText } from './mbtiText';
import { resultDetail } from './testResults';

type Source = { texts: Record<MbtiType, MbtiText>; testId: number; firstId: number };

const sources: Record<Language, Source> = {
  ko: { texts: koreanMbti, testId: 8, firstId: 265 },
  ja: { texts: japaneseMbti, testId: 1, firstId: 1 },
};

export function mbtiResults(language: Language): PersonalityTestDetail[] {
  const { texts, testId, firstId } = sources[language];
  return mbtiChemistry.map(({ type, ...chemistry }, index) => {
    const { title, features, description } = texts[type];
    return resultDetail({
      id: firstId + index,
      personalityTestId: testId,
      name: `mbti_${type}`,
      title,
      subtitle: features.join(','),
      description: description.join('\n\n'),
      imagePath: `/image/mbti/result/${type}.gif`,
      ...chemistry,
    });
  });
}
