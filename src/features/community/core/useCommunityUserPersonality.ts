import type { PersonalityTestDetail } from '@/core/api/records/resource';
import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { useQuestionMetadataQuery } from '@/features/personality-tests/catalog/useQuestionMetadataQuery';

import { splitPersonalityTag } from './identity/personalityTag';

/** The tests whose results have a page that others may read. */
const testsWithPage: readonly string[] = ['bdsm', 'fetish'];

/** The result's page of a tag; nothing when there is none. */
export function findResultOfTag(
  details: Record<string, PersonalityTestDetail> | undefined,
  { type, tag }: { type: string; tag: string },
): PersonalityTestDetail | undefined {
  if (!testsWithPage.includes(type)) return undefined;
  return Object.values(details ?? {}).find(
    ({ name, title }) =>
      splitPersonalityTag(name).type === type && title.replace(/ 유형$/, '') === tag,
  );
}

/** Leads from somebody's tag to what it means. */
export function useCommunityUserPersonality() {
  const { data: body } = useQuestionMetadataQuery();
  const details = body?.data.personalityTestDetail;

  const openPersonalityResultScreen = (typeTag: string) => () => {
    const { type, tag } = splitPersonalityTag(typeTag);
    if (type === 'mbti') {
      safeRouter.navigate({
        pathname: ScreenName.ProfileMbtiScreen,
        params: { mbti: tag, from: 'community' },
      });
      return;
    }
    const result = findResultOfTag(details, { type, tag });
    if (!result) return;
    safeRouter.navigate({
      pathname: ScreenName.PersonalityQnaTestResultScreen,
      params: { category: type, syncType: result.syncType, from: 'community' },
    });
  };

  return { openPersonalityResultScreen };
}
