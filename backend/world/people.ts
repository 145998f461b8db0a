import type {
  IdentityVerificationState,
  ReviewState,
  UserState,
} from '../../src/core/api/records/auth';
import type { Gender, Market } from '../../src/core/api/records/common';
import type {
  GeoPoint,
  MyProfileProperty,
  ProfilePreference,
} from '../../src/core/api/records/profile';
import type { UserSetting } from '../../src/core/api/records/setting';
import type { PersonalityTestTag, VerificationItem } from '../../src/core/api/records/person';
import type { Row, Table } from './table';

/** An account with its one profile; the row id is the user id. */
export interface Person extends Row {
  profileId: number;
  /** E.164. */
  phone: string;
  market: Market;
  /** False until the sign-up wizard has sent the profile. */
  hasProfile: boolean;
  gender: Gender;
  nickname: string;
  /** "1995-03-07". */
  birthday: string;
  userState: UserState;
  reviewState?: ReviewState;
  /** When a new profile is approved by itself. */
  reviewEndsAt?: number;
  deletionAt?: number;
  stateBeforeDeletion?: UserState;
  identityVerification: IdentityVerificationState;
  /** The check that the person has told the app's server of. */
  identityApplicationId?: number;
  /** When its result is known here. */
  verificationEndsAt?: number;
  hasCommunityProfile: boolean;
  /** The name on the board. */
  boardName: string;
  /** What was written until then keeps the name that it was written under. */
  earlierBoardNames: { name: string; until: number }[];
  /** The tag chosen for each category of the board. */
  boardTags: Record<string, string>;
  boardBan?: FeatureBan;
  /** Paths on this server, without its origin. */
  images: string[];
  /** Photos that take the place of `images` once they have been approved. */
  changedImages?: { images: string[]; reviewEndsAt: number };
  property: MyProfileProperty;
  /** Also those that the profile doesn't show. */
  testResults: PersonalityTestTag[];
  preference: ProfilePreference;
  location?: GeoPoint;
  verification: VerificationItem[];
  attractiveScore: number;
  createdAt: number;
  lastActivityAt: number;
  settings: UserSetting;
  notificationToken?: string;
  blockedPhones: string[];
  subscription?: Subscription;
  /** When the person last looked at what the station has received. */
  stationSeenAt: number;
  /** When the person last looked at the tags of others. */
  exploreSeenAt: number;
  /** Biscuits of each purchase. */
  purchases: number[];
}

/** Closes one part of the app to a person. */
export interface FeatureBan {
  until: number;
  /** "PERMANENT" for a ban without end. */
  reasonType: string;
  reason: string;
}

interface Subscription {
  planId: number;
  transactionToken: string;
  startsAt: number;
  endsAt: number;
  autoRenew: boolean;
}

export const defaultSettings: Readonly<UserSetting> = {
  isIntroduceActive: true,
  newRecommendation: true,
  newMessageConnection: true,
  receiveRatingUp: true,
  profileView: true,
  receiveSpecialLike: true,
  receiveLike: true,
  readSendLike: true,
  acceptLike: true,
  preExpirePoint: true,
  nearbyNeighborhood: true,
  recentlyConnect: true,
  recentlyJoin: true,
  highAttractive: true,
  personalityTestYasu: true,
  marketingConsent: false,
  syncLocation: true,
  communityActivity: true,
  communityProfileAndLike: true,
};

const profileIdOffset = 500_000;

/** An account as sign-up leaves it: a phone number and nothing else. */
export function addPerson(
  people: Table<Person>,
  phone: string,
  market: Market,
  now: number,
): Person {
  return people.add({
    profileId: people.nextId + profileIdOffset,
    phone,
    market,
    hasProfile: false,
    gender: 'M',
    nickname: '',
    birthday: '1995-01-01',
    userState: 'sign_up_progressing',
    identityVerification: 'not_verified',
    hasCommunityProfile: false,
    boardName: '',
    earlierBoardNames: [],
    boardTags: {},
    images: [],
    property: {},
    preference: { genders: [] },
    verification: [],
    attractiveScore: 0.5,
    createdAt: now,
    lastActivityAt: now,
    testResults: [],
    settings: { ...defaultSettings },
    blockedPhones: [],
    stationSeenAt: 0,
    exploreSeenAt: 0,
    purchases: [],
  });
}
