import type { MyProfileRecord } from '@/core/api/records/profile';

/** What the identity service learns of the applicant. */
export type LiquidEkycStartParams = { birthday: string; first_name: string; address1: string };

type Applicant = Partial<Pick<MyProfileRecord, 'birthday' | 'nickname'>> & {
  property?: Pick<MyProfileRecord['property'], 'geolocation'>;
};

export function getStartParams({
  birthday = '',
  nickname = '',
  property,
}: Applicant = {}): LiquidEkycStartParams {
  const [date = ''] = birthday.split(' ');
  return {
    birthday: date.replaceAll('-', ''),
    first_name: nickname,
    address1: [property?.geolocation ?? []].flat().join(' '),
  };
}
