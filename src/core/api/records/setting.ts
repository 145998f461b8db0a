import type { ServerTime } from './common';

export type SettingType =
  | 'isIntroduceActive'
  | 'newRecommendation'
  | 'newMessageConnection'
  | 'receiveRatingUp'
  | 'profileView'
  | 'receiveSpecialLike'
  | 'receiveLike'
  | 'readSendLike'
  | 'acceptLike'
  | 'preExpirePoint'
  | 'nearbyNeighborhood'
  | 'recentlyConnect'
  | 'recentlyJoin'
  | 'highAttractive'
  | 'personalityTestYasu'
  | 'marketingConsent'
  | 'syncLocation'
  | 'communityActivity'
  | 'communityProfileAndLike';

export type UserSetting = Partial<Record<SettingType, boolean>> & {
  marketingConsentUpdateDate?: ServerTime;
};

export interface SettingChange {
  /** "notificationOff" switches every notification off at once. */
  type: SettingType | 'notificationOff';
  value: boolean;
}

export interface AccountSetting {
  userId: number;
  phoneNumber: string;
  email?: string;
}

export interface CustomerInformation {
  purchaseCount: number;
  purchaseAmount: number;
}

/** What the user has agreed to on the way into the app. */
export interface InformationAgreement {
  terms: boolean;
  privacy: boolean;
  personalInfo: boolean;
  marketingConsent: boolean;
  /** KR only. */
  locationInfo?: boolean;
}
