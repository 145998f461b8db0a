import type { Gender } from '@/core/api/records/common';
import type { Habit, MbtiDetail, PromptAnswer } from '@/core/api/records/person';
import type { GeoPoint } from '@/core/api/records/profile';
import type { QuestionRecord } from '@/core/api/records/question';
import type { InformationAgreement } from '@/core/api/records/setting';
import { ScreenName } from '@/core/navigation/ScreenName';
import { createPersistedAtom, resetPersistedAtoms } from '@/core/session/persistedAtom';

export type AgreementChecks = Required<InformationAgreement>;

/** As typed: digits only, months and days without a leading zero. */
export type Birthday = { year: string; month: string; day: string };

/** What a new user has told so far; null stands for a question that was skipped. */
export type ProfileDraft = {
  /** The page of the profile wizard on screen. */
  stepIndex: number;
  gender?: Gender;
  preferredGenders: Gender[];
  birthday?: Birthday;
  nickname: string;
  email: string;
  /** Larger region first. */
  geolocation: string[];
  locationCoords?: GeoPoint;
  isLocationVisible: boolean;
  job: string | null;
  /** Centimetres. */
  height: number | null;
  education: string | null;
  drinking: Exclude<Habit, 'electronic'> | null;
  smoking: Habit | null;
  religion: string | null;
  /** Lower case, such as "enfp". */
  mbti?: string;
  mbtiDetail?: MbtiDetail;
};

type SyncQnaDraft = {
  list: QuestionRecord[];
  /** The position of the chosen option for each question; null while it is open. */
  answers: (number | null)[];
  /** -1 is the intro. */
  index: number;
};

type ProfileQnaDraft = { list: QuestionRecord[]; answers: PromptAnswer[] };

export type SignupRoute = { name: string; params?: object };

type JpSignUpEntryFunnel = 'mbti-funnel' | 'login';

export const emptyProfileDraft: ProfileDraft = {
  stepIndex: 0,
  preferredGenders: [],
  nickname: '',
  email: '',
  geolocation: [],
  isLocationVisible: true,
  job: null,
  height: null,
  education: null,
  drinking: null,
  smoking: null,
  religion: null,
};

export const agreementChecksAtom = createPersistedAtom<AgreementChecks>('agreementChecks', {
  terms: false,
  privacy: false,
  personalInfo: false,
  locationInfo: false,
  marketingConsent: false,
});

export const profileDraftAtom = createPersistedAtom('profileDraft', emptyProfileDraft);

export const syncQnaAtom = createPersistedAtom<SyncQnaDraft>('syncQna', {
  list: [],
  answers: [],
  index: -1,
});

export const profileQnaAtom = createPersistedAtom<ProfileQnaDraft>('profileQna', {
  list: [],
  answers: [],
});

/** The sign-up screens on top of each other, so that a new user comes back to where they were. */
export const signupFlowStackAtom = createPersistedAtom<SignupRoute[]>('signupFlowStack', [
  { name: ScreenName.AgreementSignUpScreen },
]);

/** Which of the Japanese intro's buttons began the sign-up. */
export const jpSignUpEntryFunnelAtom = createPersistedAtom<JpSignUpEntryFunnel | undefined>(
  'jpSignUpEntryFunnel',
  undefined,
);

/** Drops the answers to questions that were chosen for the other gender. */
export const resetSignupPromptQnaAtoms = () => resetPersistedAtoms([syncQnaAtom, profileQnaAtom]);

export const resetAllSignupAtoms = () =>
  resetPersistedAtoms([
    agreementChecksAtom,
    profileDraftAtom,
    syncQnaAtom,
    profileQnaAtom,
    signupFlowStackAtom,
    jpSignUpEntryFunnelAtom,
  ]);
