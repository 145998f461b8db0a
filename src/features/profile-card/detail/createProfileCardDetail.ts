import type {
  LikeEntry,
  MatchShortFormAnswers,
  PersonProfile,
  ProfileImage,
  ProfileProperty,
  PromptAnswer,
  RelationRecord,
  SyncResult,
  TagStandards,
  UserData,
  VerificationItem,
} from '@/core/api/records/person';
import type { ProfileResource } from '@/core/api/records/resource';
import { translate } from '@/core/i18n';
import {
  drinkingOptions,
  findHabitLabel,
  smokingOptions,
  type HabitOption,
} from '@/core/profile/habitOptions';
import type { MyProfile, PersonalityTestEntry, UserProfile } from '@/core/session';

import { withoutAnonymousRequests } from '../relation/withoutAnonymousRequests';

export type ProfileInfoKey =
  'company' | 'job' | 'education' | 'height' | 'religion' | 'drinking' | 'smoking';

export type ProfileInfo = { key: ProfileInfoKey; label: string };

/** All that a profile card shows, of another user or of the user themself. */
export type ProfileCardDetail = Pick<
  PersonProfile,
  'nickname' | 'age' | 'gender' | 'country' | 'attractiveScore'
> &
  Pick<ProfileProperty, 'isLocationVisible' | 'job' | 'mbti' | 'introduction'> & {
    profileId: number;
    userId: number;
    lastActivityAt?: string;
    firstImage?: string;
    images: ProfileImage[];
    geolocation: string[];
    matchShortFormAnswers?: MatchShortFormAnswers;
    syncAnswers?: Record<string, SyncResult>;
    datingStyle: string[];
    interests: string[];
    avoid: string[];
    lifestyles: string[];
    promptAnswers: PromptAnswer[];
    personalityTestDetails: PersonalityTestEntry[];
    info: ProfileInfo[];
    /** Absent on one's own card. */
    userData?: UserData;
    /** Without what only the board may know. */
    relation: RelationRecord | null;
    /** Metres; 0 when unknown. */
    distance: number;
    tagStandards?: TagStandards;
    verification: VerificationItem[];
    /** A spark that the person has sent to the viewer. */
    receivedSpecialLike?: LikeEntry;
    isReceiveSpecialLike: boolean;
    resource?: ProfileResource;
  };

const habitLabel = (options: readonly HabitOption[], habit: string | undefined) => {
  const text = findHabitLabel(options, habit);
  return text && translate(text);
};

function listInfo(property: ProfileProperty, religions: ProfileResource['religion']) {
  const { company, job, education, height, religion, drinking, smoking } = property;
  const labels: [ProfileInfoKey, string | undefined][] = [
    ['company', company],
    ['job', job],
    ['education', education],
    ['height', height ? `${height}cm` : undefined],
    ['religion', religion && religions?.[religion]],
    ['drinking', habitLabel(drinkingOptions, drinking)],
    ['smoking', habitLabel(smokingOptions, smoking)],
  ];
  return labels.flatMap(([key, label]) => (label ? { key, label } : []));
}

export function createProfileCardDetail({
  data,
  meta,
  custom,
}: MyProfile | UserProfile): ProfileCardDetail {
  const { profile, user } = data;
  const property: ProfileProperty = profile.property;
  const userData = 'relation' in data ? data : undefined;
  const relation = userData?.relation ? withoutAnonymousRequests(userData.relation, user.id) : null;
  const images = profile.images ?? [];
  return {
    profileId: profile.id,
    userId: user.id,
    nickname: profile.nickname,
    age: profile.age,
    gender: profile.gender,
    country: profile.country,
    attractiveScore: profile.attractiveScore,
    lastActivityAt: user.lastActivityAt,
    firstImage: images[0]?.path,
    images,
    geolocation: property.geolocation ?? [],
    isLocationVisible: property.isLocationVisible,
    job: property.job,
    mbti: property.mbti,
    introduction: property.introduction,
    matchShortFormAnswers: property.matchShortFormAnswers,
    syncAnswers: property.syncAnswers,
    datingStyle: property.datingStyle ?? [],
    interests: property.interests ?? [],
    avoid: property.avoid ?? [],
    lifestyles: property.lifestyles ?? [],
    promptAnswers: property.promptAnswers ?? [],
    personalityTestDetails: custom.personalityTestDetails,
    info: listInfo(property, meta?.resource.religion),
    userData,
    relation,
    distance: userData?.profile.distance ?? 0,
    tagStandards: userData?.profile.tagStandards,
    verification:
      userData?.profile.verification ?? ('verification' in data ? data.verification : []),
    receivedSpecialLike: relation?.data?.likes?.find(
      ({ category, profileId, direction }) =>
        category === 'special_like' && profileId === profile.id && direction === 'send',
    ),
    isReceiveSpecialLike:
      relation?.relation === 'like' && relation.subRelation === 'receive_special_like',
    resource: meta?.resource,
  };
}
