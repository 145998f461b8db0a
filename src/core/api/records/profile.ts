import type { ApiBody, Gender, Market, ServerTime } from './common';
import type { PersonProfile, ProfileProperty, UserData, VerificationItem } from './person';
import type { ProfileResource } from './resource';

export interface GeoPoint {
  latitude: number;
  longitude: number;
}

export interface ProfilePreference {
  genders: Gender[];
  minAge?: number;
  maxAge?: number;
  /** JP: preferred area of activity. */
  geolocation?: string | string[];
}

export interface MyProfileProperty extends ProfileProperty {
  email?: string;
}

export interface MyProfileRecord extends Omit<PersonProfile, 'property'> {
  /** The date, a blank and a time. */
  birthday: string;
  currentCountry: Market;
  isIntroduceActive: boolean;
  createdAt: ServerTime;
  property: MyProfileProperty;
  /** Missing until the user has said whom they want to meet. */
  preference?: Partial<ProfilePreference>;
}

export interface MyProfileData {
  profile: MyProfileRecord;
  user: {
    id: number;
    lastActivityAt?: ServerTime;
    location?: GeoPoint;
    blockPhoneNumbers?: { phoneNumbersCount: number };
  };
  verification: VerificationItem[];
  policy?: { isEarningPointRating?: boolean };
}

export interface ProfileMeta {
  resource: ProfileResource;
}

export type MyProfileBody = ApiBody<MyProfileData, ProfileMeta>;
export type UserProfileBody = ApiBody<UserData, ProfileMeta>;

/** Body that creates the profile at the end of the sign-up wizard. */
export interface ProfileCreation {
  nickname: string;
  /** "1995-03-07". */
  birthday: string;
  gender: Gender;
  type: 'default';
  isIntroduceActive: boolean;
  country: Market;
  location?: GeoPoint;
  property: MyProfileProperty;
  preference: ProfilePreference;
}

/** Members that are present replace the stored ones. */
export interface ProfileUpdate {
  nickname?: string;
  property?: Partial<MyProfileProperty>;
  preference?: Partial<ProfilePreference>;
}

export interface StoredImage {
  path: string;
}

export interface ReviewImage {
  type: 'default';
  order: number;
  path: string;
}

export interface LocationUpdate {
  country: Market;
  prevLat?: number;
  prevLon?: number;
  lat: number;
  lon: number;
}

export interface GeolocationRequest {
  lat: number;
  lon: number;
}
