import type { PersonProfile, RelationType, UserData } from '@/core/api/records/person';

export type FullUserCardItem = {
  lastActivityAt?: string;
  relation?: RelationType;
} & Partial<
  Pick<PersonProfile, 'nickname' | 'age' | 'distance' | 'tagStandards'> &
    Pick<PersonProfile['property'], 'job' | 'mbti' | 'syncAnswers' | 'isLocationVisible'>
> &
  Required<Pick<PersonProfile, 'images' | 'verification'>> &
  Required<Pick<PersonProfile['property'], 'geolocation'>>;

/** Some lists leave parts of the record out. */
type LoosePerson = Partial<Omit<UserData, 'profile'>> & {
  profile?: Partial<PersonProfile>;
};

/** What the full card shows of a person. */
export function fullUserCardItemAdapter({ userData }: { userData: LoosePerson }): FullUserCardItem {
  const { user, profile, relation } = userData;
  const { nickname, age, distance, tagStandards, images = [], verification = [] } = profile ?? {};
  const { job, mbti, syncAnswers, isLocationVisible, geolocation = [] } = profile?.property ?? {};
  return {
    lastActivityAt: user?.lastActivityAt,
    relation: relation?.relation,
    nickname,
    age,
    distance,
    tagStandards,
    images,
    verification,
    job,
    mbti,
    syncAnswers,
    isLocationVisible,
    geolocation,
  };
}
