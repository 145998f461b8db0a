import type { PersonalityTestTag, ProfileProperty } from '@/core/api/records/person';
import type { ProfileMeta } from '@/core/api/records/profile';
import type { PersonalityTestDetail, ProfileResource } from '@/core/api/records/resource';

export type PersonalityTestEntry = PersonalityTestTag &
  PersonalityTestDetail & { categoryType: string; fullTitle: string };

type ProfileAnswer = {
  data: { profile: { property: Pick<ProfileProperty, 'personalityTestTags'> } };
  meta?: ProfileMeta;
};

export type WithProfileDetail<Answer> = Answer & {
  custom: { personalityTestDetails: PersonalityTestEntry[] };
};

type Titles = Pick<PersonalityTestDetail, 'name' | 'title' | 'subtitle' | 'syncType'>;

const categoryOf = (name: string) => name.split('_')[0] ?? name;

export function getPersonalityFullTitle({ name, title, subtitle, syncType }: Titles): string {
  switch (categoryOf(name)) {
    case 'bdsm':
      return `${subtitle} ${title}`;
    case 'hormone':
      return `${subtitle}, ${title}`;
    case 'love':
      return `${title} (${syncType})`;
    default:
      return title;
  }
}

/** The results with their texts; those that the resource doesn't describe are left out. */
export const describePersonalityTests = (
  tags: readonly PersonalityTestTag[],
  details: ProfileResource['personalityTestDetail'],
): PersonalityTestEntry[] =>
  tags.flatMap((tag) => {
    const detail = details?.[tag.personalityTestDetailId];
    if (!detail) return [];
    const categoryType = categoryOf(detail.name);
    return { ...tag, ...detail, categoryType, fullTitle: getPersonalityFullTitle(detail) };
  });

const listPersonalityTests = ({ data, meta }: ProfileAnswer): PersonalityTestEntry[] =>
  describePersonalityTests(
    data.profile.property.personalityTestTags ?? [],
    meta?.resource.personalityTestDetail,
  );

/** Adds the profile's test results with their titles. No profile fails to open because of them. */
export function selectProfileDetail<Answer extends ProfileAnswer>(
  answer: Answer,
): WithProfileDetail<Answer> {
  try {
    return { ...answer, custom: { personalityTestDetails: listPersonalityTests(answer) } };
  } catch {
    return { ...answer, custom: { personalityTestDetails: [] } };
  }
}
