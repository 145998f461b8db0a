import type { RelationType, SubRelation } from '@/core/api/records/person';
import type { StationEntry, StationMeta, StationProfileView } from '@/core/api/records/relation';

/** A person as the rows and cards of the station show them. */
export type StationItem = {
  profileId: number;
  profileImageUrl: string;
  nickname: string;
  /** -1 for a visitor without one. */
  age: number;
  mbti: string;
  /** Metres. */
  distance?: number;
  hasReceivedSpecialLike?: boolean;
  relation?: RelationType;
  subRelation?: SubRelation;
  specialLikeMessage?: string;
  isRead: boolean;
  originData: StationEntry;
};

export type ProfileViewEntry = Omit<StationEntry, 'profileView'> & {
  profileView?: StationProfileView;
  convertedItem: StationItem;
};

export type ProfileViewList = { meta?: StationMeta; data: ProfileViewEntry[] };

/** The paths of likes that began with a look at who had seen one's profile. */
export const ProfileViewContext = {
  ProfileView: 'profile_view',
  ProfileCardProfileView: 'profile_card_profile_view',
} as const;

/** A section with so many people, or more, leads to the full list. */
export const showAllButtonThreshold = 10;

const toPerson = (entry: StationEntry) => {
  const { profile, relation } = entry;
  return {
    profileId: profile.id,
    profileImageUrl: profile.images?.[0]?.path ?? '',
    nickname: profile.nickname ?? '',
    mbti: profile.property.mbti ?? 'enfp',
    relation: relation?.relation,
    subRelation: relation?.subRelation,
    originData: entry,
  };
};

const toItem = (entry: StationEntry, isRead = true): StationItem => ({
  ...toPerson(entry),
  age: entry.profile.age ?? 0,
  distance: entry.profile.distance ?? 0,
  hasReceivedSpecialLike: entry.relation?.subRelation === 'receive_special_like',
  isRead,
});

export const convertDataToReceiveLikeItem = (entry: StationEntry): StationItem => {
  const like = entry.likes?.[0];
  return { ...toItem(entry, like?.isRead), specialLikeMessage: like?.message };
};

export const convertDataToReceiveRatingItem = (entry: StationEntry): StationItem =>
  toItem(entry, entry.ratings?.[0]?.isRead);

/** Of a like or an up that the user has sent. */
export const convertDataToSentItem = (entry: StationEntry): StationItem => toItem(entry);

const convertProfileViewToStationItem = (entry: StationEntry): StationItem => ({
  ...toPerson(entry),
  age: entry.profile.age || -1,
  distance: entry.profile.distance,
  isRead: true,
});

export const convertToProfileViewEntry = (entry: StationEntry): ProfileViewEntry => ({
  ...entry,
  profileView: entry.profileView?.[0],
  convertedItem: convertProfileViewToStationItem(entry),
});

/** What the event of a like reads, for one that is sent from among the visitors. */
export const convertProfileViewToSendLikeLogProfile = ({
  profile,
  relation,
}: Pick<StationEntry, 'profile' | 'relation'>) => {
  const { id, userId, age, gender, attractiveScore, distance } = profile;
  return {
    profile: { id, userId, age, gender, attractiveScore, distance },
    relation: { subRelation: relation?.subRelation },
  };
};

/** A person who has sent a like and a spark comes on two pages. */
export function removeDuplicates(items: readonly StationItem[]): StationItem[] {
  const seen = new Set<number>();
  return items.filter(({ profileId }) => !seen.has(profileId) && seen.add(profileId));
}
