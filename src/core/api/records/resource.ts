/** The vocabulary from which profiles are built and shown; the server sends it with every profile. */
export interface ProfileResource {
  religion?: Record<string, string>;
  interest?: KeywordCategory[];
  avoid?: KeywordCategory[];
  datingStyle?: DatingStyleResource;
  lifestyle?: string[];
  /** JP: prefecture name to its cities, in display order. */
  location?: Record<string, string[]>;
  personalityTest?: Record<string, PersonalityTestRecord>;
  personalityTestDetail?: Record<string, PersonalityTestDetail>;
  mbti?: Record<string, string>;
}

export interface KeywordCategory {
  mainCategory: string;
  subCategory: string;
  keywords: string[];
}

export interface DatingStyleResource {
  desiredRelationship: string[];
  dateStyle: string[];
}

export interface PersonalityTestRecord {
  id: number;
  name: string;
  title: string;
  subtitle: string | null;
  linkSelf: string;
  linkTarget: string;
  linkMarketing: string;
  state: string;
  adminId: number;
  thumbnailPath: string | null;
  notificationInAppMessage: string | null;
  notificationInAppStartAt: string | null;
  notificationInAppEndAt: string | null;
  notificationInAppImagePath: string | null;
  notificationPushMessage: string | null;
  notificationPushStartAt: string | null;
  createdAt: string;
  updatedAt: string;
}

export interface PersonalityTestDetail {
  id: number;
  personalityTestId: number;
  /** Category word, "_", result code. */
  name: string;
  title: string;
  subtitle: string;
  backgroundColorCode: string;
  fontColorCode: string;
  imagePath: string;
  linkSelf: string;
  linkTarget: string;
  syncType?: string;
  bestSyncType?: string;
  good?: string;
  soso?: string;
  bad?: string;
  description?: string;
  createdAt: string;
  updatedAt: string;
}
