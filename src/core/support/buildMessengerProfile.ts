import { envConfig } from '@/core/config/envConfig';
import type { Country } from '@/core/market';
import { convertPhoneNumberToE164 } from '@/core/phone/convertPhoneNumberToE164';
import type { UserState } from '@/core/session';
import type { MessengerProfile } from '@/platform/support-messenger/types';

type Sources = {
  country: Country;
  userState?: UserState;
  profile?: { nickname: string; gender: string; images: { path: string }[] };
  /** As cards show it. */
  address: string;
  notice?: string;
  phoneNumber?: string;
};

/** For the support staff, who read Korean. */
const userStateLabels: Partial<Record<string, string>> = {
  active: '활성',
  sign_up_progressing: '가입 진행 중',
  review: '리뷰 중',
  malicious: '정지',
  suspended: '정지',
  delete_pending: '탈퇴 대기',
  deleted: '탈퇴',
};

/** Numbers with these beginnings belong to test accounts: nobody can be called there. */
const unreachable = /^(007|077)/;

/** Who writes, as the support staff see it. Unknown fields are left out. */
export async function buildMessengerProfile({
  country,
  userState,
  profile,
  address,
  notice = '',
  phoneNumber,
}: Sources): Promise<MessengerProfile> {
  const mobileNumber =
    phoneNumber !== undefined && !unreachable.test(phoneNumber)
      ? await convertPhoneNumberToE164({ phoneNumber, countryCode: country })
      : null;
  return {
    environment: envConfig.BUILD_ENV === 'prod' ? 'production' : 'development',
    codePushVersion: envConfig.APP_VERSION,
    userState: userState && userStateLabels[userState],
    name: profile?.nickname,
    gender: profile?.gender,
    avatarUrl: profile?.images[0]?.path,
    mobileNumber: mobileNumber ?? undefined,
    originPhoneNumber: phoneNumber,
    suspendedReason: notice,
    geolocation: address,
  };
}
