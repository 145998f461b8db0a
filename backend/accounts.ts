import type { ReviewState, UserState } from '../src/core/api/records/auth';
import type { Gender, Market } from '../src/core/api/records/common';

export interface Account {
  market: Market;
  gender: Gender;
  /** As typed on the phone step. */
  phone: string;
  userState: UserState;
  reviewState?: ReviewState;
  note: string;
  /** Biscuits on the account; 120 when not given. */
  points?: number;
  subscribed?: boolean;
  /** Has answered nothing yet, proved nothing, and never been on the board. */
  isNewcomer?: boolean;
}

interface Kind extends Omit<Account, 'market' | 'gender' | 'phone'> {
  number: string;
}

const kinds: readonly Kind[] = [
  { number: '01', userState: 'active', note: 'everyday user' },
  {
    number: '02',
    userState: 'active',
    note: 'newcomer without biscuits, answers, board profile and identity or face check',
    points: 0,
    isNewcomer: true,
  },
  { number: '03', userState: 'sign_up_progressing', note: 'registered, profile not yet made' },
  { number: '04', userState: 'review', note: 'waits for approval' },
  {
    number: '05',
    userState: 'suspended',
    reviewState: 'not_set',
    note: 'suspended for a reported profile',
  },
  {
    number: '06',
    userState: 'suspended',
    reviewState: 'liveness_image_server_request',
    note: 'face check asked for by the server',
  },
  {
    number: '07',
    userState: 'suspended',
    reviewState: 'liveness_image_requested',
    note: 'face check handed in',
  },
  {
    number: '08',
    userState: 'suspended',
    reviewState: 'liveness_image_rejected',
    note: 'face check rejected',
  },
  { number: '09', userState: 'delete_pending', note: 'deletion can still be taken back' },
];

const prefixes: Record<Market, string> = { KR: '010-0000', JP: '080-0000' };

/** Men have a 1, women a 2 before the number of their kind. */
const genderDigits: Record<Gender, string> = { M: '1', F: '2' };

const markets: readonly Market[] = ['KR', 'JP'];
const genders: readonly Gender[] = ['M', 'F'];

/** Every account that can sign in from the first moment on. */
export const accounts: readonly Account[] = markets.flatMap((market) =>
  genders.flatMap((gender) => [
    ...kinds.map(({ number, ...kind }) => ({
      ...kind,
      market,
      gender,
      phone: `${prefixes[market]}-${genderDigits[gender]}0${number}`,
    })),
    ...(market === 'JP' && gender === 'M'
      ? [
          {
            market,
            gender,
            phone: `${prefixes[market]}-1010`,
            userState: 'active' as const,
            note: 'holds a subscription',
            subscribed: true,
          },
        ]
      : []),
  ]),
);

/** Numbers that are refused, by the last four digits; the same in both markets. */
export const refusedNumbers = {
  tooManyRequests: '9001',
  signUpRestricted: '9002',
  suspended: '9003',
} as const;

export function describeAccounts(): string {
  const rows = accounts.map(({ market, gender, phone, userState, reviewState, note }) => {
    const state =
      reviewState && reviewState !== 'not_set' ? `${userState} (${reviewState})` : userState;
    return `  ${market} ${gender}  ${phone}  ${state.padEnd(45)}${note}`;
  });
  const refused = [
    `  any …-${refusedNumbers.tooManyRequests}   code request refused: too many requests`,
    `  any …-${refusedNumbers.signUpRestricted}   code request refused: new sign-up restricted`,
    `  any …-${refusedNumbers.suspended}   sign-in refused: number suspended`,
    '  any other number   no account yet: leads to sign-up',
  ];
  return [...rows, ...refused].join('\n');
}
