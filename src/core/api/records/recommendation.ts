import type { Gender, ServerTime } from './common';
import type { ProfileImage } from './person';
import type { ProfileLock } from './relation';

export interface IrregularThemeStatus {
  category: string;
  title: string;
  /** Address of an SVG picture. */
  iconPath: string;
  isNew: boolean;
  orderId: number;
}

export interface IrregularCardItem extends ProfileLock {
  /** The profile id. */
  id: number;
  userId: number;
  nickname: string;
  age: number;
  gender: Gender;
  /** Metres. */
  distance?: number;
  attractiveScore: number;
  images: ProfileImage[];
  createdAt: ServerTime;
  lastActivityAt: ServerTime;
  personalityTestResults: { title: string }[];
}

export interface IrregularTheme {
  cards: IrregularCardItem[];
  menuInfo: {
    navigatorTitle?: string;
    buttonText?: string;
    sheetTitle?: string;
    sheetSubTitle?: string;
  };
}
