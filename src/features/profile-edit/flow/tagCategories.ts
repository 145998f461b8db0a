import type { MyProfileProperty } from '@/core/api/records/profile';
import { translate } from '@/core/i18n';
import { ScreenName } from '@/core/navigation/ScreenName';

/** The families of tags that a profile has, as the server names them. */
export type TagCategory = 'mbti' | 'datingStyle' | 'interest' | 'avoid' | 'lifestyle';

export type EditTagCategory = {
  /** Where the profile keeps the user's tags. */
  propertyKey: keyof MyProfileProperty;
  name: string;
  backgroundColor: string;
  /** The editor. */
  screenName: string;
  /** How many of them a profile can have. */
  limit: number;
};

/** Made anew at each call, so that the names are in the language of that moment. */
export const getEditTagCategoryMap = () =>
  ({
    mbti: {
      propertyKey: 'mbti',
      name: 'MBTI',
      backgroundColor: '#F2EDFB',
      screenName: ScreenName.PersonalityTestEditScreen,
      limit: Infinity,
    },
    datingStyle: {
      propertyKey: 'datingStyle',
      name: translate('연애 성향.t'),
      backgroundColor: '#FCEEF8',
      screenName: ScreenName.TagEditScreen,
      limit: 3,
    },
    interest: {
      propertyKey: 'interests',
      name: translate('좋아해요#관심사.t'),
      backgroundColor: '#EFF7E6',
      screenName: ScreenName.InterestEditScreen,
      limit: 8,
    },
    avoid: {
      propertyKey: 'avoid',
      name: translate('싫어해요#관심사.t'),
      backgroundColor: '#F4F3F2',
      screenName: ScreenName.InterestEditScreen,
      limit: 8,
    },
    lifestyle: {
      propertyKey: 'lifestyles',
      name: translate('라이프 스타일.t'),
      backgroundColor: '#EAF3F9',
      screenName: ScreenName.TagEditScreen,
      limit: 5,
    },
  }) satisfies Record<TagCategory, EditTagCategory>;
