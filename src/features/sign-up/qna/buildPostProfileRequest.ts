import type { ProfileCreation } from '@/core/api/records/profile';
import type { Country } from '@/core/market';
import { SEOUL_CITY_HALL_COORDS } from '@/core/seoulCityHall';

import type { Birthday, ProfileDraft } from '../state/signupAtoms';
import { toDateText } from '../wizard/rules/birthday';

const DEFAULT_BIRTHDAY = '1995-01-01';

const formatBirthday = ({ year, month, day }: Partial<Birthday> = {}) =>
  year && month && day ? toDateText({ year, month, day }) : DEFAULT_BIRTHDAY;

type Source = {
  /** As it is stored, by whatever version of the app: any field may be missing. */
  state: Partial<ProfileDraft>;
  country: Country;
};

/** The profile that the server creates from what a new user has told. */
export function buildPostProfileRequest({ state, country }: Source): ProfileCreation {
  const { gender = 'M', locationCoords, preferredGenders = [] } = state;
  const isKorea = country === 'KR';
  return {
    nickname: state.nickname ?? '',
    birthday: formatBirthday(state.birthday),
    gender,
    type: 'default',
    isIntroduceActive: true,
    country,
    ...(isKorea && { location: { ...SEOUL_CITY_HALL_COORDS, ...locationCoords } }),
    property: {
      email: state.email ?? '',
      mbti: state.mbti ?? '',
      geolocation: state.geolocation ?? [],
      job: state.job ?? undefined,
      height: state.height ?? undefined,
      education: state.education ?? undefined,
      drinking: state.drinking ?? undefined,
      smoking: state.smoking ?? undefined,
      ...(isKorea && { religion: state.religion ?? undefined }),
      mbtiDetail: state.mbtiDetail ?? { score: {}, type: {} },
      ...(!isKorea && { isLocationVisible: state.isLocationVisible ?? true }),
    },
    preference: {
      genders: preferredGenders.length > 0 ? preferredGenders : [gender === 'F' ? 'M' : 'F'],
    },
  };
}
